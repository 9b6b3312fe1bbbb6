/*
 * Shows the chosen category in a bar and, once that is pressed, a panel with one level of the
 * tree. All state of the tree lives in a CategoryWalk made on the first render; the component
 * itself holds only whether the panel is open. Presses go to the walk, which reads levels and
 * tells onSelect, and the observer wrapper redraws from the walk's tracked fields. The walk begins
 * on mount, with the panel still closed, because the bar and the caller need the remembered choice
 * at once.
 */
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, SmallPressable, Veil, veiling } from "@/components/basic";
import { CustomBreadCrumb } from "@/components/chrome";
import { CheckRadio } from "@/components/list";
import { LoadingAnimated, RetryView } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { deviceHeight, getPixel } from "@/core/utils/metrics";
import { CategoryWalk, type ChosenCategory, memoryKeyOf } from "./CategoryWalk";

interface Props {
  projectId: string;
  /** Told at first what is remembered, if anything, then of each choice. */
  onSelect: (category: ChosenCategory) => void;
  /** Pickers of different names remember different places. */
  name?: string;
  /** False: nothing is remembered. */
  local?: boolean;
  /** Any text begins with the first category. */
  engineerName?: string;
  /** The id of the category to begin with. */
  first?: string;
}

/** A bar from which the tree of quality categories drops down. */
export const QualityCategoryPicker = observer((props: Props) => {
  // When both engineerName and first are given, onSelect is told the named id to begin with, but
  // the walk then goes on to choose the first category of the tree.
  const { projectId, onSelect, name = "", local = true, engineerName = "", first } = props;
  const [isOpen, setOpen] = useState(false);
  // The initialiser runs once per mount, so the walk keeps the project, the name and the onSelect
  // of the first render. Later values of these props don't reach it; another project needs a newly
  // mounted picker, for instance by a different key.
  const [walk] = useState(
    () =>
      new CategoryWalk({
        memoryKey: local ? memoryKeyOf(name) : "",
        chooseFirst: engineerName !== "",
        projectId,
        first,
        onSelect,
      }),
  );
  // The walk never changes during a mount, so this doesn't run again on redraws.
  useEffect(() => {
    walk.begin();
  }, [walk]);

  const level = () => {
    // Comes first because here the project itself couldn't be read: the root has no name yet, so
    // only a whole new begin will do.
    if (walk.isLost) return <RetryView onPress={() => walk.begin()} />;
    // A failed read sets the path back to the root, so trying again opens the top of the tree and
    // not the level that failed.
    if (walk.isFailed()) return <RetryView onPress={() => walk.open(walk.crumbs.at(-1) ?? {})} />;
    // The path and the list are mounted only when nothing is loading, so a row of the old level
    // can't be pressed meanwhile.
    if (!walk.loading) {
      return (
        <>
          <CustomBreadCrumb breadData={walk.crumbs} onPress={(crumb) => walk.open(crumb)} />
          <FlatList
            data={walk.options}
            keyExtractor={(option) => option.id ?? ""}
            renderItem={({ item }) => (
              <CheckRadio
                type="circle"
                title={item.name ?? ""}
                checked={item.id === walk.chosen.id}
                textStyle={styles.name}
                onPress={() => {
                  // A category on any level may be chosen, even one with others below it. The
                  // button beside it only opens that lower level and leaves both the choice and
                  // the panel as they are.
                  walk.choose(item);
                  setOpen(false);
                }}
                presses={{ [`${item.name}的下级`]: item.isHaveChild && (() => walk.open(item)) }}
                after={
                  item.isHaveChild && (
                    <SmallPressable
                      accessibilityLabel={`${item.name}的下级`}
                      style={styles.below}
                      onPress={() => walk.open(item)}
                    >
                      <CustomText selectable={false} style={styles.belowText}>
                        下级
                      </CustomText>
                    </SmallPressable>
                  )
                }
              />
            )}
          />
        </>
      );
    }
    return (
      <View style={styles.busy}>
        <LoadingAnimated />
      </View>
    );
  };

  // Closing removes the panel but not the walk, so it opens again on the same level.
  return (
    <View style={styles.picker}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        style={styles.bar}
        onPress={() => setOpen(!isOpen)}
      >
        <CustomText numberOfLines={1} selectable={false} style={styles.title}>
          {walk.chosen.name || "请选择"}
        </CustomText>
        <FontIcon
          name={isOpen ? "s_zhankai" : "s_shouqi"}
          size={getPixel(14)}
          color={colors.accent}
        />
      </Pressable>
      {isOpen && (
        <View style={styles.drop} {...veiling(() => setOpen(false))}>
          <Veil label="关闭选择" style={styles.veil} onPress={() => setOpen(false)} />
          <View style={styles.panel}>{level()}</View>
        </View>
      )}
    </View>
  );
});

/**
 * Shared by the picker, its bar and the top of the drop, so that the panel begins right under the
 * bar.
 */
const HEIGHT = getPixel(46);

/**
 * The drop is positioned absolutely: the picker takes up one bar's height in the page whether open
 * or closed, and the veil has the device's height to cover.
 */
const styles = StyleSheet.create({
  // Above the list that follows, so that the open panel covers it.
  picker: { height: HEIGHT, zIndex: 10 },
  bar: {
    height: HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(6),
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  title: { flexShrink: 1, fontSize: getPixel(15), color: colors.title },
  drop: { position: "absolute", top: HEIGHT, left: 0, right: 0, height: deviceHeight },
  veil: { backgroundColor: "rgba(0, 0, 0, 0.4)" },
  panel: { height: getPixel(300), backgroundColor: colors.white },
  busy: { flex: 1, alignItems: "center", justifyContent: "center" },
  name: { flex: 1 },
  below: { paddingLeft: getPixel(14), borderLeftWidth: 1, borderColor: colors.line },
  belowText: { fontSize: getPixel(14), color: colors.accent },
});
