import { OrganizationTypeMap, type ValueOf } from "@/components/maps";

/** The kinds of unit that records ask for. */
export const OrgTypeEnum = OrganizationTypeMap.filter(({ value }) => value !== "COU");

export type OrgType = Exclude<ValueOf<typeof OrganizationTypeMap>, "COU">;
