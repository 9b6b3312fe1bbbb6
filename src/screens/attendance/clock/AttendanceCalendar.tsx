/*
 * Shows a staff member's attendance on a picked day under a month pager. The store holds the
 * month's record, the abnormal days and the day's cards, while the component keeps the picked day
 * and the staff id. The first load must find the staff id before the month and the day can be
 * read; picking a day, the start of a new day and a refresh event then reuse that id.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelTitle } from "@/components/form";
import { Avatar } from "@/components/list";
import { EmptyView, LocalLoading, TimeLoadingForPage, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { formatDate, toDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { useNewDay } from "@/core/utils/useNewDay";
import { showToast } from "@/platform/toast";
import { AttendanceCalendarStore } from "./AttendanceCalendarStore";
import { CardRecord } from "./CardRecord";
import { MonthPager } from "./MonthPager";

/** A staff member's punches of each day; days on which something was wrong are marked. */
export default observer(function AttendanceCalendar({
  navigation,
  params,
}: ScreenProps<"AttendanceCalendar">) {
  const { companyId = appStore.companyId } = params;
  // Worked out on each render, so without `params.day` it moves on with the date. It is also the
  // pager's key, so a change of it mounts the pager anew.
  const opened = formatDate(toDate(params.day ?? Date.now()), "yyyy-MM-dd");
  // Passed as a function so that one store lasts as long as the screen, instead of a new one being
  // built on each render.
  const [store] = useState(() => new AttendanceCalendarStore());
  const [day, setDay] = useState(opened);
  // A ref, because the loaders read it when they are called and nothing is drawn from it. It is
  // empty until the first load has filled it, so nothing may be read for a staff member before
  // that.
  const staffId = useRef("");

  // Takes a whole day and cuts it to its month, "2026-05-04" to "2026-05". Errors are left to the
  // caller.
  const loadMonth = (month: string) =>
    store.getCompanyAttendanceMonthCard(staffId.current, month.slice(0, 7));
  // Hands errors to `dealSysError` itself, so its callers don't catch them as those of `loadMonth`
  // do.
  const loadDay = (picked: string) =>
    store.getStaffAttendanceCardsByDate(staffId.current, companyId, picked).catch(dealSysError);

  const { frame } = useLoad(async () => {
    const own = await store.getStaff(companyId);
    // The user must belong to the company even to see someone else's calendar, so this comes
    // before `params.staffId` is looked at. Returning here keeps the month and the day from being
    // read without a staff id.
    if (!own?.id) {
      showToast("你不是当前企业成员");
      navigation.goBack();
      return;
    }
    staffId.current = params.staffId ?? own.id;
    await loadMonth(day);
    await loadDay(day);
  });

  const pick = (picked: string) => {
    setDay(picked);
    // `day` is still the day before the pick, as the new state only arrives with the next render.
    // Going from 2026-05-31 to 2026-06-01 reads a month; going from 2026-05-30 to 2026-05-31 reads
    // the day alone.
    if (picked.slice(0, 7) !== day.slice(0, 7)) loadMonth(picked).catch(dealSysError);
    loadDay(picked);
  };

  useNewDay(day, pick);
  // Only now it is known what was missed on the day before.
  useEvent("newDay", () => loadMonth(day).catch(dealSysError));
  // What was just asked for shows on its card.
  useEvent("refreshAditApply", () => loadDay(day));

  const { staff } = store.attendanceMonthCard;
  const cards = itemsOf(store.attendanceCardsByDate.cards);
  // A failed day is no longer passed on as loading, so `LocalLoading` gets at most one of the two
  // as true.
  const isDayFailed = store.isFailed();
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.staff}>
          <Avatar uri={staff?.user?.avatar} name={staff?.name} size={38} />
          <View style={styles.texts}>
            <CustomText style={styles.name}>{staff?.name}</CustomText>
            <CustomText style={styles.group}>
              {staff?.attendanceGroup ? `考勤组: ${staff.attendanceGroup.name}` : "未加入考勤组"}
            </CustomText>
          </View>
        </View>
        <MonthPager
          key={opened}
          picked={day}
          opened={opened}
          abnormalDays={store.abnormalDays}
          onPick={pick}
        />
        <PanelTitle text={store.attendanceCardsByDate.isDayOff ? "当前休息日" : "默认班次"} />
        <View style={styles.cards}>
          <LocalLoading
            loading={store.loading && !isDayFailed}
            failed={isDayFailed}
            reload={() => loadDay(day)}
          >
            {cards.length === 0 && <EmptyView text="暂无打卡记录" />}
            {cards.map((card, at) => (
              <CardRecord
                key={card.id}
                type="calendar"
                card={card}
                lastCard={at === cards.length - 1}
                companyId={companyId}
              />
            ))}
          </LocalLoading>
        </View>
      </ScrollView>
    </TimeLoadingForPage>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  staff: {
    flexDirection: "row",
    alignItems: "center",
    marginBottom: getPixel(10),
    padding: getPixel(16),
    backgroundColor: colors.white,
  },
  texts: { flex: 1, marginLeft: getPixel(12), gap: getPixel(4) },
  name: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  group: { fontSize: getPixel(13), color: colors.textSecond },
  cards: {
    flexGrow: 1,
    minHeight: getPixel(200),
    paddingTop: getPixel(20),
    backgroundColor: colors.white,
  },
});
