import { Pressable, type StyleProp, type ViewStyle } from "react-native";
import { getPixel } from "@/core/utils/metrics";
import { FontIcon, type GlyphName } from "./FontIcon";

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
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={getPixel(12)}
    style={style}
    disabled={disabled}
    onPress={onPress}
  >
    <FontIcon {...icon} />
  </Pressable>
);
