/*
 * Draws the common applications as a grid of tiles, split into pages of eight. The list is read
 * from homeStore.commonApps inside an observer, so a finished load redraws it. More than one page
 * goes into a Pager, a single page stands alone, and an empty list gives way to a sentence that
 * links to the setting screen.
 */
import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { TitleRow } from "@/components/chrome";
import { useNavigation } from "@/core/navigation/context";
import { applicationLogo } from "@/core/screen/applicationLogo";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Application } from "./ApplicationTile";
import homeStore from "./HomeStore";
import { Pager } from "./Pager";

/**
 * Tiles on one page. The Pager below gets a fixed height, so a larger number has to fit into it as
 * well.
 */
const PAGE = 8;

/** Both screens that lead to the editor of common applications open under it and close together. */
export const APP_KEY = "AllAppKey";

/** The applications that the user keeps at hand. */
export const CommonApplications = observer(() => {
  const navigation = useNavigation();
  const { commonApps } = homeStore;

  // A press looks up the application's code in applicationLogo; a code without an entry, or an
  // entry without press, does nothing.
  const tiles = commonApps.map(({ code, name }) => (
    <Application
      key={code}
      code={code}
      name={name}
      onPress={() => applicationLogo[code ?? ""]?.press?.(navigation)}
    />
  ));
  // Nine tiles give ceil(9 / 8) = 2 pages: the first takes tiles 0 to 7, the second the one that
  // is left. No tiles give no pages. A page borrows the key of its first tile.
  const pages = Array.from({ length: Math.ceil(tiles.length / PAGE) }, (_, at) => (
    <View key={tiles[at * PAGE]?.key} style={styles.grid}>
      {tiles.slice(at * PAGE, (at + 1) * PAGE)}
    </View>
  ));
  return (
    <View style={styles.block}>
      <TitleRow
        label="常用应用"
        text="全部应用"
        hideArrow
        onPress={() => navigation.navigate("AllApplications", undefined, APP_KEY)}
      />
      {pages.length > 1 && <Pager pages={pages} height={getPixel(190)} />}
      {pages.length === 1 && pages}
      {pages.length === 0 && (
        <CustomText style={styles.none}>
          没有设置常用应用，去
          <CustomText
            accessibilityRole="button"
            style={styles.link}
            onPress={() => navigation.navigate("ApplicationSetting", undefined, APP_KEY)}
          >
            添加
          </CustomText>
        </CustomText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { marginTop: getPixel(8), backgroundColor: colors.white },
  grid: { flexDirection: "row", flexWrap: "wrap", paddingVertical: getPixel(4) },
  none: {
    paddingVertical: getPixel(30),
    fontSize: getPixel(14),
    textAlign: "center",
    color: colors.textSecond,
  },
  link: { fontSize: getPixel(14), color: colors.accent },
});
