import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { PanelMonthToggle } from "@/components/form";
import { Avatar } from "@/components/list";
import { useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { getCurrentMonthFirst, getCurrentMonthLast } from "@/messaging/core/Im";
import examineStore from "../ExamineStore";
import { NumberLabel } from "../NumberLabel";
import { StatisticPanel } from "../StatisticPanel";
import { BoardBlock, BoardChart, MoreButton, Nothing, PeriodLink } from "./BoardBlock";
import { documentChart, problemBuckets, problemChart } from "./boardCharts";
import { PhaseBlock } from "./PhaseBlock";
import kanbanStore, { type Briefing, type Period } from "./ProjectKanbanStore";
import { allTime, periodBoard, periodChoices, periodText } from "./periods";
import { ToggleMonthPanel } from "./ToggleMonthPanel";

const SHOWN = 5;

interface Props {
  projectId: string;
  projectName?: string | null;
  /** Since when the project's problems are counted. */
  start: string;
}

const today = () => formatDate(new Date(), "yyyy-MM-dd");

/** What supervisors have recorded on a project. */
export const SuperviseSide = ({ projectId, projectName, start }: Props) => (
  <>
    <LedgerBlock projectId={projectId} />
    <ArrivalBlock projectId={projectId} />
    <RankBlock projectId={projectId} projectName={projectName} />
    <PhaseBlock projectId={projectId} />
    <DocumentBlock projectId={projectId} />
    <ProblemBlock projectId={projectId} start={start} />
  </>
);

/** Lets the user choose the period of a block. */
function usePeriod(types: readonly string[]) {
  const navigation = useNavigation();
  const [period, setPeriod] = useState(allTime);
  const choose = () =>
    navigation.navigate("SelectDateBoard", {
      title: "过滤条件",
      value: period.type,
      datasource: periodChoices(types, period),
      confirm: ({ value, startDate, endDate }) =>
        setPeriod(value ? { ...allTime, type: value } : { type: "", startDate, endDate }),
    });
  return { period, choose, subject: JSON.stringify(period) };
}

const ledger = [
  { name: "巡视", field: "patrolNum", color: "#35B2FF", route: "AllPatrolRecord" },
  { name: "旁站", field: "siteNum", color: "#35B2FF", route: "SiteStationTaskPlaza" },
  { name: "进场验收", field: "siteAcceptNum", color: "#1DC68C", route: "AllAcceptSheets" },
  { name: "工程验收", field: "engineerAcceptNum", color: "#1DC68C", route: "LotAcceptance" },
  {
    name: "见证检验",
    field: "witnessInspectNum",
    color: "#FFB00C",
    route: "ExamineTaskList",
    examine: "Witness",
  },
  {
    name: "平行检验",
    field: "parallelInspectNum",
    color: "#35B2FF",
    route: "ExamineTaskList",
    examine: "Parallel",
  },
  { name: "会议", field: "meetingNum", color: "#1DC68C", route: "AllMeetingRecords" },
  { name: "收发文", field: "postAndRcvDocNum", color: "#FFB00C", route: "ProjectDocs" },
] as const satisfies { field: keyof NonNullable<Briefing>; [key: string]: string }[];

function LedgerBlock({ projectId }: { projectId: string }) {
  const navigation = useNavigation();
  const { period, choose, subject } = usePeriod(["All", "Today"]);
  const { data, ...state } = useLoad(() => kanbanStore.getBriefing(projectId, period), subject);
  const open = (entry: (typeof ledger)[number]) => {
    const examine = "examine" in entry ? { examine: entry.examine } : {};
    navigation.navigate(entry.route, {
      board: { ...periodBoard(period), ...examine, projectId },
    });
  };
  return (
    <BoardBlock
      title="工作台帐"
      right={<PeriodLink text={periodText(period)} onPress={choose} />}
      {...state}
    >
      {() => (
        <View style={styles.cells}>
          {ledger.map((entry) => (
            <Pressable
              key={entry.name}
              accessibilityRole="button"
              style={styles.cell}
              onPress={() => open(entry)}
            >
              <CustomText style={[styles.number, { color: entry.color }]}>
                {data?.[entry.field] ?? 0}
              </CustomText>
              <CustomText style={styles.label}>{entry.name}</CustomText>
            </Pressable>
          ))}
        </View>
      )}
    </BoardBlock>
  );
}

function ArrivalBlock({ projectId }: { projectId: string }) {
  const [date, setDate] = useState(today);
  const [selected, setSelected] = useState(0);
  const { data, ...state } = useLoad(() => kanbanStore.getArrivals(projectId, date), date);
  const kinds = [
    { label: "缺卡", num: data?.missCardNum, members: data?.missCardMembers },
    { label: "请假", num: data?.leaveNum, members: data?.leaveMembers },
    { label: "外勤", num: data?.outWorkNum, members: data?.outWorkMembers },
    { label: "出差", num: data?.tripNum, members: data?.tripMembers },
  ];
  const names = itemsOf(kinds[selected]?.members).map(({ staff }) => staff?.name);
  return (
    <BoardBlock
      title="人员到岗"
      right={<ToggleMonthPanel date={date} onSelect={setDate} />}
      {...state}
    >
      {() => (
        <>
          <View style={styles.disc}>
            <CustomText style={styles.present}>
              {data?.cardNum ?? 0}/{data?.dueNum ?? 0}
            </CustomText>
            <CustomText style={styles.label}>实到/总人数</CustomText>
          </View>
          <StatisticPanel
            data={kinds.map(({ label, num }) => ({ label, num: num ?? 0, color: colors.title }))}
            selectedTab={selected}
            onPress={setSelected}
          />
          <CustomText numberOfLines={1} style={styles.bar}>
            {names.join(",") || "无"}
          </CustomText>
        </>
      )}
    </BoardBlock>
  );
}

function RankBlock({ projectId, projectName }: Omit<Props, "start">) {
  const navigation = useNavigation();
  const [month, setMonth] = useState(() => today().slice(0, 7));
  const days = {
    monthStart: getCurrentMonthFirst(`${month}-01`),
    monthEnd: getCurrentMonthLast(`${month}-01`),
  };
  const { data: report, ...state } = useLoad(async () => {
    await examineStore.getProject(projectId);
    return (await examineStore.getCompanyScoresStat({ ...days, projectId })).list[0] ?? null;
  }, month);
  const people = itemsOf(report?.personList).slice(0, SHOWN);
  return (
    <BoardBlock
      title="积分排名"
      right={<PanelMonthToggle value={month} color={colors.textHint} onConfirm={setMonth} />}
      {...state}
    >
      {() => (
        <>
          <CustomText style={styles.bar}>
            总得分:{report?.totalScore ?? 0}
            {"　"}平均分:{report?.averageScore ?? 0}
          </CustomText>
          {people.length === 0 && <Nothing text="暂无排名数据" />}
          {people.map((person) => (
            <Pressable
              key={`${person.rank}${person.name}`}
              accessibilityRole="button"
              // The report tells people apart by name only.
              style={[styles.person, person.name === appStore.user?.name && styles.mine]}
              onPress={() => navigation.navigate("ScoreDetail", { form: person, projectId })}
            >
              <NumberLabel index={person.rank ?? 0} />
              <Avatar name={person.name} size={36} />
              <View style={styles.texts}>
                <CustomText style={styles.name}>{person.name}</CustomText>
                <CustomText style={styles.label}>{person.position}</CustomText>
              </View>
              <CustomText style={styles.score}>{person.totalScore}</CustomText>
            </Pressable>
          ))}
          <MoreButton
            onPress={() =>
              navigation.navigate("MemberScore", { ...days, projectId, projectName, form: report })
            }
          />
        </>
      )}
    </BoardBlock>
  );
}

function DocumentBlock({ projectId }: { projectId: string }) {
  const { period, choose, subject } = usePeriod(["All"]);
  const { data, ...state } = useLoad(
    (): ReturnType<typeof kanbanStore.getDocumentCount> =>
      kanbanStore.getDocumentCount(projectId, period),
    subject,
  );
  return (
    <BoardBlock
      title="项目资料"
      right={<PeriodLink text={periodText(period)} onPress={choose} />}
      {...state}
    >
      {() => <BoardChart option={documentChart(data ?? [])} height={230} emptyText="暂无数据" />}
    </BoardBlock>
  );
}

function ProblemBlock({ projectId, start }: Omit<Props, "projectName">) {
  const navigation = useNavigation();
  const [days, setDays] = useState<Omit<Period, "type">>({ startDate: start, endDate: today() });
  const date = `${days.startDate},${days.endDate}`;
  const { data, ...state } = useLoad(
    () => kanbanStore.getContructs(projectId, days.startDate, days.endDate),
    date,
  );
  const buckets = problemBuckets(data);
  const sum = (key: "resolved" | "unResolved") =>
    buckets.reduce((total, bucket) => total + bucket[key], 0);
  const open = (board: { status?: string; type?: string }) =>
    navigation.navigate("Issue", { board: { ...board, projectId, date } });
  return (
    <BoardBlock title="问题跟踪" right={<DaysLink days={days} onChange={setDays} />} {...state}>
      {() =>
        buckets.length === 0 ? (
          <BoardChart option={null} height={300} emptyText="暂无问题数据" />
        ) : (
          <>
            <View style={styles.tags}>
              <PressableText textStyle={styles.tag} onPress={() => open({ status: "Resolved" })}>
                {sum("resolved")} 已解决
              </PressableText>
              <PressableText
                textStyle={[styles.tag, styles.openTag]}
                onPress={() => open({ status: "Processing" })}
              >
                {sum("unResolved")} 未解决
              </PressableText>
            </View>
            <BoardChart
              option={problemChart(buckets)}
              height={300}
              emptyText=""
              onPress={({ dataIndex = -1 }) => open({ type: buckets[dataIndex]?.type })}
            />
          </>
        )
      }
    </BoardBlock>
  );
}

interface DaysProps {
  days: Omit<Period, "type">;
  onChange: (days: Omit<Period, "type">) => void;
}

/** The first and the last day of a block's figures. */
export const DaysLink = ({ days, onChange }: DaysProps) => (
  <View style={styles.days}>
    <ToggleMonthPanel
      date={days.startDate}
      showIcon={false}
      onSelect={(startDate) => onChange({ ...days, startDate })}
    />
    <CustomText style={styles.label}> - </CustomText>
    <ToggleMonthPanel
      date={days.endDate}
      showIcon={false}
      onSelect={(endDate) => onChange({ ...days, endDate })}
    />
  </View>
);

const styles = StyleSheet.create({
  cells: { flexDirection: "row", flexWrap: "wrap", paddingVertical: getPixel(8) },
  cell: { width: "25%", alignItems: "center", gap: getPixel(4), paddingVertical: getPixel(10) },
  number: { fontSize: getPixel(22), fontWeight: "bold" },
  label: { fontSize: getPixel(13), color: colors.textHint },
  disc: {
    alignSelf: "center",
    width: getPixel(110),
    height: getPixel(110),
    marginVertical: getPixel(14),
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(4),
    borderRadius: getPixel(55),
    backgroundColor: "#F3FAFF",
  },
  present: { fontSize: getPixel(22), fontWeight: "bold", color: colors.accent },
  bar: {
    minHeight: getPixel(36),
    margin: getPixel(16),
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(9),
    borderRadius: getPixel(4),
    fontSize: getPixel(13),
    color: colors.textSecond,
    backgroundColor: "#F3FAFF",
  },
  person: {
    height: getPixel(60),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
  },
  mine: {
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: colors.accent,
    backgroundColor: "#F3FAFF",
  },
  texts: { flex: 1, gap: getPixel(3) },
  name: { fontSize: getPixel(15), color: colors.title },
  score: { fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  days: { flexDirection: "row", alignItems: "center" },
  tags: { flexDirection: "row", gap: getPixel(12), padding: getPixel(16) },
  tag: {
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(6),
    borderRadius: getPixel(4),
    fontSize: getPixel(13),
    color: colors.white,
    backgroundColor: "#35B2FF",
  },
  openTag: { backgroundColor: "#FFB00C" },
});
