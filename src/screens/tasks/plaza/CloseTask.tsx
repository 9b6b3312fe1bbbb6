/*
 * One form that either finishes a task or adds a reply to it, depending on `params.type`.
 * Submitting checks the text, turns the pictures into file infos and hands both to `store`, along
 * with a function that sends the matching mutation. The callback given to `useSendOnce` reads the
 * task again and returns whatever on it shows that the words have arrived.
 */
import { useTitle } from "@/components/chrome";
import { PanelDatetime, PanelDivider } from "@/components/form";
import { PanelMultiImage, photoList, toFileInfo, type UploadItem } from "@/components/media";
import { EditorPage, passes } from "@/components/record";
import { alike, numbered } from "@/components/record/alike";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { formatDate } from "@/core/utils/dates";
import { showToast } from "@/platform/toast";
import taskStore from "./TaskDetailStore";

/** Finishes a task, or replies to it. */
export default function CloseTask({ navigation, params }: ScreenProps<"CloseTask">) {
  const { id, projectId, type } = params;
  // Every type but "close" makes this a reply, which has no field for a finish time.
  const isFinish = type === "close";
  /** Neither a reply nor an end can be changed: other words are sent anew. */
  const store = useSendOnce<{ remark: string; files: object[] }>(async ({ sent, isWhole }) => {
    if (!isWhole) return [];
    // This has to be awaited before `taskStore` is looked at, since the read brings both the
    // task's present state and the viewer's member id in its project.
    await taskStore.getProjectTask(id, projectId);
    const { taskDetail: task, scope } = taskStore;
    if (isFinish) return task?.status === "Finish" ? [task] : [];
    // The same words from somebody else must not pass for this reply, so only the viewer's own log
    // entries are compared.
    const own = itemsOf(task?.logs).filter(({ operator }) => operator?.id === scope.memberId);
    return numbered(alike(own, sent, ["remark"]));
  });
  const [{ finishTime, remark, pics }, change] = useForm(navigation, {
    finishTime: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
    remark: "",
    pics: [] as readonly UploadItem[],
  });

  useTitle(isFinish ? "完成任务" : "回复任务");

  const submit = async () => {
    // A remark of blanks alone counts as missing, but what is sent later is the text as typed,
    // untrimmed.
    const isComplete = passes([[!remark.trim(), isFinish ? "请填写描述" : "请输入信息"]]);
    if (!isComplete) return;
    const files = toFileInfo(pics);
    const send = () =>
      isFinish
        ? taskStore.finishProjectTask({ id, finishTime, result: remark, files })
        : taskStore.projectTaskReply({ id, remark, pics: files });
    // Without a truthy answer the form stays open with its input; the toast and the way back are
    // for a stored entry only.
    if (!(await store({ remark, files }, send))) return;
    showToast(isFinish ? "任务已完成" : "回复成功");
    navigation.goBack();
  };

  return (
    <EditorPage text="提交" onSubmit={submit}>
      <PanelDivider />
      {isFinish && (
        <PanelDatetime
          title="完成时间"
          required
          mode="datetime"
          value={finishTime}
          onSelect={(time) => time && change({ finishTime: time.slice(0, 16) })}
        />
      )}
      <PanelMultiImage
        title="情况描述"
        required
        placeholder="请输入"
        inputValue={remark}
        inputChange={(text) => change({ remark: text })}
        {...photoList(pics, (next) => change((now) => ({ pics: next(now.pics) })))}
      />
    </EditorPage>
  );
}
