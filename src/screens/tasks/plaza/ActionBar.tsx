import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { PanelButton } from "@/components/form";
import { useWhiteFoot } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { TaskAction } from "./taskActions";

const looks: Record<Exclude<TaskAction, "collect">, [text: string, icon: GlyphName]> = {
  reply: ["回复", "s_renwu_huifu"],
  finish: ["完成", "s_renwu_wancheng"],
  transmit: ["转发", "s_renwu_zhuanfa"],
  active: ["激活", "s_renwu_jihuo"],
  edit: ["修改", "s_renwu_xiugai"],
  cancel: ["取消", "s_renwu_quxiao"],
  delete: ["删除", "s_renwu_shanchu"],
};

interface Props {
  actions: readonly TaskAction[];
  onPress: (action: TaskAction) => void;
}

/** What the viewer may do with a task. One that can be claimed has to be claimed first. */
export function ActionBar({ actions, onPress }: Props) {
  useWhiteFoot();
  if (actions.includes("collect")) {
    return <PanelButton btnText="领取" onSubmit={() => onPress("collect")} />;
  }
  if (actions.length === 0) return null;
  return (
    <View style={styles.bar}>
      {actions.map((action) => {
        if (action === "collect") return null;
        const [text, icon] = looks[action];
        return (
          <Pressable
            key={action}
            accessibilityRole="button"
            style={styles.action}
            onPress={() => onPress(action)}
          >
            <FontIcon name={icon} size={getPixel(20)} color={colors.accent} />
            <CustomText selectable={false} style={styles.text}>
              {text}
            </CustomText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  action: {
    flex: 1,
    height: getPixel(56),
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(4),
  },
  text: { fontSize: getPixel(13), color: colors.textSecond },
});
