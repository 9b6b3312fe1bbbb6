import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { RetryView } from "@/components/loading";
import { type MapReport, PickerMap, type PickerMapRef } from "@/components/map";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";

/** Where one place lies. */
export default function PlaceMap({ params }: ScreenProps<"Map">) {
  const map = useRef<PickerMapRef>(null);
  const [isFailed, setFailed] = useState(false);
  const receive = ({ type }: MapReport) => {
    if (type === "failed") setFailed(true);
    if (type !== "ready") return;
    const data = { longitude: Number(params.longitude), latitude: Number(params.latitude) };
    map.current?.post({ type: "init_center_location", data });
  };
  return (
    <View style={styles.page}>
      {isFailed ? (
        <RetryView onPress={() => setFailed(false)} />
      ) : (
        <PickerMap ref={map} onReport={receive} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
