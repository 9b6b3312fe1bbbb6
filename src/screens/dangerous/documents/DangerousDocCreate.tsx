/*
 * Files new documents under a kind of dangerous work, or changes the name and place of a stored
 * one when an id is given. The page first loads the choices and the stored document, and mounts
 * the form only when they are there, so the fields start with their real values. Choices are made
 * on a shared selection page that calls back into the form. Submitting checks the fields, sends
 * them through useSendOnce as a creation or an edit, and goes back only after success.
 */
import { useTitle } from "@/components/chrome";
import { PanelInput, PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { DangerousAttachTypeMap } from "@/components/maps";
import { PanelAnnex, toFileInfo, type UploadItem } from "@/components/media";
import { EditorPage, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import worksStore, { type ListedWork } from "../works/DangerousWorksStore";
import { unitNames } from "../works/workGroups";
import documentStore, { type Filing } from "./DocumentStore";

/**
 * The form's own state, in which ids are plain strings and not nullable as in the loaded data.
 * That lets one truthiness test tell whether something was chosen.
 */
interface DocumentFields {
  dangerTypeId: string;
  dangerEngineerId: string;
  attachType: string;
  fileName: string;
  files: readonly UploadItem[];
}

/**
 * Unit names and location follow each other without a separator. No work, as when no place is
 * chosen, gives an empty text.
 */
const placeText = (work?: ListedWork) => (work ? `${unitNames(work)}${work.location ?? ""}` : "");

/** Files documents under a kind of dangerous work, or changes where one is filed. */
export default function DangerousDocCreate({
  navigation,
  params,
}: ScreenProps<"DangerousDocCreate">) {
  const { id } = params;
  // The reads run side by side, and one failure fails the whole load. Without an id the third
  // entry is null, which Promise.all passes through, so the fields below fall back to blanks.
  const { data, frame } = useLoad(async () => {
    const { projectId } = appStore;
    const [{ types }, works, document] = await Promise.all([
      worksStore.getFormChoices(projectId),
      worksStore.getDangerousEngineers(projectId),
      id ? documentStore.getDangerousEngineerDoc(id) : null,
    ]);
    // The files start empty for a stored document too: an edit sends none, and the form shows the
    // upload panel only without an id.
    const initial: DocumentFields = {
      dangerTypeId: document?.dangerEngineerType?.id ?? "",
      dangerEngineerId: document?.dangerEngineerId ?? "",
      attachType: document?.attachType ?? "",
      fileName: document?.fileName ?? "",
      files: [],
    };
    return { types, works, initial };
  });
  useTitle(id ? "编辑文件" : "添加文件");
  return (
    <TimeLoadingForPage {...frame}>
      {data && <DocumentForm {...data} navigation={navigation} id={id} />}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  id?: string;
  initial: DocumentFields;
  types: readonly { id: string | null; name: string | null }[];
  works: readonly ListedWork[];
}

function DocumentForm({ navigation, id, initial, types, works }: Props) {
  const [form, change] = useForm(navigation, initial);
  // Files under another kind are other documents.
  const store = useSendOnce<Filing>(async ({ sent, isWhole }) =>
    isWhole ? documentStore.findSent(sent) : [],
  );
  const { dangerTypeId, dangerEngineerId, attachType, fileName, files } = form;

  // Opens the selection page for the kind, the place or the category. The page works on value and
  // label pairs, so types and works are mapped to that shape first.
  const choose = (
    title: string,
    value: string,
    datasource: readonly { value: string | null; label: string | null }[],
    take: (value: string) => void,
  ) =>
    navigation.navigate("CommonPage", {
      type: "selectSingleType",
      // The whole option comes back, but the form keeps only its value and looks the label up
      // again when it renders.
      onPress: (option: { value: string }) => take(option.value),
      title,
      value,
      datasource,
    });
  const typeOptions = types.map((type) => ({ value: type.id, label: type.name }));
  // Until a kind is chosen, works of every kind are offered. Afterwards only those with the same
  // type id stay, and a work without a type drops out.
  const placeOptions = works
    .filter((work) => !dangerTypeId || work.dangerousEngineerType?.id === dangerTypeId)
    .map((work) => ({ value: work.id, label: placeText(work) }));

  const submit = async () => {
    // Each pair is a failing condition and its message. The name is demanded only for an edit and
    // files only for a creation, while the place is optional and has no check.
    const isComplete = passes([
      [id && !fileName.trim(), "请输入文件名"],
      [!dangerTypeId, "请选择危大类型"],
      [!attachType, "请选择类别"],
      [!id && files.length === 0, "请上传文件"],
    ]);
    if (!isComplete) return;
    // These three values go out on both paths. An edit adds the file name, a creation adds the
    // files and the project.
    const filing = { dangerTypeId, dangerEngineerId, attachType };
    const { projectId } = appStore;
    const sent = { ...filing, fileList: toFileInfo(files), projectId };
    // The argument decides the path: with a stored id the document is edited, without one a new
    // filing is created.
    const send = (stored?: string): Promise<unknown> =>
      stored
        ? documentStore.dangerousEngineerDocEdit({ ...filing, fileName }, stored)
        : documentStore.dangerousEngineerDocCreate(sent);
    // Without success the page stays open with what was entered.
    if (!(await store(sent, send, id))) return;
    showToast(id ? "编辑成功" : "创建成功");
    navigation.goBack();
  };

  return (
    <EditorPage text="确定" onSubmit={submit}>
      {id && (
        <PanelInput
          title="文件名"
          required
          placeholder="请输入"
          value={fileName}
          onChangeText={(name) => change({ fileName: name })}
        />
      )}
      <PanelSelect
        title="危大类型"
        required
        value={types.find((type) => type.id === dangerTypeId)?.name}
        onPress={() =>
          choose("选择危大类型", dangerTypeId, typeOptions, (value) => {
            // A place belongs to a kind, so another kind clears it; otherwise the document could
            // name a work of the former kind. Picking the same kind again must leave the place
            // alone.
            if (value !== dangerTypeId) change({ dangerTypeId: value, dangerEngineerId: "" });
          })
        }
      />
      <PanelSelect
        title="位置"
        value={placeText(works.find((work) => work.id === dangerEngineerId))}
        onPress={() =>
          choose("选择位置", dangerEngineerId, placeOptions, (value) =>
            change({ dangerEngineerId: value }),
          )
        }
      />
      <PanelSelect
        title="类别"
        required
        value={getListLabel(attachType, DangerousAttachTypeMap)}
        onPress={() =>
          choose("选择类别", attachType, DangerousAttachTypeMap, (value) =>
            change({ attachType: value }),
          )
        }
      />
      {!id && <PanelAnnex fileList={files} pushFile={(list) => change({ files: list })} />}
    </EditorPage>
  );
}
