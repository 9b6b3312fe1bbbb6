import { Alert } from "@/platform/alert";

/** Some of those who were chosen clock in with another group; `names` holds at least one. */
export function askToMove(
  names: readonly string[],
  suffix: "等部门" | "等成员",
  answer: { yes: () => void; no?: () => void },
) {
  const subject = names.length > 1 ? `${names.slice(0, 2).join("、")}${suffix}` : names[0];
  Alert.alert("提示", `${subject}已在其他考勤组中考勤，是否改到此考勤组中考勤`, [
    { text: "取消", onPress: answer.no },
    { text: "是", onPress: answer.yes },
  ]);
}
