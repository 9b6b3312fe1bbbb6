/*
 * Shows two tiles on the home page, with the number of items that wait in the company and in the
 * project. Both numbers come from the home store, and as an observer the block redraws when they
 * change. A press leads to the matching list, though the company tile first checks that there is a
 * company.
 */
import { observer } from "mobx-react";
import { Pressable, StyleSheet, View } from "react-native";
import { CountBadge, CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { TitleRow } from "@/components/chrome";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import homeStore from "./HomeStore";

/**
 * `color` fills the round behind the icon and `ground` the whole tile; the tiles below use a faint
 * tint of the same color for the latter.
 */
interface TileProps {
  label: string;
  icon: GlyphName;
  color: string;
  ground: string;
  count: number;
  onPress: () => void;
}

/**
 * The count is part of the spoken label only when it is above zero: 3 items are read as "企业待办，3项",
 * none as just "企业待办". The pressed style comes last and dims the whole tile.
 */
const Tile = ({ label, icon, color, ground, count, onPress }: TileProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={count > 0 ? `${label}，${count}项` : label}
    style={({ pressed }) => [styles.tile, { backgroundColor: ground }, pressed && styles.pressed]}
    onPress={onPress}
  >
    <View style={[styles.icon, { backgroundColor: color }]}>
      <FontIcon name={icon} size={getPixel(18)} color={colors.white} />
    </View>
    <CustomText style={styles.label}>{label}</CustomText>
    <CountBadge count={count} style={styles.badge} />
  </Pressable>
);

/** How much waits for the user, in the company and in the project. */
export const TodoTiles = observer(() => {
  const navigation = useNavigation();
  // Reading the numbers during render is what subscribes this component to them.
  const { companyTodo, projectTodo } = homeStore.todoNum;
  // Without a company the user gets a toast and stays here. The project tile needs no such check,
  // because NeedDealt shows its own message when no project is set.
  const openCompany = () => {
    if (appStore.companyId) navigation.navigate("TodoList");
    else showToast("暂无企业，无法查看企业代办");
  };
  return (
    <View style={styles.block}>
      <TitleRow label="我的待办" />
      <View style={styles.tiles}>
        <Tile
          label="企业待办"
          icon="s_qiyeguanli6"
          color={colors.accent}
          ground="rgba(53,178,255,.1)"
          count={companyTodo}
          onPress={openCompany}
        />
        <Tile
          label="项目待办"
          icon="s_xiangmushezhi5"
          color="#FFB316"
          ground="rgba(255,179,22,.1)"
          count={projectTodo}
          onPress={() => navigation.navigate("NeedDealt")}
        />
      </View>
    </View>
  );
});

/**
 * The badge has negative offsets and so juts out over the tile's top right corner. Clipping the
 * tile with a hidden overflow would cut it off.
 */
const styles = StyleSheet.create({
  block: { marginTop: getPixel(8), backgroundColor: colors.white },
  tiles: { flexDirection: "row", gap: getPixel(12), padding: getPixel(16) },
  tile: {
    flex: 1,
    height: getPixel(60),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(14),
    borderRadius: getPixel(8),
  },
  pressed: { opacity: 0.6 },
  icon: {
    width: getPixel(34),
    height: getPixel(34),
    borderRadius: getPixel(17),
    alignItems: "center",
    justifyContent: "center",
  },
  label: { fontSize: getPixel(15), color: colors.text },
  badge: {
    position: "absolute",
    top: getPixel(-7),
    right: getPixel(-4),
    backgroundColor: "#FF6D32",
  },
});
