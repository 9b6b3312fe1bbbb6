/*
 * Shows a fixed list of standards, each with a radio mark and its name. Nothing is loaded or kept
 * in state: rows and marks come straight from the constant.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { rowStyles } from "@/components/form/rowStyles";
import { CheckRadio } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getPixel } from "@/core/utils/metrics";

/**
 * The name also serves as React's key, so it must stay unique. The first entry is drawn as
 * checked, the second as unchecked.
 */
const standards = [
  { name: "基础", isChosen: true },
  { name: "主体", isChosen: false },
];

/** The standards that a project's base data refers to. They are fixed. */
export default function BaseDataLeadStandard({ navigation }: ScreenProps<"BaseDataLeadStandard">) {
  useHeaderAction(navigation, "确定", () => {});
  return (
    <>
      {standards.map(({ name, isChosen }) => (
        <View key={name} style={[rowStyles.frame, rowStyles.line, styles.row]}>
          <CheckRadio checked={isChosen} />
          <CustomText style={rowStyles.text}>{name}</CustomText>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
});
