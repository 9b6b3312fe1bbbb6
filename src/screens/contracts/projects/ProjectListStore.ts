/*
 * Carries the requests about a company's projects: listing, finding one that was sent, creating,
 * reading, editing and collecting tags. Its types are derived from the GraphQL documents, so a
 * changed query reaches the form and the rows as a type error. Creating and editing both refresh
 * the shared selection after the server has answered.
 */
import type { FilterTab } from "@/components/filter";
import { chosenIn, chosenPeriod } from "@/components/filter/filterTabs";
import { pagedAnswer } from "@/components/list";
import { alike } from "@/components/record/alike";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore from "@/core/session/AppStore";
import {
  EditProjectInfoGql,
  GetAllProjectTabs,
  GetProjectInfoGql,
  GetProjectListGql,
  ProjectCreateGql,
} from "./projectGql";

/**
 * Peels one company out of the list answer; each level may be null, hence the `NonNullable` steps.
 */
type Company = ItemOf<NonNullable<ResultOf<typeof GetProjectListGql>["getUser"]>["myCompanies"]>;
export type ListedProject = ItemOf<NonNullable<Company["projects"]>["items"]>;
export type StoredProject = NonNullable<ResultOf<typeof GetProjectInfoGql>["getProject"]>;
export type NewProject = VariablesOf<typeof ProjectCreateGql>["project"];
type ChangedProject = VariablesOf<typeof EditProjectInfoGql>["project"];

/**
 * Pages count from 0, so page 1 holds the 16th to the 30th project.
 */
const SIZE = 15;

/** What the list asks for; the newest projects come first. */
export const projectQuery = (page: number, text: string, tabs: readonly FilterTab[]) => ({
  name: text,
  deptId: chosenIn(tabs, "dept"),
  status: chosenIn(tabs, "status"),
  code: "",
  ...chosenPeriod(tabs),
  regionCode: chosenIn(tabs, "region"),
  pageable: { page, size: SIZE, order: "id|desc" },
});

/** The projects of a company, as the company itself looks after them. */
class ProjectListStore extends BaseStore {
  async getProjectList(page: number, text: string, tabs: readonly FilterTab[]) {
    const variables = {
      userId: appStore.userId,
      currnetCompanyId: appStore.companyId,
      projectQuery: projectQuery(page, text, tabs),
    };
    const answer = await this.graphClient.ask(GetProjectListGql, variables);
    // The query already names one company, so the first item is the one meant. Without it the list
    // gets null to work with.
    const [company] = itemsOf(answer?.myCompanies);
    return pagedAnswer(company?.projects ?? null);
  }

  async findSent(sent: NewProject) {
    // The newest projects come first, so one that was just created is looked for on page 0 only,
    // among those its name finds.
    const { list } = await this.getProjectList(0, sent.name ?? "", []);
    return alike(list, sent, ["name", "funType", "planStart"]);
  }

  async createProject(form: NewProject) {
    // The session's company is spread last and wins over a `companyId` in the form.
    const project = { ...form, companyId: appStore.companyId };
    await this.graphClient.mutateWrap({ mutation: ProjectCreateGql, variables: { project } });
    // Runs only if the mutation didn't throw.
    await CommonFetch.refreshSelection();
  }

  async getProjectInformation(projectId: string) {
    const variables = { projectId };
    return this.graphClient.find("项目", GetProjectInfoGql, variables);
  }

  /**
   * Adds no company, unlike a create: the id inside `project` says which one is changed.
   */
  async editProject(project: ChangedProject) {
    await this.graphClient.mutateWrap({ mutation: EditProjectInfoGql, variables: { project } });
    await CommonFetch.refreshSelection();
  }

  /** The tags that the company's projects carry already. */
  async getAllProjectTabs(companyId: string) {
    const variables = { companyId };
    return itemsOf(await this.graphClient.ask(GetAllProjectTabs, variables));
  }
}

export default new ProjectListStore({ loading: false });
