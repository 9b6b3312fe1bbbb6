import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { askFirst, useRequest } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import journalStore, { type Claimable } from "../document/JournalStore";
import { JournalDateRangeBar } from "../JournalDateRangeBar";
import { journalTitle, type Period, type ProjectJournal } from "../kinds";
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
  emptyText?: string;
}

type ListRoute =
  | "SupervisorJournal"
  | "SiteJournal"
  | "PatolJournal"
  | "SafeJournal"
  | "WeeklyNewspaper"
  | "MonthlyMagazine";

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

type Created = Period & { id: string | null };

/** The list of one kind of journal: a project's, or with `byType` those that the user approves. */
export const journalList = (kind: ProjectJournal) =>
  function JournalList({ navigation, params }: ScreenProps<ListRoute>) {
    const { projectId = appStore.projectId, isFromManager = false, byType = false } = params;
    const { claimable, create, keepsRange = false, emptyText } = lists[kind];
    const [tab, setTab] = useState(0);
    const [range, setRange] = useState(
      () => (keepsRange && journalListStore.keptRanges[kind]) || lastDays(),
    );
    const request = useRequest();
    const list = useRef<RefreshListRef>(null);
    const { data, frame } = useLoad(() => journalListStore.getProjectInfo(projectId), projectId);
    const memberId = data?.myMember?.id ?? "";

    const loadPage = (page: number) => {
      if (!byType) return journalListStore.getJournals(kind, projectId, range, page);
      const auditor = { projectId, auditMemberId: memberId };
      return journalListStore.getAuditJournals(kind, tab === 1, auditor);
    };
    const selectTab = (index: number) => {
      if (index === tab) list.current?.onHeaderRefresh();
      setTab(index);
    };
    const selectRange = (start: string, end: string) => {
      const chosen: DayRange = { start, end };
      if (keepsRange) journalListStore.keptRanges[kind] = chosen;
      setRange(chosen);
    };

    const open = (id: string, title: string) =>
      navigation.navigate("SupervisorJournalDetail", { id, logType: kind, isFromManager, title });
    const openNew = (journal: Created) => open(journal.id ?? "", journalTitle(kind, journal));
    const claim = ({ id, logId }: ListedJournal, as: Claimable) =>
      askFirst(
        "确定领取当前任务吗？",
        async () => {
          const journal = await request.ask(() =>
            journalStore.claim(as, id ?? logId ?? "", memberId),
          );
          if (!journal) return;
          emit("refreshList");
          openNew(journal);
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
                open={() => open(item.id ?? item.logId ?? "", titleOf(kind, item))}
                claim={claimable && (() => claim(item, claimable))}
              />
            )}
          />
        </TimeLoadingForPage>
        {create && (
          <AddBtn
            onPress={() =>
              navigation.navigate("CreateJournal", { projectId, type: create, cb: openNew })
            }
          />
        )}
      </View>
    );
  };

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
