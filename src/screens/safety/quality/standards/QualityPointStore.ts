/*
 * Wraps the GraphQL operations on check points, categories and chapters in methods for the
 * screens. Reads go through ask and changes through mutateWrap. The list reads pass their answer
 * through itemsOf, so callers can map over the result at once. Since nothing is cached, a screen
 * has to load again to see a change.
 */
import type { QualityPoint } from "@/components/quality/QualityInspectionStore";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import { GetProject } from "../../library/libraryGql";
import {
  GetBaseStandardChapterContent,
  GetCompanyQualityInspectionCategory,
  GetProjectQualityInspection,
  GetProjectQualityInspectionList,
  ProjectQualityInspectionCreate,
  ProjectQualityInspectionDelete,
  ProjectQualityInspectionEdit,
  ProjectQualityInspectionImport,
} from "./pointGql";

/**
 * Both form types are derived from the mutations' variables, so a change to those documents shows
 * up here as a type error in the callers.
 */
type NewPoint = VariablesOf<typeof ProjectQualityInspectionCreate>["form"];
export type ChangedPoint = VariablesOf<typeof ProjectQualityInspectionEdit>["form"];

/** The check points of a project's quality library. It keeps nothing between its operations. */
export class Store extends BaseStore {
  async getProjectQualityInspectionList(
    projectId: string,
    type: string,
    categoryId: string,
  ): Promise<QualityPoint[]> {
    // What ask returns goes into itemsOf directly, without picking the operation's field from it
    // first.
    return itemsOf(
      await this.graphClient.ask(GetProjectQualityInspectionList, { projectId, type, categoryId }),
    );
  }

  /** Null once the point is gone. */
  async getProjectQualityInspection(id: string): Promise<QualityPoint | null> {
    return this.graphClient.ask(GetProjectQualityInspection, { id });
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

  getProject(projectId: string) {
    return this.graphClient.ask(GetProject, { projectId });
  }

  /** The topmost categories of the company's own library. */
  async getCompanyQualityInspectionCategory(projectType: string, companyId: string) {
    // The document itself fixes the parent to 0, so deeper levels can't be read through this
    // method.
    return itemsOf(
      await this.graphClient.ask(GetCompanyQualityInspectionCategory, { projectType, companyId }),
    );
  }

  /**
   * The ids are those of the company's categories, not of single check points or of the project's
   * categories.
   */
  projectQualityInspectionImport(projectId: string, ids: string[]) {
    return this.graphClient.mutateWrap({
      mutation: ProjectQualityInspectionImport,
      variables: { projectId, ids },
    });
  }

  getBaseStandardChapterContent(id: string) {
    return this.graphClient.ask(GetBaseStandardChapterContent, { id });
  }
}

/**
 * The screens share this one instance.
 */
export default new Store({ loading: false });
