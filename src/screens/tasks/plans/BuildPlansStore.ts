/*
 * Reads and writes the build plans over GraphQL and keeps the list's last filter. The list goes
 * through getProjectBuildPlans, which stores the filter before asking; findSent uses the same
 * private reader without touching it. The types here are derived from the queries, so a field has
 * to be selected in the query before a screen can use it.
 */
import { observableRef } from "mobx";
import { pagedAnswer } from "@/components/list/pagedList";
import { alike } from "@/components/record/alike";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import {
  GetProjectBuildPlan,
  GetProjectBuildPlans,
  GetProjectOrganizationsForPlansGql,
  ProjectBuildPlanCreate,
  ProjectBuildPlanDelete,
  ProjectBuildPlanModify,
} from "./planGql";

type PlanPage = NonNullable<ResultOf<typeof GetProjectBuildPlans>["getProjectBuildPlans"]>;
export type PlanSummary = ItemOf<PlanPage["items"]>;
export type BuildPlan = NonNullable<ResultOf<typeof GetProjectBuildPlan>["getProjectBuildPlan"]>;
/**
 * A work as it is read, with status and objective, unlike PlanTask, which holds just what the form
 * edits.
 */
export type BuildTask = ItemOf<ItemOf<BuildPlan["unitTaskList"]>["itemList"]>;
export type PlanInput = VariablesOf<typeof ProjectBuildPlanCreate>["form"];
type PlanEditInput = VariablesOf<typeof ProjectBuildPlanModify>["form"];

interface PlanFilter {
  projectId: string;
  type: string;
  buildOrgId: string;
}

/**
 * Also bounds findSent, which looks through one page of this size.
 */
const PAGE_SIZE = 10;

/** What the builders of a project set out to do. */
export class BuildPlansStore extends BaseStore {
  /** The last list's, for the next visit. */
  filter: PlanFilter | null = null;

  constructor() {
    super({ loading: false });
    // The filter is replaced as a whole and not changed field by field, as tracking by reference
    // needs.
    this.track({ filter: observableRef });
  }

  async getProjecOrganizations(projectId: string) {
    const answer = await this.graphClient.ask(GetProjectOrganizationsForPlansGql, { projectId });
    return itemsOf(answer?.organizations)
      .filter(({ type }) => type === "CON")
      .map(({ id, companyName }) => ({ value: id ?? "", label: companyName ?? "" }));
  }

  getProjectBuildPlans(page: number, filter: PlanFilter) {
    // Set before the request, so the choice is kept even when the reading fails.
    this.setState({ filter });
    return this.readPlans(page, filter);
  }

  /** A builder's plans for the period of a new one. */
  async findSent(sent: PlanInput) {
    // The input's fields may be absent, while the filter takes plain strings.
    const { projectId, type, buildOrgId } = sent;
    const whose = { projectId: projectId ?? "", type: type ?? "", buildOrgId: buildOrgId ?? "" };
    // Ordered by id descending, not by start date, and read from the first page: a plan for an
    // early period would otherwise stand behind later ones and could be missed.
    const { list } = await this.readPlans(0, whose, "id");
    // Project, type and builder are already matched by the query, so the two dates are what
    // remains to tell the period.
    return alike(list, sent, ["startDate", "endDate"]);
  }

  private async readPlans(page: number, filter: PlanFilter, order = "startDate") {
    // The order is a field and a direction in one text, such as "startDate|desc".
    const pageable = { page, size: PAGE_SIZE, order: `${order}|desc` };
    return pagedAnswer(
      await this.graphClient.ask(GetProjectBuildPlans, {
        query: { ...filter, startDate: "", endDate: "", pageable },
      }),
    );
  }

  getProjectBuildPlan(id: string) {
    return this.graphClient.ask(GetProjectBuildPlan, { id });
  }

  projectBuildPlanCreate(form: PlanInput) {
    return this.graphClient.mutateWrap({ mutation: ProjectBuildPlanCreate, variables: { form } });
  }
  /**
   * The plan's id travels inside the form here, while deletion takes it as a variable of its own.
   */
  projectBuildPlanModify(form: PlanEditInput) {
    return this.graphClient.mutateWrap({ mutation: ProjectBuildPlanModify, variables: { form } });
  }
  projectBuildPlanDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: ProjectBuildPlanDelete, variables: { id } });
  }
}

/**
 * One instance shared by the screens, which is how the filter outlives the list that set it.
 */
export default new BuildPlansStore();
