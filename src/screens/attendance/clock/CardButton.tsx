/*
 * Draws the round punch button, with the card's tags and due time above it and a line about the
 * position below. Values from the shared `clockInStore` and from the props go together into
 * `buttonLook`, which settles the label, colour, tip and whether the button is disabled. The
 * component draws that answer and passes presses on to its owner. It observes the store, so a
 * change of `countDownTime` renders the clock on the button anew.
 */
import { observer } from "mobx-react";
import { Pressable, StyleSheet, View } from "react-native";
import { Defs, LinearGradient, Rect, Stop, Svg } from "react-native-svg";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { buttonLook, type Colour } from "./buttonLook";
import { RequiredTime } from "./CardLine";
import { CardTags, tagsOf } from "./CardTags";
import clockInStore from "./ClockInStore";
import type { DayCards, PunchTarget } from "./clockInGql";
import { LocationTip } from "./LocationTip";
import { Timeline } from "./Timeline";

/**
 * `end` is the opacity at the foot of the button; the top is always at 1. Blue thus fades to 0.15,
 * while grey, with an end of 1, stays flat.
 */
const fills: Record<Colour, { color: string; end: number }> = {
  blue: { color: "rgb(33, 162, 255)", end: 0.15 },
  green: { color: "rgb(36, 210, 153)", end: 0.6 },
  orange: { color: "rgb(252, 167, 74)", end: 0.15 },
  grey: { color: "rgb(204, 204, 204)", end: 1 },
};

/**
 * The gradient's id carries the colour, because ids may be shared across a whole page, as in a
 * browser. With one id for all, two buttons of different colours could end up with the same fill.
 */
const Fill = ({ colour }: { colour: Colour }) => {
  const { color, end } = fills[colour];
  return (
    <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
      <Defs>
        <LinearGradient id={`punch-${colour}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity="1" />
          <Stop offset="1" stopColor={color} stopOpacity={end} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#punch-${colour})`} />
    </Svg>
  );
};

interface Props {
  /** None for a free punch. */
  card?: PunchTarget;
  /**
   * Given beside the card, since a free punch has no card to read it from.
   */
  startFlag: boolean;
  group?: DayCards["group"];
  lastCard: boolean;
  /** What to say of the position in place of the usual words. */
  tips: string;
  reqPermissionsType: string;
  fetchDisable: boolean;
  onPress: (card: PunchTarget) => void;
  pressButtonLog: () => void;
  refreshLocation: () => void;
  getLocationPermissions: () => void;
}

/** The next punch: the button says what it would be, second by second. */
export const CardButton = observer((props: Props) => {
  const { card, startFlag, group, lastCard, tips, reqPermissionsType, fetchDisable } = props;
  const { attendanceCardsByDate, isWorkDay, countDownTime, inRange } = clockInStore;
  // This `getLocationPermissions` is an input to `buttonLook`. The prop of the same name is a
  // callback for `LocationTip`, so it is read from `props` below and not destructured here.
  const { getLocationSuccess, getLocationPermissions } = clockInStore;
  // An unset `isHaveGroup` counts as having no group.
  const { label, colour, tip, disabled } = buttonLook({
    hasGroup: Boolean(attendanceCardsByDate.isHaveGroup),
    allowOutWork: group?.allowOutWork,
    card,
    startFlag,
    isWorkDay,
    countDownTime,
    inRange,
    getLocationSuccess,
    getLocationPermissions,
    reqPermissionsType,
    fetchDisable,
  });
  // A press is logged even while the button is disabled. That is why the `Pressable` gets
  // `aria-disabled` and not `disabled`, which would stop the press before it got here.
  const press = () => {
    props.pressButtonLog();
    // The card is spread last, so its own `startFlag` overrides the prop. Without a card the
    // target is the `startFlag` alone.
    if (!disabled) props.onPress({ startFlag, ...card });
  };
  return (
    <Timeline dotColor={colors.accent} isLast={lastCard}>
      {card && tagsOf(card).length > 0 && (
        <View style={styles.tags}>
          <CardTags card={card} />
        </View>
      )}
      {card && <RequiredTime card={card} />}
      <Pressable
        accessibilityRole="button"
        aria-disabled={disabled}
        accessibilityLabel={`${label}打卡`}
        style={({ pressed }) => [styles.button, pressed && !disabled && styles.pressed]}
        onPress={press}
      >
        <Fill colour={colour} />
        <CustomText selectable={false} style={styles.label}>
          {label}
        </CustomText>
        <CustomText selectable={false} style={styles.clock}>
          {formatDate(countDownTime, "hh:mm:ss")}
        </CustomText>
      </Pressable>
      <LocationTip
        iconName={tip}
        text={tips}
        inRange={inRange}
        getLocationPermissions={props.getLocationPermissions}
        refreshLocation={props.refreshLocation}
      />
    </Timeline>
  );
});

/**
 * Gives width, height and, halved, the corner radius, which together make the button a circle. The
 * fill is a plain rectangle, cut to that shape by the hidden overflow.
 */
const SIZE = getPixel(140);

const styles = StyleSheet.create({
  tags: { flexDirection: "row", gap: getPixel(6) },
  button: {
    width: SIZE,
    height: SIZE,
    marginTop: getPixel(20),
    alignItems: "center",
    alignSelf: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: SIZE / 2,
  },
  pressed: { opacity: 0.8 },
  label: { fontSize: getPixel(22), fontWeight: "bold", color: colors.white },
  clock: {
    marginTop: getPixel(6),
    fontSize: getPixel(17),
    fontVariant: ["tabular-nums"],
    // The button is pale by here.
    color: colors.title,
  },
});
