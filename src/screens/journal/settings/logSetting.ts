/*
 * Turns a stored log configuration into a flat shape that a form can edit, and back into the
 * record that a save sends. readSetting splits the nested logMember into one project claimer and
 * one row per section, and settingForm puts back just the half that the chosen rule needs. Both
 * are pure functions, so the edited LogSetting is the only state between them. The lists of types,
 * rules and states supply the labels for the same values.
 */
import { itemsOf } from "@/core/data/graphql";
import type { EnumEntry } from "@/core/utils/lists";
import type { LogConfig, LogConfigForm } from "./ProjectLogConfigStore";

export const logTypeNames: Record<string, string> = {
  Day: "监理日志",
  Week: "监理周报",
  Month: "监理月报",
  Patrol: "巡视日志",
  Person: "个人日志",
  Security: "安全日志",
};

export const signedTypes = ["Day", "Patrol", "Security"];

/**
 * The literal types kept by "as const" let the values serve as a closed set instead of plain
 * strings.
 */
export const rules = [
  { value: "Project", label: "按项目" },
  { value: "Section", label: "按标段" },
  { value: "Unit", label: "按单位工程" },
] as const;

/**
 * The values match those of partStates one by one, so a stored statusList stays valid when the
 * rule changes and only the wording differs.
 */
const projectStates = [
  { value: "NoStart", label: "准备中" },
  { value: "Build", label: "施工中" },
  { value: "Stopped", label: "已停工" },
  { value: "Accepted", label: "已验收" },
];

const partStates = [
  { value: "NoStart", label: "未开工" },
  { value: "Build", label: "施工中" },
  { value: "Stopped", label: "已停工" },
  { value: "Accepted", label: "已竣工" },
];

/** A project is called finished by another word than its parts. */
export const statesOf = (rule?: string | null): EnumEntry<string>[] =>
  rule === "Project" ? projectStates : partStates;

export interface Person {
  id: string | null;
  name: string | null;
}

interface SectionClaimer {
  sectionId: string;
  name: string;
  claimer: Person | null;
}

/** One kind's settings while they are edited. */
export interface LogSetting extends Omit<LogConfig, "logMember" | "auditPersons"> {
  /** Claims the journals of a whole project. */
  claimer: Person | null;
  /** Claim those of its contract sections. */
  sectionClaimers: SectionClaimer[];
  auditors: Person[];
}

interface Section {
  id: string | null;
  sectionName: string | null;
}

/**
 * The rows follow the given sections, not the stored claimers: a section without a stored claimer
 * gets null, and a claimer whose section isn't in the list is dropped. With sections a and b and a
 * claimer for a alone, the result is two rows, the second with a null claimer.
 */
export function readSetting(config: LogConfig, sections: readonly Section[]): LogSetting {
  const { logMember, auditPersons, ...fields } = config;
  const chosen = itemsOf(logMember?.sectionMembers);
  return {
    ...fields,
    claimer: logMember?.memberId
      ? { id: logMember.memberId, name: logMember.member?.name ?? "" }
      : null,
    sectionClaimers: sections.map(({ id, sectionName }) => ({
      sectionId: id ?? "",
      name: sectionName ?? "",
      claimer: chosen.find(({ sectionId }) => sectionId === id)?.member ?? null,
    })),
    auditors: itemsOf(auditPersons),
  };
}

/** The whole record, as a save sends it; personal logs have neither auditors nor a rule. */
export function settingForm(setting: LogSetting): LogConfigForm {
  // isAssignAuditor is taken out by name so that the spread of the remaining fields can't carry it
  // into a personal log.
  const { claimer, sectionClaimers, auditors, isAssignAuditor, ...fields } = setting;
  if (fields.logType === "Person") return { ...fields, logMember: ownerOf(claimer) };
  // Claimers of the other kind stay in the setting but aren't sent, so switching the rule back
  // before saving finds them again.
  const logMember =
    fields.logRule === "Project"
      ? ownerOf(claimer)
      : {
          sectionMembers: sectionClaimers.map(({ sectionId, claimer: member }) => ({
            sectionId,
            ...ownerOf(member),
          })),
        };
  return { ...fields, isAssignAuditor, logMember, auditorIds: auditors.map(({ id }) => id) };
}

/**
 * Gives an object to spread: nobody adds no key at all, rather than a memberId of null.
 */
const ownerOf = (person: Person | null) => (person ? { memberId: person.id } : {});

export interface Member extends Person {
  dutyFlag: boolean | null;
}

/** What the rows of the form share. */
export interface SettingRowsProps {
  setting: LogSetting;
  change: (fields: Partial<LogSetting>) => void;
  members: readonly Member[];
}
