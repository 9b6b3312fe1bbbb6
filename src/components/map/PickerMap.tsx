import { AmapPickerHtml } from "./AmapPickerHtml";
import { MapPage } from "./MapPage";
import type { PickerMapProps } from "./messages";

/** The map on which a place is picked. */
export const PickerMap = ({ onReport, ref }: PickerMapProps) => (
  <MapPage ref={ref} html={AmapPickerHtml} onMessage={(text) => onReport(JSON.parse(text))} />
);
