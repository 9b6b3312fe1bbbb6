/*
 * Queries and mutations for the builders' managers, along with the types their screens share.
 * Lists and filter choices take the project from the session, while reading, changing and deleting
 * one person go by that person's id. The types are derived from the GraphQL documents, so a field
 * dropped from a query becomes a type error in the screens that use it.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  GetChiefChoicesGql,
  GetProjectBuildChiefGql,
  GetProjectBuildChiefListGql,
  ProjectQualityBuildChiefCreateGql,
  ProjectQualityBuildChiefDeleteGql,
  ProjectQualityBuildChiefModifyGql,
} from "./peopleGql";
import { buildersOf } from "./personFilter";

export type Chief = NonNullable<ResultOf<typeof GetProjectBuildChiefGql>["getProjectBuildChief"]>;
export type ChiefSummary = ItemOf<
  ResultOf<typeof GetProjectBuildChiefListGql>["getProjectBuildChiefList"]
>;
type ChiefForm = VariablesOf<typeof ProjectQualityBuildChiefCreateGql>["form"];
export type ChiefEditForm = VariablesOf<typeof ProjectQualityBuildChiefModifyGql>["form"];

/** The people who run a project's site for the builders. */
class BuildChiefStore extends BaseStore {
  /**
   * One request brings the options for both filters. The organisations asked for with orgType
   * "CON" go through buildersOf, and a position serves as its own value and label: "施工员" becomes {
   * value: "施工员", label: "施工员" }.
   */
  async getFilterChoices() {
    const { getProject, getProjectChiefPositionList } = await this.graphClient.queryWrap({
      query: GetChiefChoicesGql,
      variables: { projectId: appStore.projectId, orgType: "CON" },
    });
    return {
      buildOrgId: buildersOf(getProject?.organizations),
      positionStr: itemsOf(getProjectChiefPositionList).map((position) => ({
        value: position,
        label: position,
      })),
    };
  }

  async getProjectBuildChiefList(query: Partial<VariablesOf<typeof GetProjectBuildChiefListGql>>) {
    // The query is spread last, so a projectId in it replaces the session's. That holds even for
    // an explicit undefined, so leave the key out to keep the current project.
    const variables = { projectId: appStore.projectId, ...query };
    return itemsOf(await this.graphClient.ask(GetProjectBuildChiefListGql, variables));
  }

  getProjectBuildChief(id: string) {
    return this.graphClient.ask(GetProjectBuildChiefGql, { id });
  }

  /**
   * The form must already carry the project, since none is added here.
   */
  projectQualityBuildChiefCreate(form: ChiefForm) {
    return this.graphClient.mutateWrap({
      mutation: ProjectQualityBuildChiefCreateGql,
      variables: { form },
    });
  }

  /**
   * The person to change is named by the id inside the form.
   */
  projectQualityBuildChiefModify(form: ChiefEditForm) {
    return this.graphClient.mutateWrap({
      mutation: ProjectQualityBuildChiefModifyGql,
      variables: { form },
    });
  }

  projectQualityBuildChiefDelete(id: string) {
    return this.graphClient.mutateWrap({
      mutation: ProjectQualityBuildChiefDeleteGql,
      variables: { id },
    });
  }
}

export default new BuildChiefStore({ loading: false });
