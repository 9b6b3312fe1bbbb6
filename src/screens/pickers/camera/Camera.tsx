/*
 * Takes a photo inside the app and hands it to `cb`, or shows an existing picture when opened with
 * status "preview". Taking goes from asking for permission to the live view, then to the photo
 * just taken, which can be confirmed, dropped or taken again. Which of these is drawn follows from
 * `isPreview`, `photo` and `mayTake`, tested in that order. `isReady` guards the shutter
 * throughout, so that one photo is in progress at a time.
 */
import { StatusBar } from "expo-status-bar";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CustomText, IconButton, SmallPressable } from "@/components/basic";
import { saveAssets } from "@/core/device/saveAssets";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CameraView, type Photo, photograph } from "@/platform/CameraView";
import { askForCamera } from "@/platform/mediaPicker";
import { showToast } from "@/platform/toast";
import { Shutter } from "./Shutter";
import { Watermark } from "./Watermark";

const TextButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <SmallPressable style={styles.side} onPress={onPress}>
    <CustomText selectable={false} style={styles.text}>
      {text}
    </CustomText>
  </SmallPressable>
);

/** The app's own camera: photos of records are seen with who took them, when and where. */
export default function Camera({ navigation, params }: ScreenProps<"Camera">) {
  const { status = "take", previewUri, cb } = params;
  const { top } = useSafeAreaInsets();
  // False until permission is granted, so the notice about permission is also what shows while the
  // question is still open. A camera that fails to mount sets it back to false.
  const [mayTake, setMayTake] = useState(false);
  const [photo, setPhoto] = useState<Photo>();
  const [facing, setFacing] = useState<"back" | "front">("back");
  const [flash, setFlash] = useState<"off" | "on">("off");
  const camera = useRef<CameraView>(null);
  // A ref and not state: nothing drawn depends on it, and `shoot` must see a change at once,
  // before any new render.
  const isReady = useRef(false);

  const isPreview = status === "preview";
  useEffect(() => {
    // A preview needs no camera, so it doesn't ask for one. A failed request counts as a refusal.
    if (!isPreview) askForCamera().then(setMayTake, () => setMayTake(false));
  }, [isPreview]);

  const leave = () => navigation.goBack();
  const shoot = async () => {
    if (!isReady.current || !camera.current) return;
    // Closed before the wait, so a second tap during the exposure returns at the check above.
    // After a success it stays closed: the live view goes away, and the one mounted for a retake
    // opens it again through `onCameraReady`.
    isReady.current = false;
    try {
      const taken = await photograph(camera.current);
      // Called as soon as the photo exists, before the user confirms, so it also runs for photos
      // that are then cancelled or retaken.
      saveAssets(taken.uri);
      setPhoto(taken);
    } catch {
      // The same camera view stays mounted after a failure and won't report ready again, so the
      // shutter has to be released here.
      isReady.current = true;
      showToast("拍照失败");
    }
  };
  const confirm = () => {
    if (photo) cb?.(photo);
    navigation.goBack();
  };

  // One frame for the live view, the photo and the preview, which keeps the watermark and the bar
  // in the same place in all three.
  const show = (picture: ReactNode, buttons: ReactNode) => (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar style="light" />
      <View style={styles.picture}>
        {picture}
        <Watermark />
      </View>
      <View style={styles.bar}>{buttons}</View>
    </View>
  );

  if (isPreview) {
    return show(
      <Image source={{ uri: previewUri }} style={styles.photo} resizeMethod="resize" />,
      <TextButton text="返回" onPress={leave} />,
    );
  }
  if (photo) {
    return show(
      <Image source={{ uri: photo.uri }} style={styles.photo} />,
      <>
        <TextButton text="取消" onPress={leave} />
        <TextButton text="确定" onPress={confirm} />
        <TextButton text="重拍" onPress={() => setPhoto(undefined)} />
      </>,
    );
  }
  if (!mayTake) {
    return (
      <View style={[styles.page, styles.refused]}>
        <CustomText style={styles.text}>请开启相机设备权限</CustomText>
        <TextButton text="返回" onPress={leave} />
      </View>
    );
  }
  // The cancel button and the icon group share the width of `side`, which keeps the shutter
  // between them in the middle of the bar.
  return show(
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={facing}
      flash={flash}
      onCameraReady={() => {
        isReady.current = true;
      }}
      onMountError={() => setMayTake(false)}
    />,
    <>
      <TextButton text="取消" onPress={leave} />
      <Shutter onPress={shoot} />
      <View style={[styles.side, styles.icons]}>
        <IconButton
          name={flash === "on" ? "s_paizhao3" : "s_paizhao4"}
          label={flash === "on" ? "关闭闪光灯" : "打开闪光灯"}
          size={getPixel(24)}
          color={colors.white}
          onPress={() => setFlash(flash === "on" ? "off" : "on")}
        />
        <IconButton
          name="s_paizhao2"
          label="切换摄像头"
          size={getPixel(24)}
          color={colors.white}
          onPress={() => setFacing(facing === "back" ? "front" : "back")}
        />
      </View>
    </>,
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#000" },
  refused: { alignItems: "center", justifyContent: "center", gap: getPixel(30) },
  picture: { flex: 1, overflow: "hidden" },
  photo: { flex: 1, resizeMode: "contain" },
  bar: {
    minHeight: getPixel(110),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
  },
  side: { width: getPixel(90), alignItems: "center" },
  icons: { flexDirection: "row", justifyContent: "space-between" },
  text: { fontSize: getPixel(17), color: colors.white },
});
