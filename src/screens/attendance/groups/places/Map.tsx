/*
 * Shows a map centred on the coordinates from the route. The map reports when it is ready, and
 * only then is the centre posted to it. After a failed report a retry view takes its place, and
 * pressing that mounts a new map, which goes through the same steps again.
 */
import { useRef, useState } from "react";
import { RetryView } from "@/components/loading";
import { type MapReport, PickerMap, type PickerMapRef } from "@/components/map";
import type { ScreenProps } from "@/core/navigation/navigation";

/** Where one place lies. */
export default function PlaceMap({ params }: ScreenProps<"Map">) {
  const map = useRef<PickerMapRef>(null);
  const [isFailed, setFailed] = useState(false);
  const receive = ({ type }: MapReport) => {
    if (type === "failed") setFailed(true);
    if (type !== "ready") return;
    // Route params may hold the coordinates as text, so both are turned into numbers before they
    // are posted.
    const data = { longitude: Number(params.longitude), latitude: Number(params.latitude) };
    map.current?.post({ type: "init_center_location", data });
  };
  return (
    <>
      {isFailed ? (
        <RetryView onPress={() => setFailed(false)} />
      ) : (
        <PickerMap ref={map} onReport={receive} />
      )}
    </>
  );
}
