/*
 * Shows one level of a company's departments and staff and opens a further screen for each
 * department below it. CompanyLevel does the loading and listing, while this screen supplies the
 * navigation.
 */
import type { Staff } from "@/components/contacts/contactGql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { CompanyLevel, ROOT_CRUMB } from "./pickers/CompanyLevel";

/** A company's people by departments, to look at. */
export default function CompanyContact({ navigation, params }: ScreenProps<"CompanyContact">) {
  // The first screen gets no crumbs and starts at the root. Each push appends one name, so two
  // levels down the trail holds three entries.
  const { companyId, deptId, manageDeptIds, crumbs = [ROOT_CRUMB] } = params;
  const open = (user: Staff) => navigation.navigate("ContactDetail", { user, pageType: "company" });
  return (
    <CompanyLevel
      companyId={companyId}
      deptId={deptId}
      manageDeptIds={manageDeptIds}
      crumbs={crumbs}
      onLoaded={(title) => navigation.setParams({ title })}
      pressStaff={open}
      openDepartment={({ id, name }) =>
        navigation.push("CompanyContact", {
          ...params,
          deptId: id ?? "",
          crumbs: [...crumbs, name ?? ""],
        })
      }
    />
  );
}
