/*
 * Puts the project's danger sources in a column on the left and the check items of the chosen one
 * on the right. The sources load first; picking one mounts a Detail for it, which loads its items
 * and remembers which cards were toggled. A failed point travels from the card through Detail to
 * problemOfPoint, whose result fills the screen for a new problem. Those who hold the needed right
 * also get a header action that leads to the setup of danger sources.
 */
import { useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CheckItemCard } from "./CheckItemCard";
import dangerStore, { type CheckItem, type CheckPoint } from "./HiddenDangerStore";
import { problemOfPoint } from "./problemOfPoint";

/** The project's danger sources and what is checked of each; a point that fails becomes a problem. */
export default function HiddenDanger({ navigation }: ScreenProps<"HiddenDanger">) {
  // Null until a source is pressed.
  const [chosen, choose] = useState<string | null>(null);
  const { data, frame } = useLoad(() => dangerStore.getHiddenDangers(appStore.projectId));
  // Falls back to the first source when none was pressed or the pressed one is no longer in the
  // list. Undefined means there are no sources or no answer yet. It is an element of data itself,
  // which is why the rows may compare with ===.
  const shown = data?.find(({ id }) => id === chosen) ?? data?.[0];
  // Without the right the label is null.
  useHeaderAction(navigation, appStore.getAuth("P_2800") ? "配置" : null, () =>
    navigation.navigate("SetDangerSource"),
  );
  // A press changes neither data nor its rows, so extraData is what makes the list redraw the
  // highlight. The key on Detail gives every source a fresh instance; without it the toggled cards
  // of one source would carry over to the next.
  return (
    <View style={styles.page}>
      <LocalLoading {...frame} empty={!shown} text="当前列表为空">
        <View style={styles.columns}>
          <FlatList
            style={styles.names}
            data={data}
            extraData={shown}
            keyExtractor={({ id }) => id ?? ""}
            renderItem={({ item }) => (
              <Pressable
                accessibilityRole="button"
                aria-selected={item === shown}
                style={[styles.danger, item === shown && styles.chosen]}
                onPress={() => choose(item.id)}
              >
                <CustomText
                  selectable={false}
                  style={[styles.name, item === shown && styles.chosenName]}
                >
                  {item.name}
                </CustomText>
              </Pressable>
            )}
          />
          <View style={styles.detail}>
            {shown && <Detail key={shown.id} id={shown.id ?? ""} navigation={navigation} />}
          </View>
        </View>
      </LocalLoading>
    </View>
  );
}

/** What is checked of one danger source; its first check item is open. */
function Detail({ id, navigation }: { id: string; navigation: Navigation }) {
  // Holds the ids of cards that were flipped from their starting state, not of those that are
  // open. The first card starts open and the others closed, so an empty set is right before the
  // items are even known.
  const [toggled, setToggled] = useState<ReadonlySet<string | null>>(new Set());
  const { data: danger, frame } = useLoad(() => dangerStore.getHiddenDangerCheckItems(id));
  // Stays an empty list while the danger source is loading.
  const items = itemsOf(danger?.checkItems);

  const toggle = (item: CheckItem) =>
    setToggled((now) => {
      // State must not be changed in place: React skips an update that returns the same set, and
      // the list compares extraData by reference too.
      const next = new Set(now);
      // delete returns false when the id wasn't there, and then it is added. Two presses thus
      // bring a card back to where it began.
      if (!next.delete(item.id)) next.add(item.id);
      return next;
    });
  // Does nothing until the source has loaded, because the problem takes its id and name from it.
  // The texts are filled in from the point: "是否验收" is handed over as "未验收".
  const write = (item: CheckItem, point: CheckPoint) =>
    danger &&
    navigation.navigate("IssueCreateAndEdit", {
      requireBuildOrg: true,
      requireImage: false,
      dangerousEngineer: problemOfPoint(danger, item, point),
    });
  // A card is open when being first and being toggled differ. The first one untouched gives true
  // !== false, open, and after a press true !== true, closed. The third goes from false !== false,
  // closed, to false !== true, open.
  return (
    <LocalLoading {...frame} empty={!danger}>
      <FlatList
        data={items}
        extraData={toggled}
        keyExtractor={(item) => item.id ?? ""}
        ListHeaderComponent={
          <CustomText style={styles.counts}>
            {danger?.checkItemNum ?? 0}个检查项，{danger?.checkPointNum ?? 0}个检查点
          </CustomText>
        }
        renderItem={({ item, index }) => (
          <CheckItemCard
            item={item}
            isOpen={(index === 0) !== toggled.has(item.id)}
            onToggle={() => toggle(item)}
            onProblem={(point) => write(item, point)}
          />
        )}
      />
    </LocalLoading>
  );
}

/**
 * The names keep a fixed width, and flexGrow 0 stops their list from taking a share of the free
 * space, as scrolling lists do by default. The detail column gets the rest.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  columns: { flex: 1, flexDirection: "row" },
  names: { width: getPixel(100), flexGrow: 0, backgroundColor: colors.page },
  danger: {
    minHeight: getPixel(50),
    justifyContent: "center",
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(12),
  },
  chosen: { backgroundColor: colors.white },
  name: { fontSize: getPixel(14), lineHeight: getPixel(20), color: colors.textSecond },
  chosenName: { color: colors.accent },
  detail: { flex: 1, minWidth: 0 },
  counts: {
    paddingHorizontal: getPixel(14),
    paddingVertical: getPixel(15),
    borderBottomWidth: 1,
    borderColor: colors.line,
    fontSize: getPixel(13),
    lineHeight: getPixel(20),
    color: colors.textSecond,
  },
});
