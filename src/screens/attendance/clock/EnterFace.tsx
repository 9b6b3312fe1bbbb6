/*
 * Stores a picture as the staff member's face and hands its address to the caller. `FaceCamera`
 * uploads the picture first and then calls `enrol`.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { FaceCamera } from "./FaceCamera";
import faceConfigStore from "./FaceConfigStore";
import { useIsOpen } from "./useIsOpen";

/** Enrols the face that a staff member is recognised by. */
export default function EnterFace({ params }: ScreenProps<"EnterFace">) {
  const { staffId = appStore.staffId, cb } = params;
  const isOpen = useIsOpen();

  const enrol = async (faceUrl: string) => {
    const answer = await faceConfigStore.modifyStaffCardConfig({ faceUrl, staffId });
    // The back end's address goes first; the uploaded one stands in when the answer has none.
    if (isOpen()) cb?.(answer.companyStaffCardConfigModify?.faceUrl ?? faceUrl);
    // Any answer counts as success; a failure rejects, and `FaceCamera` shows that as an error.
    return true;
  };
  return (
    <FaceCamera
      intro="录入成功后，可进行人脸打卡"
      shootText="拍照"
      busyText="正在上传中"
      texts={{ success: "成功录入", error: "录入失败" }}
      patience={{ time: 5000, leaves: "error" }}
      send={enrol}
    />
  );
}
