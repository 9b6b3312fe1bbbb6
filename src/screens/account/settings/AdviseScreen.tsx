import { useState } from "react";
import { useHeaderAction } from "@/components/chrome";
import { PanelMultiImage, photoList, toFileInfo, type UploadItem } from "@/components/media";
import { FormScroll, passes } from "@/components/record";
import { useLeaveCheck } from "@/components/record/useLeaveCheck";
import { useSendUnlisted } from "@/components/record/useSendUnlisted";
import graphClient from "@/core/data/GraphqlClient";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { SubmitAdviseGql } from "@/messaging/core/SubmitAdviseGql";
import { showToast } from "@/platform/toast";

/** Tells the makers of the app what is wrong or missing. */
export default function AdviseScreen({ navigation }: ScreenProps<"AdviseScreen">) {
  const [content, setContent] = useState("");
  const [files, setFiles] = useState<readonly UploadItem[]>([]);
  const send = useSendUnlisted();
  useLeaveCheck(navigation, content !== "" || files.length > 0);
  useHeaderAction(navigation, "确定", () => {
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
  return (
    <FormScroll>
      <PanelMultiImage
        hideTitle
        placeholder="请描述问题，我们会尽快处理并回复"
        inputValue={content}
        inputChange={setContent}
        {...photoList(files, setFiles)}
      />
    </FormScroll>
  );
}
