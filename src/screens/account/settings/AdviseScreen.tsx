import { useRef, useState } from "react";
import { useHeaderAction } from "@/components/chrome";
import { PanelMultiImage, toFileInfo, type UploadItem, withUpload } from "@/components/media";
import { isStored } from "@/components/media/uploadItem";
import { FormScroll, passes, singleRequest } from "@/components/record";
import { useLeaveCheck } from "@/components/record/useLeaveCheck";
import graphClient from "@/core/data/GraphqlClient";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { SubmitAdviseGql } from "@/messaging/core/SubmitAdviseGql";
import { showToast } from "@/platform/toast";

/** Tells the makers of the app what is wrong or missing. */
export default function AdviseScreen({ navigation }: ScreenProps<"AdviseScreen">) {
  const [content, setContent] = useState("");
  const [files, setFiles] = useState<readonly UploadItem[]>([]);
  const request = useRef(singleRequest()).current;
  useLeaveCheck(navigation, content !== "" || files.length > 0);
  useHeaderAction(navigation, "确定", async () => {
    const rules = [
      [content.trim() === "", "请填写内容"],
      [files.some(({ status }) => status === "ready"), "上传中，请稍后"],
    ] as const;
    if (!passes(rules)) return;
    const variables = {
      companyId: appStore.companyId,
      content,
      // A picture that couldn't be sent holds nothing up.
      files: toFileInfo(files.filter(isStored)),
    };
    const send = () => graphClient.mutateWrap({ mutation: SubmitAdviseGql, variables });
    if (!(await request(send))) return;
    showToast("提交成功");
    navigation.goBack();
  });
  return (
    <FormScroll>
      <PanelMultiImage
        hideTitle
        placeholder="请描述问题，我们会尽快处理并回复"
        inputValue={content}
        inputChange={setContent}
        imageList={files}
        addPhotos={(list) => setFiles(list)}
        deletePhoto={(index) => setFiles((list) => list.filter((_, at) => at !== index))}
        updatePhoto={(index, url, cover, size) =>
          setFiles((list) => {
            const file = list[index];
            return file ? list.with(index, withUpload(file, url, cover, size)) : list;
          })
        }
      />
    </FormScroll>
  );
}
