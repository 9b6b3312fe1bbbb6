export { MapPage, type MapPageRef } from "./MapPage";
export { mapScript } from "./mapScript";
export type {
  MapReport,
  NamedPlace,
  PickedPlace,
  PickerMapRef,
} from "./messages";
export { PickerMap } from "./PickerMap";
