import type { ReactNode } from "react";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";
import { CustomText, FontIcon, type RowPresses, rowActions } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { rowStyles } from "./rowStyles";

export interface FormRowProps {
  title?: ReactNode;
  /** Draws the red mark; the form itself checks. */
  required?: boolean;
  /** The title reads like a section's. */
  isCaption?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  /** What can be pressed in it besides. */
  presses?: RowPresses;
  children?: ReactNode;
}

interface MarkProps {
  top?: number;
  /** Stands inside a part of the row rather than in its frame. */
  nested?: boolean;
}

export const RequiredMark = ({ top, nested }: MarkProps) => (
  <CustomText
    style={[rowStyles.required, top !== undefined && { top }, nested && { left: getPixel(-10) }]}
  >
    *
  </CustomText>
);

/** The arrow at the end of a row that opens something. */
export const RowArrow = () => (
  <FontIcon
    name="jinru"
    size={getPixel(16)}
    color={colors.arrow}
    style={{ marginLeft: getPixel(2) }}
  />
);

/** The frame of the standard row, 50 high: title at the left, the rest given by the row. */
export function FormRow({ title, required, isCaption, children, ...props }: FormRowProps) {
  const { containerStyle, onPress, disabled, presses } = props;
  const content = (
    <>
      {required && <RequiredMark />}
      {title ? (
        <CustomText style={[isCaption ? rowStyles.caption : rowStyles.title, rowStyles.aired]}>
          {title}
        </CustomText>
      ) : null}
      {children}
    </>
  );
  const style = [rowStyles.frame, rowStyles.line, containerStyle];
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      style={style}
      disabled={disabled}
      onPress={onPress}
      {...rowActions(presses)}
    >
      {content}
    </Pressable>
  );
}
