/** A project's library of danger sources: groups, dangers, what is checked of each, and by which rules. */

export interface Section {
  title: string;
  /** Markup. */
  content: string;
}

export interface Regulation {
  id: string;
  title: string;
  standard?: { name: string; code: string };
  allContents: Section[];
  content: string;
  textContent: string;
}

export interface CheckPoint {
  id: string;
  name: string;
  isOnSite: boolean;
  pics?: object[];
  referRegulations?: Regulation[];
}

export interface CheckItem {
  id: string;
  name: string;
  isEnsureProject: boolean;
  checkBasis?: { id: string; title: string; allContents: Section[] };
  checkPoints: CheckPoint[];
}

/** What projects and companies say of a danger alike. */
interface Danger {
  id: string;
  name: string;
  desc: string;
  accidents: string[];
  measures: string[];
  checkItems: CheckItem[];
}

export interface HiddenDangerRow extends Danger {
  projectId: string;
  groupId: string;
}

export interface DangerGroupRow {
  id: string;
  projectId: string;
  name: string;
}

interface CompanyDangerRow extends Danger {
  companyId: string;
  /** The kind of project that it is meant for. */
  projectType: string;
  /** The group that it joins in a project. */
  groupName: string;
}

declare module "../core/database" {
  interface Records {
    hiddenDangers: HiddenDangerRow;
    dangerGroups: DangerGroupRow;
    companyDangers: CompanyDangerRow;
  }
}

/** Check items with their points, which are asked as yes/no questions. */
export const checkItemsOf = (items: Record<string, string[]>, prefix: string): CheckItem[] =>
  Object.entries(items).map(([name, points], at) => ({
    id: `${prefix}-${at + 1}`,
    isEnsureProject: false,
    checkPoints: points.map((point, index) => ({
      id: `${prefix}-${at + 1}-${index + 1}`,
      name: point,
      isOnSite: true,
    })),
    name,
  }));
