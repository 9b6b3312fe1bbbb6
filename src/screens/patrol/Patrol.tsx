import { useEffect, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { TitleRow } from "@/components/chrome";
import { DraftIcon } from "@/components/list";
import { LocalLoading, useLoad } from "@/components/loading";
import pStore from "@/components/record/PStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { PatrolItem } from "./PatrolItem";
import patrolStore from "./PatrolStore";

interface StartProps {
  icon: GlyphName;
  text: string;
  onPress: () => void;
}

const StartButton = ({ icon, text, onPress }: StartProps) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.start, pressed && styles.pressed]}
    onPress={onPress}
  >
    <FontIcon name={icon} size={getPixel(28)} color={colors.accent} />
    <CustomText selectable={false} style={styles.startText}>
      {text}
    </CustomText>
  </Pressable>
);

/** The home of patrols: start one, and see today's. */
export default function Patrol({ navigation }: ScreenProps<"Patrol">) {
  const [refreshing, setRefreshing] = useState(false);
  const {
    data: sheets,
    reload,
    frame,
  } = useLoad(async () => {
    const { unCommitPatrol, getProjectPatrolList } = await patrolStore.getPatrolSheetsToday();
    const all = [...(unCommitPatrol?.items ?? []), ...(getProjectPatrolList?.items ?? [])];
    return all.filter((sheet) => sheet !== null);
  });
  const refresh = async () => {
    setRefreshing(true);
    await reload();
    setRefreshing(false);
  };

  useEffect(() => {
    // The forms opened from here need it; they ask again where it fails.
    pStore.getProjectInfo().catch(() => {});
  }, []);
  useEvent("refreshPatrolToday", reload);

  const openDrafts = () =>
    navigation.navigate("Draft", {
      draftType: "Patrol",
      refresh: reload,
    });

  return (
    <View style={styles.page}>
      <DraftIcon
        navigation={navigation}
        projectId={appStore.projectId}
        draftType="Patrol"
        onPress={openDrafts}
      />
      <View style={styles.starts}>
        <StartButton
          icon="zuoyemian"
          text="单作业面"
          onPress={() => navigation.navigate("PatrolSheet", { isSingle: true })}
        />
        <StartButton
          icon="zuoyemian_duo"
          text="多作业面"
          onPress={() => navigation.navigate("PatrolSheet", { isSingle: false })}
        />
      </View>
      <TitleRow
        label="今日巡视"
        onPress={() => navigation.navigate("AllPatrolRecord")}
        containerStyle={styles.title}
      />
      <LocalLoading {...frame} empty={sheets?.length === 0} text="今日暂无巡视记录">
        <FlatList
          data={sheets}
          keyExtractor={(sheet) => sheet.id ?? ""}
          renderItem={({ item }) => <PatrolItem navigation={navigation} item={item} />}
          refreshing={refreshing}
          onRefresh={refresh}
        />
      </LocalLoading>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  starts: { flexDirection: "row", gap: getPixel(12), padding: getPixel(16) },
  start: {
    flex: 1,
    height: getPixel(90),
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(8),
    borderRadius: getPixel(6),
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.7 },
  startText: { fontSize: getPixel(16), fontWeight: "600", color: colors.title },
  title: { paddingHorizontal: getPixel(20) },
});
