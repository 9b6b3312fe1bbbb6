import { useRef } from "react";
import { ActionSheet, type ActionSheetRef, type PopMenuRef } from "@/components/chrome";
import {
  ExpoApi,
  type MediaSource,
  type PickedMedia,
  type PickResult,
} from "@/core/device/ExpoApi";
import { sheetClosed } from "@/core/device/sheetClosed";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { extensionOfName, getFileType } from "@/core/utils/files";
import type { MediaKind } from "@/platform/mediaPicker";
import { showToast } from "@/platform/toast";
import { PickTrigger, type TriggerProps } from "./PickTrigger";
import { SourceSheet } from "./SourceSheet";
import { type Source, sourcesOf } from "./sources";

const messageOf = (failure: unknown) => (failure as { message?: string } | null)?.message;

const isVideo = ({ type = "", fileName = "" }: PickedMedia) =>
  type.startsWith("video/") || getFileType(extensionOfName(fileName)) === "Video";

interface AssetsProps extends TriggerProps {
  type: MediaKind;
  /** Opens one source at once; only for photos or for videos. */
  directly?: MediaSource;
  /** 0 to 1; low, since these pictures travel over a weak signal. */
  quality?: number;
  success?: (result: PickResult) => void;
}

/** Offers where a picture or video comes from, and hands over the one chosen. */
export function AssetsPicker({ type, directly, quality = 0.1, success, ...trigger }: AssetsProps) {
  const sheet = useRef<PopMenuRef>(null);

  const pick = async ({ kind, from }: Pick<Source, "kind" | "from">) => {
    try {
      const result = await ExpoApi.chooseAssets(from, { kind, quality });
      if (kind === "photo" && !result.cancelled && isVideo(result)) showToast("请选择图片文件");
      else success?.(result);
    } catch (failure) {
      showToast(messageOf(failure) ?? "选择失败");
    }
  };
  const press = async () => {
    if (!(await ExpoApi.mayUseMedia())) return;
    if (!directly) sheet.current?.show();
    else if (type !== "mixed") pick({ kind: type, from: directly });
  };
  const actions = sourcesOf(type).map((source) => ({ ...source, press: () => pick(source) }));
  return (
    <>
      <PickTrigger {...trigger} onPress={press} />
      <SourceSheet ref={sheet} actions={actions} />
    </>
  );
}

interface ImagePickerProps extends TriggerProps {
  type?: MediaKind;
  directly?: MediaSource;
  /** Takes the place of the whole choice. */
  onPress?: () => void;
  onSuccess?: (result: PickResult) => void;
  onError?: (failure: unknown) => void;
}

/** Picks one picture of a profile or a check, from the system's short choice. */
export function ImagePicker({ type = "mixed", directly, onPress, ...props }: ImagePickerProps) {
  const { onSuccess, onError, ...trigger } = props;
  const choose = async () => {
    try {
      onSuccess?.(await ExpoApi.choiceImageAsync({ mediaType: type, directly, quality: 0.5 }));
    } catch (failure) {
      const message = messageOf(failure);
      if (message && !onError) showToast(message);
      onError?.(failure);
    }
  };
  return <PickTrigger size={40} {...trigger} onPress={onPress ?? choose} />;
}

/** A photo of the app's own camera, or one chosen from the album. */
export type WatermarkResult = Partial<PickedMedia> & { uri: string; cancelled?: false };

interface WatermarkProps extends TriggerProps {
  navigation?: Navigation;
  /** Called before the camera opens over a modal window. */
  hideModal?: () => void;
  onSuccess: (result: WatermarkResult) => void;
}

/** Takes photos with the app's own camera, which marks them. */
export function WImagePicker({ navigation, hideModal, onSuccess, ...trigger }: WatermarkProps) {
  const around = useNavigation();
  const sheet = useRef<ActionSheetRef>(null);
  const choose = async (index: number) => {
    if (index === 0) {
      hideModal?.();
      (navigation ?? around).navigate("Camera", { cb: onSuccess });
    } else if (index === 1) {
      await sheetClosed();
      const result = await ExpoApi.launchImageLibrary({ kind: "photo" }).catch(() => null);
      if (result && !result.cancelled) onSuccess(result);
    }
  };
  return (
    <>
      <PickTrigger size={40} {...trigger} onPress={() => sheet.current?.show()} />
      <ActionSheet
        ref={sheet}
        options={["拍照", "选择照片", "取消"]}
        cancelIndex={2}
        onPress={choose}
      />
    </>
  );
}
