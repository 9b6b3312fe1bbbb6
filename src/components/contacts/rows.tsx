/*
 * Builds the rows that lists of people, departments and places are made of, all but the section
 * title on one `Row`. `Row` settles what they share: with a `mark` it is a checkbox, without one a
 * button, and a locked mark takes no press. The rows keep no choice themselves: `mark` comes in as
 * `Choice.markOf` gives it, a press goes out through the callback, and the look changes once the
 * caller passes a new mark.
 */
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from "react-native";
import {
  CustomText,
  FontIcon,
  type RowPresses,
  rowActions,
  SmallPressable,
} from "@/components/basic";
import { Avatar } from "@/components/list";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { ChoiceMark } from "./Choice";
import { ChoiceMarkIcon } from "./ChoiceMarkIcon";

interface RowProps {
  /** What the row is, for those who can't see it. */
  label?: string | null;
  mark?: ChoiceMark;
  children: ReactNode;
  onPress?: () => void;
  /** What can be pressed in it besides. */
  presses?: RowPresses;
}

/**
 * "constance" is read out as checked though it can't be pressed, and a row without `onPress` is
 * disabled as well. What `rowActions` returns is spread last, so it wins over a prop of the same
 * name.
 */
const Row = ({ label, mark, children, onPress, presses }: RowProps) => (
  <Pressable
    accessibilityRole={mark ? "checkbox" : "button"}
    aria-checked={mark && mark !== "unselected"}
    accessibilityLabel={label ?? undefined}
    disabled={!onPress || mark === "constance"}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
    {...rowActions(presses)}
  >
    {mark && <ChoiceMarkIcon mark={mark} />}
    {children}
  </Pressable>
);

export interface PersonRowProps {
  name?: string | null;
  avatar?: string | null;
  /**
   * Anything but true draws the badge 未激活, a missing value too, so a list that doesn't know must
   * pass true to leave it out.
   */
  isActive?: boolean | null;
  /** Stands behind the name. */
  mobile?: string | null;
  /** A line below the name. */
  note?: string | null;
  mark?: ChoiceMark;
  afterEle?: ReactNode;
  onPress?: () => void;
}

/** A person, as every list of people shows them. */
export function PersonRow({ name, avatar, isActive, mobile, note, ...props }: PersonRowProps) {
  // The number is nested in the name's text, so both share one line and are cut together.
  return (
    <Row label={name} mark={props.mark} onPress={props.onPress}>
      <View>
        <Avatar uri={avatar} name={name} size={40} />
        {!isActive && <CustomText style={styles.inactive}>未激活</CustomText>}
      </View>
      <View style={styles.texts}>
        <CustomText style={styles.name} numberOfLines={1}>
          {name}
          {mobile ? <CustomText style={styles.note}> ({mobile})</CustomText> : null}
        </CustomText>
        {note ? (
          <CustomText style={styles.note} numberOfLines={2}>
            {note}
          </CustomText>
        ) : null}
      </View>
      {props.afterEle}
    </Row>
  );
}

interface DepartmentRowProps {
  /**
   * A null `staffNum` is shown as 0人.
   */
  department: { name: string | null; staffNum: number | null; isSubsidiary: boolean | null };
  mark?: ChoiceMark;
  /** Opens the level below by a button of its own; without it the row leads there. */
  next?: { disabled: boolean; press: () => void };
  onPress: () => void;
}

/** A department with the number of its people. */
export function DepartmentRow({ department, mark, next, onPress }: DepartmentRowProps) {
  // False for an ordinary department, which a style array skips.
  const look = department.isSubsidiary && { color: colors.green };
  // One label for the button and for the row's action, so 工程部 gives 工程部下级 in both; the action has
  // a function only while `next` is there and enabled.
  const below = `${department.name}下级`;
  return (
    <Row
      label={department.name}
      mark={mark}
      onPress={onPress}
      presses={{ [below]: !next?.disabled && next?.press }}
    >
      <View style={styles.counted}>
        <CustomText numberOfLines={1} style={[styles.name, styles.shrinking, look]}>
          {department.name}
        </CustomText>
        <CustomText style={[styles.name, styles.whole, look]}>
          ({department.staffNum ?? 0}人)
        </CustomText>
      </View>
      {next ? <NextLevelButton {...next} label={below} /> : <Forward />}
    </Row>
  );
}

interface NextLevelProps {
  disabled: boolean;
  press: () => void;
  label: string;
}

/**
 * Lies inside the row but has a `disabled` of its own, so the level below can be opened even where
 * the row itself is locked.
 */
const NextLevelButton = ({ disabled, press, label }: NextLevelProps) => (
  <SmallPressable
    accessibilityLabel={label}
    disabled={disabled}
    style={[styles.next, disabled && styles.faded]}
    onPress={press}
  >
    <FontIcon name="xiaji" size={getPixel(15)} color={colors.accent} />
    <CustomText style={styles.nextText}>下级</CustomText>
  </SmallPressable>
);

const Forward = () => <FontIcon name="jinru" size={getPixel(15)} color={colors.placeholder} />;

interface SelectAllProps {
  visible: boolean;
  onchange: (visible: boolean) => void;
}

/**
 * `visible` says whether everything is chosen; a press hands over the opposite, so false calls
 * `onchange(true)`, and the row changes only when the caller passes the new value.
 */
export const SelectAllRow = ({ visible, onchange }: SelectAllProps) => (
  <Row label="全选" mark={visible ? "selected" : "unselected"} onPress={() => onchange(!visible)}>
    <CustomText style={styles.department}>全选</CustomText>
  </Row>
);

interface PlaceRowProps {
  picture: ImageSourcePropType;
  name: string | null;
  /**
   * `color` tints the text and the border alike.
   */
  tag?: { label?: string; color?: string };
  /**
   * With a mark the press chooses, so the arrow that promises a next level is left out.
   */
  mark?: ChoiceMark;
  onPress: () => void;
}

/** A company, a project or a team, with its picture. */
export const PlaceRow = ({ picture, name, tag, mark, onPress }: PlaceRowProps) => (
  <Row label={name} mark={mark} onPress={onPress}>
    <Image source={picture} style={styles.picture} />
    <CustomText style={styles.department} numberOfLines={1}>
      {name}
    </CustomText>
    {tag?.label && (
      <CustomText style={[styles.tag, { color: tag.color, borderColor: tag.color }]}>
        {tag.label}
      </CustomText>
    )}
    {!mark && <Forward />}
  </Row>
);

export const SectionTitle = ({ text }: { text: string }) => (
  <CustomText style={styles.section}>{text}</CustomText>
);

/**
 * In `counted` the name may shrink while the number keeps its width: a long name is cut, yet (12人)
 * stays whole. `inactive` is laid over the lower edge of the avatar, whose `View` it is positioned
 * in.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(60),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(8),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  inactive: {
    position: "absolute",
    bottom: 0,
    left: 0,
    right: 0,
    fontSize: getPixel(9),
    lineHeight: getPixel(13),
    textAlign: "center",
    color: colors.white,
    backgroundColor: "rgba(0, 0, 0, 0.45)",
    borderRadius: getPixel(6),
    overflow: "hidden",
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(3) },
  name: { fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  counted: { flex: 1, flexDirection: "row" },
  shrinking: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  department: { flex: 1, fontSize: getPixel(16), color: colors.title },
  next: { flexDirection: "row", alignItems: "center", gap: getPixel(4), padding: getPixel(4) },
  nextText: { fontSize: getPixel(14), color: colors.accent },
  faded: { opacity: 0.45 },
  picture: { width: getPixel(40), height: getPixel(40), borderRadius: getPixel(6) },
  tag: {
    paddingHorizontal: getPixel(5),
    borderWidth: 1,
    borderRadius: getPixel(3),
    fontSize: getPixel(11),
  },
  section: {
    paddingHorizontal: getPixel(16),
    paddingTop: getPixel(14),
    paddingBottom: getPixel(8),
    fontSize: getPixel(14),
    fontWeight: "600",
    color: colors.textSecond,
    backgroundColor: colors.page,
  },
});
