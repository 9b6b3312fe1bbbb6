import type { Choosable } from "@/components/contacts";
import type { Whole } from "./AllRow";
import type { CompanyPicking, ContactPicking, ProjectPicking } from "./Picking";
import type { FoundPerson } from "./pickerParams";

/** What a company picker gives its own deeper levels. */
export interface CompanyLevelParams {
  level?: {
    picking: CompanyPicking;
    deptId: string;
    /** The names of the levels above and of this one. */
    crumbs: readonly string[];
  };
}

/** What a picker among everybody gives its own deeper levels. */
export interface ContactPlaceParams {
  place?: { picking: ContactPicking } & (
    | { kind: "company"; companyId: string; deptId: string; crumbs: readonly string[] }
    | { kind: "project"; projectId: string }
    | { kind: "teams" }
  );
}

export interface SearchContactParams {
  /** Answers in sections; one without a title stands by itself. */
  search(name: string): Promise<{ title?: string; people: FoundPerson[]; all?: Whole }[]>;
  /** For pickers of several: the bar below, and the list behind it. */
  picking?: Pick<ProjectPicking<Choosable>, "choices" | "summary" | "confirm">;
}
