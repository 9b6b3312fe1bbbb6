/*
 * Renders one attendance group as a card with its members, its rules and its places, and lets some
 * users delete it. The texts are put together from the list item alone; the stores are asked only
 * for rights and for the deletion. A tap on the card leads to the editor or to the read-only
 * detail, depending on those rights. Deleting runs from the confirming alert through the store to
 * a refreshList event, by which listeners such as the head count above the list learn of it. In
 * the rules, a non-breaking space on both sides of the tilde holds a range together, and a
 * zero-width space after the colon before a time such as 09:00 gives the line a place to break.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { showToast } from "@/platform/toast";
import attendanceGroupStore from "../AttendanceGroupStore";
import type { GroupListItem } from "../groupGql";
import { ruleText } from "../workDays";

/**
 * The texts stand in a column of their own beside the icon, so that several children, such as a
 * group's places, line up below each other.
 */
const Line = ({ icon, children }: { icon: GlyphName; children: ReactNode }) => (
  <View style={styles.line}>
    <FontIcon name={icon} size={getPixel(15)} color={colors.accent} style={styles.icon} />
    <View style={styles.texts}>{children}</View>
  </View>
);

/**
 * Departments are counted only for a groupObject of "Company": 12 members and 3 departments give
 * 共12人,3个参与部门, any other kind gives 共12人. Missing numbers count as 0.
 */
const membersText = ({ groupObject, departments, memberNum }: GroupListItem) => {
  const people = `共${memberNum ?? 0}人`;
  return groupObject === "Company" ? `${people},${departments?.length ?? 0}个参与部门` : people;
};

/** Lines break before a range of hours, never within it. */
const rulesOf = ({ weekDays }: GroupListItem) =>
  ruleText(
    itemsOf(weekDays).map(({ day, shiftTimes }) => ({
      day: day ?? "",
      shiftTimes: itemsOf(shiftTimes),
    })),
  )
    .replaceAll(" ~ ", "\u00a0~\u00a0")
    .replaceAll(/:(?=\d\d:)/g, ":\u200b");

/**
 * Handles its own failure, so the alert button can start it without awaiting or catching anything.
 */
async function remove(groupId: string) {
  LoadingUtil.showLoading();
  try {
    // The await keeps a rejection inside this try; returning the bare promise would bypass the
    // toast and hide the loading sign too early.
    await attendanceGroupStore.deleteGroup(groupId);
  } catch {
    showToast("删除失败");
  } finally {
    // Runs on success and failure alike, so the loading sign can't stay on the screen after a
    // failed request.
    LoadingUtil.hideLoading();
    // After a failure, too: it may have got through.
    emit("refreshList");
  }
}

/**
 * Only 是 has a handler; 否 closes the alert and leaves the group as it is.
 */
const askToRemove = (groupId: string) =>
  Alert.alert("", "删除后，考勤组成的考勤规则将立即删除，是否继续", [
    { text: "否" },
    { text: "是", onPress: () => remove(groupId) },
  ]);

/** One group: who clocks in, when and where. It opens to be changed by whoever may. */
export const GroupItem = observer(({ item }: { item: GroupListItem }) => {
  const navigation = useNavigation();
  const isManaging = appStore.getAuth("C_0200");
  // Any one of the three is enough to edit. Deleting is narrower and needs isManaging, so somebody
  // let in by managerCanEdit alone gets the editor but no delete button.
  const mayEdit = item.managerCanEdit || isManaging || attendanceAppStore.isManager;
  const id = item.id ?? "";
  // An empty list is replaced further down by a single entry reading 暂无, so the line with the
  // place icon is never blank.
  const places = itemsOf(item.coordinates);
  return (
    <View style={styles.item}>
      <Pressable
        accessibilityRole="button"
        style={styles.content}
        onPress={() =>
          navigation.navigate(mayEdit ? "CreateAttendanceGroup" : "AttendanceGroupDetail", { id })
        }
      >
        <View style={styles.head}>
          <CustomText numberOfLines={1} selectable={false} style={styles.name}>
            {item.name}
          </CustomText>
          <FontIcon name="jinru" size={getPixel(16)} color={colors.placeholder} />
        </View>
        <Line icon="s_kaoqin_chengyuan">
          <CustomText selectable={false} style={styles.text}>
            成员:{membersText(item)}
          </CustomText>
        </Line>
        <Line icon="s_kaoqin_shijian">
          <CustomText selectable={false} style={styles.text}>
            考勤规则:{rulesOf(item)}
          </CustomText>
        </Line>
        <Line icon="s_kaoqin_daka">
          {(places.length > 0 ? places : [{ address: "暂无" }]).map(({ address }) => (
            <CustomText key={address} selectable={false} style={styles.text}>
              {address}
            </CustomText>
          ))}
        </Line>
      </Pressable>
      {isManaging && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`删除${item.name ?? ""}`}
          style={styles.foot}
          onPress={() => askToRemove(id)}
        >
          <CustomText selectable={false} style={styles.remove}>
            删除
          </CustomText>
        </Pressable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  item: { marginBottom: getPixel(10), backgroundColor: colors.white },
  content: { gap: getPixel(8), paddingHorizontal: getPixel(16), paddingVertical: getPixel(14) },
  head: { flexDirection: "row", alignItems: "center", marginBottom: getPixel(2) },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  line: { flexDirection: "row", gap: getPixel(8) },
  icon: { marginTop: getPixel(3) },
  texts: { flex: 1, minWidth: 0, gap: getPixel(2) },
  text: { fontSize: getPixel(14), lineHeight: getPixel(21), color: colors.textSecond },
  foot: {
    height: getPixel(42),
    alignItems: "center",
    justifyContent: "center",
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  remove: { fontSize: getPixel(14), color: colors.red },
});
