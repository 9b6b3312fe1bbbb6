import type { Ref } from "react";

/** As the map service names it. */
interface Location {
  lng: number;
  lat: number;
}

/** A place by name: one near the map's middle, or one that a search suggests. */
export interface NamedPlace {
  name: string;
  address?: unknown;
  /** Of a suggestion: the part of the country. */
  district?: unknown;
  location: Location;
}

/** The place under the middle of the map, as records keep it. */
export interface PickedPlace {
  longitude: number;
  latitude: number;
  address: string;
  /** The address without region and township, where it names them. */
  remark?: string;
  adcode?: string;
}

interface PositionResult {
  address?: string;
  regeocode?: { pois?: readonly NamedPlace[] };
}

/**
 * What the page says; "address" and then "addressList" whenever the map comes to rest, or "unknown"
 * where it finds no address. Until then a map that was "dragged", or has "moved", has none.
 */
export type MapReport =
  | { type: "ready" | "failed" | "dragged" | "moved" | "unknown" }
  | { type: "address"; data: PickedPlace }
  | { type: "addressList"; data: PositionResult }
  | { type: "search_result"; data?: readonly NamedPlace[] };

/** What it is told; "locate" looks the place under the pin up once more. */
type MapOrder =
  | { type: "locate" }
  | { type: "init_center_location"; data: { longitude: number; latitude: number } }
  | { type: "move_center"; data: NamedPlace }
  | { type: "search"; data: string };

export interface PickerMapRef {
  post(order: MapOrder): void;
}

export interface PickerMapProps {
  onReport: (report: MapReport) => void;
  ref?: Ref<PickerMapRef>;
}
