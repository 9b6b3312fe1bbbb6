/*
 * Lets the user tick check points one by one or a whole item at a time and hands the picks back
 * through the onChange callback of the route params. The picks live in local state as a flat list
 * over all items, with the point's id deciding whether two are the same. Nothing reaches the
 * caller until submit, so leaving the page another way drops them.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { EmptyView } from "@/components/loading";
import { EditorPage } from "@/components/record";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CheckItemBlock, TickedPoint } from "./CheckItemBlock";
import { pointText } from "./checkChoice";
import type { PickedPoint, PointedItem } from "./issueParams";

/**
 * The name carries its item along, since the picks leave this page as a flat list without their
 * items.
 */
const pointsOf = (item: PointedItem): PickedPoint[] =>
  itemsOf(item.checkPoints).map((point) => ({ id: point.id ?? "", name: pointText(item, point) }));

/** Chooses the check points that a danger failed, in the order in which they are ticked. */
export default function SelectIssueCheckItems({
  navigation,
  params,
}: ScreenProps<"SelectIssueCheckItems">) {
  const { dangerousEngineerType: danger, onChange } = params;
  const items = itemsOf(danger?.checkItems);
  // Starts empty on each opening; picks from an earlier visit aren't taken over.
  const [chosen, setChosen] = useState<readonly PickedPoint[]>([]);
  const isOn = (point: PickedPoint) => chosen.some(({ id }) => id === point.id);
  // Adding skips points that are already in and appends the rest: with [b] chosen, ticking an item
  // of a, b and c gives [b, a, c]. Removing leaves the order of the others alone.
  const toggle = (points: readonly PickedPoint[], on: boolean) =>
    setChosen((now) =>
      on
        ? [...now, ...points.filter(({ id }) => !now.some((point) => point.id === id))]
        : now.filter(({ id }) => !points.some((point) => point.id === id)),
    );
  const submit = () => {
    onChange([...chosen]);
    navigation.goBack();
  };
  const block = (item: PointedItem) => {
    const points = pointsOf(item);
    // The length check is needed because every() is true for an empty array, which would show an
    // item without points as fully ticked.
    const isFull = points.length > 0 && points.every(isOn);
    return (
      <CheckItemBlock
        key={item.id}
        name={item.name}
        count={points.length}
        isFull={isFull}
        onTick={() => toggle(points, !isFull)}
      >
        {() =>
          points.map((point, at) => (
            <TickedPoint
              key={point.id}
              name={item.checkPoints?.[at]?.name}
              isOn={isOn(point)}
              onPress={() => toggle([point], !isOn(point))}
            />
          ))
        }
      </CheckItemBlock>
    );
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      {items.length === 0 ? (
        <View style={styles.empty}>
          <EmptyView />
        </View>
      ) : (
        <>
          <CustomText style={styles.summary}>
            {items.length} 个检查项，{danger?.checkPointNum ?? 0}个检查点
          </CustomText>
          {items.map(block)}
        </>
      )}
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  empty: { height: getPixel(400) },
  summary: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    fontSize: getPixel(13),
    color: colors.textSecond,
  },
});
