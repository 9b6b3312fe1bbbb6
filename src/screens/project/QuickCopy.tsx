/*
 * Lets the user walk down the project's nodes and pick one to copy from. Each level is another
 * QuickCopy screen with its own parentId, and the chosen id travels back through the callbacks of
 * the levels above to the screen that opened the first.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { LevelList } from "./LevelList";
import standardBreakdown from "./StandardBreakdownStore";

/** Chooses any other node of the project, whose content is wanted. */
export default function QuickCopy({ navigation, params }: ScreenProps<"QuickCopy">) {
  const { copyTo } = params;
  const read = async () => {
    const nodes = await standardBreakdown.getEngineers(copyTo.projectId, copyTo.parentId);
    // The target is left out wherever it would appear, so its own branch cannot be entered from
    // here either.
    return nodes.filter((node) => node.id !== copyTo.filterId);
  };
  const handOver = useHandOver(navigation);
  // Wraps the callback it was given, and is itself passed to the next level. A choice on the third
  // level thus goes through the third, second and first handOver before the original cb gets the
  // id.
  const cb = (id: string) => handOver(() => copyTo.cb(id));
  return (
    <LevelList
      read={read}
      onChoose={cb}
      onOpen={(parentId) =>
        navigation.push("QuickCopy", { ...params, copyTo: { ...copyTo, parentId, cb } })
      }
    />
  );
}
