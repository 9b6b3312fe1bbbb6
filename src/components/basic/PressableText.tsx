import type { ComponentProps } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { CustomText } from "./CustomText";
import { SmallPressable } from "./SmallPressable";

interface Props extends ComponentProps<typeof SmallPressable> {
  textStyle?: StyleProp<TextStyle>;
}

/** Words to press, with room around them for a gloved finger. */
export const PressableText = ({ textStyle, children, ...props }: Props) => (
  <SmallPressable {...props}>
    <CustomText selectable={false} style={textStyle}>
      {children}
    </CustomText>
  </SmallPressable>
);
