/*
 * Adds a person to a project or edits one who is there already, in one form. The route decides
 * which: an added person's name and phone number come from the first of `staffs`, while an edited
 * one is loaded and put into the form by `open`. Saving runs the rules first, then hands the form
 * to `store`, which calls `send` to create or edit. The page closes once that succeeds and
 * otherwise stays open with what was entered.
 */
import { useHeaderMenu, useTitle } from "@/components/chrome";
import { PanelInput, PanelOption, PanelSelect } from "@/components/form";
import { useLoad } from "@/components/loading";
import { FormPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useDeletion } from "@/components/record/useDeletion";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { AppError, toSystemError } from "@/core/config/ErrorCode";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getDayTime } from "@/core/utils/dates";
import { showToast } from "@/platform/toast";
import projectPosts from "../posts/ProjectPostStore";
import projectMembers from "./ProjectMemberStore";
import { type Stay, stayText } from "./stays";

const duties = [
  { value: true, label: "在岗" },
  { value: false, label: "离岗" },
];

interface Form {
  name: string;
  mobile: string;
  positionId: string;
  /**
   * Also decides how an open stay reads: "至今" while on duty, "未知" otherwise.
   */
  dutyFlag: boolean;
  inOutRecords: Stay[];
}

/** One person's place in a project: their post, and when they are there. */
export default function CreateProjectMember({
  navigation,
  params,
}: ScreenProps<"CreateProjectMember">) {
  const { type, projectId, staffs, projectMember } = params;
  // Null means a new member. An edit that lacks an id gets "", which still counts as editing in
  // the `=== null` checks but gets no delete action.
  const id = type === "edit" ? (projectMember?.id ?? "") : null;
  // These are the values before any load. A new member starts with one open stay from
  // `getDayTime(0)`, whereas an edited one starts with no stays, since the stored ones replace
  // them.
  const [form, change, open] = useForm<Form>(navigation, {
    name: staffs?.[0]?.name ?? "",
    mobile: staffs?.[0]?.mobile ?? "",
    positionId: "",
    dutyFlag: true,
    inOutRecords: id === null ? [{ inDate: getDayTime(0), outDate: "" }] : [],
  });
  // Looks through the project's members, whatever their post, for the form that was sent. The
  // phone number is the one field compared, so a changed name or post doesn't hide a match.
  const store = useSendOnce<Form>(async ({ sent }) => {
    const { members } = await projectMembers.getMembers(projectId);
    return alike(members, sent, ["mobile"]);
  });
  const { data: posts, frame } = useLoad(async () => {
    // Both requests run at the same time. If either fails, the load fails as a whole and the form
    // isn't filled.
    const [positions, member] = await Promise.all([
      projectPosts.getPositions(projectId),
      id === null ? null : projectMembers.getMember(projectId, id),
    ]);
    // Null when adding, and the values from the route then stay in the form.
    if (member) {
      open({
        name: member.name ?? "",
        mobile: member.mobile ?? "",
        positionId: member.position?.id ?? "",
        dutyFlag: member.dutyFlag ?? false,
        inOutRecords: (member.inOutRecords ?? []).map((stay) => ({
          inDate: stay?.inDate ?? "",
          outDate: stay?.outDate ?? "",
        })),
      });
    }
    return positions.map((post) => ({ value: post.id ?? "", label: post.name ?? "" }));
  });

  useTitle(id === null ? "新增项目成员" : "项目成员信息");
  // The fallback is there for the type: the menu below offers this action just for an id that
  // isn't empty.
  const remove = useDeletion(() => projectMembers.deleteMember(id ?? ""), {
    question: "积分也将删除，确认吗？（如需保留，请离岗）",
  });
  // Posts and member come from one load, so once `posts` is there the member has arrived as well.
  useHeaderMenu(navigation, id && posts ? { 删除: remove } : null);

  const chooseDuty = () =>
    navigation.navigate("CommonPage", {
      title: "状态",
      type: "selectSingleType",
      value: form.dutyFlag,
      datasource: duties,
      onPress: ({ value }: { value: boolean }) => change({ dutyFlag: value }),
    });

  const create = async () => {
    try {
      await projectMembers.createMember({ ...form, projectId });
    } catch (failure) {
      const { code } = toSystemError(failure);
      // Replaces just the message of a known failure and keeps its code. Other failures are thrown
      // on unchanged.
      throw code === "MEMBER_ALREADY_EXISTS" ? new AppError("该成员已加入项目", code) : failure;
    }
  };
  const save = async () => {
    // Loading turns a missing start into "", so stored stays may have gaps. A new member begins
    // with a start filled in, and dates from `MemberDateList` have passed its own checks.
    const hasGap = id !== null && form.inOutRecords.some(({ inDate }) => !inDate);
    const rules = [
      [!form.name.trim(), "请先输入人员名称"],
      [!form.mobile, "请先输入电话号码"],
      [!form.positionId, "请先选择项目岗位"],
      [hasGap, "请完善成员进场时间"],
    ] as const;
    if (!passes(rules)) return;
    // With an id the record is edited; without one, a member is created.
    const send = (stored?: string) =>
      stored ? projectMembers.editMember({ ...form, id: stored, projectId }) : create();
    if (!(await store(form, send, id))) return;
    if (id !== null) showToast("编辑成功");
    navigation.goBack();
  };

  return (
    <FormPage frame={frame} btnText={id === null ? "新建" : "保存"} onSubmit={save}>
      <PanelInput
        title="人员名称"
        required
        placeholder="请输入人员名称"
        value={form.name}
        onChangeText={(name) => change({ name })}
      />
      <PanelInput
        title="电话号码"
        required
        placeholder="请输入电话号码"
        numeric
        editable={id === null}
        value={form.mobile}
        onChangeText={(text) => change({ mobile: text.replace(/\D/g, "") })}
      />
      <PanelOption
        title="人员岗位"
        pageTitle="项目岗位"
        required
        options={posts ?? []}
        value={form.positionId}
        onChoose={(positionId) => change({ positionId })}
      />
      <PanelSelect
        title="状态"
        required
        value={form.dutyFlag ? "在岗" : "离岗"}
        onPress={chooseDuty}
      />
      <PanelSelect
        title="进退场时间"
        required
        value={stayText(form.inOutRecords, form.dutyFlag)}
        onPress={() =>
          navigation.navigate("MemberDateList", {
            inOutRecords: form.inOutRecords,
            // Replaces the list of stays as a whole, in the form alone; nothing is sent before
            // `save`.
            cb: (inOutRecords) => change({ inOutRecords }),
          })
        }
      />
    </FormPage>
  );
}
