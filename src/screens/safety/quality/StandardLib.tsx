/*
 * Shows a banner and three large tiles that lead to the hidden dangers, the quality standards and
 * the common defects. The type of the current project is loaded on the side and serves only to
 * title the hidden dangers screen. The tiles are therefore drawn and can be pressed before the
 * answer is there.
 */
import { ImageBackground, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { useLoad } from "@/components/loading";
import { ProjectTypesMap } from "@/components/maps";
import qualityInspectionStore from "@/components/quality/QualityInspectionStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";

/**
 * What one tile shows and where it leads. The title is also the key of the tile when drawn, so no
 * two may be the same.
 */
interface Tile {
  icon: GlyphName;
  color: string;
  title: string;
  note: string;
  open: () => void;
}

/** The way to the three libraries of a project. */
export default function StandardLib({ navigation }: ScreenProps<"StandardLib">) {
  // Stays "" until the load is done, so the tiles need no loading state of their own.
  const { data: projectType = "" } = useLoad(async () => {
    const { getProject } = await qualityInspectionStore.getFunType(appStore.projectId);
    // A missing project and a project without a type both end as "", the same value as before
    // loading.
    return getProject?.funType ?? "";
  });
  // Built anew at each drawing, so that the first tile's open sees the project type once it has
  // come.
  const tiles: Tile[] = [
    {
      icon: "anquan_weixianyuan",
      color: colors.amber,
      title: "安全隐患库",
      note: "一般危险源的检查项及检查点",
      // The type is turned into its label only when pressed. If the map gives no label, as may be
      // while the type is still "", the screen gets the tile's own title instead.
      open: () =>
        navigation.navigate("HiddenDanger", {
          title: getListLabel(projectType, ProjectTypesMap) || "安全隐患库",
        }),
    },
    {
      icon: "zhiliang_biaozhun",
      color: colors.accent,
      title: "质量标准库",
      note: "实体、工艺、材料的质量检查标准",
      // The same screen that the first tile of the quality page opens.
      open: () => navigation.navigate("Inspection"),
    },
    {
      icon: "zhiliang_tongbing",
      color: colors.red,
      title: "质量通病",
      note: "质量通病的防护措施及案例图片说明",
      open: () => navigation.navigate("QualityCommonProblem"),
    },
  ];
  // Everything scrolls together, the banner too, so the tiles stay reachable on a low screen.
  return (
    <ScrollView style={styles.page}>
      <ImageBackground
        source={require("@/assets/brl/images/safety/standard-bg.png")}
        style={styles.banner}
      />
      <View style={styles.tiles}>
        {tiles.map(({ icon, color, title, note, open }) => (
          <Pressable
            key={title}
            accessibilityRole="button"
            style={({ pressed }) => pressed && styles.pressed}
            onPress={open}
          >
            <ImageBackground
              source={require("@/assets/brl/images/safety/btn-bg.png")}
              resizeMode="stretch"
              style={styles.tile}
            >
              <FontIcon name={icon} size={getPixel(40)} color={color} />
              <View style={styles.texts}>
                <CustomText selectable={false} style={styles.title}>
                  {title}
                </CustomText>
                <CustomText selectable={false} style={styles.note}>
                  {note}
                </CustomText>
              </View>
            </ImageBackground>
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * In the units given to getPixel, the banner is 180 high and the tiles are drawn up by 30, so the
 * first tile runs from 150 to 246 and the next starts after a gap of 14, at 260.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  banner: { width: "100%", height: getPixel(180) },
  // The first tile lies over the banner's lower edge.
  tiles: {
    marginTop: getPixel(-30),
    paddingHorizontal: getPixel(16),
    gap: getPixel(14),
    paddingBottom: getPixel(20),
  },
  pressed: { opacity: 0.7 },
  tile: {
    width: "100%",
    height: getPixel(96),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(18),
    paddingHorizontal: getPixel(24),
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(6) },
  title: { fontSize: getPixel(17), fontWeight: "600", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
});
