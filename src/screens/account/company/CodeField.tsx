import { StyleSheet } from "react-native";
import { PressableText } from "@/components/basic";
import { PanelInput } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import appStore from "@/core/session/AppStore";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import type { Countdown } from "../settings/useCountdown";

interface Props {
  /** Gets the code. */
  mobile: string;
  /** The page's, since it runs on while another step is shown. */
  countdown: Countdown;
  /** Says what is still missing before a code is worth asking for. */
  isReady?: () => boolean;
  value: string;
  onChangeText: (code: string) => void;
}

/** Takes the code that the company's owner is sent. */
export function CodeField({ mobile, countdown, isReady, value, onChangeText }: Props) {
  const isWaiting = Boolean(countdown.left);
  const send = () => {
    if (isReady?.() === false) return;
    countdown.start();
    appStore.sendVerifyCode(mobile, "Login").catch(() => {
      showToast("发送失败");
      countdown.stop();
    });
  };
  return (
    <PanelInput
      title="验证码"
      placeholder="请输入验证码"
      numeric
      value={value}
      onChangeText={onChangeText}
      afterEle={
        <PressableText
          disabled={isWaiting}
          textStyle={[rowStyles.link, styles.send]}
          onPress={send}
        >
          {isWaiting ? `${countdown.left}s` : "获取验证码"}
        </PressableText>
      }
    />
  );
}

const styles = StyleSheet.create({ send: { marginLeft: getPixel(12) } });
