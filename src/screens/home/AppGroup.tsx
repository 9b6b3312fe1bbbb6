/*
 * Lists a group's applications under a title row that folds them away. What a tile looks like and
 * does is left to the caller's `renderTile`, so the same group serves for opening applications and
 * for choosing them.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { TitleRow } from "@/components/chrome";
import { itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { Application, AppGroup as Group } from "./homeGql";

interface Props {
  item: Group;
  /**
   * The results are rendered straight from a map, so the returned element needs its own key.
   */
  renderTile: (application: Application) => ReactNode;
}

/** One group of applications, which folds. */
export function AppGroup({ item, renderTile }: Props) {
  // Starts unfolded and lives in this component, so remounting the group unfolds it.
  const [fold, setFold] = useState(false);
  // Filters and unwraps in one pass: a hidden item or one without an application yields [], which
  // flatMap drops.
  const visible = itemsOf(item.applications).flatMap(({ application, isVisible }) =>
    isVisible && application ? application : [],
  );
  return (
    <View style={styles.block}>
      <TitleRow
        label={item.name ?? ""}
        text={fold ? "展开" : "收起"}
        hideArrow
        textStyle={styles.fold}
        onPress={() => setFold(!fold)}
      />
      {!fold && <View style={styles.tiles}>{visible.map(renderTile)}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: getPixel(8), backgroundColor: colors.white },
  fold: { color: colors.textSecond },
  tiles: { flexDirection: "row", flexWrap: "wrap", paddingVertical: getPixel(6) },
});
