import type { TadaDocumentNode } from "gql.tada";
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf, type VariablesOf } from "@/core/data/graphql";
import { getDayTime } from "@/core/utils/dates";
import type { ProjectJournal } from "../kinds";
import { auditedGql, waitingGql } from "./auditGql";
import type { ListedJournal } from "./journalRow";
import { rangeGql } from "./rangeGql";

const ProjectGql = graphql(`
  query GetProjectInfo($projectId: String!) {
    getProject(id: $projectId) {
      id
      name
      myMember {
        id
        name
      }
    }
  }
`);

interface Page {
  page: { totalElements: number | null; pageSize: number | null } | null;
  items: readonly (ListedJournal | null)[] | null;
}

const ranges: Record<
  ProjectJournal,
  TadaDocumentNode<{ journals: Page | null }, VariablesOf<typeof rangeGql.day>>
> = rangeGql;

/** By which field each kind's newest journals come first. */
const orders: Record<ProjectJournal, string> = {
  day: "date",
  patrol: "date",
  security: "date",
  site: "commitTime",
  week: "commitTime",
  month: "createTime",
};

export interface DayRange {
  /** "yyyy-MM-dd". */
  start: string;
  end: string;
}

export const lastDays = (): DayRange => ({ start: getDayTime(-30), end: getDayTime(0) });

/** The journals of a project: those of some days, and those that a member approves. */
export class JournalListStore extends BaseStore {
  /**
   * The ranges chosen for the lists that keep theirs from one opening to the next; without an end
   * where that is today.
   */
  readonly keptRanges: Partial<Record<ProjectJournal, Partial<DayRange>>> = {};

  async getProjectInfo(projectId: string) {
    const variables = { projectId };
    return this.graphClient.ask(ProjectGql, variables);
  }

  async getJournals(kind: ProjectJournal, projectId: string, range: DayRange, page = 0) {
    return pagedAnswer<ListedJournal>(
      await this.graphClient.ask(ranges[kind], {
        projectId,
        startDate: range.start,
        endDate: range.end,
        pageable: { page, size: 10, order: `${orders[kind]}|desc` },
      }),
    );
  }

  /** An auditor's list comes whole; somebody who isn't in the project approves nothing there. */
  async getAuditJournals(
    kind: ProjectJournal,
    isDone: boolean,
    variables: VariablesOf<typeof waitingGql.day>,
  ) {
    if (!variables.auditMemberId) return { list: [] };
    const query = (isDone ? auditedGql : waitingGql)[kind];
    const answer = await this.graphClient.ask(query, variables);
    const list: ListedJournal[] = itemsOf(answer);
    return { list, total: list.length, size: list.length };
  }
}

export default new JournalListStore({ loading: false });
