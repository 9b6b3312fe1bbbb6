import { useRef } from "react";
import { ActionSheet, type ActionSheetRef, type PopMenuRef } from "@/components/chrome";
import {
  type ChoiceOptions,
  ExpoApi,
  type MediaSource as From,
  type PickResult,
} from "@/core/device/ExpoApi";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { extensionOfName, getFileType } from "@/core/utils/files";
import type { GlyphName } from "@/core/utils/glyphs";
import type { MediaKind } from "@/platform/mediaPicker";
import { showToast } from "@/platform/toast";
import { PickTrigger, type TriggerProps } from "./PickTrigger";
import { SourceSheet } from "./SourceSheet";

interface AssetsProps extends TriggerProps {
  type: MediaKind;
  /** Opens one source at once; only for photos or for videos. */
  directly?: From;
  quality?: number;
  success?: (result: PickResult) => void;
}

interface Source {
  label: string;
  icon: GlyphName;
  kind: Exclude<MediaKind, "mixed">;
  from: From;
}

const sources: Source[] = [
  { label: "拍照", icon: "xiaoxi_camera", kind: "photo", from: "camera" },
  { label: "拍摄", icon: "s_paishe", kind: "video", from: "camera" },
  { label: "图片库", icon: "xiaoxi_pic", kind: "photo", from: "library" },
  { label: "视频库", icon: "s_shipin", kind: "video", from: "library" },
];

const messageOf = (failure: unknown) => (failure as { message?: string } | null)?.message;

/** Offers where a picture or video comes from, and hands over the one chosen. */
export function AssetsPicker({ type, directly, quality = 0.5, success, ...trigger }: AssetsProps) {
  const sheet = useRef<PopMenuRef>(null);

  const pick = async ({ kind, from }: Pick<Source, "kind" | "from">) => {
    const options = { kind, quality };
    try {
      const result =
        from === "camera"
          ? await ExpoApi.launchCamera(options)
          : await ExpoApi.launchImageLibrary(options);
      const isVideo =
        !result.cancelled && getFileType(extensionOfName(result.fileName ?? "")) === "Video";
      if (kind === "photo" && isVideo) showToast("请选择图片文件");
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
  const actions = sources
    .filter(({ kind }) => type === "mixed" || kind === type)
    .map((source) => ({ ...source, press: () => pick(source) }));
  return (
    <>
      <PickTrigger {...trigger} onPress={press} />
      <SourceSheet ref={sheet} actions={actions} />
    </>
  );
}

interface ImagePickerProps extends TriggerProps {
  type?: MediaKind;
  directly?: From;
  /** Takes the place of the whole choice. */
  onPress?: () => void;
  onSuccess?: (result: PickResult) => void;
  onError?: (failure: unknown) => void;
}

/** The same with the system's short choice, for one picture of a profile or a check. */
export function ImagePicker({ type = "mixed", directly, onPress, ...props }: ImagePickerProps) {
  const { onSuccess, onError, ...trigger } = props;
  const sheet = useRef<ActionSheetRef>(null);
  const choose = async (from: From) => {
    const options: ChoiceOptions = { mediaType: type, directly: from, quality: 0.5 };
    try {
      onSuccess?.(await ExpoApi.choiceImageAsync(options));
    } catch (failure) {
      const message = messageOf(failure);
      if (message && !onError) showToast(message);
      onError?.(failure);
    }
  };
  const press = () => {
    if (onPress) onPress();
    else if (directly) choose(directly);
    else sheet.current?.show();
  };
  const options = type === "photo" ? ["拍照", "选择照片"] : ["拍摄", "从相册选择"];
  return (
    <>
      <PickTrigger {...trigger} onPress={press} />
      <ActionSheet
        ref={sheet}
        title="请选择"
        options={[...options, "取消"]}
        cancelIndex={2}
        onPress={(index) => index < 2 && choose(index === 0 ? "camera" : "library")}
      />
    </>
  );
}

interface WatermarkProps extends TriggerProps {
  navigation?: Navigation;
  /** Called before the camera opens over a modal window. */
  hideModal?: () => void;
  onSuccess: (result: {
    uri: string;
    cancelled?: boolean;
    size?: number;
    fileName?: string;
  }) => void;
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
      const result = await ExpoApi.launchImageLibrary({ kind: "photo" }).catch(() => null);
      if (result && !result.cancelled) onSuccess(result);
    }
  };
  return (
    <>
      <PickTrigger {...trigger} onPress={() => sheet.current?.show()} />
      <ActionSheet
        ref={sheet}
        options={["拍照", "选择照片", "取消"]}
        cancelIndex={2}
        onPress={choose}
      />
    </>
  );
}
