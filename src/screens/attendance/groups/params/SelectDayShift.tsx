/*
 * Lists the company's named shifts, from which one can be chosen, edited or created. Choosing
 * hands the whole shift to the caller through cb and closes the screen. Editing and creating open
 * EditShift on the same route with another type. The loading frame stands around the list, and the
 * add line is the list's header, so it is there even when the company has no shifts.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { CustomText, IconButton, roomAfter } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { rowStyles } from "@/components/form/rowStyles";
import { EmptyView, TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { AddLine } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { type DayShift, getCompanyDayShifts } from "../dayShifts";
import { periodsText } from "../workDays";
import type { SelectShiftParams } from "./groupParams";

interface RowProps {
  shift: DayShift;
  onChoose: () => void;
  onEdit: () => void;
}

/**
 * The name and the hours are one text, with the hours nested on a second line, so a tap on either
 * chooses the shift. The edit icon stands beside it as a sibling, which keeps a tap there from
 * choosing as well.
 */
const ShiftRow = ({ shift: { name, shiftTimes }, onChoose, onEdit }: RowProps) => (
  <View style={[rowStyles.frame, styles.row]}>
    <CustomText
      accessibilityRole="button"
      selectable={false}
      style={[rowStyles.text, styles.name]}
      onPress={onChoose}
    >
      {name}
      {"\n"}
      <CustomText style={styles.times}>{periodsText(shiftTimes)}</CustomText>
    </CustomText>
    <IconButton
      name="edit"
      label={`编辑${name}`}
      room={roomAfter}
      size={getPixel(18)}
      color={colors.accent}
      onPress={onEdit}
    />
  </View>
);

/** The company's named shifts, to choose one or to keep them. */
export function SelectDayShift({ cb, back }: SelectShiftParams & { back: () => void }) {
  const navigation = useNavigation();
  const { data, frame } = useFreshLoad(getCompanyDayShifts);
  useTitle("班次列表");
  // No callback goes along, because EditShift saves the shift itself. An edited shift isn't chosen
  // by that; the user still has to tap it here.
  const edit = (shift: DayShift) =>
    navigation.push("AttendanceGroupParams", { type: "editShift", shift });
  // Without a shift in the params EditShift starts with an empty name and default times.
  const create = () => navigation.push("AttendanceGroupParams", { type: "createShift" });
  // The caller decides what to take from the shift. WorkDays, for one, copies its times to the
  // days and shows its name, but keeps no link by id.
  const choose = (shift: DayShift) => {
    cb(shift);
    back();
  };
  return (
    <View style={styles.page}>
      <TimeLoadingForPage {...frame}>
        <FlatList
          data={data}
          keyExtractor={({ id }) => id ?? ""}
          contentContainerStyle={styles.list}
          ListHeaderComponent={<AddLine text="新增考勤班次" onPress={create} />}
          ListHeaderComponentStyle={styles.head}
          ListEmptyComponent={<EmptyView containerStyle={styles.none} />}
          renderItem={({ item }) => (
            <ShiftRow shift={item} onChoose={() => choose(item)} onEdit={() => edit(item)} />
          )}
        />
      </TimeLoadingForPage>
    </View>
  );
}

/**
 * flexGrow lets the content fill the screen when the list is short or empty, which gives the empty
 * view height to spread in.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  list: { flexGrow: 1 },
  head: { marginBottom: getPixel(10) },
  none: { backgroundColor: "transparent" },
  row: { flexDirection: "row", alignItems: "center" },
  name: { flex: 1, paddingVertical: getPixel(10), lineHeight: getPixel(22) },
  times: { fontSize: getPixel(12), color: colors.textSecond },
});
