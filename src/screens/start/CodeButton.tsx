import { StyleSheet } from "react-native";
import { CustomText, roomAfter, SmallPressable } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { useCountdown } from "./useCountdown";

interface Props {
  disabled?: boolean;
  /** Says what is still missing before a code is worth asking for. */
  isReady?: () => boolean;
  send: () => Promise<unknown>;
}

/** Asks for an SMS code, then counts down until the next one may be asked for. */
export function CodeButton({ disabled, isReady, send }: Props) {
  const { left, start, stop } = useCountdown();
  const isCounting = left !== null;
  const press = () => {
    if (isReady?.() === false) return;
    start();
    send().catch(() => {
      showToast("发送失败");
      stop();
    });
  };
  const isOff = isCounting || disabled;
  return (
    <SmallPressable room={roomAfter} disabled={isOff} onPress={press}>
      <CustomText selectable={false} style={[styles.text, isOff && styles.disabled]}>
        {isCounting ? `${left}s` : "获取验证码"}
      </CustomText>
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: getPixel(15), color: colors.accent },
  disabled: { color: colors.placeholder },
});
