/*
 * Sets a password in two modes, chosen by isHavePassword. With it, the old password is asked for
 * and a link leads through ValidateCode to a second copy of this screen in the other mode. Both
 * modes end in the same header action, which checks, writes through accountStore and returns to
 * AccountSecurity.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { PressableText } from "@/components/basic";
import { KeyboardScrollView, useHeaderAction } from "@/components/chrome";
import { passes } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { validatePass } from "@/core/utils/validators";
import { showToast } from "@/platform/toast";
import { AccountHeader, AccountInput } from "./AccountForm";
import accountStore from "./AccountStore";

/**
 * Shared by the page's header and the error message, so both state the same rule. The check itself
 * is validatePass.
 */
const RULE = "至少8个字符，包含数字、字母、符号至少2种元素";

/** Sets the account's password: with the old one, or after a code. */
export default function Password({ navigation, params }: ScreenProps<"Password">) {
  // Left out, it means there is no old password to ask for: its field and the link for a forgotten
  // one are both hidden.
  const { isHavePassword = false } = params;
  const [newPassword, setNewPassword] = useState("");
  const [oldPassword, setOldPassword] = useState("");
  const write = useWrite();

  useHeaderAction(navigation, "完成", async () => {
    // Each pair is a condition that is true when something is wrong, and the message for it.
    const rules = [
      [!validatePass(newPassword), `新密码${RULE}`],
      [isHavePassword && oldPassword === "", "请输入正确的新密码与旧密码"],
    ] as const;
    if (!passes(rules)) return;
    const old = isHavePassword ? oldPassword : "";
    // A failed write stops here, so both fields keep their text.
    if (!(await write(() => accountStore.modifyPwd(newPassword, old)))) return;
    showToast("修改成功");
    navigation.navigate("AccountSecurity");
  });
  const forgotten = () =>
    navigation.navigate("ValidateCode", {
      type: "ForgetPassword",
      // Runs once ValidateCode has found the code right. The pushed screen has its own params and
      // empty fields.
      cb: () => navigation.push("Password", { isHavePassword: false }),
    });

  return (
    <View style={styles.page}>
      <KeyboardScrollView>
        <View style={styles.form}>
          <AccountHeader title="设置密码" parts={["登陆密码用于手机与PC网页端登录", RULE]} />
          {isHavePassword && (
            <AccountInput
              title="旧密码"
              type="pwd"
              placeholder="请输入旧密码"
              value={oldPassword}
              onChangeText={setOldPassword}
            />
          )}
          <AccountInput
            title={isHavePassword ? "新密码" : "密码"}
            type="pwd"
            placeholder="请输入新密码"
            value={newPassword}
            onChangeText={setNewPassword}
          />
          {isHavePassword && (
            <PressableText textStyle={styles.link} onPress={forgotten}>
              忘记密码
            </PressableText>
          )}
        </View>
      </KeyboardScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  form: { padding: getPixel(24) },
  link: { paddingVertical: getPixel(12), fontSize: getPixel(14), color: colors.textSecond },
});
