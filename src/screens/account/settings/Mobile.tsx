/*
 * Shows the signed-in user's number from appStore and leads on to the screen that changes it. It
 * keeps no state of its own and writes nothing.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, View } from "react-native";
import { CustomButton, CustomText } from "@/components/basic";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** The number that the account is bound to. */
function Mobile({ navigation }: ScreenProps<"Mobile">) {
  // Using replace takes this page off the stack, so going back from MobileModify doesn't return to
  // it. Without a user the number's line is just blank.
  return (
    <View style={styles.page}>
      <Image source={require("@/assets/images/phone.png")} style={styles.phone} />
      <CustomText style={styles.tip}>你当前绑定的手机号</CustomText>
      <CustomText style={styles.mobile}>{appStore.user?.mobile}</CustomText>
      <CustomButton text="更换手机号" onPress={() => navigation.replace("MobileModify")} />
      <CustomText style={styles.tip}>更换手机号，仅改变登陆账号与通讯录号码</CustomText>
    </View>
  );
}

/**
 * The observer wrapper redraws the page when the number in the store changes.
 */
export default observer(Mobile);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    gap: getPixel(16),
    paddingTop: getPixel(48),
    paddingHorizontal: getPixel(16),
    backgroundColor: colors.white,
  },
  phone: { width: getPixel(90), height: getPixel(90), resizeMode: "contain" },
  tip: { fontSize: getPixel(13), color: colors.textSecond },
  mobile: { fontSize: getPixel(26), fontWeight: "bold", color: colors.title },
});
