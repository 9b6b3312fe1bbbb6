import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { CustomText } from "@/components/basic";
import { getPixel } from "@/core/utils/metrics";
import { RequiredMark } from "./FormRow";
import { FormSwitch } from "./FormSwitch";
import { rowStyles } from "./rowStyles";

interface Props {
  title: string;
  /** Drawn like an ordinary row's title. */
  unBold?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  onTitlePress?: () => void;
  required?: boolean;
  switch?: boolean;
  value?: boolean;
  onValueChange?: (on: boolean) => void;
  add?: boolean;
  addText?: string;
  onPress?: () => void;
  addBtn?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The caption of a section, with a switch or a link at its right end. */
export function PanelCaption({ title, unBold, titleStyle, onTitlePress, ...props }: Props) {
  const { required, value = false, onValueChange, add, addText = "添加", onPress, addBtn } = props;
  return (
    <View style={[rowStyles.frame, styles.caption, props.containerStyle]}>
      {required && <RequiredMark />}
      <CustomText
        style={[rowStyles.caption, styles.title, titleStyle, unBold && styles.plain]}
        onPress={onTitlePress}
      >
        {title}
      </CustomText>
      {props.switch && (
        <FormSwitch accessibilityLabel={title} value={value} onValueChange={onValueChange} />
      )}
      {add && (
        <CustomText
          accessibilityRole="button"
          accessibilityLabel={`${addText}${title}`}
          style={[rowStyles.link, styles.link]}
          onPress={() => onPress?.()}
        >
          {addText}
        </CustomText>
      )}
      {addBtn}
    </View>
  );
}

const styles = StyleSheet.create({
  caption: {
    height: getPixel(46),
    paddingTop: getPixel(4),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
  },
  // Title and link stand on one line in spite of their sizes.
  title: { flex: 1, lineHeight: getPixel(22) },
  link: { lineHeight: getPixel(22) },
  plain: { ...StyleSheet.flatten(rowStyles.title), fontWeight: "normal" },
});
