import type { ComponentProps } from "react";
import { FontIcon, type GlyphName } from "./FontIcon";
import { SmallPressable } from "./SmallPressable";

interface Props extends Pick<ComponentProps<typeof SmallPressable>, "room" | "style" | "disabled"> {
  name: GlyphName;
  /** What it does, for those who can't see it. */
  label: string;
  size?: number;
  color?: string;
  onPress: () => void;
}

/** An icon to press, with room around it for a gloved finger. */
export const IconButton = ({ label, name, size, color, ...press }: Props) => (
  <SmallPressable accessibilityLabel={label} {...press}>
    <FontIcon name={name} size={size} color={color} />
  </SmallPressable>
);
