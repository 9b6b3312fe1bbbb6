export { AddBtn } from "./AddBtn";
export { Backdrop } from "./Backdrop";
export { CustomButton, CustomButtonBorder } from "./CustomButton";
export { CustomInput } from "./CustomInput";
export { CustomText } from "./CustomText";
export { callOnceInInterval } from "./callOnceInInterval";
export { FontIcon, type GlyphName, isGlyph } from "./FontIcon";
export { FootButtons } from "./FootButtons";
export { IconButton } from "./IconButton";
