/*
 * Shows a titled card whose children come and go with a press on the head. Whether it is open is
 * the card's own state; the caller can't set it, only hear of presses.
 */
import { type ReactNode, useState } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { rowStyles } from "./rowStyles";

interface Props {
  title: string;
  titleNumberOfLines?: number;
  /**
   * Called on closing as well as opening, and not told which of the two it was.
   */
  onPress?: () => void;
  /**
   * Styles the pressable head, not the children.
   */
  childWrapStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card that a press on its title closes and opens. */
export function PanelCard({ title, titleNumberOfLines = 1, onPress, ...props }: Props) {
  const [open, setOpen] = useState(true);
  const press = () => {
    setOpen(!open);
    onPress?.();
  };
  // A closed card unmounts its children, so state kept inside them is lost and they start afresh
  // on reopening.
  return (
    <View style={[styles.card, props.containerStyle]}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={open}
        style={[styles.head, props.childWrapStyle]}
        onPress={press}
      >
        <CustomText numberOfLines={titleNumberOfLines} style={[rowStyles.caption, styles.title]}>
          {title}
        </CustomText>
        <FontIcon name={open ? "s_shouqi" : "s_zhankai"} size={getPixel(18)} color="#ccc" />
      </Pressable>
      {open && props.children}
    </View>
  );
}

/**
 * The hidden overflow cuts the head and children to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: getPixel(12),
    marginTop: getPixel(12),
    borderRadius: getPixel(6),
    overflow: "hidden",
    backgroundColor: colors.white,
  },
  head: {
    minHeight: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(15),
    paddingVertical: getPixel(10),
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  title: { flex: 1, marginRight: getPixel(10) },
});
