import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { useWhiteFoot } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";

interface SelectAction {
  text: string;
  icon: GlyphName;
  press: (ids: string[]) => void;
}

interface Props {
  ticked: readonly string[];
  actions: readonly SelectAction[];
}

/** What can be done with the ticked entries. */
export function SelectBar({ ticked, actions }: Props) {
  useWhiteFoot();
  return (
    <View style={styles.bar}>
      {actions.map(({ text, icon, press }) => (
        <Pressable
          key={text}
          accessibilityRole="button"
          style={({ pressed }) => [styles.action, pressed && styles.pressed]}
          onPress={() => (ticked.length > 0 ? press([...ticked]) : showToast("当前未选择"))}
        >
          <FontIcon name={icon} size={getPixel(20)} color={colors.accent} />
          <CustomText selectable={false} style={styles.text}>
            {text}
          </CustomText>
        </Pressable>
      ))}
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
    gap: getPixel(3),
  },
  pressed: { backgroundColor: colors.field },
  text: { fontSize: getPixel(12), color: colors.text },
});
