/*
 * Lists regions to filter by, starting with the provinces and going down a level at a time. The
 * table is loaded when the panel mounts, and one state holds either the wait, the failure or the
 * level in view. A press on a row confirms that region at once, while 下级 replaces the list with
 * what lies below it.
 */
import { useCallback, useEffect, useState } from "react";
import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";
import { PressableText } from "@/components/basic";
import { CheckRadio } from "@/components/list/CheckRadio";
import { RetryView } from "@/components/loading";
import { type Division, loadRegions } from "@/components/region/regions";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

type Level = Division & { city?: Division[]; area?: Division[] };

/**
 * Its empty code marks this row when no region is chosen. It is added to the provinces only, not
 * to lower levels.
 */
const all: Level = { name: "全部", code: "" };

interface Props {
  code: string;
  onConfirm: (region: Division) => void;
}

/** A province, or a city or district below it. */
export function RegionPanel({ code, onConfirm }: Props) {
  /** Nothing at first, and null when the table couldn't be fetched. */
  const [levels, setLevels] = useState<Level[] | null>();
  // Goes back to undefined first, so that a retry shows the spinner in place of the failure. The
  // empty dependency list keeps the function the same; otherwise the effect below would load again
  // after each render.
  const load = useCallback(() => {
    setLevels(undefined);
    loadRegions().then(
      (provinces) => setLevels([all, ...provinces]),
      () => setLevels(null),
    );
  }, []);
  useEffect(load, [load]);
  if (levels === null) {
    return (
      <View style={styles.failed}>
        <RetryView onPress={load} />
      </View>
    );
  }
  if (!levels) return <ActivityIndicator style={styles.busy} />;

  // Cities come first, and areas are used when there are none. Without either it returns
  // undefined, which also leaves out the 下级 button. Lower lists replace the level in state, so the
  // provinces return only with a new load.
  const openBelow = ({ city, area }: Level) => {
    const below = city?.length ? city : area;
    return below?.length ? () => setLevels(below) : undefined;
  };
  return (
    <FlatList
      data={levels}
      keyExtractor={(level) => level.code}
      renderItem={({ item }) => (
        <CheckRadio
          type="circle"
          title={item.name}
          checked={item.code === code}
          onPress={() => onConfirm(item)}
          presses={{ 下级: openBelow(item) }}
          after={
            openBelow(item) && (
              <View style={styles.next}>
                <PressableText textStyle={styles.nextText} onPress={openBelow(item)}>
                  下级
                </PressableText>
              </View>
            )
          }
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  busy: { padding: getPixel(30) },
  failed: { height: getPixel(200) },
  next: { flex: 1, alignItems: "flex-end" },
  nextText: {
    paddingVertical: getPixel(4),
    paddingLeft: getPixel(16),
    borderLeftWidth: 1,
    borderColor: colors.arrow,
    fontSize: getPixel(14),
    color: colors.link,
  },
});
