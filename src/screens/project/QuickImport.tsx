import type { ScreenProps } from "@/core/navigation/navigation";
import { LevelList } from "./LevelList";
import standardBreakdown from "./StandardBreakdownStore";

/** Chooses an entry of the company's standard breakdown, whose content is wanted. */
export default function QuickImport({ navigation, params }: ScreenProps<"QuickImport">) {
  const { citeTo } = params;
  const read = async () => {
    const entries = await standardBreakdown.getCompanyEngineer(citeTo.funType, citeTo.parentId);
    return entries.filter((entry) => entry.isHaveChild);
  };
  return (
    <LevelList
      read={read}
      onChoose={(id) => {
        citeTo.cb(id);
        navigation.goBack("root");
      }}
      onOpen={(parentId) =>
        navigation.push("QuickImport", { ...params, citeTo: { ...citeTo, parentId } })
      }
    />
  );
}
