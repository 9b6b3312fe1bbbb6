/*
 * Lets the user walk down the company's standard entries of one funType and pick the one to cite.
 * Opening an entry pushes this screen again with that entry as parentId; funType stays the same on
 * the way down.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { LevelList } from "./LevelList";
import standardBreakdown from "./StandardBreakdownStore";

/** Chooses an entry of the company's standard breakdown, whose content is wanted. */
export default function QuickImport({ navigation, params }: ScreenProps<"QuickImport">) {
  const { citeTo } = params;
  const read = async () => {
    const entries = await standardBreakdown.getCompanyEngineer(citeTo.funType, citeTo.parentId);
    // What is wanted is the content below an entry, so those without children are dropped; a null
    // flag counts as none.
    return entries.filter((entry) => entry.isHaveChild);
  };
  const handOver = useHandOver(navigation);
  // Nested once per level, so a choice deep down passes back through the levels to the cb of the
  // first.
  const cb = (id: string) => handOver(() => citeTo.cb(id));
  return (
    <LevelList
      read={read}
      onChoose={cb}
      onOpen={(parentId) =>
        navigation.push("QuickImport", { ...params, citeTo: { ...citeTo, parentId, cb } })
      }
    />
  );
}
