/*
 * Draws the level of a danger and, below it, the row that suits the level: a picker of dangerous
 * works for "SeveGreatre", a searchable input for the others. Values are read from the problem
 * being edited and written back through `set`, and the pickers get the same editing object, so
 * these rows keep no state of their own.
 */
import { observer } from "mobx-react";
import { PanelOption, PanelSelect } from "@/components/form";
import { DangerInput } from "@/components/record";
import pStore from "@/components/record/PStore";
import { dangerLevels } from "@/screens/patrol/safetyCheck";
import { type ProblemEditing, useProblemPickers } from "./useProblemPickers";

/** Which danger a safety problem comes from: one of the library or typed, or a dangerous work. */
export const DangerRows = observer((editing: ProblemEditing) => {
  const { problem, set } = editing;
  const { chooseWork, chooseSource } = useProblemPickers(editing);
  const level = problem.hiddenDangerLevel;
  const name = problem.hiddenTypeId ?? "";

  const chooseLevel = (hiddenDangerLevel: string) => {
    // Choosing the current level again must not wipe the danger already entered, as the reset
    // below would.
    if (hiddenDangerLevel === level) return;
    // What was chosen belongs to the level before.
    const backupName = { dangerousEngineerName: "" };
    set({ hiddenDangerLevel, hiddenTypeId: "", hiddenPoints: [], backupName });
  };
  return (
    <>
      <PanelOption
        title="隐患级别"
        required
        options={dangerLevels}
        value={level}
        onChoose={chooseLevel}
      />
      {level === "SeveGreatre" ? (
        <PanelSelect
          title="危险源类型"
          required
          value={problem.backupName?.dangerousEngineerName}
          onPress={() => chooseWork(problem.location ?? "")}
        />
      ) : (
        <DangerInput
          value={name}
          onChange={(hiddenTypeId) => set({ hiddenTypeId })}
          search={(text) => pStore.searchRecentByKey(text, "SafetyHiddenType")}
          choose={chooseSource}
        />
      )}
    </>
  );
});
