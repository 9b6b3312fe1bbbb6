/*
 * Shows a full-screen camera, adds each shot to quickAddStore and leads on to the screen where the
 * photos are used. The kept photos are loaded first, then permission is asked, and only then does
 * the camera appear. A ref tells whether the camera can take a shot, so taps in between do
 * nothing. Being an observer, the screen redraws its thumbnail and count whenever the photos in
 * the store change.
 */
import { StatusBar } from "expo-status-bar";
import { observer } from "mobx-react";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CountBadge, CustomText, FontIcon, IconButton, SmallPressable } from "@/components/basic";
import { FileThumbnail } from "@/components/media";
import { saveAssets } from "@/core/device/saveAssets";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CameraView, photograph } from "@/platform/CameraView";
import { askForCamera } from "@/platform/mediaPicker";
import { showToast } from "@/platform/toast";
import { Shutter } from "@/screens/pickers/camera/Shutter";
import quickAddStore from "./QuickAddStore";

/** Takes one photo after the other; a patrol is made of them afterwards. */
function QuickAdd({ navigation }: ScreenProps<"QuickAdd">) {
  const { top } = useSafeAreaInsets();
  const [mayTake, setMayTake] = useState(false);
  const camera = useRef<CameraView>(null);
  // A ref, not state: shoot has to see the current value at once, and a change needs no redraw.
  const isReady = useRef(false);
  const { pics } = quickAddStore;
  // Shots are added at the end, so the thumbnail is that of the oldest one.
  const [first] = pics;

  // The order matters: open replaces the photos in the store with the kept ones, so a shot added
  // before it had finished would be lost from the list. If loading or asking fails, the camera
  // stays hidden and the hint about permission is shown.
  useEffect(() => {
    quickAddStore
      .open()
      .then(askForCamera)
      .then(setMayTake, () => setMayTake(false));
  }, []);

  const shoot = async () => {
    if (!isReady.current || !camera.current) return;
    // Cleared before the first await, so a second tap can't start a shot while one is running.
    isReady.current = false;
    try {
      const photo = await photograph(camera.current, 0.1);
      // Not awaited, so the photo joins the list and the shutter is free again without waiting for
      // this.
      saveAssets(photo.uri);
      quickAddStore.addPic(photo);
    } catch {
      showToast("拍照失败");
    }
    // Reached after a failed shot as well; otherwise one error would block the shutter for good.
    isReady.current = true;
  };

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar style="light" />
      {mayTake ? (
        <CameraView
          ref={camera}
          style={StyleSheet.absoluteFill}
          facing="back"
          flash="auto"
          onCameraReady={() => {
            isReady.current = true;
          }}
          onMountError={() => setMayTake(false)}
        />
      ) : (
        <CustomText style={[styles.text, styles.refused]}>请开启相机设备权限</CustomText>
      )}
      <SmallPressable
        accessibilityLabel="返回"
        style={styles.back}
        onPress={() => navigation.goBack()}
      >
        <FontIcon name="fanhui" size={getPixel(18)} color={colors.white} />
        <CustomText selectable={false} style={styles.text}>
          返回
        </CustomText>
      </SmallPressable>
      {mayTake && (
        <View style={styles.bar}>
          <View style={styles.side}>{first && <FileThumbnail item={first} />}</View>
          <Shutter onPress={shoot} />
          <View style={[styles.side, styles.end]}>
            <IconButton
              name="duigou"
              label="完成拍照"
              size={getPixel(36)}
              color={colors.white}
              onPress={() => pics.length > 0 && navigation.push("ContinueAdd")}
            />
            <CountBadge count={pics.length} style={styles.badge} />
          </View>
        </View>
      )}
    </View>
  );
}

export default observer(QuickAdd);

/**
 * The camera and the refusal text are positioned absolutely, so space-between sees just the back
 * button and the bar and puts them at the two ends. In refused, top has to follow the spread to
 * override its zero. Both sides of the bar have the same width, which keeps the shutter centred
 * even without a thumbnail.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "space-between", backgroundColor: "#000" },
  refused: { ...StyleSheet.absoluteFill, top: "45%", textAlign: "center" },
  text: { fontSize: getPixel(17), color: colors.white },
  back: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: getPixel(4),
    padding: getPixel(14),
  },
  bar: {
    height: getPixel(110),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
  },
  side: { width: getPixel(60) },
  end: { alignItems: "flex-end" },
  badge: { position: "absolute", top: -getPixel(6), right: -getPixel(6) },
});
