/*
 * Lays out a single-choice question, either with its title, required mark and help, or as the bare
 * answers. Both components hand the options to RadioOptions and what is left of the props to
 * RadioRemark, which decides by itself whether a remark field follows. The choice is not stored
 * here: a press calls `change`, and the mark moves when the parent passes the new `value`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { getPixel } from "@/core/utils/metrics";
import { RequiredMark } from "./FormRow";
import { RadioOptions, type RadioProps, RadioRemark } from "./RadioOptions";
import { rowStyles } from "./rowStyles";

interface Props<V> extends RadioProps<V> {
  title?: string;
  required?: boolean;
  /** Help behind a question mark. */
  desc?: string;
  /**
   * Takes precedence over the navigation found by the hook when the help page is opened.
   */
  navigation?: Navigation;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A question with a few answers, of which one is chosen. */
export function PanelRadio<V>({ title, required, desc, navigation, ...props }: Props<V>) {
  // Read on every render, even when `navigation` is passed, because a hook must not be called
  // conditionally.
  const around = useNavigation();
  // `remark` is left with `placeholder`, `inputValue` and `inputChange`. The remark field appears
  // when one of the first two is non-empty; `inputChange` alone brings none.
  const { radioOptions, value, change, radioLayout = "row", containerStyle, ...remark } = props;
  // Besides the direction this governs the help icon: `desc` gives one in the row layout only.
  const inRow = radioLayout === "row";
  const explain = () =>
    (navigation ?? around).navigate("CommonPage", {
      title: "描述",
      type: "textview",
      content: desc,
    });
  return (
    <View style={[rowStyles.frame, containerStyle]}>
      <View style={inRow ? styles.row : styles.column}>
        {required && <RequiredMark nested top={inRow ? undefined : getPixel(15)} />}
        <View style={styles.title}>
          {title ? <CustomText style={styles.titleText}>{title}</CustomText> : null}
          {inRow && desc ? (
            <SmallPressable accessibilityLabel="说明" onPress={explain}>
              <FontIcon name="wode_bangzhu" size={getPixel(15)} color="#aaa" />
            </SmallPressable>
          ) : null}
        </View>
        <RadioOptions
          label={title}
          radioOptions={radioOptions}
          value={value}
          change={change}
          style={inRow ? styles.whole : styles.below}
        />
      </View>
      <RadioRemark {...remark} />
    </View>
  );
}

interface CustomProps<V> extends RadioProps<V> {
  containerStyle?: StyleProp<ViewStyle>;
}

/** The answers alone. */
export function PanelRadioCustom<V>({ radioOptions, value, change, ...props }: CustomProps<V>) {
  // The defaults match PanelRadio, so leaving out `radioLayout` means "row" in both.
  const { radioLayout = "row", containerStyle, ...remark } = props;
  // With no title to place, the layout changes only the room around the answers: "col" moves them
  // to the right end and raises the minimum height from 50 to 60.
  const layout = radioLayout === "row" ? styles.alone : styles.aired;
  return (
    <View style={[rowStyles.frame, containerStyle]}>
      <RadioOptions radioOptions={radioOptions} value={value} change={change} style={layout} />
      <RadioRemark {...remark} />
    </View>
  );
}

/**
 * `titleText` flattens the shared title style so that it can be spread as a plain object, and its
 * `fontSize` stands after the spread so that 15 wins. The negative margin of `below` pulls the
 * answers up towards the title in the column layout.
 */
const styles = StyleSheet.create({
  row: { minHeight: getPixel(50), flexDirection: "row", alignItems: "center" },
  column: { paddingTop: getPixel(9), paddingBottom: getPixel(5) },
  title: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    marginRight: getPixel(6),
    paddingVertical: getPixel(6),
  },
  titleText: { ...StyleSheet.flatten(rowStyles.title), flexShrink: 1, fontSize: getPixel(15) },
  whole: { alignSelf: "stretch" },
  alone: { minHeight: getPixel(50) },
  aired: { justifyContent: "flex-end", minHeight: getPixel(60) },
  below: { justifyContent: "flex-end", minHeight: getPixel(46), marginTop: getPixel(-11) },
});
