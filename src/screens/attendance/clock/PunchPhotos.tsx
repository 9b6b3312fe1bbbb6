/*
 * Shows the photos for the next punch and lets the user add or remove them. A photo is uploaded as
 * soon as it is taken, and clockInStore keeps just its address, so the list outlives this
 * component and PunchFlow can send it as it is. The component itself remembers only whether to
 * show the hint about the limit.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import { ImagePicker } from "@/components/media";
import { commonApi } from "@/core/data/upload";
import type { PickResult } from "@/core/device/ExpoApi";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { cropImage } from "@/core/utils/files";
import { getPixel } from "@/core/utils/metrics";
import clockInStore from "./ClockInStore";

/**
 * The hint below spells this number out in words, so the two have to change together.
 */
const MOST = 2;

/** The photos that go with the next punch. */
export const PunchPhotos = observer(() => {
  const { pics } = clockInStore;
  // Set by a press on the add picture when the list is full, not by reaching the limit.
  const [isTooMuch, setTooMuch] = useState(false);

  const add = async (photo: PickResult) => {
    if (photo.cancelled) return;
    LoadingUtil.showLoading("上传中");
    try {
      // Stored only after the upload has succeeded, so a failure leaves the list unchanged.
      clockInStore.pushPic((await commonApi.File.uploadFile(photo)).url);
    } catch (failure) {
      dealSysError(failure);
    } finally {
      LoadingUtil.hideLoading();
    }
  };
  // Removing one of two photos makes room again, so the hint no longer holds.
  const drop = (uri: string) => {
    clockInStore.dropPic(uri);
    setTooMuch(false);
  };
  // Shared by the picker and the plain button that replaces it at the limit, so the add picture
  // looks the same and can still explain itself when pressed.
  const mark = (
    <Image
      source={require("@/assets/brl/images/work/attendance/add_image.png")}
      style={styles.picture}
    />
  );
  return (
    <View>
      <View style={styles.row}>
        {pics.map((uri) => (
          <View key={uri}>
            <Image source={{ uri: cropImage({ u: uri }) }} style={styles.picture} />
            <SmallPressable
              accessibilityLabel="删除照片"
              room={getPixel(8)}
              style={styles.delete}
              onPress={() => drop(uri)}
            >
              <FontIcon name="delete_close" size={getPixel(18)} color={colors.red} />
            </SmallPressable>
          </View>
        ))}
        {pics.length < MOST ? (
          <ImagePicker type="photo" directly="camera" onSuccess={add}>
            {mark}
          </ImagePicker>
        ) : (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="选择图片"
            onPress={() => setTooMuch(true)}
          >
            {mark}
          </Pressable>
        )}
      </View>
      {isTooMuch && <CustomText style={styles.tip}>最多上传两张图片</CustomText>}
    </View>
  );
});

const SIZE = getPixel(56);

/**
 * The delete button hangs 8 units over the photo's corner. The row's top padding of 8 makes room
 * for it, and the gap of 14 leaves 6 units before the next photo.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: getPixel(14), paddingTop: getPixel(8) },
  picture: { width: SIZE, height: SIZE, borderRadius: getPixel(4) },
  delete: { position: "absolute", top: getPixel(-8), right: getPixel(-8) },
  tip: { marginTop: getPixel(6), fontSize: getPixel(12), color: colors.red },
});
