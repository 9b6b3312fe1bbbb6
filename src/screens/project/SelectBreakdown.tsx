/*
 * Walks down the breakdown from a given node and hands back the name of the one chosen. Opening a
 * node pushes the same screen with that node's id as the new starting point, while projectId and
 * value are carried along unchanged.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import breakdownTree from "./BreakdownTreeStore";
import { LevelList } from "./LevelList";

/** Chooses a node somewhere below another one, by its name. */
export default function SelectBreakdown({ navigation, params }: ScreenProps<"SelectBreakdown">) {
  const { id: parentId, projectId, value } = params;
  const handOver = useHandOver(navigation);
  // The next level receives this wrapper in place of params.cb, so the name is handed back level
  // by level. The id that the list also reports is dropped.
  const cb = (name: string) => handOver(() => params.cb(name));
  return (
    <LevelList
      read={() => breakdownTree.getBreakdownEngineersList(parentId, projectId)}
      value={value ?? ""}
      onChoose={(_, name) => cb(name)}
      onOpen={(id) => navigation.push("SelectBreakdown", { ...params, id, cb })}
    />
  );
}
