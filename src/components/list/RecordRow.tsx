import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton, rowActions, StateText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /** What kind of record it is; without one there is no tag. */
  tag?: string | null;
  tagColor?: string;
  title?: string | null;
  /** Stands at the end of the title's line. */
  beside?: ReactNode;
  time?: string | null;
  /** A list that tells records of one minute apart. */
  hasSeconds?: boolean;
  /** Who made it, and as what. */
  people?: string;
  state?: string;
  stateColor?: string;
  onPress: () => void;
  /** Offers what can be done with the record. */
  onMore?: () => void;
  /** Further lines. */
  children?: ReactNode;
}

/** A record in a list: its kind and title, when and by whom it was made, and its state. */
export const RecordRow = ({ tag, tagColor, title, time, people, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={styles.row}
    onPress={props.onPress}
    {...rowActions({ 更多: props.onMore })}
  >
    <View style={styles.line}>
      {tag ? <PanelButtonCell text={tag} color={tagColor} style={styles.tag} /> : null}
      <CustomText numberOfLines={1} selectable={false} style={styles.title}>
        {title}
      </CustomText>
      {props.beside}
      {props.onMore && (
        <IconButton
          name="more"
          label="更多"
          room={getPixel(14)}
          size={getPixel(16)}
          color={colors.textHint}
          onPress={props.onMore}
        />
      )}
    </View>
    <View style={styles.line}>
      {time ? (
        <CustomText selectable={false} style={styles.note}>
          {props.hasSeconds ? time : time.slice(0, "yyyy-MM-dd hh:mm".length)}
        </CustomText>
      ) : null}
      <CustomText numberOfLines={1} selectable={false} style={[styles.note, styles.people]}>
        {people}
      </CustomText>
      <StateText color={props.stateColor}>{props.state}</StateText>
    </View>
    {props.children}
  </Pressable>
);

/** One more line of a `RecordRow`. */
export const RecordNote = ({ text }: { text: string }) => (
  <CustomText numberOfLines={1} selectable={false} style={styles.note}>
    {text}
  </CustomText>
);

const BLANK = "\u00a0";

interface CountsProps {
  all: number;
  open: number;
  /** In place of the usual words. */
  text?: string;
}

/** How many problems a record has found, and how many of them are still open; nothing without any. */
export const ProblemCounts = ({ all, open, text }: CountsProps) =>
  all > 0 ? (
    <CustomText selectable={false} style={styles.counts}>
      {text ?? `问题:${BLANK}总数(${all})${BLANK}${BLANK}未解决(${open})`}
    </CustomText>
  ) : null;

const styles = StyleSheet.create({
  row: {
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
  note: { flexShrink: 0, fontSize: getPixel(13), color: colors.textSecond },
  people: { flex: 1, minWidth: 0 },
  counts: {
    paddingHorizontal: getPixel(10),
    paddingVertical: getPixel(6),
    borderRadius: getPixel(2),
    fontSize: getPixel(13),
    color: colors.textSecond,
    backgroundColor: "#EFF8FE",
  },
});
