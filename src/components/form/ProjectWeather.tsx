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
  id?: string;
  /** The record's day, with or without a time. */
  date?: string;
  /** The weather kept with the record, in place of the day's. */
  weather?: string;
  showWeather?: boolean;
}

/** The head of a record: its project and the day's weather. */
export const ProjectWeather = observer(
  ({ id, date, weather, showWeather = true }: WeatherProps) => {
    const [name, setName] = useState("");
    const [fetched, setFetched] = useState("");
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
        () => {},
      );
      return () => {
        latest = false;
      };
    }, [projectId, day]);

    return (
      <View style={styles.weather}>
        <Image source={require("@/assets/brl/images/weather.png")} style={styles.picture} />
        <View style={styles.texts}>
          <CustomText style={styles.name}>{name || known}</CustomText>
          {showWeather && (
            <CustomText selectable style={styles.line}>
              {weather || fetched}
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
  line: { marginTop: getPixel(6), fontSize: getPixel(13), color: colors.textHint },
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
  other: { marginTop: getPixel(3), fontSize: getPixel(13), color: "#A5A5A5" },
});
