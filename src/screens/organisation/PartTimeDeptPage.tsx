import { PanelButton, PanelInput, PanelSelect } from "@/components/form";
import { EditorPage } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";

type Post = NonNullable<ScreenProps<"PartTimeDeptPage">["params"]["PTDept"]>;

const emptyPost: Post = { deptId: "", position: "" };

/** A post that somebody holds in another department than their own. */
export default function PartTimeDeptPage({ navigation, params }: ScreenProps<"PartTimeDeptPage">) {
  const { PTDept, PtDeptIds = [], deptId } = params;
  const companyId = params.companyId ?? appStore.companyId;
  const [post, change] = useForm(navigation, { ...emptyPost, ...PTDept });
  const text = textsOf(post, change);

  const choose = () =>
    navigation.navigate("RadioCompanyContact", {
      type: "dept",
      companyId,
      deptValue: post.deptId ? [{ id: post.deptId }] : [],
      confirm: ([chosen]) => {
        if (!chosen?.id) return;
        if (PtDeptIds.includes(chosen.id)) showToast("该部门已设置为兼职部门");
        else if (chosen.id === deptId) showToast("该部门已设置为所属部门");
        else change({ deptId: chosen.id, position: "", deptName: chosen.name ?? "" });
      },
    });
  const save = () => {
    params.save?.(post);
    navigation.goBack();
  };
  const remove = () => {
    params.del?.();
    navigation.goBack();
  };
  return (
    <EditorPage text="保存" onSubmit={save}>
      <PanelSelect title="兼职部门" value={post.deptName} onPress={choose} />
      <PanelInput title="兼职职位" placeholder="请输入兼职职位" {...text("position")} />
      <PanelButton btnText="删除兼职信息" isEmpty onSubmit={remove} />
    </EditorPage>
  );
}
