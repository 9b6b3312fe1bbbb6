/*
 * Draws one form for two jobs: with an id in the params it loads that danger source and modifies
 * it, without one it starts from blank fields and creates. The outer screen does the loading and
 * mounts the inner form only once there is data, so the form's state can start from finished
 * values. The danger items are edited on a further screen, which writes back through a callback.
 * Submitting checks the fields, sends them, and leaves the screen only when the send helper gives
 * a truthy result.
 */
import { useTitle } from "@/components/chrome";
import { PanelInput, PanelRadio, PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { PanelMultiImage, photoList, toFileInfo, type UploadItem } from "@/components/media";
import { FormPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { showToast } from "@/platform/toast";
import { countText, type DangerItem } from "./dangerItems";
import definitionStore from "./ProjectDangerSourceStore";

/**
 * `isGreat` stays undefined until a type is picked, which is a different state from false (一般):
 * submitting turns the first away and accepts the second.
 */
interface Definition {
  name: string;
  isGreat?: boolean;
  dangerItems: readonly DangerItem[];
  remark: string;
  files: readonly UploadItem[];
}

const empty: Definition = { name: "", dangerItems: [], remark: "", files: [] };

const kinds = [
  { value: true, label: "重大" },
  { value: false, label: "一般" },
];

/** Defines a danger source of a project, or changes one. */
export default function BaseDataAddDangerous({
  navigation,
  params,
}: ScreenProps<"BaseDataAddDangerous">) {
  const { id, projectId = appStore.projectId } = params;
  // A new definition asks the server for nothing and resolves to the shared blank one.
  const { data, frame } = useLoad(async () =>
    id ? definitionStore.getProjectDangerSource(id) : empty,
  );
  useTitle(id ? "编辑危险源" : "新增危险源");
  return (
    <TimeLoadingForPage {...frame}>
      {data && (
        <DefinitionForm id={id} projectId={projectId} initial={data} navigation={navigation} />
      )}
    </TimeLoadingForPage>
  );
}

interface FormProps {
  navigation: Navigation;
  id?: string;
  projectId: string;
  initial: Definition;
}

const isPicture = ({ fileType }: UploadItem) => fileType === "Pic";

function DefinitionForm({ navigation, id, projectId, initial }: FormProps) {
  const [form, change] = useForm(navigation, initial);
  // The list query brings back only id, name and isGreat, so these two fields are all that a sent
  // form can be matched on.
  const store = useSendOnce<Definition>(async ({ sent }) =>
    alike(await definitionStore.getProjectDangerSourceList(projectId), sent, ["name", "isGreat"]),
  );
  const { name, isGreat, dangerItems, remark, files } = form;

  // Other files stay with the record, though nothing shows them.
  const photos = files.filter(isPicture);
  // `next` is given the pictures alone, taken from `now` and not from the rendered `photos`. With
  // files [A, plan, B], where plan is no picture, removing A gives [plan, B]: the other files move
  // to the front, and the pictures keep the order that `next` returns.
  const changePhotos = (next: (photos: UploadItem[]) => readonly UploadItem[]) =>
    change((now) => ({
      files: [
        ...now.files.filter((file) => !isPicture(file)),
        ...next(now.files.filter(isPicture)),
      ],
    }));

  const submit = async () => {
    // Each pair holds the condition that fails the form and the text that goes with it.
    const isComplete = passes([
      [!name.trim(), "请输入危险源名称"],
      [isGreat === undefined, "请选择是否重大危险源"],
      [dangerItems.length === 0, "请添加安全隐患"],
    ]);
    if (!isComplete) return;
    const fields = {
      name,
      isGreat,
      remark,
      dangerItems: [...dangerItems],
      files: toFileInfo(files),
    };
    // `stored` decides the mutation: modify names the record by its id, create names the project
    // that the record shall belong to.
    const send = (stored?: string): Promise<object> =>
      stored
        ? definitionStore.projectDangerSourceModify({ ...fields, id: stored })
        : definitionStore.projectDangerSourceCreate({ ...fields, projectId });
    // On a falsy result the form stays open with what was typed, and no success is announced.
    if (!(await store(form, send, id))) return;
    showToast(id ? "编辑成功" : "新建成功");
    navigation.goBack();
  };
  return (
    <FormPage btnText="提交" onSubmit={submit}>
      <PanelInput
        title="危险源名称"
        required
        placeholder="请填写危险源名称"
        value={name}
        onChangeText={(text) => change({ name: text })}
      />
      <PanelRadio
        title="危险源类型"
        required
        radioOptions={kinds}
        value={isGreat}
        change={(value) => change({ isGreat: value })}
      />
      <PanelSelect
        title="安全隐患项"
        required
        value={countText(dangerItems)}
        textColor={colors.red}
        onPress={() =>
          navigation.navigate("BaseDataPotential", {
            items: dangerItems,
            // Runs while the other screen is still on top, so the count shown here is already
            // right on return.
            cb: (items) => change({ dangerItems: items }),
          })
        }
      />
      <PanelMultiImage
        title="描述"
        type="photo"
        placeholder="请输入备注信息"
        inputValue={remark}
        inputChange={(text) => change({ remark: text })}
        {...photoList(photos, changePhotos)}
      />
    </FormPage>
  );
}
