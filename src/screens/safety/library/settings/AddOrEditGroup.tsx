/*
 * Form page with one field that creates a group in the current project, or renames the group whose
 * id came with the route. Saving checks the name, sends it through the useSendOnce store, then
 * shows a toast and goes back. An existing group can also be deleted from the header menu.
 */
import { useHeaderMenu, useTitle } from "@/components/chrome";
import { PanelInput } from "@/components/form";
import { FormPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useDeletion } from "@/components/record/useDeletion";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";
import libraryStore from "../DangerSourceLibraryStore";

/** Names a group of danger sources. */
export default function AddOrEditGroup({ navigation, params }: ScreenProps<"AddOrEditGroup">) {
  const { id } = params;
  const [name, setName] = useForm(navigation, params.name ?? "");
  const { projectId } = appStore;
  // The light query is enough here, as the comparison needs the names of the groups and not the
  // danger sources in them.
  const store = useSendOnce<{ name: string }>(async ({ sent }) =>
    alike(await libraryStore.getHiddenDangerGroupsLight(projectId), sent, ["name"]),
  );
  useTitle(id ? "编辑分组" : "新增分组");
  // The fallback for a missing id satisfies the type; the menu that leads to this call is left out
  // when there is no id.
  const remove = useDeletion(() => libraryStore.hiddenDangerGroupDelete(id ?? ""), {
    toast: "删除成功",
  });
  useHeaderMenu(navigation, id ? { 删除: remove } : null);

  const save = async () => {
    // A name of blanks alone is refused. Other names are sent as typed, with any blanks around
    // them.
    if (!passes([[!name.trim(), "请输入分组名称"]])) return;
    const send = (stored?: string): Promise<object> =>
      stored
        ? libraryStore.hiddenDangerGroupRename(stored, name)
        : libraryStore.hiddenDangerGroupCreate(projectId, name);
    // Without a result the page stays open with the typed name, so neither the toast nor the step
    // back may move above this line.
    if (!(await store({ name }, send, id))) return;
    showToast(id ? "修改成功" : "创建成功");
    navigation.goBack();
  };
  return (
    <FormPage btnText="确定" onSubmit={save}>
      <PanelInput
        title="分组名称"
        required
        placeholder="请输入"
        value={name}
        onChangeText={setName}
      />
    </FormPage>
  );
}
