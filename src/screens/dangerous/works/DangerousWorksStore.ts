import { alike } from "@/components/record/alike";
import pStore from "@/components/record/PStore";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import type { ProjectScope } from "@/core/session/scope";
import {
  CreateWorkGql,
  DeleteWorkGql,
  EditWorkGql,
  GetCabinetGql,
  GetFormChoicesGql,
  GetListedWorksGql,
  GetOverviewGql,
  GetPickedWorksGql,
  GetWorkGql,
} from "./worksGql";

/** A dangerous work with what is to be checked of it. */
export type PickedWork = ItemOf<ResultOf<typeof GetPickedWorksGql>["getDangerousEngineers"]>;
export type ListedWork = ItemOf<ResultOf<typeof GetListedWorksGql>["getDangerousEngineers"]>;
export type Work = NonNullable<ResultOf<typeof GetWorkGql>["getDangerousEngineer"]>;
export type Overview = NonNullable<
  ResultOf<typeof GetOverviewGql>["getDangerousEngineersOverview"]
>;
export type WorkInput = Omit<VariablesOf<typeof EditWorkGql>["form"], "id">;

/** The register is kept by those who manage the application in its project. */
export const mayChangeWorks = ({ getAuth }: Pick<ProjectScope, "getAuth">) => getAuth("P_2900");

/** Forms keep the works that they choose from. */
function renewChoices(projectId: string) {
  if (!pStore.isLoaded(projectId, "dangerousEngineers")) return;
  pStore.getDangerousEngineersHiddenDanger(projectId).catch(() => {});
}

/** The dangerous works of a project. */
class DangerousWorksStore extends BaseStore {
  /** With `isDangerousPatrol`, each work brings its latest patrol along. */
  async getPickedWorks(projectId: string, isDangerousPatrol: boolean) {
    const variables = { projectId, isDangerousPatrol };
    return itemsOf(await this.graphClient.ask(GetPickedWorksGql, variables));
  }

  async getDangerousEngineersOverview(projectId: string) {
    const variables = { projectId };
    return this.graphClient.ask(GetOverviewGql, variables);
  }

  async getDangerousEngineers(projectId: string) {
    const variables = { projectId };
    return itemsOf(await this.graphClient.ask(GetListedWorksGql, variables));
  }

  /** The folder under which the files of the dangerous works hang. */
  async getDangerousEngineerBoxRootDir(projectId: string) {
    const variables = { projectId };
    const answer = await this.graphClient.ask(GetCabinetGql, variables);
    return answer?.id ?? "";
  }

  getDangerousEngineer(id: string) {
    return this.graphClient.ask(GetWorkGql, { id });
  }

  /** The unit projects and the kinds of dangerous work that a project has. */
  async getFormChoices(projectId: string) {
    const variables = { projectId };
    const answer = await this.graphClient.queryWrap({ query: GetFormChoicesGql, variables });
    return {
      units: itemsOf(answer.getProject?.breakdownEngineers),
      types: itemsOf(answer.getDangerousEngineerTypes?.items),
    };
  }

  /** The works of the same kind at the same place as a new one. */
  async findSent(projectId: string, sent: WorkInput) {
    const works = await this.getDangerousEngineers(projectId);
    return alike(works, sent, ["location"]).filter(({ dangerousEngineerType: type }) =>
      sent.dangerTypeId ? type?.id === sent.dangerTypeId : type?.name === sent.hiddenDangerName,
    );
  }

  /** Changes the work of that id, or adds one to the project. */
  async saveWork(work: WorkInput, projectId: string, id?: string) {
    const answer = await (id
      ? this.graphClient.mutateWrap({
          mutation: EditWorkGql,
          variables: { form: { ...work, id } },
        })
      : this.graphClient.mutateWrap({
          mutation: CreateWorkGql,
          variables: { form: { ...work, projectId } },
        }));
    renewChoices(projectId);
    return answer;
  }

  deleteDangerousEngineer(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteWorkGql, variables: { id } });
  }
}

export default new DangerousWorksStore();
