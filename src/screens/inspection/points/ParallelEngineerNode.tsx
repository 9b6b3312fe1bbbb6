/*
 * Shows the check points of one node, a tab for each kind, and lets one of them be chosen.
 * Changing the tab changes the type with which the list is asked for. A press is reported through
 * `cb` at once, and the page stays open.
 */
import { useState } from "react";
import { FlatList } from "react-native";
import { Tabs } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import qualityInspectionStore from "@/components/quality/QualityInspectionStore";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { type ChosenPoint, PointRow } from "@/screens/pickers/quality/PointRow";

/**
 * The order is that of the tabs, whose index picks the type; the first entry has to match the type
 * with which the page starts.
 */
const kinds = [
  { type: "Model", label: "实体" },
  { type: "Crafts", label: "工艺" },
  { type: "Material", label: "材料" },
];

/** The check points of a piece of work, by kind. */
export default function ParallelEngineerNode({ params }: ScreenProps<"ParallelEngineerNode">) {
  const { node, selected, projectId = appStore.projectId, cb } = params;
  const [type, setType] = useState("Model");
  // A list because PointRow takes one, though it holds one point at most. It outlives a change of
  // tab.
  const [chosen, setChosen] = useState<readonly ChosenPoint[]>(selected ? [selected] : []);
  const { data = [], frame } = useLoad(async () => {
    const query = { projectId, type, pointId: node.id ?? "" };
    const answer = await qualityInspectionStore.getProjectQualityInspectionList(query);
    return itemsOf(answer.getProjectQualityInspectionList);
  }, type);
  // Replaces the earlier choice. Pressing the chosen point again reports it once more and doesn't
  // clear it.
  const toggle = (point: ChosenPoint) => {
    setChosen([point]);
    cb(point);
  };
  return (
    <>
      <Tabs
        tab={kinds.map(({ label }) => label)}
        onPress={(index) => setType(kinds[index]?.type ?? "")}
      />
      <LocalLoading {...frame} empty={data.length === 0}>
        <FlatList
          data={data}
          keyExtractor={({ id }) => id ?? ""}
          renderItem={({ item }) => <PointRow point={item} choice={{ selected: chosen, toggle }} />}
        />
      </LocalLoading>
    </>
  );
}
