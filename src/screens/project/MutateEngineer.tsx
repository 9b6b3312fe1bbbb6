/*
 * Adds a node to the breakdown tree or edits and deletes an existing one, as the route's isEdit
 * flag says. Editing first reads the node into the form, while adding starts from the code
 * suggested by the caller. The id in the route has two meanings, the node itself when editing and
 * the parent when adding, and the calls below depend on keeping them apart.
 */
import { useHeaderAction } from "@/components/chrome";
import { PanelInput, PanelTitle } from "@/components/form";
import { useLoad } from "@/components/loading";
import { FormPage } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useDeletion } from "@/components/record/useDeletion";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { AppError } from "@/core/config/ErrorCode";
import type { ScreenProps } from "@/core/navigation/navigation";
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
  const { engineer, code = "" } = params;
  const { projectId, id, isEdit } = engineer;
  const [form, change, open] = useForm<Form>(navigation, {
    code,
    name: "",
    status: "Build",
  });
  const text = textsOf(form, change);
  // When adding, id is the parent, so the search covers the siblings of the new node and compares
  // them by name.
  const store = useSendOnce<Form>(async ({ sent }) =>
    alike(await breakdownTree.getBreakdownEngineersList(id, projectId), sent, ["name"]),
  );

  const { data, frame } = useLoad(async () => {
    // There is nothing to read for a new node, and id would fetch its parent.
    if (!isEdit) return true;
    const node = await breakdownTree.getProjectBreakdownEngineer(id);
    // Stops before open would read fields from a null node.
    if (!node) throw new AppError("该工程已删除");
    // A missing status becomes empty and not Build, so the form does not present a status that the
    // node lacks.
    open({ code: node.code ?? "", name: node.name ?? "", status: node.status ?? "" });
    return true;
  });

  // Here id must be the node itself. The header offers the action only when isEdit is set and the
  // node has been read, so a parent is not deleted while adding below it.
  const remove = useDeletion(() => breakdownTree.deleteEngineer({ projectId, id }), {
    question: "删除单位工程",
    yes: "确定",
    toast: "删除成功",
    // Leaves two screens at once, this one and the one beneath it.
    leave: () => navigation.pop(2),
  });
  useHeaderAction(navigation, isEdit && data ? "删除" : null, remove);

  const save = async () => {
    // Adding below node 7 sends parentId 7. If store then supplies the stored id 9, the edit goes
    // to node 9 and carries no parentId.
    const send = (stored?: string): Promise<object> =>
      stored
        ? breakdownTree.editBreakdownEngineer({ engineer: { ...form, projectId, id: stored } })
        : breakdownTree.createBreakdownEngineer({ engineer: { ...form, projectId, parentId: id } });
    // Passing null when adding matters: id is the parent then, and handing it over would make send
    // edit the parent with the new node's values.
    if (!(await store(form, send, isEdit ? id : null))) return;
    showToast(isEdit ? "修改成功" : "新建成功");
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
