import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { type FilterTab, FiltrateModal, type FiltrateRef } from "@/components/filter";
import { chosenIn } from "@/components/filter/filterTabs";
import {
  DefaultAvatar,
  NormalItem,
  type RefreshListRef,
  RefreshListViewWrap,
} from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { periodLabel } from "./period";
import reportStore, { type ReportQuery, type ReportSummary } from "./ReportStore";

/** Those that the user wrote, those that were written for them, or all of the company's. */
export type ReportListKind = "Post" | "Receive" | "Team";

const baseQuery = (kind: ReportListKind): ReportQuery => {
  if (kind === "Post") return { staffId: appStore.staffId };
  if (kind === "Receive") return { reportStaff: appStore.staffId, isCommit: true };
  return { isGroupReport: true, isCommit: true };
};

function conditionsOf(tabs: readonly FilterTab[]): ReportQuery {
  const text = (key: string) => chosenIn(tabs, key);
  const [startDate = "", endDate = ""] = text("date").split(",");
  return { workReportId: text("type"), departmentId: text("dept"), startDate, endDate };
}

export function ReportList({ kind }: { kind: ReportListKind }) {
  const navigation = useNavigation();
  const bar = useRef<FiltrateRef>(null);
  const list = useRef<RefreshListRef>(null);
  const { data: templates, frame } = useLoad(
    async () => (kind === "Receive" ? [] : reportStore.getWorkReportApps()),
    kind,
  );
  const type: FilterTab = {
    key: "type",
    name: "类型",
    type: "single",
    data: templates?.map(({ id, name }) => ({ value: id ?? "", label: name ?? "" })),
    value: kind === "Team" ? (templates?.[0]?.id ?? "") : "",
  };
  const date: FilterTab = { key: "date", name: "时间", type: "date", value: "" };
  const dept: FilterTab = {
    key: "dept",
    name: "所属部门",
    type: "custom",
    icon: "s_bumen",
    press: () => chooseDepartment(),
  };
  const filters = { Receive: [], Post: [type, date], Team: [type, date, dept] }[kind];
  /** What was chosen; before that, what the bar begins with. */
  const chosenTabs = useRef<readonly FilterTab[]>(null);
  const tabs = () => chosenTabs.current ?? filters;

  const apply = (chosen: readonly FilterTab[]) => {
    // Going from one template to all of them starts the team's list over.
    const isWidened =
      kind === "Team" && conditionsOf(tabs()).workReportId && !conditionsOf(chosen).workReportId;
    if (isWidened) bar.current?.confirmCustomValue("date", "");
    chosenTabs.current = isWidened
      ? chosen.map((tab) => (tab.key === "date" ? { ...tab, value: "" } : tab))
      : chosen;
    list.current?.onHeaderRefresh();
  };
  const chooseDepartment = () => {
    const id = conditionsOf(tabs()).departmentId;
    navigation.push("RadioCompanyContact", {
      type: "dept",
      deptValue: id ? [{ id }] : [],
      confirm: ([department]) => {
        const value = department?.id ?? "";
        bar.current?.confirmCustomValue("dept", value);
        apply(tabs().map((tab) => (tab.key === "dept" ? { ...tab, value } : tab)));
      },
    });
  };
  const loadPage = (page = 0) =>
    reportStore
      .getWorkReports(
        page,
        { ...baseQuery(kind), ...conditionsOf(tabs()) },
        kind === "Post" ? "saveTime" : "commitTime",
      )
      .catch((failure) => void dealSysError(failure));

  const page = (
    <>
      {filters.length > 0 && (
        <FiltrateModal
          ref={bar}
          dataSource={filters}
          submit={apply}
          isFailed={frame.failed}
          onRetry={frame.reload}
        />
      )}
      <RefreshListViewWrap
        ref={list}
        loadDataList={loadPage}
        emptyText="暂无汇报记录"
        renderItem={({ item }) => <ReportRow report={item} kind={kind} />}
      />
    </>
  );
  // The team's list begins with the first template; the others are there without any.
  return kind === "Team" ? <TimeLoadingForPage {...frame}>{page}</TimeLoadingForPage> : page;
}

const ReportRow = ({ report, kind }: { report: ReportSummary; kind: ReportListKind }) => {
  const navigation = useNavigation();
  const { workReportApp: template, isCommit } = report;
  const period = periodLabel(template?.cycleSetting, report.submitTime ?? "");
  const author = kind === "Post" ? "" : (report.staffName ?? "");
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
