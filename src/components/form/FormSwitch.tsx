import { Switch, type SwitchProps } from "react-native";
import { colors } from "@/core/utils/colors";

/** The app's switch; in a browser its thumb has to be told to stay white. */
const browserThumb = { activeThumbColor: colors.white };

export const FormSwitch = ({ trackColor, ...props }: SwitchProps) => (
  <Switch
    {...browserThumb}
    thumbColor={colors.white}
    ios_backgroundColor={colors.field}
    trackColor={{ true: colors.icon, false: "#E4E7EA", ...trackColor }}
    {...props}
  />
);
