/*
 * Sends a code to a number when it opens, collects the digits and acts as soon as the last one is
 * in. The opener picks the outcome: getCode receives the digits and checks them itself, while cb
 * has them checked here and runs only if they are right. The countdown ties sending and the resend
 * button together.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { useCountdown } from "@/screens/start/useCountdown";
import { AccountHeader } from "./AccountForm";
import accountStore from "./AccountStore";
import { CODE_LENGTH, CodeInput } from "./CodeInput";

/** Asks for the code that a number has just been sent. */
export default function ValidateCode({ params }: ScreenProps<"ValidateCode">) {
  // Kept from the first render, so the number the code went to stays the same even if the user's
  // number in the store changes meanwhile.
  const { type, mobile, getCode, cb } = useRef({
    ...params,
    type: params.type ?? ("ForgetPassword" as const),
    mobile: params.mobile ?? appStore.user?.mobile ?? "",
  }).current;
  const [code, setCode] = useState("");
  const countdown = useCountdown();
  // A ref, not state, because a second call must see it at once, before any redraw.
  const isChecking = useRef(false);

  const send = () => {
    // Started before the request, so the button is already blocked while the code is on its way; a
    // failure lifts the block.
    countdown.start();
    appStore.sendVerifyCode(mobile, type).catch(() => {
      showToast("发送失败");
      countdown.stop();
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: one code when the screen opens
  useEffect(send, []);

  const check = async (typed: string) => {
    if (isChecking.current) return;
    getCode?.(typed);
    // With getCode alone, the opener takes over from here.
    if (!cb) return;
    isChecking.current = true;
    try {
      if (await accountStore.checkVerificationCode(mobile, typed)) cb();
      else showToast("验证码错误");
    } catch (failure) {
      dealSysError(failure);
    }
    // Reached after a wrong code or a failed request too, so another try is possible.
    isChecking.current = false;
  };
  const enter = (text: string) => {
    // Refuses the whole input, keeping the old text: "12a" or seven digits change nothing. An
    // empty text passes, so deleting works.
    if (!/^\d*$/.test(text) || text.length > CODE_LENGTH) return;
    setCode(text);
    // Passes text on, since code still holds the previous value in this render.
    if (text.length === CODE_LENGTH) check(text);
  };

  const isWaiting = Boolean(countdown.left);
  return (
    <View style={styles.page}>
      <AccountHeader title="获取验证码" parts={["验证码已发送到你的手机", mobile]} />
      <View style={styles.line}>
        <CustomText style={styles.hint}>6位数字验证码</CustomText>
        <PressableText
          disabled={isWaiting}
          textStyle={[styles.again, isWaiting && styles.hint]}
          onPress={send}
        >
          {isWaiting ? `${countdown.left}s` : "重新获取"}
        </PressableText>
      </View>
      <CodeInput value={code} onChangeText={enter} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: getPixel(24), backgroundColor: colors.white },
  line: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  hint: { fontSize: getPixel(13), color: colors.textSecond },
  again: { paddingVertical: getPixel(12), fontSize: getPixel(14), color: colors.accent },
});
