import { Switch, type SwitchProps } from "react-native";
import { SmallPressable } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** In a browser the thumb has to be told to stay white, and the row around it not to take the press. */
const inBrowser = {
  activeThumbColor: colors.white,
  onClick: (event: { stopPropagation(): void }) => event.stopPropagation(),
};

/** From edge to edge of a row, and not far into what stands before the switch. */
const room = { top: getPixel(15), right: getPixel(20), bottom: getPixel(15), left: getPixel(8) };

/** What lies around a switch turns it as well; screen readers and the tab key find the switch alone. */
export const turns = (value?: boolean | null, change?: ((on: boolean) => unknown) | null) => ({
  accessible: false,
  tabIndex: -1 as const,
  onPress: () => void change?.(!value),
});

/** The app's switch. */
export const FormSwitch = ({ trackColor, ...props }: SwitchProps) => (
  <SmallPressable accessibilityRole="none" room={room} {...turns(props.value, props.onValueChange)}>
    <Switch
      {...inBrowser}
      thumbColor={colors.white}
      ios_backgroundColor={colors.field}
      trackColor={{ true: colors.icon, false: "#E4E7EA", ...trackColor }}
      {...props}
    />
  </SmallPressable>
);
