/*
 * Lets the user mark the check points of a danger in one of two modes. With type "select" points
 * are ticked, singly or by the item; otherwise each has a switch and, once on, a yes-or-no answer.
 * The marks sit in one record keyed by point id, which the header action turns into a choice. That
 * choice goes straight to the opener's `cb`, or first through the safety check page.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { Search, useHeaderAction } from "@/components/chrome";
import { PanelCaption, PanelRadio, yesOrNo } from "@/components/form";
import { EmptyView } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { CheckItemBlock, TickedPoint } from "./CheckItemBlock";
import { choiceOf, isUnfolded, marksOf, type PointMark, searchItems } from "./checkChoice";
import { placeOf, safetyCheckOf } from "./walk/safetyCheckOf";

/**
 * Stands in for a point that has no mark yet. With `isPass` true, a point just switched on counts
 * as passed until the user answers otherwise.
 */
const untouched: PointMark = { isOn: false, isPass: true };

/** Goes through the check points of a danger: how each did, or which of them make a problem. */
export default function CheckPointAdd({
  navigation,
  params,
}: ScreenProps<"CheckPointAdd" | "CheckPointAddMore">) {
  const { type, hiddenDangers } = params;
  const isProblem = type === "select";
  const items = itemsOf(hiddenDangers?.checkItems);
  // The initialiser runs on the first render only, so later renders don't overwrite what the user
  // has marked.
  const [marks, setMarks] = useState(() => marksOf(items, isProblem));
  const [text, setText] = useState("");
  const markOf = (id: string | null) => marks[id ?? ""] ?? untouched;
  // Merges `fields` into the marks of these ids and leaves the rest alone: { isPass: false } on {
  // isOn: true, isPass: true } gives { isOn: true, isPass: false }. It builds on the latest state,
  // so calls in quick succession don't undo one another.
  const mark = (ids: readonly (string | null)[], fields: Partial<PointMark>) =>
    setMarks((now) => ({
      ...now,
      ...Object.fromEntries(
        ids.map((id) => [id ?? "", { ...(now[id ?? ""] ?? untouched), ...fields }]),
      ),
    }));

  useHeaderAction(navigation, "确定", () => {
    // Takes all the items, not just those the search leaves, so marks that are out of sight are
    // handed over too.
    const choice = choiceOf(items, marks, isProblem);
    if (params.goCheckPoint) {
      // The opener closes both pages.
      const { itemForm, quickPic, cb } = params;
      const checkItem = safetyCheckOf(hiddenDangers, choice);
      navigation.navigate("CheckItemSafety", {
        checkItem,
        quickPic,
        // The check is spread last, so its fields win over those of the place where both have the
        // same key.
        cb: (check) => cb?.({ ...placeOf(hiddenDangers, itemForm), ...check }),
      });
      return;
    }
    params.cb?.(choice);
    navigation.goBack();
  });

  // Stands below the hooks because they must run in the same order on each render.
  if (!items.some(({ checkPoints }) => checkPoints?.length)) return <EmptyView text="暂无检查点" />;
  return (
    <>
      <Search placeholder="请输入" value={text} onChangeText={setText} />
      <ScrollView keyboardShouldPersistTaps="handled">
        {searchItems(items, text).map(({ item, points }) => {
          // Taken from the whole item and not from `points`, so ticking all covers its points
          // whatever the search text.
          const ids = itemsOf(item.checkPoints).map(({ id }) => id);
          // The length is tested because `every` is true for an empty list. With two of three
          // points on, a press on the item's box turns all three on; with three on, it turns them
          // off.
          const isFull = ids.length > 0 && ids.every((id) => markOf(id).isOn);
          return (
            <CheckItemBlock
              key={item.id}
              name={item.name}
              count={item.pointNum ?? ids.length}
              startsOpen={item === items[0] || isUnfolded(item)}
              isFull={isFull}
              onTick={isProblem && ids.length > 0 ? () => mark(ids, { isOn: !isFull }) : undefined}
            >
              {() =>
                isProblem
                  ? itemsOf(item.checkPoints).map(({ id, name }) => (
                      <TickedPoint
                        key={id}
                        name={name}
                        isOn={markOf(id).isOn}
                        onPress={() => mark([id], { isOn: !markOf(id).isOn })}
                      />
                    ))
                  : points.map(({ id, name }) => (
                      <View key={id}>
                        <PanelCaption
                          title={name ?? ""}
                          unBold
                          switch
                          value={markOf(id).isOn}
                          onValueChange={(isOn) => mark([id], { isOn })}
                        />
                        {markOf(id).isOn && (
                          <PanelRadio
                            radioOptions={yesOrNo}
                            value={markOf(id).isPass}
                            change={(isPass) => mark([id], { isPass })}
                          />
                        )}
                      </View>
                    ))
              }
            </CheckItemBlock>
          );
        })}
      </ScrollView>
    </>
  );
}
