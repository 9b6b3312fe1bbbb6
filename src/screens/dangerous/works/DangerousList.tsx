/*
 * Lists the works of a project under their kinds, for one unit alone if the caller names it. Works
 * and rights are loaded together; the works are filtered, grouped and given to WorkSections, which
 * keeps track of what is open. A row leads to the details of its work, and the header offers a new
 * one to those who may change the register.
 */
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import worksStore, { type ListedWork, mayChangeWorks } from "./DangerousWorksStore";
import { WorkSections } from "./WorkSections";
import { groupWorks, unitNames } from "./workGroups";

/** The register of the project's dangerous works, kind by kind. */
export default function DangerousList({ navigation, params }: ScreenProps<"DangerousList">) {
  // The screen can be opened without params; it then takes the current project and shows the works
  // of every unit.
  const { projectId = appStore.projectId, unitId } = params ?? {};
  const { data, frame } = useLoad(async () => {
    const [works, scope] = await Promise.all([
      worksStore.getDangerousEngineers(projectId),
      readProjectScope(projectId),
    ]);
    // Filtering comes before grouping, so a kind without a work on the unit gets no header, and
    // the count in a title covers the shown works only.
    const groups = groupWorks(works.filter((work) => !unitId || isOnUnit(work, unitId)));
    return { groups, mayChange: mayChangeWorks(scope) };
  });
  // The action has no title, and so isn't offered, until the rights have been read. The listed
  // project is handed on, since it may differ from the current one.
  useHeaderAction(navigation, data?.mayChange ? "新增" : null, () =>
    navigation.push("CreateDangerousList", { projectId }),
  );
  // Before the load answers, the length is undefined rather than 0, so the list isn't called empty
  // too early.
  return (
    <LocalLoading {...frame} empty={data?.groups.length === 0} text="当前列表为空">
      <WorkSections
        groups={data?.groups ?? []}
        startsOpen
        titleOf={({ typeName, engineers }) => `${typeName} (${engineers.length})`}
        renderWork={(work) => (
          <WorkRow
            work={work}
            onPress={() => navigation.push("DangerousItemDetail", { id: work.id ?? "", projectId })}
          />
        )}
      />
    </LocalLoading>
  );
}

/**
 * One match is enough: a work on units 1 and 2 is listed for either of them.
 */
const isOnUnit = ({ unitEngineers }: ListedWork, unitId: string) =>
  itemsOf(unitEngineers).some(({ id }) => id === unitId);

/**
 * The red tag appears for a work over scale; false and null both leave it out. One status is put
 * into words here, and others are shown as they are stored.
 */
const WorkRow = ({ work, onPress }: { work: ListedWork; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
    {work.isOverScale && (
      <CustomText selectable={false} style={styles.over}>
        超
      </CustomText>
    )}
    <CustomText numberOfLines={1} selectable={false} style={styles.place}>
      {unitNames(work, " , ")} {work.location}
    </CustomText>
    <CustomText numberOfLines={1} selectable={false} style={styles.status}>
      {work.status === "ProcessEnd" ? "已结束" : work.status}
    </CustomText>
    <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
  </Pressable>
);

/**
 * The place takes the width that is left, while the status may fill 35% at most, so a long status
 * can't push the place out of the row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingLeft: getPixel(38),
    paddingRight: getPixel(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  over: {
    paddingHorizontal: getPixel(4),
    borderRadius: getPixel(2),
    overflow: "hidden",
    fontSize: getPixel(12),
    lineHeight: getPixel(18),
    color: colors.white,
    backgroundColor: colors.red,
  },
  place: { flex: 1, fontSize: getPixel(15), color: colors.text },
  status: { maxWidth: "35%", fontSize: getPixel(13), fontWeight: "600", color: colors.green },
});
