import type { ScreenProps } from "@/core/navigation/navigation";
import { LevelList } from "./LevelList";
import standardBreakdown from "./StandardBreakdownStore";

/** Chooses any other node of the project, whose content is wanted. */
export default function QuickCopy({ navigation, params }: ScreenProps<"QuickCopy">) {
  const { copyTo } = params;
  const read = async () => {
    const nodes = await standardBreakdown.getEngineers(copyTo.projectId, copyTo.parentId);
    return nodes.filter((node) => node.id !== copyTo.filterId);
  };
  return (
    <LevelList
      read={read}
      onChoose={(id) => {
        copyTo.cb(id);
        navigation.goBack("root");
      }}
      onOpen={(parentId) =>
        navigation.push("QuickCopy", { ...params, copyTo: { ...copyTo, parentId } })
      }
    />
  );
}
