/**
 * The component library under one set of names.
 * The app's own code takes them from their folders: it stays for whoever looks for them here.
 */
export {
  AddBtn,
  CustomButton,
  CustomButtonBorder,
  CustomInput,
  CustomText,
  FontIcon,
  type GlyphName,
  IconButton,
  SmallPressable,
} from "./basic";
export { Echarts } from "./chart";
export * from "./chrome";
export * from "./detail";
export { type FilterTab, FiltrateModal, type FiltrateRef } from "./filter";
export * from "./form";
export * from "./list";
export { EmptyView, GlobalLoading, Loading, LocalLoading } from "./loading";
export * from "./media";
export { ChinaRegionPicker } from "./region/ChinaRegionPicker";
export { RichText } from "./richText/RichText";
export { CustomPicker, type CustomPickerRef } from "./wheel";
