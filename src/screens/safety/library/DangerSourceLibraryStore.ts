import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import {
  CreateDangerGql,
  CreateGroupGql,
  CreateItemGql,
  CreatePointGql,
  DeleteDangerGql,
  DeleteGroupGql,
  DeleteItemGql,
  DeletePointGql,
  EditDangerGql,
  EditItemGql,
  EditPointGql,
  GetCompanyHiddenDangers,
  GetHiddenDangerCheckBasisGql,
  GetHiddenDangerCheckItemGql,
  GetHiddenDangerCheckPointsGql,
  GetHiddenDangerGql,
  GetHiddenDangerGroupsGql,
  GetHiddenDangerGroupsLightGql,
  GetHiddenDangerInfoGql,
  GetProject,
  ImportDangersGql,
  RenameGroupGql,
} from "./libraryGql";

/** More than a company has ever written down. */
const ALL = 9999;

/** A project's library: groups of danger sources, their check items and check points. It keeps nothing. */
class DangerSourceLibraryStore extends BaseStore {
  async getHiddenDangerGroups(projectId: string) {
    const variables = { projectId };
    return itemsOf(await this.graphClient.ask(GetHiddenDangerGroupsGql, variables));
  }

  /** The groups without what is in them. */
  async getHiddenDangerGroupsLight(projectId: string) {
    return itemsOf(await this.graphClient.ask(GetHiddenDangerGroupsLightGql, { projectId }));
  }

  hiddenDangerGroupCreate(projectId: string, name: string) {
    const variables = { projectId, name };
    return this.graphClient.mutateWrap({ mutation: CreateGroupGql, variables });
  }

  hiddenDangerGroupRename(id: string, name: string) {
    return this.graphClient.mutateWrap({ mutation: RenameGroupGql, variables: { id, name } });
  }

  hiddenDangerGroupDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteGroupGql, variables: { id } });
  }

  /** A danger source with its check items. */
  getHiddenDanger(id: string) {
    return this.graphClient.find("隐患类型", GetHiddenDangerGql, { id });
  }

  /** What is said of the danger source itself. */
  getHiddenDangerInfo(id: string) {
    return this.graphClient.find("隐患类型", GetHiddenDangerInfoGql, { id });
  }

  async hiddenDangerCreate(form: VariablesOf<typeof CreateDangerGql>["form"]) {
    const variables = { form };
    return this.graphClient.tell(CreateDangerGql, variables);
  }

  async hiddenDangerEdit(form: VariablesOf<typeof EditDangerGql>["form"]) {
    const variables = { form };
    return this.graphClient.tell(EditDangerGql, variables);
  }

  hiddenDangerDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteDangerGql, variables: { id } });
  }

  /** A check item with its check points. */
  getHiddenDangerCheckItem(itemId: string) {
    return this.graphClient.find("检查项", GetHiddenDangerCheckItemGql, { itemId });
  }

  hiddenDangerCheckItemCreate(variables: VariablesOf<typeof CreateItemGql>) {
    return this.graphClient.tell(CreateItemGql, variables);
  }

  hiddenDangerCheckItemEdit(variables: VariablesOf<typeof EditItemGql>) {
    return this.graphClient.tell(EditItemGql, variables);
  }

  hiddenDangerCheckItemDelete(itemId: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteItemGql, variables: { itemId } });
  }

  hiddenDangerCheckPointCreate(itemId: string, name: string) {
    const variables = { form: { itemId, name } };
    return this.graphClient.mutateWrap({ mutation: CreatePointGql, variables });
  }

  hiddenDangerCheckPointEdit(itemId: string, pointId: string, name: string) {
    const variables = { itemId, form: { pointId, name } };
    return this.graphClient.mutateWrap({ mutation: EditPointGql, variables });
  }

  hiddenDangerCheckPointDelete(itemId: string, pointId: string) {
    const variables = { itemId, pointId };
    return this.graphClient.mutateWrap({ mutation: DeletePointGql, variables });
  }

  /** What the company of a project has written down for projects of its kind, the newest first. */
  async getCompanyHiddenDangers(projectId: string) {
    const getProject = await this.graphClient.ask(GetProject, { projectId });
    const answer = await this.graphClient.ask(GetCompanyHiddenDangers, {
      projectType: getProject?.funType ?? "",
      companyId: getProject?.company?.id ?? "",
      pageable: { page: 0, size: ALL, order: "id|desc" },
    });
    return itemsOf(answer?.items);
  }

  hiddenDangerImport(projectId: string, standardIds: string[]) {
    const variables = { projectId, standardIds };
    return this.graphClient.mutateWrap({ mutation: ImportDangersGql, variables });
  }

  /** What a check item is judged by, with the regulations and pictures of its check points. */
  getHiddenDangerCheckBasis(itemId: string) {
    return this.graphClient.ask(GetHiddenDangerCheckBasisGql, { itemId });
  }

  /** The text of one regulation that a check point refers to. */
  async getRegulation(itemId: string, pointId: string, regulationId: string) {
    const answer = await this.graphClient.ask(GetHiddenDangerCheckPointsGql, { itemId });
    const points = itemsOf(answer?.checkPoints);
    const point = points.find(({ id }) => id === pointId);
    const regulation = itemsOf(point?.referRegulations).find(({ id }) => id === regulationId);
    return itemsOf(regulation?.allContents);
  }
}

export default new DangerSourceLibraryStore({ loading: false });
