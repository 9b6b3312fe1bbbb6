/*
 * Edits the note on one gallery entry or uploads new files that share one note. `AddPhotos` loads
 * the entry if an id is given and passes it to `EntryForm`, which keeps the fields, fetches
 * choices before opening a picker and sends everything on submit. Choices come from `filterStore`,
 * entries go through `galleryStore`. Sending is built to be repeated: entries found from an
 * earlier try are kept in a ref and brought in line with the form, and only files without an entry
 * are created.
 */
import { observer } from "mobx-react";
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { PanelDatetime, PanelDivider, PanelSelect, PanelTextArea } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FileThumbnail, PanelMultiImage, photoList, type UploadItem } from "@/components/media";
import { FormScroll, passes } from "@/components/record";
import { loadChoices } from "@/components/record/loadChoices";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { withNew } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import filterStore, { type GalleryOption } from "./FilterStore";
import galleryStore, {
  type CreateForm,
  type GalleryDetail,
  type GalleryEntry,
  placeOf,
} from "./GalleryStore";
import { labelText } from "./labelText";

interface EntryFields {
  files: readonly UploadItem[];
  commitTime: string;
  workType?: GalleryOption | null;
  unitEngineer?: GalleryOption | null;
  labels: readonly GalleryOption[];
  content: string;
}

/**
 * `files` starts empty for an existing entry, too, as its picture is shown from the entry itself.
 * A stored time is cut to 16 characters, so minutes are the finest unit, as in the format used for
 * a new entry.
 */
const fieldsOf = (entry?: GalleryDetail | null): EntryFields => ({
  files: [],
  commitTime: entry?.commitTime?.slice(0, 16) ?? formatDate(new Date(), "yyyy-MM-dd hh:mm"),
  workType: entry?.workType,
  unitEngineer: entry?.unitEngineer,
  labels: itemsOf(entry?.labels),
  content: entry?.content ?? "",
});

/** The gallery has read what there is to choose from, unless that failed. */
async function withOptions(choose: () => void) {
  // Pickers must read the store inside `choose`: it runs after loading, whereas lists taken
  // beforehand could still be empty.
  const isThere = filterStore.isLoaded(appStore.projectId);
  if (isThere || (await loadChoices(() => filterStore.getOptions()))) choose();
}

/** Puts photos and videos into the gallery, or changes what is noted on one. */
export default function AddPhotos({ navigation, params: { id } }: ScreenProps<"AddPhotos">) {
  // Without an id nothing is requested, and the null makes the form start a new entry.
  const { data, frame } = useLoad(async () => (id ? galleryStore.getPhotoDetail(id) : null));
  return (
    <TimeLoadingForPage {...frame}>
      <EntryForm navigation={navigation} entry={data} />
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  entry?: GalleryDetail | null;
}

/**
 * Being an observer, the form draws again when the store's work types are replaced, so a rename
 * made in the picker shows here.
 */
const EntryForm = observer(({ navigation, entry }: Props) => {
  const [form, change] = useForm(navigation, fieldsOf(entry));
  /** Entries whose answer was lost: no file is ever sent twice, so nothing else can hold them. */
  const arrived = useRef<readonly GalleryEntry[]>([]);
  // Adds to what earlier searches found instead of replacing it, with ids telling entries apart.
  // An entry found once is thus still known on a later try, even if the form has changed since.
  const findArrived = async (sent: CreateForm) => {
    arrived.current = withNew(arrived.current, await galleryStore.findSent(sent), "id");
    return arrived.current;
  };
  // Given the form of an earlier try, it looks for the entries that try may have created.
  const store = useSendOnce<CreateForm>(({ sent }) => findArrived(sent));
  /** Its picker can also rename and delete it. */
  const workType = filterStore.isLoaded(appStore.projectId)
    ? filterStore.WorkTypes.find(({ id }) => id === form.workType?.id)
    : form.workType;
  // Works on the files as they are when the change is applied, not as last drawn, so uploads
  // ending shortly after one another don't undo each other.
  const changeFiles = (next: (files: EntryFields["files"]) => EntryFields["files"]) =>
    change((now) => ({ files: next(now.files) }));

  const chooseUnit = () =>
    withOptions(() =>
      navigation.navigate("CommonPage", {
        title: "单位工程",
        type: "selectSingleType",
        label: "name",
        idField: "id",
        value: form.unitEngineer?.id,
        datasource: filterStore.UnitEngineer,
        onPress: (unitEngineer: GalleryOption) => change({ unitEngineer }),
      }),
    );
  const chooseType = () =>
    withOptions(() =>
      navigation.navigate("SelectWorkType", {
        value: workType?.id,
        onPress: (chosen) => change({ workType: chosen }),
      }),
    );
  // The label picker works with `value` and `label`, the store with `id` and `name`.
  const toChoices = (options: readonly GalleryOption[]) =>
    options.map(({ id, name }) => ({ value: id, label: name }));
  const chooseLabels = () =>
    withOptions(() =>
      navigation.navigate("SelectGalleryLabels", {
        datasource: toChoices(filterStore.GalleryLabels),
        value: toChoices(form.labels),
        onPress: (chosen) => {
          // The picker answers without the store's options, so they are looked up by id. The
          // form's own labels are included, as one of them may be absent from the store's list. An
          // id found in neither is dropped, because `flatMap` flattens the empty array away.
          const known = [...form.labels, ...filterStore.GalleryLabels];
          change({
            labels: chosen.flatMap(({ value }) => known.find(({ id }) => id === value) ?? []),
          });
        },
      }),
    );

  const submit = async () => {
    const { files, unitEngineer, labels, commitTime, content } = form;
    // Pairs a failing condition with its message. An existing entry needs no new file. The work
    // type checked is the one looked up in the store, so a type deleted in its picker has to be
    // chosen again.
    const isComplete = passes([
      [!entry && files.length === 0, "请上传至少一张图片"],
      [!workType?.id, "请选择工作类型"],
      [!unitEngineer?.id, "请选择单位工程"],
    ]);
    if (!isComplete) return;
    const fields = {
      commitTime,
      content,
      workTypeId: workType?.id,
      unitEngineerId: unitEngineer?.id,
      labelIds: labels.map((label) => label.id),
    };
    // Copies just the properties that are sent, which keeps other upload state out of the request
    // and of the form that is compared later.
    const sent = files.map(({ fileType, fileName, uri, processUri, size }) => ({
      fileType,
      fileName,
      uri,
      processUri,
      size,
    }));
    // Brings the gallery in line with the form in two steps: known entries first, missing files
    // after. Say a, b and c are sent and entries for a and x have arrived: a is edited, x is
    // deleted as it left the form, then b and c are created. A new entry on its first try has
    // nothing known, so its files are created in one call.
    const send = async (found?: string) => {
      // What an earlier try has added to the first may be there, too.
      if (found && !entry) await findArrived({ ...fields, files: sent });
      const places = sent.map(({ uri }) => placeOf(uri));
      // When editing, the entry itself is the whole list and is kept whatever its file.
      const there = entry ? [entry] : arrived.current;
      // One at a time, so a failure stops before the missing files are created; the ref still
      // holds the entries for the next try.
      for (const { id, file } of there) {
        const isKept = entry || places.includes(placeOf(file?.uri));
        if (isKept) await galleryStore.editProjectGallery({ ...fields, id });
        else await galleryStore.deleteProjectGallery(id ?? "");
      }
      // Files are matched by `placeOf` and not by the plain address, on both sides, as is done for
      // `places` above.
      const missing = sent.filter(
        ({ uri }) => !there.some(({ file }) => placeOf(file?.uri) === placeOf(uri)),
      );
      if (missing.length > 0)
        await galleryStore.createProjectGallery({ ...fields, files: missing });
    };
    // Without success the page stays open with its fields, so the user can submit again. The
    // entry's id tells an edit from a creation.
    if (!(await store({ ...fields, files: sent }, send, entry?.id))) return;
    showToast(entry ? "编辑成功" : "创建成功");
    navigation.goBack();
  };
  useHeaderAction(navigation, "确定", submit);

  return (
    <FormScroll>
      {entry?.file ? (
        <View style={styles.file}>
          <FileThumbnail item={entry.file} size={100} />
        </View>
      ) : (
        <PanelMultiImage
          title="现场图片"
          required
          hideInput
          {...photoList(form.files, changeFiles)}
        />
      )}
      <PanelDivider />
      <PanelDatetime
        title="时间"
        required
        mode="datetime"
        value={form.commitTime}
        onSelect={(commitTime) => commitTime && change({ commitTime })}
      />
      <PanelSelect title="工作类型" required value={workType?.name} onPress={chooseType} />
      <PanelSelect
        title="标签"
        value={labelText(form.labels.map(({ name }) => name ?? ""))}
        onPress={chooseLabels}
      />
      <PanelSelect title="单位工程" required value={form.unitEngineer?.name} onPress={chooseUnit} />
      <PanelDivider />
      <PanelTextArea
        title="备注"
        placeholder="请输入"
        value={form.content}
        onChangeText={(content) => change({ content })}
      />
    </FormScroll>
  );
});

const styles = StyleSheet.create({
  file: { padding: getPixel(20), backgroundColor: colors.white },
});
