import { useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { TitleRow } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { InstallItem } from "./InstallItem";
import { installTitle } from "./installFields";
import remodelStore from "./RemodelStore";

const tiles: { installType: string; icon: GlyphName; color: string }[] = [
  { installType: "Device", icon: "shaunggai_shebei", color: colors.amber },
  { installType: "Pipe", icon: "shaunggai_guandao", color: colors.accent },
  { installType: "SurgeBox", icon: "shaunggai_tiaoyaxiang", color: colors.green },
];

/** The home of retrofit installations: write one down, and see today's. */
export default function Remodel({ navigation, params }: ScreenProps<"Remodel">) {
  const [refreshing, setRefreshing] = useState(false);
  const { data: installs, reload, frame } = useLoad(() => remodelStore.getTodayInstalls());
  const refresh = async () => {
    setRefreshing(true);
    await reload();
    setRefreshing(false);
  };
  useEvent("refreshList", reload);

  return (
    <View style={styles.page}>
      <View style={styles.tiles}>
        {tiles.map(({ installType, icon, color }) => {
          const title = installTitle(installType);
          return (
            <Pressable
              key={installType}
              accessibilityRole="button"
              style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
              onPress={() => navigation.navigate("RemodelAdd", { installType, title })}
            >
              <FontIcon name={icon} size={getPixel(40)} color={color} />
              <CustomText selectable={false} style={styles.label}>
                {title}
              </CustomText>
            </Pressable>
          );
        })}
      </View>
      <TitleRow
        label="今日双代改造"
        containerStyle={styles.title}
        onPress={() => navigation.navigate("RemodelList")}
      />
      <LocalLoading {...frame} empty={installs?.length === 0} text="今日暂无双代改造">
        <FlatList
          data={installs}
          keyExtractor={({ id }) => id ?? ""}
          renderItem={({ item }) => <InstallItem install={item} board={params.board} isToday />}
          refreshing={refreshing}
          onRefresh={refresh}
        />
      </LocalLoading>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  tiles: { flexDirection: "row", gap: getPixel(10), padding: getPixel(16) },
  tile: {
    flex: 1,
    height: getPixel(100),
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(8),
    borderRadius: getPixel(6),
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.7 },
  title: { paddingHorizontal: getPixel(20) },
  label: { fontSize: getPixel(14), color: colors.title },
});
