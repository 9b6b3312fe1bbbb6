/*
 * Renders the places where members may clock in and the distance allowed around them. Adding opens
 * the map search, whose choice goes through the form's addPlace; each place already held can be
 * shown on the map or removed. The rows are drawn from the form's coordinates, so a change there
 * redraws the list.
 */
import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { FontIcon, IconButton, roomAfter } from "@/components/basic";
import { PanelOption, PanelSelect, PanelTitle } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { PlaceLine } from "../places/PlaceLine";
import type { GroupForm } from "./GroupForm";

/**
 * Distances in metres, each with its label: 100 becomes "100米". A new group starts at 100, so its
 * value is among these options.
 */
const ranges = [100, 200, 300, 400, 500, 600, 700, 800, 900, 1000, 2000, 3000].map((value) => ({
  label: `${value}米`,
  value,
}));

/** Where the members clock in. */
export const PlaceRows = observer(({ group }: { group: GroupForm }) => {
  const navigation = useNavigation();
  const { coordinates, range } = group.form;

  // The location is read from the store at the press, not at rendering. Only four fields of the
  // chosen place are copied, so nothing else the map screen passes gets into the form. A place
  // whose address is already held changes nothing.
  const goSearchMap = () =>
    navigation.navigate("GetLocation", {
      location: attendanceAppStore.locationInfo,
      onSelect: ({ longitude, latitude, address, remark }) =>
        group.addPlace({ longitude, latitude, address, remark }),
    });
  return (
    <>
      <PanelTitle text="考勤地点" />
      <PanelSelect required title="新增考勤地点" onPress={goSearchMap}>
        <View style={styles.add}>
          <FontIcon name="tianjia-3" size={getPixel(18)} color={colors.accent} />
          <RowArrow />
        </View>
      </PanelSelect>
      {coordinates.map((place, at) => (
        <PlaceLine
          key={place.address}
          place={place}
          onPress={() =>
            navigation.navigate("Map", { longitude: place.longitude, latitude: place.latitude })
          }
        >
          <IconButton
            name="shanchu"
            label={`删除${place.remark || place.address}`}
            room={roomAfter}
            size={getPixel(18)}
            color={colors.textHint}
            onPress={() => group.deleteCoordinates(at)}
          />
        </PlaceLine>
      ))}
      <PanelOption
        title="允许打卡范围"
        pageTitle="选择打卡范围"
        options={ranges}
        value={range}
        onChoose={(chosen) => group.set({ range: chosen })}
      />
    </>
  );
});

const styles = StyleSheet.create({ add: { flexDirection: "row", alignItems: "center" } });
