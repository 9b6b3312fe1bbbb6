/*
 * Has a new picture compared with the staff member's face, and runs the caller's `cb` when they
 * match. `FaceCamera` takes and stores the picture, and `compare` answers whether it will do.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import { FaceCamera } from "./FaceCamera";
import faceConfigStore, { FaceBodyResultType } from "./FaceConfigStore";
import { useIsOpen } from "./useIsOpen";

/** Shows that whoever holds the phone is the staff member. */
export default function CompareFace({ params }: ScreenProps<"CompareFace">) {
  const { staffId = appStore.staffId, cb } = params;
  const isOpen = useIsOpen();

  const compare = async (uri: string) => {
    const { compareFace } = await faceConfigStore.compareFace(staffId, uri);
    const isSame = compareFace === "Normal";
    // A mismatch is an ordinary answer with its own reason to show. The callback is only for a
    // screen that is still open: whoever has left no longer expects the punch to go on.
    if (!isSame) showToast(getListLabel(compareFace, FaceBodyResultType) || "对比失败");
    else if (isOpen()) cb?.();
    return isSame;
  };
  return (
    <FaceCamera
      shootText="提交"
      flash="auto"
      busyText="比对中"
      texts={{ success: "成功", error: "对比失败" }}
      patience={{ time: 10_000, leaves: "normal" }}
      send={compare}
    />
  );
}
