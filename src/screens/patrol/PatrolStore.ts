import { observableRef } from "mobx";
import type { FilterTab } from "@/components/filter";
import { optionsOf } from "@/components/filter/filterTabs";
import { pagedAnswer } from "@/components/list";
import { GetProjectInfo } from "@/components/record/PStoreGql";
import { isSameMinute } from "@/components/record/sendOnce";
import { AppError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { patrolQuery } from "./patrolFilter";
import {
  DangerousEngineerPatrolCommitGql,
  DangerousEngineerPatrolSaveGql,
  GetDangerousEngineerDetailGql,
  GetProjectPatrol,
  type PatrolRecord,
  type PatrolSheetForm,
  ProjectPatrolCreate,
  ProjectPatrolDelete,
  ProjectPatrolList,
  ProjectPatrolListSelect,
  SharePatrolGql,
} from "./patrolGql";
import { type RecentFace, recentFaces } from "./recentFace";

type DangerousPatrolForm = VariablesOf<typeof DangerousEngineerPatrolSaveGql>["form"];

type PatrolQuery = VariablesOf<typeof ProjectPatrolList>["patrolQuery"];
type Answer = ResultOf<typeof ProjectPatrolList>;

/** One row of the lists of patrols. */
export type PatrolSummary = ItemOf<NonNullable<Answer["unCommitPatrol"]>["items"]>;

/** A submitted sheet with what was checked, which names a dangerous work's patrol. */
export type CheckedPatrol = ItemOf<NonNullable<Answer["getProjectPatrolList"]>["items"]>;

type MemberId = string | null | undefined;

/** Only whoever patrolled may change or delete a sheet. */
export const mayChangePatrol = (patrolManId: MemberId, memberId: MemberId) =>
  Boolean(memberId) && memberId === patrolManId;

const NEWEST_FIRST = "id|desc,startDate|desc";

/** Reads and sends patrol sheets. */
export class PatrolStore extends BaseStore {
  patrolSelect: RecentFace[] = [];

  constructor() {
    super({ loading: false });
    this.track({ patrolSelect: observableRef });
  }

  /** Today's sheets of the project, and those that the user hasn't submitted yet. */
  getPatrolSheetsToday() {
    const { projectId, projectMemberId } = appStore.project;
    const query = {
      projectId,
      isTody: true,
      pageable: { size: 999, page: 0, order: NEWEST_FIRST },
    };
    return this.graphClient.queryWrap({
      query: ProjectPatrolList,
      variables: {
        patrolQuery: { ...query, isCommit: true },
        unCommitQuery: { ...query, isCommit: false, patrolManId: projectMemberId },
        needUnCommit: true,
      },
    });
  }

  /** What the list of all patrols can be narrowed to. */
  async getFilterChoices(projectId: string, isDangerous: boolean) {
    const { getProject, getDangerousEngineerTypes } = await this.graphClient.queryWrap({
      query: GetProjectInfo,
      variables: { id: projectId, isDangerous },
    });
    return {
      patrolManId: optionsOf(getProject?.members),
      unitEngineerId: optionsOf(getProject?.breakdownEngineers),
      dangerTypeId: optionsOf(getDangerousEngineerTypes?.items),
    };
  }

  /** A page of the submitted patrols that a filter lets through. */
  async getProjectPatrolList(
    page: number,
    projectId: string,
    { isDangerous, tabs }: { isDangerous: boolean; tabs: readonly FilterTab[] },
  ) {
    const query = {
      ...patrolQuery(tabs),
      projectId,
      isCommit: true,
      isDangerous: isDangerous || undefined,
      pageable: { size: 15, page, order: NEWEST_FIRST },
    };
    const answer = await this.graphClient.queryWrap({
      query: ProjectPatrolList,
      variables: { patrolQuery: query, needUnCommit: false },
    });
    return pagedAnswer(answer.getProjectPatrolList);
  }

  /** The work faces of the project's last patrols. */
  getPatrolSelect(projectId: string) {
    const patrolQuery = {
      projectId,
      isCommit: true,
      pageable: { page: 0, size: 10, order: NEWEST_FIRST },
    };
    return this.load({
      subject: projectId,
      fields: ["patrolSelect"],
      read: () =>
        this.graphClient.queryWrap({ query: ProjectPatrolListSelect, variables: { patrolQuery } }),
      show: ({ getProjectPatrolList }) => ({
        patrolSelect: recentFaces(getProjectPatrolList?.items ?? []),
      }),
    });
  }

  /** Reads them unless the store holds this project already. */
  async needPatrolSelect(projectId: string) {
    if (!this.isLoaded(projectId)) await this.getPatrolSelect(projectId);
  }

  /** The ids of one member's sheets that begin at a minute. */
  async findPatrolsAt(minute: string, query: PatrolQuery): Promise<string[]> {
    const day = minute.slice(0, 10);
    const pageable = { size: 50, page: 0, order: NEWEST_FIRST };
    const answer = await this.graphClient.queryWrap({
      query: ProjectPatrolList,
      variables: {
        patrolQuery: { ...query, startDate: day, endDate: day, pageable },
        needUnCommit: false,
      },
    });
    return itemsOf(answer.getProjectPatrolList?.items)
      .filter(({ startDate }) => isSameMinute(startDate, minute))
      .flatMap(({ id }) => id || []);
  }

  /** A stored sheet, or null once it has been deleted. */
  async findProjectPatrol(id: string): Promise<PatrolRecord | null> {
    const getProjectPatrol = await this.graphClient.ask(GetProjectPatrol, { id });
    return getProjectPatrol?.deleted ? null : getProjectPatrol;
  }

  async getProjectPatrol(id: string): Promise<PatrolRecord> {
    const sheet = await this.findProjectPatrol(id);
    if (!sheet) throw new AppError("该巡视已删除");
    return sheet;
  }

  /** The address of a page that shows the sheet to whoever has it. */
  sharePatrol(id: string) {
    return this.graphClient.ask(SharePatrolGql, { id });
  }

  /** Creates, changes or commits a sheet, as `id` and `isCommit` of the form say. */
  async projectPatrolCreate(form: PatrolSheetForm) {
    const answer = await this.graphClient.tell(ProjectPatrolCreate, { form });
    return answer?.id ?? "";
  }

  async dangerousEngineerPatrolSave(form: DangerousPatrolForm) {
    const answer = await this.graphClient.tell(DangerousEngineerPatrolSaveGql, { form });
    return answer?.id ?? "";
  }

  async dangerousEngineerPatrolCommit(form: DangerousPatrolForm) {
    const answer = await this.graphClient.tell(DangerousEngineerPatrolCommitGql, { form });
    return answer?.id ?? "";
  }

  deletPatrolSheet(id: string) {
    return this.graphClient.mutateWrap({ mutation: ProjectPatrolDelete, variables: { id } });
  }

  getDangerousEngineerDetail(id: string) {
    return this.graphClient.ask(GetDangerousEngineerDetailGql, { id });
  }
}

export default new PatrolStore();
