/*
 * Lets the user pick one work from a project's works, grouped by kind. A press hands the work, a
 * label and its whole group to the caller's confirm, by way of useHandOver, and moves the tick to
 * the pressed row. The groups start closed, as WorkSections isn't told otherwise.
 */
import { useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import worksStore, { type PickedWork } from "./DangerousWorksStore";
import { WorkSections } from "./WorkSections";
import { groupWorks, placeOf, type WorkGroup } from "./workGroups";

/** Chooses one dangerous work of a project. */
export default function SelectEngineer({ navigation, params }: ScreenProps<"SelectEngineer">) {
  const { value = "", source, confirm } = params;
  // An empty project id falls back on the current project as well, which ?? would not do.
  const projectId = params.projectId || appStore.projectId;
  // The value from the params sets the first tick only; from then on the tick follows the presses.
  const [ticked, setTicked] = useState(value);
  // The latest patrol of each work is asked for only when a patrol opened the screen; other
  // callers are spared the larger answer.
  const { data, frame } = useLoad(async () =>
    groupWorks(await worksStore.getPickedWorks(projectId, source === "DangerousPatrol")),
  );

  const handOver = useHandOver(navigation);
  // The label joins kind and place: kind 深基坑工程, units 1#楼 and 2#楼 and location 东侧 give "深基坑工程
  // 1#楼,2#楼 东侧". The group goes along so that the caller also gets the other works of that kind.
  const choose = (engineer: PickedWork, { typeName, engineers }: WorkGroup<PickedWork>) => {
    const label = `${typeName} ${placeOf(engineer)}`;
    handOver(() => confirm({ engineer, label, dangerType: { typeName, engineers } }));
    setTicked(engineer.id);
  };
  return (
    <LocalLoading {...frame} empty={data?.length === 0} text="暂无数据">
      <WorkSections
        groups={data ?? []}
        titleOf={({ typeName }) => typeName}
        renderWork={(work, group) => (
          <WorkRow
            text={placeOf(work)}
            isTicked={work.id === ticked}
            onPress={() => choose(work, group)}
          />
        )}
      />
    </LocalLoading>
  );
}

interface RowProps {
  text: string;
  isTicked: boolean;
  onPress: () => void;
}

/**
 * The rows act as radio buttons: the screen holds a single ticked id, so ticking one row clears
 * the one before.
 */
const WorkRow = ({ text, isTicked, onPress }: RowProps) => (
  <Pressable accessibilityRole="radio" aria-checked={isTicked} style={styles.row} onPress={onPress}>
    <FontIcon
      name={isTicked ? "select" : "unselect"}
      size={getPixel(18)}
      color={isTicked ? "#3894FF" : "#d9d9d9"}
    />
    <CustomText selectable={false} style={styles.text}>
      {text}
    </CustomText>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingVertical: getPixel(10),
    paddingLeft: getPixel(38),
    paddingRight: getPixel(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  text: { flex: 1, fontSize: getPixel(15), color: colors.text },
});
