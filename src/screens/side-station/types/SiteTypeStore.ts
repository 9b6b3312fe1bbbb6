/*
 * Turns the requests about site types and settings into plain methods and keeps no state of its
 * own. Reads go through `ask`, with lists unwrapped by `itemsOf`, and writes through `mutateWrap`.
 * Both the library and saving need the project's `funType`, so each asks for it first and then
 * sends its own request. These methods reach it through `this` and must be called on the store,
 * not detached from it.
 */
import { AppError } from "@/core/config/ErrorCode";
import graphClient from "@/core/data/GraphqlClient";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import {
  CreateTypeGql,
  DeleteTypeGql,
  GetFunTypeGql,
  GetLibraryGql,
  GetSiteSettingGql,
  GetStartTypesGql,
  GetTypeGql,
  GetTypeListGql,
  GetUnitEngineersGql,
  ImportTypesGql,
  ModifyTypeGql,
  SubmitSettingGql,
} from "./siteTypeGql";

/** What is asked of every record of a type. */
export interface SpotCheck {
  name: string;
  desc: string;
}

interface SiteType {
  id?: string;
  name: string;
  checkPoints: SpotCheck[];
  projectId: string;
}

/** The kinds of work that a project has watched, the system's library of them, and the rules. */
const siteTypeStore = {
  /** The types that records start from; of one unit project alone, when it is given. */
  async getStartTypes(projectId: string, unitId?: string) {
    return itemsOf(
      await graphClient.ask(GetStartTypesGql, {
        projectId,
        categoryIds: unitId ? [unitId] : [],
      }),
    );
  },

  async getProjectUnitEngineers(projectId: string) {
    return itemsOf(await graphClient.ask(GetUnitEngineersGql, { projectId }));
  },

  async getTypes(projectId: string) {
    return itemsOf(await graphClient.ask(GetTypeListGql, { projectId }));
  },

  async getType(id: string) {
    const answer = await graphClient.ask(GetTypeGql, { id });
    // Callers get a type or an error, never null.
    if (!answer) throw new AppError("该类型已删除");
    return answer;
  },

  async funTypeOf(projectId: string) {
    const answer = await graphClient.ask(GetFunTypeGql, { id: projectId });
    // Undefined when the project isn't found, and then passed on as `projectType` like that.
    return answer?.funType;
  },

  /** What the system knows for projects of this kind. */
  async getLibrary(projectId: string) {
    const projectType = await this.funTypeOf(projectId);
    return itemsOf(await graphClient.ask(GetLibraryGql, { projectId, projectType }));
  },

  // The ids travel as one string, so ["a", "b"] is sent as "a|b" and an id mustn't contain the
  // bar. The import screen doesn't call this with an empty list.
  importTypes(projectId: string, ids: readonly string[]) {
    return graphClient.mutateWrap({
      mutation: ImportTypesGql,
      variables: { projectId, ids: ids.join("|") },
    });
  },

  // `id` is split off so that a create request doesn't carry it; a change puts it back. An empty
  // id counts as none and creates.
  async saveType({ id, ...type }: SiteType) {
    const siteType = { ...type, projectType: await this.funTypeOf(type.projectId) };
    return id
      ? graphClient.mutateWrap({
          mutation: ModifyTypeGql,
          variables: { siteType: { ...siteType, id } },
        })
      : graphClient.mutateWrap({ mutation: CreateTypeGql, variables: { siteType } });
  },

  deletSiteType(id: string) {
    return graphClient.mutateWrap({ mutation: DeleteTypeGql, variables: { id } });
  },

  async getSiteSetting(id: string) {
    const answer = await graphClient.ask(GetSiteSettingGql, { id });
    return answer?.projectConfig;
  },

  // The parameter's type is taken from the mutation, so it follows the document when that changes.
  submiSiteSetting(config: VariablesOf<typeof SubmitSettingGql>["config"]) {
    return graphClient.mutateWrap({ mutation: SubmitSettingGql, variables: { config } });
  },
};

export default siteTypeStore;
