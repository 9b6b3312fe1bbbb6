import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { CustomText, SmallPressable } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";

const SECONDS = 60;

interface Props {
  /** The number can take a code. */
  ready: boolean;
  send: () => Promise<unknown>;
}

/** Asks for an SMS code, then counts down until the next one may be asked for. */
export function CodeButton({ ready, send }: Props) {
  const [timing, setTiming] = useState(SECONDS);
  const counting = timing < SECONDS;

  useEffect(() => {
    if (!counting) return;
    const timer = setTimeout(() => setTiming(timing === 0 ? SECONDS : timing - 1), 1000);
    return () => clearTimeout(timer);
  }, [counting, timing]);

  const press = () => {
    setTiming(SECONDS - 1);
    send().catch(() => {
      showToast("发送失败");
      setTiming(SECONDS);
    });
  };

  const disabled = counting || !ready;
  return (
    <SmallPressable disabled={disabled} onPress={press}>
      <CustomText style={[styles.text, disabled && styles.disabled]}>
        {counting ? `${timing}s` : "获取验证码"}
      </CustomText>
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: getPixel(15), color: colors.accent },
  disabled: { color: colors.placeholder },
});
