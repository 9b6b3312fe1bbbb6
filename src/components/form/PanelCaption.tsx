/*
 * Lays out a section's title followed by an optional switch, an optional link and any element the
 * caller adds. With a switch, the whole row usually turns it, through the same turns helper that
 * FormSwitch uses for its surroundings.
 */
import type { ReactNode } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText, SmallPressable } from "@/components/basic";
import { getPixel } from "@/core/utils/metrics";
import { RequiredMark } from "./FormRow";
import { FormSwitch, turns } from "./FormSwitch";
import { rowStyles } from "./rowStyles";

interface Props {
  title: string;
  /** Drawn like an ordinary row's title. */
  unBold?: boolean;
  /**
   * Overridden by unBold wherever both set the same property, as the plain style comes last.
   */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * A title with a press of its own keeps the row from turning the switch.
   */
  onTitlePress?: () => void;
  required?: boolean;
  switch?: boolean;
  value?: boolean;
  onValueChange?: (on: boolean) => void;
  add?: boolean;
  /**
   * Also opens the link's spoken label: "添加" with the title "附件" is read as "添加附件".
   */
  addText?: string;
  /**
   * Belongs to the link shown by add, not to the row.
   */
  onPress?: () => void;
  /**
   * Drawn whether or not add is set.
   */
  addBtn?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The caption of a section, with a switch or a link at its right end. */
export function PanelCaption({ title, unBold, titleStyle, onTitlePress, ...props }: Props) {
  const { required, value = false, onValueChange, add, addText = "添加", onPress, addBtn } = props;
  const content = (
    <>
      {required && <RequiredMark />}
      <CustomText
        style={[
          rowStyles.caption,
          rowStyles.aired,
          styles.title,
          titleStyle,
          unBold && styles.plain,
        ]}
        onPress={onTitlePress}
      >
        {title}
      </CustomText>
      {props.switch && (
        <FormSwitch accessibilityLabel={title} value={value} onValueChange={onValueChange} />
      )}
      {add && (
        <SmallPressable accessibilityLabel={`${addText}${title}`} onPress={() => onPress?.()}>
          <CustomText style={[rowStyles.link, styles.link]}>{addText}</CustomText>
        </SmallPressable>
      )}
      {addBtn}
    </>
  );
  const style = [rowStyles.frame, styles.caption, props.containerStyle];
  // Only a switch row without onTitlePress becomes pressable. A press then calls onValueChange
  // with the opposite of value, so the caller has to hand the new value back.
  if (!props.switch || onTitlePress) return <View style={style}>{content}</View>;
  return (
    <Pressable {...turns(value, onValueChange)} style={style}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  caption: {
    minHeight: getPixel(46),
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
