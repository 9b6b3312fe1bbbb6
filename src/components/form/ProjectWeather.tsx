import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";

interface WeatherProps {
  /** The record's project; without one, the current project. */
  id?: string | null;
  /** The record's day, with or without a time; today until it has one. */
  date: string | null | undefined;
  /** The weather kept with the record, in place of the day's. */
  weather?: string;
  showWeather?: boolean;
}

const rain = require("@/assets/brl/images/weather_rain.png");
const snow = require("@/assets/brl/images/weather_snow.png");
const cloud = require("@/assets/brl/images/weather_cloud.png");
const sun = require("@/assets/brl/images/weather_sun.png");
const mixed = require("@/assets/brl/images/weather.png");

/** The first that the words name; "多云" and words unknown have the sun behind a cloud. */
const pictures = [
  [/雪|冰雹/, snow],
  [/雨|雷/, rain],
  [/阴|雾|霾|沙|尘/, cloud],
  [/晴/, sun],
] as const;
const pictureOf = (words: string) => pictures.find(([name]) => name.test(words))?.[1] ?? mixed;

/** The head of a record: its project and the day's weather. */
export const ProjectWeather = observer(
  ({ id, date, weather, showWeather = true }: WeatherProps) => {
    const [name, setName] = useState("");
    /** None before the answer. */
    const [fetched, setFetched] = useState<string>();
    const projectId = id || appStore.projectId;
    const day = formatDate(date || new Date(), "yyyy-MM-dd");
    /** Stands there while the signal is too weak to ask. */
    const known = projectId === appStore.projectId ? appStore.project.name : "";

    useEffect(() => {
      let latest = true;
      CommonFetch.getWeather(projectId, day).then(
        ({ getProject }) => {
          if (!latest || !getProject) return;
          const { weather: sky, temperatureRange, windPower } = getProject.weather ?? {};
          setName(getProject.name ?? "");
          setFetched(sky ? `${sky}${temperatureRange ?? ""}风力${windPower ?? ""}` : "");
        },
        () => setFetched((now) => now ?? ""),
      );
      return () => {
        latest = false;
      };
    }, [projectId, day]);

    const words = weather || fetched;
    return (
      <View style={styles.weather}>
        <Image source={words === undefined ? undefined : pictureOf(words)} style={styles.picture} />
        <View style={styles.texts}>
          <CustomText style={[styles.name, styles.project]}>{name || known}</CustomText>
          {showWeather && (
            <CustomText selectable style={styles.line}>
              {words}
            </CustomText>
          )}
        </View>
      </View>
    );
  },
);

/** The bar with a project's name. */
export const PanelProjectTitle = observer(
  ({ name, otherText }: { name?: string; otherText?: string }) => (
    <View style={styles.bar}>
      <View style={styles.badge}>
        <FontIcon name="s_xiangmushezhi5" size={getPixel(24)} color={colors.white} />
      </View>
      <View style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.name}>
          {name || appStore.project.name}
        </CustomText>
        {otherText ? (
          <CustomText numberOfLines={1} style={styles.other}>
            {otherText}
          </CustomText>
        ) : null}
      </View>
    </View>
  ),
);

const styles = StyleSheet.create({
  weather: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: getPixel(10),
    paddingHorizontal: getPixel(20),
    backgroundColor: colors.white,
  },
  picture: { width: getPixel(40), height: getPixel(40) },
  texts: { flex: 1, marginLeft: getPixel(10) },
  name: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  // Both lines have their height before they are known.
  project: { minHeight: getPixel(22), lineHeight: getPixel(22) },
  line: {
    minHeight: getPixel(18),
    marginTop: getPixel(6),
    fontSize: getPixel(13),
    lineHeight: getPixel(18),
    color: colors.textHint,
  },
  bar: {
    minHeight: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(20),
    backgroundColor: colors.white,
  },
  badge: {
    width: getPixel(36),
    height: getPixel(36),
    alignItems: "center",
    justifyContent: "center",
    marginRight: getPixel(5),
    borderRadius: getPixel(4),
    backgroundColor: colors.accent,
  },
  other: { marginTop: getPixel(3), fontSize: getPixel(13), color: colors.note },
});
