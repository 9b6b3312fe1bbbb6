import type { StyleProp, ViewStyle } from "react-native";
import { FontIcon, type GlyphName } from "./FontIcon";
import { SmallPressable } from "./SmallPressable";

interface Props {
  name: GlyphName;
  /** What it does, for those who can't see it. */
  label: string;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress: () => void;
}

/** An icon to press, with room around it for a gloved finger. */
export const IconButton = ({ label, style, disabled, onPress, ...icon }: Props) => (
  <SmallPressable accessibilityLabel={label} style={style} disabled={disabled} onPress={onPress}>
    <FontIcon {...icon} />
  </SmallPressable>
);
