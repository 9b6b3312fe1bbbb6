export { CustomPicker, type CustomPickerRef } from "./CustomPicker";
export { DatetimeWheel, type DatetimeWheelRef } from "./DatetimeWheel";
export type { DatetimeMode } from "./datetime";
export type { PickerData } from "./pickerData";
