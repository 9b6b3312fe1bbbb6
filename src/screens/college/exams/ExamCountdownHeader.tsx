/*
 * Shows the time left of an exam and the button to hand it in. Every second the rest is worked out
 * anew from `endsAt` and the device's clock, so late or skipped ticks don't add up. At zero the
 * interval stops, `timeover` runs and the button goes.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { TopBar } from "../TopBar";

const pad = (value: number) => String(value).padStart(2, "0");

/** Hours, minutes and seconds: "00:59:07". */
const clockOf = (seconds: number) =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(pad).join(":");

/**
 * Rounds up, so that zero means the time is really over: 400 ms still count as 1 second. A time
 * long past gives 0, not a negative clock.
 */
const secondsUntil = (time: number) => Math.max(0, Math.ceil((time - Date.now()) / 1000));

interface Props {
  endsAt: number;
  /** Runs once, when no time is left. */
  timeover: () => void;
  submit: () => void;
}

/** The exam's header: how much time is left, and the way to hand in. */
export function ExamCountdownHeader({ endsAt, timeover, submit }: Props) {
  const [left, setLeft] = useState(() => secondsUntil(endsAt));
  // Lets the interval call the newest `timeover` without restarting whenever the parent renders
  // with a new function.
  const latest = useRef(timeover);
  latest.current = timeover;
  useEffect(() => {
    // If the time is over from the start, `timeover` still waits for the first tick, a second
    // later.
    const timer = setInterval(() => {
      const seconds = secondsUntil(endsAt);
      setLeft(seconds);
      if (seconds > 0) return;
      clearInterval(timer);
      latest.current();
    }, 1000);
    return () => clearInterval(timer);
  }, [endsAt]);

  const action = (
    <PressableText textStyle={styles.submit} onPress={submit}>
      提交
    </PressableText>
  );
  return (
    <TopBar right={left > 0 && action}>
      <CustomText
        selectable={false}
        accessibilityLabel={`剩余时间${clockOf(left)}`}
        style={[styles.clock, left <= LAST_MINUTES && styles.late]}
      >
        {clockOf(left)}
      </CustomText>
    </TopBar>
  );
}

/**
 * In seconds: 00:05:00 is already red, 00:05:01 isn't.
 */
const LAST_MINUTES = 5 * 60;

const styles = StyleSheet.create({
  clock: {
    fontSize: getPixel(18),
    fontWeight: "600",
    fontVariant: ["tabular-nums"],
    color: colors.title,
  },
  late: { color: colors.red },
  submit: { fontSize: getPixel(16), color: colors.accent },
});
