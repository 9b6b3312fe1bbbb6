/*
 * Tells whether the user's face is enrolled and, if not, starts the enrolment. The route's faceUrl
 * decides which view appears. An enrolled face can't be changed here; the text refers the user to
 * an administrator. Otherwise the picture and the button below both open the camera page. When
 * that reports success, this page closes and the callback of the page that opened it runs.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { PanelButton } from "@/components/form";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** Whether the user's face is enrolled, and the way to do it. */
export default function StaffFace({ navigation, params }: ScreenProps<"StaffFace">) {
  // Null, undefined and an empty string all count as not enrolled. The picture itself isn't shown,
  // only an icon.
  if (params.faceUrl) {
    return (
      <View style={[styles.page, styles.content]}>
        <CustomText style={styles.state}>已录入</CustomText>
        <FontIcon name="shibie" size={getPixel(112)} color={colors.accent} />
        <CustomText style={styles.name}>{appStore.myStaff?.name}</CustomText>
        <CustomText style={styles.note}>如要修改，请联系考勤管理员</CustomText>
      </View>
    );
  }
  // Shared by the picture and the button, so both end in the same way.
  const enter = () =>
    navigation.navigate("EnterFace", {
      cb: () => {
        // Closes the camera above it as well.
        navigation.goBack();
        // The settings page passes its reload here. This page's own params still hold the old
        // faceUrl, so the new state is seen there and not here.
        params.cb();
      },
    });
  // The content takes all the free height, which keeps the button at the bottom.
  return (
    <View style={styles.page}>
      <View style={styles.content}>
        <CustomText style={styles.state}>暂未录入</CustomText>
        <Pressable accessibilityRole="button" style={styles.add} onPress={enter}>
          <Image source={require("@/assets/images/add_face.png")} style={styles.picture} />
          <CustomText selectable={false} style={styles.note}>
            点击录入人脸
          </CustomText>
        </Pressable>
      </View>
      <PanelButton btnText="录入人脸" onSubmit={enter} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, alignItems: "center", gap: getPixel(24), paddingTop: getPixel(60) },
  state: { fontSize: getPixel(18), fontWeight: "bold", color: colors.title },
  name: { fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(14), color: colors.textSecond },
  add: { alignItems: "center", gap: getPixel(16) },
  picture: { width: getPixel(114), height: getPixel(114) },
});
