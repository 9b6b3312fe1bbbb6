export { MapPage, type MapPageRef } from "./MapPage";
export type {
  MapReport,
  NamedPlace,
  PickedPlace,
  PickerMapRef,
  PositionResult,
} from "./messages";
export { PickerMap } from "./PickerMap";
