import type { QualityPoint } from "@/components/quality/QualityInspectionStore";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import {
  GetBaseStandardChapterContent,
  GetCompanyQualityInspectionCategory,
  GetProject,
  GetProjectQualityInspection,
  GetProjectQualityInspectionList,
  ProjectQualityInspectionCreate,
  ProjectQualityInspectionDelete,
  ProjectQualityInspectionEdit,
  ProjectQualityInspectionImport,
} from "./pointGql";

export type NewPoint = VariablesOf<typeof ProjectQualityInspectionCreate>["form"];
export type ChangedPoint = VariablesOf<typeof ProjectQualityInspectionEdit>["form"];

/** The check points of a project's quality library. It keeps nothing between its operations. */
export class Store extends BaseStore {
  async getProjectQualityInspectionList(
    projectId: string,
    type: string,
    categoryId: string,
  ): Promise<QualityPoint[]> {
    const answer = await this.graphClient.queryWrap({
      query: GetProjectQualityInspectionList,
      variables: { projectId, type, categoryId },
    });
    return itemsOf(answer.getProjectQualityInspectionList);
  }

  /** Null once the point is gone. */
  async getProjectQualityInspection(id: string): Promise<QualityPoint | null> {
    const answer = await this.graphClient.queryWrap({
      query: GetProjectQualityInspection,
      variables: { id },
    });
    return answer.getProjectQualityInspection;
  }

  projectQualityInspectionCreate(form: NewPoint) {
    return this.graphClient.mutateWrap({
      mutation: ProjectQualityInspectionCreate,
      variables: { form },
    });
  }

  projectQualityInspectionEdit(form: ChangedPoint) {
    return this.graphClient.mutateWrap({
      mutation: ProjectQualityInspectionEdit,
      variables: { form },
    });
  }

  projectQualityInspectionDelete(id: string) {
    return this.graphClient.mutateWrap({
      mutation: ProjectQualityInspectionDelete,
      variables: { id },
    });
  }

  async getProject(projectId: string) {
    const answer = await this.graphClient.queryWrap({
      query: GetProject,
      variables: { projectId },
    });
    return answer.getProject;
  }

  /** The topmost categories of the company's own library. */
  async getCompanyQualityInspectionCategory(projectType: string, companyId: string) {
    const answer = await this.graphClient.queryWrap({
      query: GetCompanyQualityInspectionCategory,
      variables: { projectType, companyId },
    });
    return itemsOf(answer.getCompanyQualityInspectionCategory);
  }

  projectQualityInspectionImport(projectId: string, ids: string[]) {
    return this.graphClient.mutateWrap({
      mutation: ProjectQualityInspectionImport,
      variables: { projectId, ids },
    });
  }

  async getBaseStandardChapterContent(id: string) {
    const answer = await this.graphClient.queryWrap({
      query: GetBaseStandardChapterContent,
      variables: { id },
    });
    return answer.getBaseStandardChapterContent;
  }
}

export default new Store({ loading: false });
