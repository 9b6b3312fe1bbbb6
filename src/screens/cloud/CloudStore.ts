/*
 * Reads and changes the files of companies and projects over GraphQL, and holds the user's right
 * to manage them. Screens mostly come here through the boxes that `boxOf` builds, which pick the
 * company's or the project's methods. Lists share one way of paging and ordering, and their
 * answers are handed on rather than kept. The only state is the two rights, which `pullUser` fills
 * and boxes read at the moment they are built.
 */
import { observable } from "mobx";
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { companyScope, projectScope } from "@/core/session/scope";
import {
  CheckFileGql,
  CompanyCheckFileGql,
  CreateCompanyDocumentGql,
  CreateCompanyItemGql,
  CreateProjectDocumentGql,
  CreateProjectItemGql,
  DeleteCompanyItemGql,
  DeleteProjectItemGql,
  GetCompanyFilesGql,
  GetMyRightsGql,
  GetProjectFilesGql,
  GetPublicFilesGql,
  MoveCompanyItemGql,
  MoveProjectItemGql,
  RenameCompanyItemGql,
  RenameProjectItemGql,
  ShareFolderGql,
} from "./cloudGql";

type Text = string | null;

/** A file or a folder. */
export interface BoxFile {
  /**
   * Nearly everything may be null, so screens fall back on their own, as with `id ?? ""` when a
   * folder is opened.
   */
  id: Text;
  name: Text;
  /**
   * Null counts as a folder: the list draws a file's row only for a true value.
   */
  isFile: boolean | null;
  /** A folder of the company that only managers see. */
  isPrivate?: boolean | null;
  /** The project's own mark, and the company's. */
  isCheck?: boolean | null;
  /**
   * Kept apart from `isCheck`; a box looks at one of the two, depending on `isManageFile`, and
   * takes null for unchecked.
   */
  companyCheck?: boolean | null;
  /**
   * May differ from an upload's address after the `?`; `folderPlace` compares only what stands
   * before it.
   */
  url: Text;
  previewUrl: Text;
  fileType: Text;
  size: number | null;
  ext: Text;
  createTime: Text;
  creator: Text;
  fileNum: number | null;
  allChildFileNum: number | null;
}

/** One level of a box, or what bears a name on any level. */
export interface BoxQuery {
  parentId?: string;
  name?: string;
  page?: number;
  /** Folders come before files in any order. */
  order?: string;
}

export type BlankType = "doc" | "xls" | "ppt";
export type ShareTime = "One" | "Seven" | "Never";

/**
 * Pages count from 0 and hold 15 entries. Page 2 with the order "name|asc" gives `{ page: 2, size:
 * 15, order: "isFile|asc,name|asc" }`. A `parentId` or `name` left out stays undefined, so a
 * search by name alone isn't bound to a folder.
 */
const variablesOf = ({ parentId, name, page = 0, order = "id|desc" }: BoxQuery) => ({
  parentId,
  name,
  pageable: { page, size: 15, order: `isFile|asc,${order}` },
});

/** The files of a company and of its projects, and whether the user manages them. */
export class CloudStore extends BaseStore {
  /**
   * Both rights are false until `pullUser` has answered, so a box built earlier treats the user as
   * no manager, except where the place itself grants it. Observers that build their box while
   * rendering get a new one when the rights change.
   */
  isStorageManager = false;
  isProjectCloudManager = false;

  constructor() {
    super({ loading: false });
    this.track({ isStorageManager: observable, isProjectCloudManager: observable });
  }

  /** Reads the user's rights in the current company and project. */
  pullUser() {
    // Taken once, before the request: the answer is searched for these same ids even if the user
    // has switched company or project by then.
    const { userId, companyId, projectId } = appStore;
    return this.load({
      subject: { userId, companyId, projectId },
      fields: ["isStorageManager", "isProjectCloudManager"],
      read: () => this.graphClient.queryWrap({ query: GetMyRightsGql, variables: { userId } }),
      show: ({ getUser: user }) => {
        // Undefined when the user isn't among the members; the scope is then built from undefined.
        const company = itemsOf(user?.myCompanies).find(({ id }) => id === companyId);
        const project = itemsOf(user?.memberProjects).find(({ id }) => id === projectId);
        return {
          isStorageManager: companyScope(company).getAuth("C_1100"),
          isProjectCloudManager: projectScope(project).getAuth("P_1300"),
        };
      },
    });
  }

  /**
   * The company's and the project's lists differ only in query and owner; `pagedAnswer` gives them
   * one shape, which lets `BoxList` show either.
   */
  async getCompanyBoxFiles(companyId: string, query: BoxQuery) {
    const variables = { companyId, ...variablesOf(query) };
    return pagedAnswer<BoxFile>(await this.graphClient.ask(GetCompanyFilesGql, variables));
  }

  /**
   * `isDangerous` goes to the server as given; project boxes pass an explicit false for ordinary
   * files.
   */
  async getProjectBoxFiles(projectId: string, query: BoxQuery, isDangerous?: boolean) {
    const variables = { projectId, isDangerous, ...variablesOf(query) };
    return pagedAnswer<BoxFile>(await this.graphClient.ask(GetProjectFilesGql, variables));
  }

  /**
   * The public space has a query of its own, so there is no flag for it among the variables.
   */
  async getProjectPublicBoxFiles(projectId: string, query: BoxQuery) {
    const variables = { projectId, ...variablesOf(query) };
    return pagedAnswer<BoxFile>(await this.graphClient.ask(GetPublicFilesGql, variables));
  }

  /**
   * Makes folders and also takes in uploaded files: the form's `isFile` tells them apart.
   */
  createCompanyFolder(form: VariablesOf<typeof CreateCompanyItemGql>["form"]) {
    return this.graphClient.mutateWrap({ mutation: CreateCompanyItemGql, variables: { form } });
  }

  companyFileCreateFast(variables: VariablesOf<typeof CreateCompanyDocumentGql>) {
    return this.graphClient.mutateWrap({ mutation: CreateCompanyDocumentGql, variables });
  }

  renameCompanyFolder(variables: VariablesOf<typeof RenameCompanyItemGql>) {
    return this.graphClient.mutateWrap({ mutation: RenameCompanyItemGql, variables });
  }

  /**
   * A `toParentId` of "0" means the top level, as `MoveToFolder` sends it when no folder is open.
   */
  moveCompanyBoxFile(id: string, toParentId: string) {
    const variables = { id, toParentId };
    return this.graphClient.mutateWrap({ mutation: MoveCompanyItemGql, variables });
  }

  deleteCompanyStorageFile(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteCompanyItemGql, variables: { id } });
  }

  /**
   * Like the company's, this serves folders and uploaded files alike; boxes add `isPublicStore` to
   * say which of the project's spaces takes them.
   */
  createProjectFolder(form: VariablesOf<typeof CreateProjectItemGql>["form"]) {
    return this.graphClient.mutateWrap({ mutation: CreateProjectItemGql, variables: { form } });
  }

  projectFileCreateFast(variables: VariablesOf<typeof CreateProjectDocumentGql>) {
    return this.graphClient.mutateWrap({ mutation: CreateProjectDocumentGql, variables });
  }

  /**
   * Takes no `isPrivate`, unlike the company's: only a company's folders can be hidden.
   */
  renameProjectFolder(id: string, name: string) {
    return this.graphClient.mutateWrap({ mutation: RenameProjectItemGql, variables: { id, name } });
  }

  moveProjectFileBox(id: string, toParentId: string) {
    const variables = { id, toParentId };
    return this.graphClient.mutateWrap({ mutation: MoveProjectItemGql, variables });
  }

  deleteProjectFolder(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteProjectItemGql, variables: { id } });
  }

  /**
   * Sets the project's own mark. Project boxes use it unless `isManageFile` is set, and offer no
   * check for public or dangerous files.
   */
  projectBoxFileCheck(id: string, isCheck: boolean) {
    return this.graphClient.mutateWrap({ mutation: CheckFileGql, variables: { id, isCheck } });
  }

  /**
   * Sets the company's mark and leaves the choice between the two to the box.
   */
  projectBoxFileCompanyCheck(id: string, isCheck: boolean) {
    const variables = { id, isCheck };
    return this.graphClient.mutateWrap({ mutation: CompanyCheckFileGql, variables });
  }

  projectBoxDirShareCreate(projectId: string, boxDirId: string, expireType: ShareTime) {
    return this.graphClient.tell(ShareFolderGql, { form: { projectId, boxDirId, expireType } });
  }
}

/**
 * One instance is shared, so rights read by one screen hold for every box built afterwards.
 */
export default new CloudStore();
