/*
 * Shows a site's work, machinery and photos for a chosen day, with a line about the weather on
 * top. The date is held here and feeds both the request for the activity and the link to the work
 * faces. The charts are drawn from one shared answer, and pressing one opens the screen behind it.
 * The weather loads separately, so it neither waits for the activity nor holds it up.
 */
import { type ComponentProps, useState } from "react";
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useLoad } from "@/components/loading";
import { ImageListGroup } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import commonFetch from "@/core/screen/CommonFetch";
import { getDayTime } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { useNewDay } from "@/core/utils/useNewDay";
import { BoardBlock, BoardChart, Nothing } from "./BoardBlock";
import { machineChart, workChart } from "./boardCharts";
import { boardStyles } from "./boardStyles";
import kanbanStore from "./ProjectKanbanStore";
import { ToggleMonthPanel } from "./ToggleMonthPanel";

/**
 * Cuts a list into twos for the photo columns. From [a, b, c, d, e] the even positions 0, 2 and 4
 * give [a, b], [c, d] and [e], and the odd ones give nothing. flatMap removes one level of
 * nesting, hence the extra brackets around each slice.
 */
const inPairs = <T,>(list: readonly T[]) =>
  list.flatMap((_, at) => (at % 2 === 0 ? [list.slice(at, at + 2)] : []));

/** What went on at the site around a day: people, machines and photos. */
export function ActivityBlock({ projectId }: { projectId: string }) {
  const navigation = useNavigation();
  const [date, setDate] = useState(() => getDayTime(0));
  useNewDay(date, setDate);
  // The date is both an argument of the request and useLoad's second argument, which ties the load
  // to the chosen day.
  const { data, frame } = useLoad(() => kanbanStore.getSiteActivity(projectId, date), date);
  // Groups without files are dropped here, so that the notice for no pictures appears when there
  // are groups but none holds a photo.
  const photos = itemsOf(data?.getFaceWorkPhoto).filter(({ fileInfo }) => fileInfo?.length);
  return (
    <BoardBlock
      title="现场动态"
      right={<ToggleMonthPanel date={date} onSelect={setDate} />}
      head={<WeatherLine projectId={projectId} />}
      {...frame}
    >
      {() =>
        data && (
          <>
            <ChartLink
              label="施工作业面"
              option={workChart(data)}
              picture={require("@/assets/images/empty-pie-line.png")}
              onPress={() => navigation.navigate("SelectWorkFace", { projectId, time: date })}
            />
            <ChartLink
              label="机械进退场"
              option={machineChart(data)}
              picture={require("@/assets/images/empty-duo2.png")}
              onPress={() => navigation.navigate("MachineryHome", { board: { projectId } })}
            />
            {photos.length === 0 ? (
              <Nothing text="暂无图片" picture={require("@/assets/images/empty-pic.png")} />
            ) : (
              <ScrollView horizontal contentContainerStyle={styles.photos}>
                {inPairs(photos).map((pair) => (
                  <View key={pair[0]?.id} style={styles.column}>
                    {pair.map((group) => (
                      <ImageListGroup
                        key={group.id}
                        files={{ workFace: group.workFace, fileInfo: itemsOf(group.fileInfo) }}
                      />
                    ))}
                  </View>
                ))}
              </ScrollView>
            )}
          </>
        )
      }
    </BoardBlock>
  );
}

/**
 * The option and picture types are taken from BoardChart, so they follow its props.
 */
interface LinkProps extends Pick<ComponentProps<typeof BoardChart>, "option" | "picture"> {
  label: string;
  onPress: () => void;
}

/** A chart that leads on, wherever it is pressed. */
const ChartLink = ({ label, option, picture, onPress }: LinkProps) => (
  <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress}>
    <View style={styles.still}>
      <BoardChart option={option} height={300} emptyText="暂无现场动态数据" picture={picture} />
    </View>
  </Pressable>
);

/**
 * Weather is an extra: when the request fails, the error becomes null and the line disappears,
 * leaving the rest of the block alone. It asks for getDayTime(0) and not for the date chosen in
 * ActivityBlock, so picking another day doesn't change it.
 */
function WeatherLine({ projectId }: { projectId: string }) {
  const { data, reload } = useLoad(() =>
    commonFetch.getWeather(projectId, getDayTime(0)).catch(() => null),
  );
  // The loader works out its day on each run, so running it again is enough to move on to the new
  // one.
  useEvent("newDay", reload);
  const weather = data?.getProject?.weather;
  // Covers the time before the answer, a failed request and a project without weather alike.
  if (!weather) return null;
  return (
    <View style={styles.weather}>
      <Image source={require("@/assets/images/weather_icon.png")} style={styles.weatherIcon} />
      <CustomText style={boardStyles.note}>
        天气情况:{weather.weather},{weather.temperatureRange},风力{weather.windPower}
      </CustomText>
    </View>
  );
}

/**
 * Columns and the photos within them have the same gap, which makes an even grid.
 */
const styles = StyleSheet.create({
  weather: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(10),
  },
  weatherIcon: { width: getPixel(20), height: getPixel(20), resizeMode: "contain" },
  // The press belongs to the whole chart, not to what it draws.
  still: { pointerEvents: "none" },
  column: { gap: getPixel(12) },
  photos: { gap: getPixel(12), padding: getPixel(16) },
});
