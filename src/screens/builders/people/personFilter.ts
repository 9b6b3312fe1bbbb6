import type { FilterTab } from "@/components/filter";
import { chosenIn } from "@/components/filter/filterTabs";
import { itemsOf } from "@/core/data/graphql";

interface Organization {
  id: string | null;
  companyName: string | null;
}

export const builderTab: FilterTab = {
  name: "施工单位",
  key: "buildOrgId",
  type: "single",
  value: "",
};

/** The builders that a list can be narrowed to. */
export const buildersOf = (organizations?: readonly (Organization | null)[] | null) =>
  itemsOf(organizations).map(({ id, companyName }) => ({
    value: id ?? "",
    label: companyName ?? "",
  }));

const dutyTab: FilterTab = {
  name: "状态",
  key: "isDuty",
  type: "single",
  value: "",
  data: [
    { value: "true", label: "在岗" },
    { value: "false", label: "离岗" },
  ],
};

const positionTab: FilterTab = { name: "岗位", key: "positionStr", type: "single", value: "" };

export const workerFilters = [builderTab, dutyTab];
export const managerFilters = [builderTab, positionTab, dutyTab];

/** The filters as the back end is asked; all of them on site or not asks for neither. */
export function personQuery(tabs: readonly FilterTab[]) {
  const isDuty = chosenIn(tabs, "isDuty");
  return {
    buildOrgId: chosenIn(tabs, "buildOrgId"),
    ...(tabs.some(({ key }) => key === "positionStr") && {
      positionStr: chosenIn(tabs, "positionStr"),
    }),
    ...((isDuty === "true" || isDuty === "false") && { isDuty: isDuty === "true" }),
  };
}
