/*
 * Adds or renames a machine category, depending on whether the route carries an id. The typed name
 * passes through the send-once hook to the store's saveType, and only a truthy result brings the
 * toast and the return to the previous screen.
 */
import { useTitle } from "@/components/chrome";
import { PanelInput } from "@/components/form";
import { EditorPage } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";
import machineryStore from "./MachineryStore";

/** Names a kind of machine. */
export default function EditCategory({ navigation, params }: ScreenProps<"EditCategory">) {
  const { id } = params;
  const [name, setName] = useForm(navigation, params.name ?? "");
  const { projectId } = appStore;
  // Hands back the project's stored categories whose name matches the one sent.
  const store = useSendOnce<{ name: string }>(async ({ sent }) =>
    alike(await machineryStore.getTypes(projectId), sent, ["name"]),
  );
  useTitle(id ? "编辑类别" : "新增类别");
  const save = async () => {
    // `stored` picks the mutation: with an id saveType edits that category, without one it creates
    // a new one.
    const send = (stored?: string) => machineryStore.saveType(projectId, name, stored);
    if (!(await store({ name }, send, id))) return;
    showToast(id ? "编辑成功" : "添加成功");
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={save}>
      <PanelInput
        title="类别名称"
        placeholder="请输入类别名称"
        value={name}
        onChangeText={setName}
      />
    </EditorPage>
  );
}
