/*
 * Takes a new number, checks its form and hands it to ValidateCode together with a callback. That
 * screen sends the code and calls back with the digits typed, and only then does the change go to
 * accountStore. This screen does the final request although another one is showing by then.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton } from "@/components/basic";
import { passes, useRequest } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { vaildatePhone } from "@/core/utils/validators";
import { showToast } from "@/platform/toast";
import { AccountHeader, AccountInput } from "./AccountForm";
import accountStore from "./AccountStore";

/** Binds the account to another number, which is sent a code first. */
export default function MobileModify({ navigation }: ScreenProps<"MobileModify">) {
  const [mobile, setMobile] = useState("");
  const request = useRequest();
  // Runs on top of ValidateCode. The number is the one held when next was pressed, so it matches
  // the one the code went to.
  const submit = async (code: string) => {
    const send = () => accountStore.submitModifyMobile(mobile, code);
    // A failed request ends here and leaves the user on the code page to try again.
    if (!(await request(send))) return;
    showToast("修改成功");
    navigation.navigate("AccountSecurity");
  };
  const next = () => {
    if (!passes([[!vaildatePhone(mobile), "请输入正确格式的手机号"]])) return;
    navigation.navigate("ValidateCode", { type: "ModifyUserMobile", mobile, getCode: submit });
  };
  return (
    <View style={styles.page}>
      <AccountHeader
        title="更换新号码"
        parts={["更换手机号后，请使用新手机号登录", `当前手机号：${appStore.user?.mobile ?? ""}`]}
      />
      <AccountInput
        title="手机号"
        placeholder="请输入手机号"
        keyboardType="phone-pad"
        value={mobile}
        onChangeText={setMobile}
      />
      <CustomButton text="下一步" containerStyle={styles.button} onPress={next} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: getPixel(24), backgroundColor: colors.white },
  button: { width: "100%", marginTop: getPixel(16) },
});
