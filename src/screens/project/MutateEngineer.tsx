import { useHeaderAction } from "@/components/chrome";
import { PanelInput, PanelTitle } from "@/components/form";
import { useLoad } from "@/components/loading";
import { askFirst, FormPage, useRequest } from "@/components/record";
import { alike } from "@/components/record/alike";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import breakdownTree from "./BreakdownTreeStore";
import { StatusRow } from "./StatusRow";

interface Form {
  code: string;
  name: string;
  status: string;
}

/** Adds a node below another one, or changes one. */
export default function MutateEngineer({ navigation, params }: ScreenProps<"MutateEngineer">) {
  const { engineer, code = "", afterEdit, afterDelete } = params;
  const { projectId, id, isEdit } = engineer;
  const [form, change, open] = useForm<Form>(navigation, {
    code,
    name: "",
    status: "Build",
  });
  const text = textsOf(form, change);
  const request = useRequest();
  const store = useSendOnce<Form>(
    async ({ sent }) =>
      alike(await breakdownTree.getBreakdownEngineersList(id, projectId), sent, ["name"]),
    { reload: () => emit("refreshProjectDecomposition") },
  );

  const { data, frame } = useLoad(async () => {
    if (!isEdit) return true;
    const node = await breakdownTree.getProjectBreakdownEngineer(id);
    open({ code: node.code ?? "", name: node.name ?? "", status: node.status ?? "" });
    return true;
  });

  const remove = async () => {
    if (!(await request(() => breakdownTree.deleteEngineer({ projectId, id })))) return;
    showToast("删除成功");
    afterDelete?.();
  };
  const ask = () => askFirst("删除单位工程", remove, "确定");
  useHeaderAction(navigation, isEdit && data ? "删除" : null, ask);

  const save = async () => {
    const send = (stored?: string): Promise<object> =>
      stored
        ? breakdownTree.editBreakdownEngineer({ engineer: { ...form, projectId, id: stored } })
        : breakdownTree.createBreakdownEngineer({ engineer: { ...form, projectId, parentId: id } });
    if (!(await store(form, send, isEdit ? id : null))) return;
    showToast(isEdit ? "修改成功" : "新建成功");
    afterEdit?.(form.name);
    navigation.goBack();
  };

  return (
    <FormPage frame={frame} btnText="保存" onSubmit={save}>
      <PanelTitle text="基本信息" />
      <PanelInput title="编号" required placeholder="编号" {...text("code")} />
      <PanelInput title="名称" required placeholder="名称" {...text("name")} />
      <StatusRow value={form.status} onChange={(status) => change({ status })} />
    </FormPage>
  );
}
