/*
 * Collects a text and pictures for a complaint and submits them with the account and the reason
 * from the route's parameters. Both fields live in one form state, and each input changes only its
 * own part. Submitting first needs both to be filled, then turns the pictures into file info and
 * hands the request to useSendUnlisted.
 */
import { KeyboardScrollView } from "@/components/chrome";
import { PanelButton, PanelTextArea } from "@/components/form";
import { PanelMultiImage, photoList, toFileInfo, type UploadItem } from "@/components/media";
import { passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import { useSendUnlisted } from "@/components/record/useSendUnlisted";
import type { ScreenProps } from "@/core/navigation/navigation";
import messageStore from "@/messaging/core/MessageStore";
import { showToast } from "@/platform/toast";

const emptyComplaint = { content: "", files: [] as readonly UploadItem[] };

/** What has happened, with pictures of it. */
export default function ComplaintContent({ navigation, params }: ScreenProps<"ComplaintContent">) {
  const [{ content, files }, change] = useForm(navigation, emptyComplaint);
  const send = useSendUnlisted();
  // Turns a change of the file list into a change of the form. It works on the files held at that
  // moment, so an upload that ends late doesn't undo a picture added since.
  const changeFiles = (next: (files: readonly UploadItem[]) => readonly UploadItem[]) =>
    change((now) => ({ files: next(now.files) }));

  const submit = () => {
    const isComplete = passes([
      [content === "", "请填写投诉内容"],
      [files.length === 0, "请上传图片证据"],
    ]);
    if (!isComplete) return;
    const { accountId, accountName, complaintType } = params;
    const about = { accountId, accountName, complaintType };
    const advise = { ...about, content, files: toFileInfo(files) };
    // The toast and the way back are passed as a second function, leaving it to send when they
    // run.
    send(
      () => messageStore.submitAdvise(advise),
      () => {
        showToast("提交成功");
        navigation.goBack();
      },
    );
  };

  return (
    <>
      <KeyboardScrollView>
        <PanelTextArea
          title="投诉内容"
          required
          placeholder="请输入投诉内容"
          value={content}
          onChangeText={(text) => change({ content: text })}
        />
        <PanelMultiImage title="图片证据" required hideInput {...photoList(files, changeFiles)} />
      </KeyboardScrollView>
      <PanelButton btnText="提交" onSubmit={submit} />
    </>
  );
}
