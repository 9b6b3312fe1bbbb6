/*
 * Lays out one list entry as a pressable block of two lines: tag, title and menu button above;
 * time, people and state below. It holds no state and decides nothing: texts, colours and both
 * handlers come from the caller. Optional parts drop out when their prop is missing, while the
 * title and the people take the remaining width and are cut to one line.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton, StateText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /** The kind of the sheet; without one there is no tag. */
  tag?: string | null;
  /**
   * Needed even without a tag, though it is used only when there is one.
   */
  tagColor: string;
  title: string;
  /**
   * Cut to its first 16 characters, which drops the seconds: "2020-01-01 08:30:00" shows as
   * "2020-01-01 08:30". Null leaves the place blank.
   */
  time?: string | null;
  /** Who inspected or accepted, and as what. */
  people: string;
  state?: string;
  stateColor?: string;
  /**
   * Opens the sheet from anywhere on the row, except for the menu button, which has its own
   * handler.
   */
  onPress: () => void;
  /** Offers what can be done with the sheet. */
  onMore?: () => void;
}

/** One sheet in a list of inspections or acceptances. */
export const SheetRow = ({ tag, tagColor, title, time, people, ...props }: Props) => (
  <Pressable accessibilityRole="button" style={styles.item} onPress={props.onPress}>
    <View style={styles.line}>
      {tag ? <PanelButtonCell text={tag} color={tagColor} style={styles.tag} /> : null}
      <CustomText numberOfLines={1} selectable={false} style={styles.title}>
        {title}
      </CustomText>
      {props.onMore && (
        <IconButton
          name="more"
          label="更多"
          size={getPixel(16)}
          color={colors.textHint}
          onPress={props.onMore}
        />
      )}
    </View>
    <View style={styles.line}>
      <CustomText selectable={false} style={styles.note}>
        {time?.slice(0, 16)}
      </CustomText>
      <CustomText numberOfLines={1} selectable={false} style={[styles.note, styles.people]}>
        {people}
      </CustomText>
      <StateText color={props.stateColor}>{props.state}</StateText>
    </View>
  </Pressable>
);

/**
 * minWidth 0 together with flex 1 lets a long title or list of people shrink instead of pushing
 * its neighbours out of the row.
 */
const styles = StyleSheet.create({
  item: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  title: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
  tag: { maxWidth: "40%" },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  people: { flex: 1, minWidth: 0 },
});
