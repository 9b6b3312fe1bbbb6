/*
 * Shows a card for each machine category of a project with its total, on-site and departed counts.
 * The project is the board's when the screen is opened from one, otherwise the current one.
 * Pressing a card opens the list of that category and passes the board on, so the following
 * screens know where the visit began.
 */
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import machineryStore, { type TypeSummary } from "./MachineryStore";

/** Large numbers in tens of thousands. */
const shortCount = (count: number | null) =>
  count && count >= 10_000 ? `${Math.floor(count / 10_000)}万+` : String(count ?? 0);

/** How many machines of each kind have come, are on site, and have left. */
export default function MachineryHome({ navigation, params }: ScreenProps<"MachineryHome">) {
  const { board } = params;
  // `||` also lets an empty projectId on the board fall back to the current project, which `??`
  // would not.
  const projectId = board?.projectId || appStore.projectId;
  const { data, frame } = useLoad(() => machineryStore.getSummaries(projectId));
  // A visit from a board gets no label here, so category upkeep is offered only for the project
  // the user is working in.
  useHeaderAction(navigation, board ? null : "类别维护", () =>
    navigation.navigate("MachineCategory"),
  );
  return (
    <LocalLoading {...frame} empty={data?.length === 0}>
      <FlatList
        data={data}
        contentContainerStyle={styles.cards}
        keyExtractor={({ machineType }) => machineType?.id ?? ""}
        renderItem={({ item }) => (
          <Summary
            summary={item}
            onPress={() =>
              navigation.navigate("MachineryList", {
                machineType: item.machineType ?? undefined,
                board,
              })
            }
          />
        )}
      />
    </LocalLoading>
  );
}

/**
 * The card knows nothing of navigation; its parent supplies the press handler.
 */
interface SummaryProps {
  summary: TypeSummary;
  onPress: () => void;
}

function Summary({ summary, onPress }: SummaryProps) {
  const { machineType, totalNum, onSpotNum, exitNum } = summary;
  // One entry for each column, from left to right. The label doubles as the React key, so labels
  // must differ. A count may be null: shortCount shows it as 0. It leaves 9999 as it is and turns
  // 25300 into "2万+", since floor(25300 / 10000) is 2, so large counts are rounded down.
  const counts = [
    { count: totalNum, label: "总数", color: colors.green },
    { count: onSpotNum, label: "在场", color: colors.green },
    { count: exitNum, label: "已退场", color: colors.textSecond },
  ];
  // The texts aren't selectable, as the whole card is one button.
  return (
    <Pressable accessibilityRole="button" style={styles.card} onPress={onPress}>
      <CustomText selectable={false} style={styles.name}>
        {machineType?.name}
      </CustomText>
      <View style={styles.counts}>
        {counts.map(({ count, label, color }) => (
          <View key={label} style={styles.column}>
            <CustomText selectable={false} style={[styles.count, { color }]}>
              {shortCount(count)}
            </CustomText>
            <CustomText selectable={false} style={styles.label}>
              {label}
            </CustomText>
          </View>
        ))}
      </View>
    </Pressable>
  );
}

/**
 * `flex: 1` on the columns gives the three counts equal widths, whatever their digits.
 */
const styles = StyleSheet.create({
  cards: { gap: getPixel(12), padding: getPixel(16) },
  card: {
    gap: getPixel(12),
    padding: getPixel(16),
    borderRadius: getPixel(6),
    backgroundColor: colors.white,
  },
  name: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  counts: { flexDirection: "row" },
  column: { flex: 1, alignItems: "center", gap: getPixel(4) },
  count: { fontSize: getPixel(20), lineHeight: getPixel(28), fontWeight: "600" },
  label: { fontSize: getPixel(13), color: colors.textSecond },
});
