import { useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { TitleRow } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import type { RouteName, ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { RefreshControl } from "@/platform/RefreshControl";
import { QualityProblemRow } from "./QualityProblemRow";
import qualityStore from "./QualityStore";

const tiles: { label: string; icon: GlyphName; color: string; route: TileRoute }[] = [
  { label: "检查标准", icon: "zhiliang_biaozhun", color: colors.accent, route: "Inspection" },
  {
    label: "质量通病",
    icon: "zhiliang_tongbing",
    color: colors.red,
    route: "QualityCommonProblem",
  },
  { label: "质量分析", icon: "zhiliang_fenxi", color: colors.green, route: "QualityAnalysis" },
];
type TileRoute = Extract<RouteName, "Inspection" | "QualityCommonProblem" | "QualityAnalysis">;

/** Quality management: its libraries, the analysis, and what was found today. */
export default function Quality({ navigation }: ScreenProps<"Quality">) {
  const { data = [], reload, frame } = useLoad(() => qualityStore.getProblemToday());
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await reload();
    setRefreshing(false);
  };
  return (
    <View style={styles.page}>
      <View style={styles.tiles}>
        {tiles.map(({ label, icon, color, route }) => (
          <Pressable
            key={label}
            accessibilityRole="button"
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
            onPress={() => navigation.navigate(route)}
          >
            <FontIcon name={icon} size={getPixel(36)} color={color} />
            <CustomText selectable={false} style={styles.label}>
              {label}
            </CustomText>
          </Pressable>
        ))}
      </View>
      <TitleRow
        label="今日质量问题"
        containerStyle={styles.title}
        onPress={() => navigation.navigate("QualityProblem")}
      />
      <View style={styles.list}>
        <LocalLoading {...frame} empty={data.length === 0} text="今日暂无质量问题">
          <FlatList
            data={data}
            keyExtractor={(problem) => problem.id ?? ""}
            renderItem={({ item }) => <QualityProblemRow problem={item} />}
            refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
          />
        </LocalLoading>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  tiles: {
    flexDirection: "row",
    marginBottom: getPixel(10),
    paddingVertical: getPixel(20),
    backgroundColor: colors.white,
  },
  tile: { flex: 1, alignItems: "center", gap: getPixel(10) },
  pressed: { opacity: 0.6 },
  label: { fontSize: getPixel(14), color: colors.text },
  title: { paddingHorizontal: getPixel(20) },
  list: { flex: 1 },
});
