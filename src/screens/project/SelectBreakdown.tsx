import type { ScreenProps } from "@/core/navigation/navigation";
import breakdownTree from "./BreakdownTreeStore";
import { LevelList } from "./LevelList";

/** Chooses a node somewhere below another one, by its name. */
export default function SelectBreakdown({ navigation, params }: ScreenProps<"SelectBreakdown">) {
  const { id: parentId, projectId, value, cb } = params;
  return (
    <LevelList
      read={() => breakdownTree.getBreakdownEngineersList(parentId, projectId)}
      value={value ?? ""}
      onChoose={(_, name) => {
        cb(name);
        // The first level was opened under this key: all levels close at once.
        navigation.goBack("root");
      }}
      onOpen={(id) => navigation.push("SelectBreakdown", { ...params, id })}
    />
  );
}
