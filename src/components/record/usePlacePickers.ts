/*
 * Opens the screens on which a record's place is chosen and passes each choice on as a change of
 * fields. The hook asks for the project's data ahead of time, while `offerBuilders` waits for the
 * builders before it opens their list.
 */
import { useEffect } from "react";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import pStore, { type OrgOption } from "./PStore";
import type { Place } from "./place";

/** Works on what is there by then: pickers come back late. */
export type ChangePlace = (change: (place: Place) => Partial<Place>) => void;

/** Offers a project's builders, once they are known. */
export async function offerBuilders(
  navigation: Navigation,
  projectId: string,
  value: string | null | undefined,
  onPress: (builder: OrgOption) => void,
) {
  // Nothing opens and nothing is said when this resolves with false.
  if (!(await pStore.hasBuilders(projectId))) return;
  if (pStore.orgOptions.length === 0) {
    showToast("请添加施工单位");
    return;
  }
  navigation.navigate("CommonPage", {
    title: "施工单位",
    type: "selectSingleType",
    value,
    datasource: pStore.orgOptions,
    onPress,
  });
}

/** What a record's place is chosen from: the project's breakdown and its builders. */
export function usePlacePickers(place: Place, change: ChangePlace, projectId: string) {
  const navigation = useNavigation();
  useEffect(() => {
    // A failure is swallowed here, so it neither disturbs the page nor goes unhandled.
    pStore.needProjectInfo(projectId).catch(() => {});
  }, [projectId]);
  // The names are merged with those there when the choice arrives, so a builder chosen late
  // doesn't wipe out the unit's name.
  const take = (fields: Partial<Place>, names: Partial<Place["backupName"]>) =>
    change(({ backupName }) => ({ ...fields, backupName: { ...backupName, ...names } }));

  return {
    chooseUnit: () =>
      navigation.navigate("ChooseBreakdownEngineer", {
        projectId,
        value: place.unitEngineerId,
        onPress: ({ id, name }) => take({ unitEngineerId: id }, { unitEngineerName: name }),
      }),

    chooseNode(title: string) {
      // The breakdown is opened by the unit's id, so a unit has to be chosen first.
      if (!place.unitEngineerId) {
        showToast("请先选择单位工程");
        return;
      }
      navigation.navigate("SelectBreakdown", {
        title,
        id: place.unitEngineerId,
        projectId,
        value: place.operation,
        cb: (operation) => change(() => ({ operation })),
      });
    },

    chooseBuilder: () =>
      offerBuilders(navigation, projectId, place.buildOrgId, ({ value, label }) =>
        take({ buildOrgId: value }, { buildOrgName: label }),
      ),
  };
}
