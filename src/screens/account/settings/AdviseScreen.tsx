/*
 * Collects a text and pictures in one form state and sends both as a single mutation when the
 * header button is pressed. The panel below reports each edit back through change, so the press
 * finds the current text and files. The text has to pass a check first, and leaving the screen
 * belongs to the callback handed over along with the mutation.
 */
import { useHeaderAction } from "@/components/chrome";
import { PanelMultiImage, photoList, toFileInfo, type UploadItem } from "@/components/media";
import { FormScroll, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import { useSendUnlisted } from "@/components/record/useSendUnlisted";
import graphClient from "@/core/data/GraphqlClient";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { SubmitAdviseGql } from "@/messaging/core/SubmitAdviseGql";
import { showToast } from "@/platform/toast";

interface Advice {
  content: string;
  files: readonly UploadItem[];
}

/** Tells the makers of the app what is wrong or missing. */
export default function AdviseScreen({ navigation }: ScreenProps<"AdviseScreen">) {
  const [{ content, files }, change] = useForm<Advice>(navigation, { content: "", files: [] });
  const send = useSendUnlisted();
  useHeaderAction(navigation, "确定", () => {
    // Spaces alone count as empty, but the text is sent untrimmed. Pictures are optional.
    if (!passes([[content.trim() === "", "请填写内容"]])) return;
    const variables = { companyId: appStore.companyId, content, files: toFileInfo(files) };
    send(
      () => graphClient.mutateWrap({ mutation: SubmitAdviseGql, variables }),
      () => {
        showToast("提交成功");
        navigation.goBack();
      },
    );
  });
  // The picture list is changed through a function of the present form, so an upload that ends
  // late adds to the newest list instead of an old one.
  return (
    <FormScroll>
      <PanelMultiImage
        hideTitle
        placeholder="请描述问题，我们会尽快处理并回复"
        inputValue={content}
        inputChange={(text) => change({ content: text })}
        {...photoList(files, (next) => change((now) => ({ files: next(now.files) })))}
      />
    </FormScroll>
  );
}
