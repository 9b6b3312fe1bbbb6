import { Switch, type SwitchProps } from "react-native";
import { colors } from "@/core/utils/colors";

/** In a browser the thumb has to be told to stay white, and the row around it not to take the press. */
const inBrowser = {
  activeThumbColor: colors.white,
  onClick: (event: { stopPropagation(): void }) => event.stopPropagation(),
};

/** The app's switch. */
export const FormSwitch = ({ trackColor, ...props }: SwitchProps) => (
  <Switch
    {...inBrowser}
    thumbColor={colors.white}
    ios_backgroundColor={colors.field}
    trackColor={{ true: colors.icon, false: "#E4E7EA", ...trackColor }}
    {...props}
  />
);
