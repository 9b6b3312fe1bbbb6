import type { Choosable, PersonRowProps } from "@/components/contacts";
import type {
  Account,
  Department,
  Member,
  ProjectStaff,
  Staff,
} from "@/components/contacts/contactGql";
import type { Answer } from "@/core/navigation/useHandOver";

/**
 * What every picker shares: the caller passes what its form holds, and gets copies of what was
 * chosen. Then all levels close, unless `confirm` answers false.
 */
interface CompanyLimits {
  companyId?: string;
  /** Outside of these departments nobody is shown; an empty list is no limit. */
  manageDeptIds?: string[];
  /** People who can't be touched. */
  constStaffIds?: readonly string[];
  /** Departments that can't be opened. */
  disabledNextIds?: readonly string[];
  /** A chosen department can't be opened. */
  checkDisableNext?: boolean;
}

/** A chosen person may still be the caller's own record, of which only id and name are certain. */
type ChosenStaff = Partial<Staff> & Choosable;
type ChosenDepartment = Partial<Department> & Choosable;

export type CompanyContactParams = CompanyLimits &
  (
    | {
        type: "staff";
        staffValue?: readonly Choosable[] | null;
        confirm?(staffs: ChosenStaff[]): Answer;
      }
    | {
        type: "dept";
        deptValue?: readonly Choosable[] | null;
        confirm?(departments: ChosenDepartment[]): Answer;
      }
  );

export interface MixCompanyContactParams extends CompanyLimits {
  staffValue?: readonly Choosable[] | null;
  deptValue?: readonly Choosable[] | null;
  confirm?(staffs: ChosenStaff[], departments: ChosenDepartment[]): Answer;
}

export interface ProjectContactParams {
  projectId?: string;
  /** Narrows the members to those who may act in an application. */
  appCode?: string;
  memberValue?: readonly Choosable[] | null;
  constMemberIds?: readonly string[];
  confirm?(members: Member[]): Answer;
}

export interface ProjectStaffsParams {
  projectId?: string;
  companyId?: string;
  staffValue?: readonly Choosable[] | null;
  constStaffIds?: readonly string[];
  confirm?(staffs: ProjectStaff[]): Answer;
}

export interface ChosenTeam extends Choosable {
  teamId: string;
  name: string;
  avatar?: string;
}

export interface ContactParams {
  /** "all" offers the user's teams, too. */
  type: "user" | "all";
  userValue?: readonly Choosable[] | null;
  teamValue?: readonly ChosenTeam[] | null;
  constUserIds?: readonly string[];
  constImAccounts?: readonly string[];
  disabledNextIds?: readonly string[];
  confirm?(users: Account[], teams: ChosenTeam[]): Answer;
}

/** One kind of thing chosen, as the list of everything chosen shows it. */
export interface ChosenList {
  readonly title: string;
  readonly items: readonly Choosable[];
  toggle(item: Choosable): void;
  /** Entries that can't be taken out. */
  isLocked?(item: Choosable): boolean;
}

export interface ContactSelectedParams {
  choices: readonly ChosenList[];
  confirm: () => void;
}

export interface FoundPerson extends Omit<PersonRowProps, "mark"> {
  key: string;
  /** Read anew whenever the choice changes. */
  markOf?: () => PersonRowProps["mark"];
}
