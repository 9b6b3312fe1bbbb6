import { useEffect } from "react";
import { useNavigation } from "@/core/navigation/context";
import { showToast } from "@/platform/toast";
import pStore, { type OrgOption } from "./PStore";
import type { Place } from "./place";

/** Works on what is there by then: pickers come back late. */
export type ChangePlace = (change: (place: Place) => Partial<Place>) => void;

/** What a record's place is chosen from: the project's breakdown and its builders. */
export function usePlacePickers(place: Place, change: ChangePlace, projectId: string) {
  const navigation = useNavigation();
  useEffect(() => {
    pStore.needProjectInfo(projectId).catch(() => {});
  }, [projectId]);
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

    async chooseBuilder() {
      if (!(await pStore.hasBuilders(projectId))) return;
      if (pStore.orgOptions.length === 0) {
        showToast("请添加施工单位");
        return;
      }
      navigation.navigate("CommonPage", {
        title: "施工单位",
        type: "selectSingleType",
        value: place.buildOrgId,
        datasource: pStore.orgOptions,
        onPress: ({ value, label }: OrgOption) =>
          take({ buildOrgId: value }, { buildOrgName: label }),
      });
    },
  };
}
