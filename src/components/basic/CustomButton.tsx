/*
 * Draws the app's full-width text buttons, filled or outlined, from one shared component. Each
 * exported button passes its own base look to it, and the caller's styles are laid over that look.
 * The filled one sends its presses through the interval that `callOnceInInterval` keeps for the
 * whole app.
 */
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CustomText } from "./CustomText";
import { callOnceInInterval } from "./callOnceInInterval";

/**
 * The handler's type is a parameter because the filled button calls it without arguments, while
 * the outlined one passes on the touch event.
 */
interface ButtonProps<Press> extends Omit<TouchableOpacityProps, "onPress"> {
  text: string;
  onPress?: Press;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Take the place of `buttonStyle` and `textStyle` while the button is disabled. */
  disableButtonStyle?: StyleProp<ViewStyle>;
  disableTextStyle?: StyleProp<TextStyle>;
}

interface Look {
  button: ViewStyle;
  text: TextStyle;
}

/**
 * A disabled button drops `buttonStyle` and `textStyle` even if no disabled styles are given; the
 * plain look is what remains then.
 */
function Button({
  look,
  ...props
}: ButtonProps<(event: GestureResponderEvent) => void> & { look: Look }) {
  const { text, disabled, buttonStyle, textStyle, containerStyle } = props;
  // `disabled` has to stay in `rest`: spreading it is what makes the touchable ignore presses. A
  // `style` from the caller has no effect, since the one set after the spread replaces it.
  const { disableButtonStyle, disableTextStyle, ...rest } = props;
  return (
    <View style={[styles.box, containerStyle]}>
      <TouchableOpacity
        accessibilityRole="button"
        {...rest}
        style={[look.button, disabled ? disableButtonStyle : buttonStyle]}
      >
        <CustomText style={[look.text, disabled ? disableTextStyle : textStyle]}>{text}</CustomText>
      </TouchableOpacity>
    </View>
  );
}

/** The filled button; a quick second press does nothing. */
export const CustomButton = ({ onPress, ...props }: ButtonProps<() => void>) => (
  <Button {...props} look={filled} onPress={() => onPress && callOnceInInterval(onPress)} />
);

/** The outlined button; each press counts. */
export const CustomButtonBorder = (props: ButtonProps<(event: GestureResponderEvent) => void>) => (
  <Button {...props} look={outlined} />
);

const styles = StyleSheet.create({
  box: {
    width: "100%",
    alignItems: "center",
    justifyContent: "flex-end",
    backgroundColor: colors.white,
  },
  filled: {
    width: "100%",
    height: getPixel(48),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(4),
    backgroundColor: colors.accent,
  },
  filledText: { fontSize: getPixel(17), color: colors.white },
  outlined: {
    width: "100%",
    minHeight: getPixel(48),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: getPixel(4),
    backgroundColor: colors.white,
  },
  outlinedText: { fontSize: getPixel(17), color: colors.accent },
});

/**
 * These stand below `styles` because they read it while the module loads; the components above
 * read them only when they render.
 */
const filled: Look = { button: styles.filled, text: styles.filledText };
const outlined: Look = { button: styles.outlined, text: styles.outlinedText };
