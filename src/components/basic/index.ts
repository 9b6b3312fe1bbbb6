export { AddBtn } from "./AddBtn";
export { CustomButton, CustomButtonBorder } from "./CustomButton";
export { CustomText } from "./CustomText";
export { callOnceInInterval } from "./callOnceInInterval";
export { FontIcon, type GlyphName, isGlyph } from "./FontIcon";
