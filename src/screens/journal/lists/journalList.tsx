/*
 * Builds the list screen for a kind of journal; what the screen offers is read from the `lists`
 * table. It loads the project to learn the user's member id, on which claiming, creating and the
 * auditor's lists depend. Rows come from a range of days or, with `byType`, from one of two audit
 * tabs. Tab and range form the list's key, so changing either mounts a fresh list rather than
 * mixing old rows with new.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { askFirst } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getDayTime } from "@/core/utils/dates";
import { useNewDay } from "@/core/utils/useNewDay";
import journalStore, { type Claimable } from "../document/JournalStore";
import { JournalDateRangeBar } from "../JournalDateRangeBar";
import type { ProjectJournal } from "../kinds";
import journalListStore, { type DayRange, lastDays } from "./JournalListStore";
import { JournalRow } from "./JournalRow";
import { type ListedJournal, titleOf } from "./journalRow";

interface ListOptions {
  /** Journals are claimed from their row. */
  claimable?: Claimable;
  /** What "+" has written. */
  create?: "dayLog" | "tourLog" | "safeLog" | "weekLog" | "monthLog";
  /** The range stays from one opening to the next. */
  keepsRange?: boolean;
  /**
   * Left undefined, the wording is up to the list component.
   */
  emptyText?: string;
}

type ListRoute =
  | "SupervisorJournal"
  | "SiteJournal"
  | "PatolJournal"
  | "SafeJournal"
  | "WeeklyNewspaper"
  | "MonthlyMagazine";

/**
 * A missing option switches the feature off: site has no "+", and neither site nor security is
 * claimed from a row. The `Record` type demands an entry for each new kind.
 */
const lists: Record<ProjectJournal, ListOptions> = {
  day: { claimable: "day", create: "dayLog" },
  patrol: { claimable: "patrol", create: "tourLog" },
  security: { create: "safeLog" },
  site: { keepsRange: true },
  week: { claimable: "week", create: "weekLog", keepsRange: true },
  month: {
    claimable: "month",
    create: "monthLog",
    keepsRange: true,
    emptyText: "暂无监理月报数据",
  },
};

/** The list of one kind of journal: a project's, or with `byType` those that the user approves. */
export const journalList = (kind: ProjectJournal) =>
  function JournalList({ navigation, params }: ScreenProps<ListRoute>) {
    const { projectId = appStore.projectId, isFromManager = false, byType = false } = params;
    const { claimable, create, keepsRange = false, emptyText } = lists[kind];
    const [tab, setTab] = useState(0);
    // The later spread wins, so a kept range replaces the default. If only a start was kept, the
    // end from `lastDays` remains; `false` spreads to nothing.
    const [range, setRange] = useState(() => ({
      ...lastDays(),
      ...(keepsRange && journalListStore.keptRanges[kind]),
    }));
    useNewDay(range.end, (end) => setRange({ ...range, end }));
    const write = useWrite({ text: "加载中", isShown: true });
    const list = useRef<RefreshListRef>(null);
    const { data, frame } = useLoad(() => journalListStore.getProjectInfo(projectId), projectId);
    // Empty while there is no answer yet and for somebody outside the project. Both cases hide "+"
    // and claiming, and `getAuditJournals` then answers an empty list.
    const memberId = data?.myMember?.id ?? "";
    const isMember = memberId !== "";

    const loadPage = (page: number) => {
      if (!byType) return journalListStore.getJournals(kind, projectId, range, page);
      const auditor = { projectId, auditMemberId: memberId };
      return journalListStore.getAuditJournals(kind, tab === 1, auditor);
    };
    const selectTab = (index: number) => {
      // Pressing the open tab leaves the key as it is, so the list must be told to refresh;
      // another tab loads through its new key.
      if (index === tab) list.current?.onHeaderRefresh();
      setTab(index);
    };
    const selectRange = (start: string, end: string) => {
      const chosen: DayRange = { start, end };
      if (keepsRange) {
        // An end of today is dropped so that the kept range moves with the calendar: 1 to 10
        // March, chosen on the 10th, opens as 1 to 12 March on the 12th.
        journalListStore.keptRanges[kind] = end === getDayTime(0) ? { start } : chosen;
      }
      setRange(chosen);
    };

    // Also handed to the create screen as `cb`, and needs no status. Rows from an audit list carry
    // `logId` instead of `id`.
    const open = (journal: Omit<ListedJournal, "status">) =>
      navigation.navigate("SupervisorJournalDetail", {
        id: journal.id ?? journal.logId ?? "",
        logType: kind,
        isFromManager,
        title: titleOf(kind, journal),
      });
    const claim = (journal: ListedJournal, as: Claimable) =>
      askFirst(
        "确定领取当前任务吗？",
        async () => {
          // Opens the journal only after a successful claim; otherwise the user stays on the list.
          if (await write(() => journalStore.claim(as, journal.id ?? "", memberId))) open(journal);
        },
        "确定",
      );

    return (
      <View style={styles.page}>
        {byType ? (
          <Tabs tab={["待我审核的", "我已审核的"]} value={tab} onPress={selectTab} />
        ) : (
          <JournalDateRangeBar {...range} onSelect={selectRange} />
        )}
        <TimeLoadingForPage {...frame}>
          <RefreshListViewWrap
            key={`${tab} ${range.start} ${range.end}`}
            ref={list}
            loadDataList={loadPage}
            emptyText={emptyText}
            renderItem={({ item }) => (
              <JournalRow
                kind={kind}
                journal={item}
                open={() => open(item)}
                claim={isMember && claimable ? () => claim(item, claimable) : undefined}
              />
            )}
          />
        </TimeLoadingForPage>
        {isMember && create && (
          <AddBtn
            onPress={() =>
              navigation.navigate("CreateJournal", { projectId, type: create, cb: open })
            }
          />
        )}
      </View>
    );
  };

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
