import { observer } from "mobx-react";
import { StyleSheet } from "react-native";
import { IconButton } from "@/components/basic";
import { PanelInput, PanelSelect } from "@/components/form";
import { Suggested } from "@/components/record";
import pStore from "@/components/record/PStore";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { dangerLevels } from "@/screens/patrol/safetyCheck";
import { type ProblemEditing, useProblemPickers } from "./useProblemPickers";

/** Which danger a safety problem comes from: one of the library or typed, or a dangerous work. */
export const DangerRows = observer((editing: ProblemEditing) => {
  const { problem, set } = editing;
  const { choose, chooseWork, chooseSource } = useProblemPickers(editing);
  const level = problem.hiddenDangerLevel;
  const name = problem.hiddenTypeId ?? "";

  const chooseLevel = () =>
    choose("隐患级别", dangerLevels, level, (hiddenDangerLevel) => {
      if (hiddenDangerLevel === level) return;
      // What was chosen belongs to the level before.
      const backupName = { ...problem.backupName, dangerousEngineerName: "" };
      set({ hiddenDangerLevel, hiddenTypeId: "", hiddenPoints: [], backupName });
    });
  return (
    <>
      <PanelSelect
        title="隐患级别"
        required
        value={getListLabel(level, dangerLevels)}
        onPress={chooseLevel}
      />
      {level === "SeveGreatre" ? (
        <PanelSelect
          title="危险源类型"
          required
          value={problem.backupName?.dangerousEngineerName}
          onPress={chooseWork}
        />
      ) : (
        <Suggested
          text={name}
          onChange={(hiddenTypeId) => set({ hiddenTypeId })}
          search={(text) => pStore.searchRecentByKey(text, "SafetyHiddenType")}
          known={pStore.hiddenDangers.map((danger) => danger.name ?? "")}
        >
          {(events) => (
            <PanelInput
              {...events}
              title="危险源类型"
              required
              placeholder="请输入"
              value={name}
              afterEle={
                <IconButton
                  name="search"
                  label="选择危险源"
                  size={getPixel(18)}
                  color={colors.accent}
                  style={styles.search}
                  onPress={chooseSource}
                />
              }
            />
          )}
        </Suggested>
      )}
    </>
  );
});

const styles = StyleSheet.create({ search: { marginLeft: getPixel(10) } });
