/*
 * Shows a paged list of attendance groups and, for users with the C_0200 right, a head count above
 * it and an add button. The list asks attendanceGroupStore for one page at a time and renders each
 * entry through GroupItem. The head count reads attendanceAppStore instead and pulls it anew on
 * each refreshList event, which GroupItem emits after an attempt to delete. Without the right
 * HeadCount isn't mounted, so its listener and its search icon are absent too.
 */
import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { AddBtn, CustomText, IconButton } from "@/components/basic";
import { RefreshListViewWrap } from "@/components/list";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import attendanceGroupStore from "../AttendanceGroupStore";
import { GroupItem } from "./GroupItem";

/** How many people the company has, and how many of them clock in. */
const HeadCount = observer(() => {
  const navigation = useNavigation();
  // A group has come, changed or gone. The list itself tells of a failure.
  useEvent("refreshList", () => attendanceAppStore.pullCompany().catch(() => {}));
  // Only the first affiliation is counted. While staff is missing, or if the array is empty, the
  // fallback object leaves both numbers undefined and the text shows 0 for each.
  const { staffNum, groupStaffNum } = attendanceAppStore.staff?.affiliation?.[0] ?? {};
  return (
    <View style={styles.head}>
      <CustomText numberOfLines={1} style={styles.count}>
        全公司或机构<CustomText style={styles.number}>{staffNum ?? 0}</CustomText>人，参与考勤
        <CustomText style={styles.number}>{groupStaffNum ?? 0}</CustomText>人
      </CustomText>
      <IconButton
        name="search"
        label="搜索考勤组"
        size={getPixel(18)}
        color={colors.textHint}
        onPress={() => navigation.navigate("SearchGroup")}
      />
    </View>
  );
});

/** The attendance groups that the user may see. */
export const AttendanceGroupList = observer(() => {
  const navigation = useNavigation();
  // Decides on both the head and the add button. GroupItem checks the same code for its delete
  // button, so a change here has to be made there too.
  const isManaging = appStore.getAuth("C_0200");
  return (
    <View style={styles.page}>
      {isManaging && <HeadCount />}
      <RefreshListViewWrap
        loadDataList={(page) => attendanceGroupStore.getCompanyAttendanceGroups(page)}
        emptyText="当前考勤组列表为空"
        renderItem={({ item }) => <GroupItem item={item} />}
      />
      {isManaging && (
        <AddBtn offsetY={360} onPress={() => navigation.navigate("CreateAttendanceGroup")} />
      )}
    </View>
  );
});

/**
 * The count may shrink (flex 1, minWidth 0), so a long text is cut short and leaves the search
 * icon its room.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  head: {
    height: getPixel(46),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    marginBottom: getPixel(10),
    paddingHorizontal: getPixel(16),
    backgroundColor: colors.white,
  },
  count: { flex: 1, minWidth: 0, fontSize: getPixel(14), color: colors.textSecond },
  number: { fontWeight: "bold", color: colors.accent },
});
