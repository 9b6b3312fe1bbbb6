import { useState } from "react";
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { useLoad } from "@/components/loading";
import { ImageListGroup } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import commonFetch from "@/core/screen/CommonFetch";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { BoardBlock, BoardChart, MoreButton, Nothing } from "./BoardBlock";
import { labelledPie, machineChart, unitChart, unitColors, workChart } from "./boardCharts";
import kanbanStore from "./ProjectKanbanStore";
import { DaysLink } from "./SuperviseSide";
import { ToggleMonthPanel } from "./ToggleMonthPanel";

const SHOWN = 5;

interface Props {
  projectId: string;
  /** Since when the project's problems are counted. */
  start: string;
}

const today = () => formatDate(new Date(), "yyyy-MM-dd");

/** What goes on at a project's site. */
export const ConstructSide = ({ projectId, start }: Props) => (
  <>
    <ActivityBlock projectId={projectId} />
    <ProblemBlock title="质量问题" type="Quality" projectId={projectId} start={start} />
    <ProblemBlock title="安全问题" type="Security" projectId={projectId} start={start} />
    <DangerBlock projectId={projectId} />
  </>
);

function WeatherLine({ projectId }: { projectId: string }) {
  const { data } = useLoad(() => commonFetch.getWeather(projectId, today()).catch(() => null));
  const weather = data?.getProject?.weather;
  if (!weather) return null;
  return (
    <View style={styles.weather}>
      <Image source={require("@/assets/images/weather_icon.png")} style={styles.weatherIcon} />
      <CustomText style={styles.note}>
        天气情况:{weather.weather},{weather.temperatureRange},风力{weather.windPower}
      </CustomText>
    </View>
  );
}

function ActivityBlock({ projectId }: { projectId: string }) {
  const navigation = useNavigation();
  const [date, setDate] = useState(today);
  const { data, ...state } = useLoad(() => kanbanStore.getSiteActivity(projectId, date), date);
  const photos = itemsOf(data?.getFaceWorkPhoto).filter(({ fileInfo }) => fileInfo?.length);
  return (
    <BoardBlock
      title="现场动态"
      right={<ToggleMonthPanel date={date} onSelect={setDate} />}
      {...state}
    >
      {() =>
        data && (
          <>
            <WeatherLine projectId={projectId} />
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="施工作业面"
              onPress={() => navigation.navigate("SelectWorkFace", { projectId, time: date })}
            >
              <View style={styles.still}>
                <BoardChart option={workChart(data)} height={300} emptyText="暂无现场动态数据" />
              </View>
            </Pressable>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="机械进退场"
              onPress={() => navigation.navigate("MachineryHome", { board: { projectId } })}
            >
              <View style={styles.still}>
                <BoardChart
                  option={machineChart(data)}
                  height={300}
                  emptyText="暂无机械进退场数据"
                />
              </View>
            </Pressable>
            {photos.length === 0 ? (
              <Nothing text="暂无图片" />
            ) : (
              <ScrollView horizontal contentContainerStyle={styles.photos}>
                {photos.map((group) => (
                  <ImageListGroup
                    key={group.id}
                    files={{ workFace: group.workFace, fileInfo: itemsOf(group.fileInfo) }}
                  />
                ))}
              </ScrollView>
            )}
          </>
        )
      }
    </BoardBlock>
  );
}

const percent = (part?: number | null, whole?: number | null) =>
  part && whole ? Math.trunc((part / whole) * 100) : 0;

function ProblemBlock(props: Props & { title: string; type: string }) {
  const { title, type, projectId, start } = props;
  const navigation = useNavigation();
  const [days, setDays] = useState({ startDate: start, endDate: today() });
  const date = `${days.startDate},${days.endDate}`;
  const { data, ...state } = useLoad(
    () => kanbanStore.getProblemCount(projectId, type, days.startDate, days.endDate),
    date,
  );
  const units = itemsOf(data?.unitCountList);
  const emptyText = `暂无${title}数据`;
  const open = (board: { org?: string; unit?: string } = {}) =>
    navigation.navigate("Issue", { board: { ...board, projectId, type, date } });
  const slices = itemsOf(data?.buildOrgCount).map(({ buildOrgId, buildOrg, count }) => ({
    id: buildOrgId,
    name: buildOrg?.companyName || "未填写",
    count,
  }));
  return (
    <BoardBlock title={title} right={<DaysLink days={days} onChange={setDays} />} {...state}>
      {() =>
        slices.length === 0 ? (
          <Nothing text={emptyText} />
        ) : (
          <>
            <BoardChart
              option={labelledPie(title, slices)}
              height={230}
              emptyText={emptyText}
              onPress={({ data: slice }) =>
                open({ org: (slice as { id?: string } | undefined)?.id ?? "" })
              }
            />
            <BoardChart option={unitChart(data)} height={230} emptyText={emptyText} />
            {units.length > 0 && (
              <View style={styles.row}>
                <CustomText style={[styles.wide, styles.note]}>单位工程</CustomText>
                <CustomText style={[styles.narrow, styles.note]}>问题总数</CustomText>
                <CustomText style={[styles.narrow, styles.note]}>解决率</CustomText>
              </View>
            )}
            {units.slice(0, SHOWN).map((unit, index) => {
              const color = unitColors[index];
              return (
                <Pressable
                  key={unit.unitEngineerId}
                  accessibilityRole="button"
                  style={styles.row}
                  onPress={() => open({ unit: unit.unitEngineerId ?? "" })}
                >
                  <CustomText style={[styles.disc, { backgroundColor: color }]}>
                    {index + 1}
                  </CustomText>
                  <CustomText numberOfLines={1} selectable={false} style={styles.wide}>
                    {unit.unitEngineer?.name}
                  </CustomText>
                  <CustomText style={[styles.narrow, { color }]}>{unit.total}</CustomText>
                  <CustomText style={[styles.narrow, { color }]}>
                    {percent(unit.resolved, unit.total)}%
                  </CustomText>
                  <RowArrow />
                </Pressable>
              );
            })}
            {units.length > SHOWN && <MoreButton onPress={() => open()} />}
          </>
        )
      }
    </BoardBlock>
  );
}

const counts = [
  { label: "检查次数", field: "onSiteNum", board: { curIdx: 1 } },
  { label: "问题数", field: "problemNum", board: { curIdx: 0 } },
  { label: "未解决数", field: "unResovleProNum", board: { curIdx: 0, status: "Processing" } },
] as const;

function DangerBlock({ projectId }: { projectId: string }) {
  const navigation = useNavigation();
  const { data, ...state } = useLoad(() => kanbanStore.getDangers(projectId));
  const units = data?.units ?? [];
  const total = units.reduce((sum, { count }) => sum + (count ?? 0), 0);
  const slices = units.map(({ unitEngineerId, unitEngineer, count }) => ({
    id: unitEngineerId,
    name: unitEngineer?.name,
    count,
  }));
  const openList = (unitId?: string) => navigation.navigate("DangerousList", { projectId, unitId });
  return (
    <BoardBlock title="危大工程" {...state}>
      {() => (
        <>
          <View style={styles.row}>
            <CustomText style={styles.wide}>位置分布</CustomText>
            <PanelButtonCell text={`总计: ${total}个`} color={colors.accent} />
          </View>
          <BoardChart
            option={labelledPie("", slices)}
            height={230}
            emptyText="暂无危大工程数据"
            onPress={({ data: slice }) => openList((slice as { id?: string } | undefined)?.id)}
          />
          <View style={styles.row}>
            <CustomText style={styles.wide}>危大动态</CustomText>
            <PressableText textStyle={styles.link} onPress={() => openList()}>
              更多
            </PressableText>
          </View>
          <View style={styles.row}>
            <CustomText style={[styles.wide, styles.note]}>名称</CustomText>
            <CustomText style={[styles.narrow, styles.note]}>状态</CustomText>
            {counts.map(({ label }) => (
              <CustomText key={label} style={[styles.narrow, styles.note, styles.tight]}>
                {label}
              </CustomText>
            ))}
          </View>
          {data?.works.map((work) => (
            <View key={work.id} style={styles.row}>
              <CustomText numberOfLines={1} style={styles.wide}>
                {work.name}
              </CustomText>
              <CustomText style={styles.narrow}>
                {work.status === "ProcessEnd" ? "已结束" : work.status}
              </CustomText>
              {counts.map(({ label, field, board }) => (
                <CustomText
                  key={label}
                  accessibilityRole="button"
                  accessibilityLabel={`${work.name}${label}`}
                  style={[styles.narrow, styles.link]}
                  onPress={() =>
                    navigation.navigate("DangerousDetail", {
                      id: work.id ?? "",
                      title: work.name ?? "",
                      projectId,
                      board,
                    })
                  }
                >
                  {work[field] ?? 0}
                </CustomText>
              ))}
            </View>
          ))}
        </>
      )}
    </BoardBlock>
  );
}

const styles = StyleSheet.create({
  weather: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(10),
  },
  weatherIcon: { width: getPixel(20), height: getPixel(20), resizeMode: "contain" },
  note: { fontSize: getPixel(13), color: colors.textHint },
  // The press belongs to the whole chart, not to what it draws.
  still: { pointerEvents: "none" },
  photos: { gap: getPixel(12), padding: getPixel(16) },
  row: {
    minHeight: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingHorizontal: getPixel(16),
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  wide: { flex: 2, minWidth: 0, fontSize: getPixel(14), color: colors.title },
  narrow: { flex: 1, textAlign: "center", fontSize: getPixel(14), color: colors.title },
  // Four characters have to fit a sixth of the screen.
  tight: { fontSize: getPixel(12) },
  disc: {
    width: getPixel(20),
    height: getPixel(20),
    borderRadius: getPixel(10),
    overflow: "hidden",
    lineHeight: getPixel(20),
    textAlign: "center",
    fontSize: getPixel(12),
    color: colors.white,
  },
  link: { fontSize: getPixel(14), color: colors.accent },
});
