/*
 * Shows the one phone bound to the user for punching, or how to get one bound. It loads nothing
 * itself: the id and name come with the route, from the settings page that opened it. With a
 * phone, the whole row is a button that starts the unbinding, which goes through a confirmation
 * question to the store. Without one, there is only a picture and an explanation, because a phone
 * is bound by punching with it and not from here.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useDeletion } from "@/components/record/useDeletion";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import myCardConfigStore from "./MyCardConfigStore";

/**
 * Both views show this sentence and add their own advice, before it in the empty view and after it
 * in the other.
 */
const RULE =
  "为了保障公平公正的工作环境，公司规定每人最多可添加1台考勤常用手机，在其他手机上打卡需要进行人脸识别。";

/** The phone that the user usually punches with. */
export default function GroupDevice({ params }: ScreenProps<"GroupDevice">) {
  const { deviceId, deviceName } = params;
  // The deletion names no phone. The store sends the staff id alone, which is enough as a person
  // has at most one.
  const unbind = useDeletion(() => myCardConfigStore.companyStaffDeviceDelete(), {
    question: "删除该设备将不可恢复，是否确定删除?",
    yes: "确定",
  });
  // Both are needed: an id with a null or empty name also gives the view for no phone, as the row
  // would have nothing to show.
  if (!deviceId || !deviceName) {
    return (
      <View style={[styles.page, styles.none]}>
        <Image source={require("@/assets/images/phone.png")} style={styles.picture} />
        <CustomText style={styles.name}>还未绑定考勤常用手机</CustomText>
        <CustomText style={styles.note}>
          这台手机打卡后，会自动添加到我的考勤常用手机列表。{RULE}
        </CustomText>
      </View>
    );
  }
  // The name may shrink and is cut to one line, so the unbind label keeps its place at the right
  // end.
  return (
    <>
      <Pressable accessibilityRole="button" style={styles.device} onPress={unbind}>
        <CustomText numberOfLines={1} selectable={false} style={[styles.name, styles.free]}>
          {deviceName}
        </CustomText>
        <CustomText selectable={false} style={styles.unbind}>
          解绑
        </CustomText>
      </Pressable>
      <CustomText style={[styles.note, styles.below]}>
        {RULE}点击已添加的手机可删除绑定。
      </CustomText>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  none: {
    alignItems: "center",
    gap: getPixel(16),
    padding: getPixel(30),
    paddingTop: getPixel(70),
  },
  picture: { width: getPixel(64), height: getPixel(105) },
  name: { fontSize: getPixel(18), fontWeight: "bold", color: colors.title },
  free: { flex: 1, minWidth: 0 },
  note: { fontSize: getPixel(13), lineHeight: getPixel(21), color: colors.textSecond },
  below: { paddingHorizontal: getPixel(20), paddingVertical: getPixel(16) },
  device: {
    minHeight: getPixel(64),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    marginTop: getPixel(10),
    paddingHorizontal: getPixel(20),
    backgroundColor: colors.white,
  },
  unbind: { fontSize: getPixel(15), color: colors.red },
});
