/*
 * Provides three picker screens for one company, all built on a shared component that connects a
 * picking to the level being shown. The first screen creates the picking; opening a department
 * pushes the same route again with that picking in its params, so all depths work on one choice.
 * The screens differ in their route, their title and whether a single entry is chosen.
 */
import { useState } from "react";
import { useTitle } from "@/components/chrome";
import type { Department } from "@/components/contacts/contactGql";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { CompanyLevel, ROOT_CRUMB } from "./CompanyLevel";
import type { CompanyLevelParams } from "./levelParams";
import { CompanyPicking } from "./Picking";
import type { CompanyContactParams, MixCompanyContactParams } from "./pickerParams";

interface Props {
  params: (CompanyContactParams | MixCompanyContactParams) & CompanyLevelParams;
  isSingle?: boolean;
  /** Opens the same picker one level down. */
  push: (level: CompanyLevelParams["level"]) => void;
}

function CompanyPicker({ params, isSingle, push }: Props) {
  const { level, companyId, manageDeptIds, disabledNextIds } = params;
  const handOver = useHandOver(useNavigation());
  // The initializer runs once per screen, so a redraw can't replace the picking and lose the
  // choice. A deeper level takes over the one it was given.
  const [picking] = useState(
    () => level?.picking ?? new CompanyPicking(params, handOver, isSingle),
  );
  const crumbs = level?.crumbs ?? [ROOT_CRUMB];
  // Builds a new trail instead of extending the old one, since the screen underneath still shows
  // its own: 首页 becomes 首页, 研发 after opening 研发.
  const openDepartment = ({ id, name }: Department) =>
    push({ picking, deptId: id ?? "", crumbs: [...crumbs, name ?? ""] });
  return (
    <CompanyLevel
      companyId={companyId}
      deptId={level?.deptId}
      manageDeptIds={manageDeptIds}
      disabledNextIds={disabledNextIds}
      crumbs={crumbs}
      picking={picking}
      openDepartment={openDepartment}
    />
  );
}

/**
 * Needs a type, which the mixed picker's params don't carry; that screen sets no title here.
 */
const titleOf = ({ type }: CompanyContactParams) => (type === "staff" ? "选择成员" : "选择部门");

/** Chooses one person or one department of a company. */
export function RadioCompanyContact({ navigation, params }: ScreenProps<"RadioCompanyContact">) {
  useTitle(titleOf(params));
  return (
    <CompanyPicker
      params={params}
      isSingle
      push={(level) => navigation.push("RadioCompanyContact", { ...params, level })}
    />
  );
}

/** Chooses several people or several departments. */
export function MulCompanyContact({ navigation, params }: ScreenProps<"MulCompanyContact">) {
  useTitle(titleOf(params));
  return (
    <CompanyPicker
      params={params}
      push={(level) => navigation.push("MulCompanyContact", { ...params, level })}
    />
  );
}

/** Chooses people and departments together. */
export const MixCompanyContact = ({ navigation, params }: ScreenProps<"MixCompanyContact">) => (
  <CompanyPicker
    params={params}
    push={(level) => navigation.push("MixCompanyContact", { ...params, level })}
  />
);
