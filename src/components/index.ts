/** The component library by the names that screens know. */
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
