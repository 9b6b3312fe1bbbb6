/*
 * Edits the ordered stage names of a dangerous work on a list of its own and hands the result to
 * the caller's callback. Nothing reaches the caller before the header action confirms it. Names
 * are typed on a separate page whose answer comes back later, so the changes are updaters that
 * work on the list as it is then, not as it was when the row was drawn.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { PanelTitle } from "@/components/form";
import { AddLine, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { movedUp } from "./fullFields";

/** Which stages a dangerous work goes through, and in which order. */
export default function DangerousFlow({ navigation, params }: ScreenProps<"DangerousFlow">) {
  // A caller that passes no stages starts with an empty list.
  const { processNames = [], cb } = params;
  // Both directions use movedUp, which swaps an entry with the one above it. Moving the first of
  // three stages down calls it with index 1, so the second stage comes first. The first row
  // therefore has no way up and the last no way down.
  const [stages, setStages] = useForm(navigation, processNames);
  useHeaderAction(navigation, "确定", () => {
    // A flow needs at least one stage; with none the message shows and the page stays open.
    if (!passes([[stages.length === 0, "至少1个阶段,阶段必须输入名称"]])) return;
    // The list in state is readonly, so the caller gets a copy of its own.
    cb([...stages]);
    navigation.goBack();
  });
  // Serves both adding and renaming. The value prefills the input, and the callback decides
  // whether the text is appended or replaces the stage at its index.
  const write = (value: string, onPress: (name: string) => void) =>
    navigation.navigate("CommonPage", {
      title: "添加阶段",
      type: "inputSingleType",
      placeholder: "请输入阶段名",
      value,
      onPress,
    });
  return (
    <ScrollView>
      <PanelTitle text="修改将清除现有流程检查结果" />
      {stages.map((name, index) => (
        <View key={String(index)} style={styles.row}>
          <CustomText selectable={false} style={styles.number}>
            {index + 1}
          </CustomText>
          <CustomText
            accessibilityRole="button"
            selectable={false}
            style={styles.name}
            onPress={() => write(name, (text) => setStages((now) => now.with(index, text)))}
          >
            {name}
          </CustomText>
          {index > 0 && (
            <Action text="上移" onPress={() => setStages((now) => movedUp(now, index))} />
          )}
          {index < stages.length - 1 && (
            <Action text="下移" onPress={() => setStages((now) => movedUp(now, index + 1))} />
          )}
          <Action
            text="删除"
            color={colors.red}
            onPress={() => setStages((now) => now.filter((_, at) => at !== index))}
          />
        </View>
      ))}
      <AddLine
        text="添加阶段"
        onPress={() => write("", (text) => setStages((now) => [...now, text]))}
      />
    </ScrollView>
  );
}

interface ActionProps {
  text: string;
  color?: string;
  onPress: () => void;
}

/**
 * The colour is set inline because it differs by action: red for deletion, the accent colour for
 * moving.
 */
const Action = ({ text, color = colors.accent, onPress }: ActionProps) => (
  <PressableText room={0} textStyle={[styles.action, { color }]} onPress={onPress}>
    {text}
  </PressableText>
);

/**
 * Width, height and line height share this size and the radius is half of it, which centres the
 * number in a circle. Change them together.
 */
const SIZE = getPixel(22);

const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingHorizontal: getPixel(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  number: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    overflow: "hidden",
    fontSize: getPixel(13),
    lineHeight: SIZE,
    textAlign: "center",
    color: colors.white,
    backgroundColor: colors.accent,
  },
  name: { flex: 1, paddingVertical: getPixel(14), fontSize: getPixel(15), color: colors.title },
  action: { paddingVertical: getPixel(14), fontSize: getPixel(14) },
});
