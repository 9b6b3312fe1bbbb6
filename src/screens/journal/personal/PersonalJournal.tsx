import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn, StateText } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { Avatar, PictureRow, type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useSendOnce } from "@/components/record/useSendOnce";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { formatDate, getDayTime } from "@/core/utils/dates";
import { useNewDay } from "@/core/utils/useNewDay";
import { showToast } from "@/platform/toast";
import { JournalDateRangeBar } from "../JournalDateRangeBar";
import journalListStore, { lastDays } from "../lists/JournalListStore";
import personalStore, {
  type PersonalLogForm,
  type PersonDayLog,
} from "./ProjectPersonalJournalStore";

const dayText = (date?: string | null) => formatDate(date, "MM月dd日");

/** What the members of a project write of their own days. */
export default function PersonalJournal({ navigation, params }: ScreenProps<"PersonalJournal">) {
  const { projectId = appStore.projectId, isFromManager = false } = params;
  const [tab, setTab] = useState(0);
  const [range, setRange] = useState(lastDays);
  useNewDay(range.end, (end) => setRange({ ...range, end }));
  const list = useRef<RefreshListRef>(null);
  const wheel = useRef<DatetimeWheelRef>(null);
  const { data, frame } = useLoad(async () => {
    const project = await journalListStore.getProjectInfo(projectId);
    return project?.myMember?.id ?? "";
  }, projectId);
  const ownId = data ?? "";
  const memberId = params.memberId || ownId;

  const loadPage = async (page: number) => {
    // Somebody who isn't in the project has no logs there; "" would ask for everybody's.
    if (tab === 0 && !memberId) return { list: [] };
    const filter = { projectId, startDate: range.start, endDate: range.end };
    const whose = tab === 0 ? { memberId } : { memberId: "", isCommit: true };
    return personalStore.getPersonalList({ ...filter, ...whose }, page);
  };
  const selectTab = (index: number) => {
    if (index === tab) list.current?.onHeaderRefresh();
    setTab(index);
  };
  const open = (id: string | null, date: string | null, fromManager = isFromManager) =>
    navigation.navigate("SupervisorJournalDetail", {
      id: id ?? "",
      logType: "personal",
      isFromManager: fromManager,
      title: `${dayText(date)} 个人日志`,
    });
  /** A log whose answer was lost is there: it opens in place of a new one. */
  const store = useSendOnce<PersonalLogForm>(
    async ({ sent, isWhole }) => (isWhole ? personalStore.findLogsOf(sent) : []),
    { text: "保存中" },
  );
  const create = async (date: string) => {
    const send = async (found?: string) => {
      if (found) return { id: found };
      if (await personalStore.checkDayLogsByDate(projectId, memberId, date)) return "exists";
      const log = await personalStore.projectPersonalLogSave({ projectId, memberId, date });
      return log ?? { id: "" };
    };
    const log = await store.ask({ projectId, memberId, date }, send);
    if (log === "exists") return showToast("该日期已生成日志，不可重复创建");
    if (!log) return;
    open(log.id, date, false);
  };

  return (
    <View style={styles.page}>
      <Tabs needDivider tab={["我的", "项目成员"]} value={tab} onPress={selectTab} />
      <JournalDateRangeBar {...range} onSelect={(start, end) => setRange({ start, end })} />
      <TimeLoadingForPage {...frame}>
        <RefreshListViewWrap
          key={`${tab} ${range.start} ${range.end}`}
          ref={list}
          loadDataList={loadPage}
          renderItem={({ item }) => (
            <LogRow log={item} isOwn={tab === 0} onPress={() => open(item.id, item.date)} />
          )}
        />
      </TimeLoadingForPage>
      {/* Nobody writes a log in another's name. */}
      {ownId !== "" && memberId === ownId && <AddBtn onPress={() => wheel.current?.show()} />}
      <DatetimeWheel
        ref={wheel}
        mode="date"
        title="选择日期"
        value={getDayTime(0)}
        upperLimit={getDayTime(0)}
        onSelect={create}
      />
    </View>
  );
}

interface RowProps {
  log: PersonDayLog;
  /** Only of their own logs do members see whether they are finished. */
  isOwn: boolean;
  onPress: () => void;
}

const LogRow = ({ log, isOwn, onPress }: RowProps) => (
  <PictureRow
    picture={<Avatar uri={log.member?.user?.avatar} name={log.member?.name} size={42} />}
    title={`${dayText(log.date)}${log.member?.name ?? ""} 个人日志`}
    notes={[`时间: ${log.createTime?.slice(0, 16) ?? ""}`]}
    end={
      isOwn && (
        <StateText color={log.isCommit ? colors.textHint : colors.orange}>
          {log.isCommit ? "已完成" : "待提交"}
        </StateText>
      )
    }
    onPress={onPress}
  />
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
