/*
 * Shows one of three lists of work reports, picked by `kind`, and opens a report's detail when its
 * row is pressed. The kind decides the fixed part of the query, the filter tabs, the sort order
 * and what a row shows, so a new kind has to be handled in each of these. FilteredList asks for a
 * page with the tabs as they stand, the fixed conditions and the chosen ones are merged, and
 * reportStore fetches the result.
 */
import { StyleSheet, View } from "react-native";
import type { FilterTab } from "@/components/filter";
import {
  chosenIn,
  chosenPeriod,
  departmentTab,
  optionsOf,
  singleTab,
} from "@/components/filter/filterTabs";
import { DefaultAvatar, FilteredList, NormalItem } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { periodLabel } from "./period";
import reportStore, { type ReportQuery, type ReportSummary } from "./ReportStore";

/** Those that the user wrote, those that were written for them, or all of the company's. */
type ReportListKind = "Post" | "Receive" | "Team";

/**
 * The staff id is read from the session at each call. The user's own query leaves `isCommit` out,
 * so drafts can appear there, while the other two ask for committed reports alone.
 */
const baseQuery = (kind: ReportListKind): ReportQuery => {
  if (kind === "Post") return { staffId: appStore.staffId };
  if (kind === "Receive") return { reportStaff: appStore.staffId, isCommit: true };
  return { isGroupReport: true, isCommit: true };
};

/**
 * Used at two moments: before the list for "Team", and through `loadChoices` for "Post".
 */
const readTypes = async () => optionsOf(await reportStore.getWorkReportApps());

export function ReportList({ kind }: { kind: ReportListKind }) {
  const navigation = useNavigation();
  // The team's list begins with the first template; the others don't wait for any.
  const { data: types, frame } = useLoad(async () => (kind === "Team" ? readTypes() : undefined));
  // `types` is undefined for "Post" and "Receive", so their tab value starts as an empty string;
  // for "Team" it starts as the first option's value.
  const type = singleTab("类型", "type", types, String(types?.[0]?.value ?? ""));
  const date: FilterTab = { key: "date", name: "时间", type: "date", value: "" };
  const filters = {
    Receive: [],
    Post: [type, date],
    Team: [{ ...type, clears: "date" }, date, departmentTab(navigation)],
  }[kind];
  return (
    <TimeLoadingForPage {...frame}>
      <FilteredList
        filters={filters}
        loadChoices={kind === "Post" ? async () => ({ type: await readTypes() }) : undefined}
        loadPage={(page, tabs) => {
          // Later spreads win: a chosen period would replace a key of the same name in the base
          // query.
          const conditions = {
            ...baseQuery(kind),
            ...chosenPeriod(tabs),
            workReportId: chosenIn(tabs, "type"),
            departmentId: chosenIn(tabs, "dept"),
          };
          // A draft has not been committed yet, so the list that can hold drafts is sorted by when
          // they were saved.
          const order = kind === "Post" ? "saveTime" : "commitTime";
          return reportStore.getWorkReports(page, conditions, order);
        }}
        emptyText="暂无汇报记录"
        renderItem={({ item }) => <ReportRow report={item} kind={kind} />}
      />
    </TimeLoadingForPage>
  );
}

const ReportRow = ({ report, kind }: { report: ReportSummary; kind: ReportListKind }) => {
  const navigation = useNavigation();
  const { workReportApp: template, isCommit } = report;
  // `submitTime` is read as a period, not as a clock time: for a "Week" template,
  // "2021-12周,2021-03-22~2021-03-28" becomes "2021-12周".
  const period = periodLabel(template?.cycleSetting, report.submitTime ?? "");
  const author = kind === "Post" ? "" : (report.staffName ?? "");
  // A committed report shows its time cut to 16 characters, so "2021-03-05 09:00:00" reads
  // "2021-03-05 09:00"; a draft shows "草稿" instead.
  return (
    <View style={styles.row}>
      {kind === "Team" && (
        <DefaultAvatar label={report.staffName} size={40} containerStyle={styles.avatar} />
      )}
      <NormalItem
        title={`${author}${period} ${template?.name ?? ""}`}
        user={isCommit ? `提交时间: ${report.commitTime?.slice(0, 16) ?? ""}` : ""}
        status={isCommit ? "" : "草稿"}
        statusColor={colors.orange}
        press={() => navigation.navigate("ReportDetail", { id: report.id ?? "" })}
        containerStyle={styles.item}
      />
    </View>
  );
};

/**
 * The row draws the bottom line, so the item's own is set to 0; otherwise "Team" rows would have a
 * second one beside the avatar.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  avatar: { marginLeft: getPixel(20) },
  item: { flex: 1, borderBottomWidth: 0 },
});
