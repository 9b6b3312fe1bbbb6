/*
 * Offers the sections and units that a journal can be written for, finds journals that already
 * cover the same period and part, and has the back end write a new one. Day, tour and safety
 * journals share one input form, so their mutations sit in a table; week and month journals have
 * forms of their own. Each mutation answers under the alias journal, which lets create read them
 * all alike.
 */
import { optionsOf } from "@/components/filter/filterTabs";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql } from "@/core/data/graphql";
import { formatDate } from "@/core/utils/dates";
import type { ProjectJournal } from "../kinds";
import journalListStore from "../lists/JournalListStore";
import { type ListedJournal, scopeOf } from "../lists/journalRow";

/**
 * The alias gives sections the same id and name as units, so optionsOf can take both.
 */
const SectionsGql = graphql(`
  query getConContractSectionList($query: ConContractSectionQuery) {
    getConContractSectionList(ConContractSectionQuery: $query) {
      id
      name: sectionName
    }
  }
`);

const UnitsGql = graphql(`
  query getProjectBreakdownEngineers($projectId: String!) {
    getProjectBreakdownEngineers(projectId: $projectId, parentId: "0") {
      id
      name
    }
  }
`);

/** Each writes one journal of its kind. */
const createGql = {
  dayLog: graphql(`
    mutation projectSupervisorDayLogCreate($form: DayLogForm!) {
      journal: projectSupervisorDayLogCreate(form: $form) {
        id
        date
      }
    }
  `),
  tourLog: graphql(`
    mutation projectSupervisorPatrolLogCreate($form: DayLogForm!) {
      journal: projectSupervisorPatrolLogCreate(form: $form) {
        id
        date
      }
    }
  `),
  safeLog: graphql(`
    mutation projectSupervisorSecurityLogCreate($form: DayLogForm!) {
      journal: projectSupervisorSecurityLogCreate(form: $form) {
        id
        date
      }
    }
  `),
};

const WeekGql = graphql(`
  mutation projectSuperviseWeekLogCreate($form: WeekLogForm!) {
    journal: projectSuperviseWeekLogCreate(form: $form) {
      id
      month
      week
    }
  }
`);

const MonthGql = graphql(`
  mutation projectSuperviseMonthLogCreate($form: MonthLogForm!) {
    journal: projectSuperviseMonthLogCreate(form: $form) {
      id
      month
    }
  }
`);

/**
 * The keys of createGql are part of this type, so a mutation added there also demands an entry in
 * kinds.
 */
type CreatedType = keyof typeof createGql | "weekLog" | "monthLog";

export interface JournalScope {
  logRuleType: "Project" | "Section" | "Unit";
  /** "" unless the rule asks for one. */
  conContractSectionId: string;
  unitEngineerId: string;
}

/** The journal that each creates. */
const kinds: Record<CreatedType, ProjectJournal> = {
  dayLog: "day",
  tourLog: "patrol",
  safeLog: "security",
  weekLog: "week",
  monthLog: "month",
};

interface JournalPeriod {
  /**
   * Null for week and month journals, which go by the month.
   */
  date: string | null;
  /** "yyyy-MM". */
  month: string;
  /**
   * Counts for "weekLog" only; findAlike and create pass over it for other types.
   */
  week: number | null;
}

/** A journal as the lists will show it. */
export type WantedJournal = JournalPeriod & Omit<ListedJournal, keyof JournalPeriod>;

/** Has the back end write a journal at once. */
export class JournalCreateStore extends BaseStore {
  async getConContractSectionList(projectId: string) {
    const variables = { query: { projectId } };
    return optionsOf(await this.graphClient.ask(SectionsGql, variables));
  }

  async getProjectBreakdownEngineers(projectId: string) {
    return optionsOf(await this.graphClient.ask(UnitsGql, { projectId }));
  }

  /** The journals that tell of the same days and the same part of the project. */
  async findAlike(type: CreatedType, projectId: string, wanted: WantedJournal) {
    const { date, month, week } = wanted;
    // The month counts from 1 here but from 0 in Date, so it already points at the next month,
    // whose day 0 is the last day of the wanted one. "2024-02" gives new Date(2024, 2, 0), which
    // is 29 February.
    const [year = 0, number = 0] = month.split("-").map(Number);
    // A single day is a range with equal ends. A week is searched for in its whole month and told
    // apart by its number below.
    const range = date
      ? { start: date, end: date }
      : { start: `${month}-01`, end: formatDate(new Date(year, number, 0), "yyyy-MM-dd") };
    const { list } = await journalListStore.getJournals(kinds[type], projectId, range);
    // The rule is compared as well as the scope, and the week only where the type has one.
    return list.filter(
      (journal) =>
        journal.logRuleType === wanted.logRuleType &&
        scopeOf(journal) === scopeOf(wanted) &&
        (type !== "weekLog" || journal.week === week),
    );
  }

  async create(type: CreatedType, projectId: string, scope: JournalScope, period: JournalPeriod) {
    const { date, month, week } = period;
    // The scope goes along whole, with "" for an id that the rule doesn't use.
    const about = { projectId, ...scope };
    // Each form is given only its own period fields, since GraphQL refuses input fields that a
    // type doesn't define.
    if (type === "weekLog") {
      const variables = { form: { ...about, month, week } };
      return (await this.graphClient.mutateWrap({ mutation: WeekGql, variables })).journal;
    }
    if (type === "monthLog") {
      const variables = { form: { ...about, month } };
      return (await this.graphClient.mutateWrap({ mutation: MonthGql, variables })).journal;
    }
    // Both report types have returned by now, so the type left is a key of createGql. The date may
    // be null by its type; CreateJournal asks for one before it gets here.
    const variables = { form: { ...about, date } };
    return (await this.graphClient.mutateWrap({ mutation: createGql[type], variables })).journal;
  }
}

export default new JournalCreateStore({ loading: false });
