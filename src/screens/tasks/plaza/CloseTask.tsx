import { useState } from "react";
import { useTitle } from "@/components/chrome";
import { PanelDatetime, PanelDivider } from "@/components/form";
import { PanelMultiImage, photoList, toFileInfo, type UploadItem } from "@/components/media";
import { EditorPage, passes } from "@/components/record";
import { actOnce, isAfter } from "@/components/record/sendOnce";
import { useLeaveCheck } from "@/components/record/useLeaveCheck";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { formatDate } from "@/core/utils/dates";
import { showToast } from "@/platform/toast";
import taskStore from "./TaskDetailStore";

/** Finishes a task, or replies to it. */
export default function CloseTask({ navigation, params }: ScreenProps<"CloseTask">) {
  const { id, projectId, type } = params;
  const isFinish = type === "close";
  const write = useWrite();
  /** After a lost answer the task may be finished, or the reply be there, already. */
  const [sendOnce] = useState(() =>
    actOnce<string>(async ({ sent, at }) => {
      await taskStore.getProjectTask(id, projectId);
      const task = taskStore.taskDetail;
      if (isFinish) return task?.status === "Finish";
      return itemsOf(task?.logs).some((log) => log.remark === sent && isAfter(log.time, at));
    }),
  );
  const [finishTime, setFinishTime] = useState(() => formatDate(new Date(), "yyyy-MM-dd hh:mm"));
  const [remark, setRemark] = useState("");
  const [pics, setPics] = useState<readonly UploadItem[]>([]);
  useLeaveCheck(navigation, remark !== "" || pics.length > 0);

  useTitle(isFinish ? "完成任务" : "回复任务");

  const submit = async () => {
    const isComplete = passes([[!remark.trim(), isFinish ? "请填写描述" : "请输入信息"]]);
    if (!isComplete) return;
    const files = toFileInfo(pics);
    const send = (): Promise<object> =>
      isFinish
        ? taskStore.finishProjectTask({ id, finishTime, result: remark, files })
        : taskStore.projectTaskReply({ id, remark, pics: files });
    if (!(await write(() => sendOnce(remark, send)))) return;
    showToast(isFinish ? "任务已完成" : "回复成功");
    navigation.goBack();
    taskStore.getProjectTask(id, projectId).catch(dealSysError);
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
          onSelect={(time) => time && setFinishTime(time.slice(0, 16))}
        />
      )}
      <PanelMultiImage
        title="情况描述"
        required
        placeholder="请输入"
        inputValue={remark}
        inputChange={setRemark}
        {...photoList(pics, setPics)}
      />
    </EditorPage>
  );
}
