/*
 * Lists safety problems with five filters, some of which may be set already by the params. Another
 * screen can so open the list narrowed to one danger source, one unit project or the open
 * problems, and the user can still change the choice.
 */
import { periodTab, singleTab } from "@/components/filter/filterTabs";
import { FilteredList } from "@/components/list";
import { ProblemStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { ProblemSheetRow } from "@/screens/problems/ProblemSheetRow";
import safetyStore from "./SafetyHomeStore";

/** The project's safety problems. */
export default function SecurityProblem({ params }: ScreenProps<"SecurityProblem">) {
  const { type, id, name } = params;
  // Built inside the component because the first values depend on the params: `type` "unit" with
  // `id` "7" starts the unit tab at "7" and leaves the others without a preset.
  const filters = [
    periodTab(),
    singleTab("隐患类型", "hiddenTypeName", undefined, type === "danger" ? name : ""),
    singleTab("发现人", "discoverPerson"),
    singleTab("状态", "status", ProblemStatusMap, type === "Processing" ? type : ""),
    singleTab("单位工程", "unit", undefined, type === "unit" ? id : ""),
  ];
  const loadChoices = async () => {
    const { members, units, dangers } = await safetyStore.getProjectInfo();
    // Problems know their danger source by its name.
    const names = new Set(dangers.map(({ label }) => label));
    // The library may have lost the one that the statistics still count.
    if (type === "danger" && name) names.add(name);
    // The set has merged sources of equal name into one choice, and the name serves as both value
    // and label.
    const hiddenTypeName = [...names].map((label) => ({ value: label, label }));
    return { hiddenTypeName, discoverPerson: members, unit: units };
  };
  return (
    <FilteredList
      filters={filters}
      loadChoices={loadChoices}
      loadPage={(page, tabs) => safetyStore.getProjectProblemSheets(page, tabs)}
      emptyText="当前问题记录为空"
      renderItem={({ item }) => <ProblemSheetRow problem={item} />}
    />
  );
}
