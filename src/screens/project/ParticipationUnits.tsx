/*
 * Shows the units of one project, grouped under a title for their type, and leads managers to the
 * form that adds or edits one. The effect asks the shared store to load; the store fills its list,
 * and observer draws the screen again. The same store supplies the loading frame for this project,
 * so the list and its state come from one place. Without isManager the rows cannot be pressed and
 * the add button is absent.
 */
import { observer } from "mobx-react";
import { useCallback, useEffect } from "react";
import { FlatList, Pressable, StyleSheet } from "react-native";
import { AddBtn, CustomText, Foot } from "@/components/basic";
import { PanelTitle } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { LocalLoading } from "@/components/loading";
import { OrganizationTypeMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { deepClone } from "@/core/utils/deepClone";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { contractingLabel } from "./contractingTypes";
import participationUnits, { type ParticipationUnit } from "./ParticipationUnitsStore";

/**
 * No-break spaces, so a line cannot wrap between the section's name and its contracting type.
 */
const BLANKS = "\u00a0\u00a0";

/**
 * A row without onPress is disabled and has no button role, so a screen reader does not announce
 * an action to a reader who has none. Sections are drawn for type "CON" alone; a unit of another
 * type shows its name and nothing below it, even if it has sections.
 */
const UnitRow = ({ unit, onPress }: { unit: ParticipationUnit; onPress?: () => void }) => (
  <Pressable
    accessibilityRole={onPress && "button"}
    disabled={!onPress}
    style={[rowStyles.frame, styles.row]}
    onPress={onPress}
  >
    <CustomText numberOfLines={1} selectable={false} style={rowStyles.text}>
      {unit.companyName}
    </CustomText>
    {unit.type === "CON" &&
      unit.orgSections?.map((scope) => (
        <CustomText key={scope?.section?.id} selectable={false} style={styles.scope}>
          {scope?.section?.sectionName}
          {BLANKS}
          {contractingLabel(scope?.conType ?? null)}
        </CustomText>
      ))}
  </Pressable>
);

/** The organisations that take part in a project, by their kind. */
const ParticipationUnits = observer(({ navigation, params }: ScreenProps<"ParticipationUnits">) => {
  const { projectId, isManager } = params;
  // The store keeps units of one type together, and the titles depend on it: a row gets a title
  // when its type differs from that of the row before. With the types CON, CON, SUP the titles
  // stand above the first and third rows. An unsorted list would repeat them.
  const { organizationsList: units } = participationUnits;
  // Its identity changes with projectId alone, so the effect below runs on mounting and when
  // another project is shown, not on each drawing. The same function serves as the frame's reload.
  const load = useCallback(() => {
    // Nothing awaits this promise, so a rejection has to be dealt with here.
    participationUnits.getProjecOrganizations(projectId).catch(dealSysError);
  }, [projectId]);
  useEffect(load, [load]);

  // The form gets a deep copy, so what is typed there does not alter the unit that the shared list
  // still shows.
  const edit = (unit: ParticipationUnit) =>
    navigation.navigate("CreateParticipationUnits", {
      type: "edit",
      participationUnits: deepClone(unit),
      projectId,
    });
  return (
    <>
      <LocalLoading
        {...participationUnits.frame(projectId)}
        reload={load}
        empty={units.length === 0}
        text="暂无参建单位"
      >
        <FlatList
          data={units}
          ListFooterComponent={Foot}
          keyExtractor={(unit) => unit.id ?? ""}
          renderItem={({ item, index }) => (
            <>
              {item.type !== units[index - 1]?.type && (
                <PanelTitle text={getListLabel(item.type, OrganizationTypeMap) ?? ""} />
              )}
              <UnitRow unit={item} onPress={isManager ? () => edit(item) : undefined} />
            </>
          )}
        />
      </LocalLoading>
      {isManager && (
        <AddBtn
          onPress={() =>
            navigation.navigate("CreateParticipationUnits", { type: "add", projectId })
          }
        />
      )}
    </>
  );
});

export default ParticipationUnits;

const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(50),
    justifyContent: "center",
    gap: getPixel(6),
    paddingVertical: getPixel(10),
  },
  scope: { fontSize: getPixel(13), color: colors.textSecond },
});
