import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { BoxPlace } from "./boxes";
import type { OpenFolder } from "./FolderBreadcrumb";

interface Folder extends BoxPlace {
  boxId: string;
  boxName: string;
  /** The pages that lead to it. */
  above?: readonly OpenFolder[];
}

interface Project {
  /** The current one when left out. */
  projectId?: string;
  projectName?: string;
}

interface CloudRoutes {
  CloudStorageCompany: { companyId?: string; name?: string } | undefined;
  CloudStorageCompanyFile: Folder;
  CloudStorageProject: Project | undefined;
  CloudStorageProjectFile: Folder;
  CloudStorageManage: Project;
  CloudStorageManageFile: Folder;
  SearchFile: BoxPlace & {
    /** The folder below which to look; the whole box when left out. */
    parentId?: string;
  };
  CreateFolder: {
    /** The name of the folder to change; none for a new one. */
    initValue?: string;
    isPrivate?: boolean;
    /** Only a company's own folders may be hidden. */
    isProject?: boolean;
    isDangerouse?: boolean;
    /** Changes only the name, or only who sees the folder. */
    type?: "rename" | "public";
    /** Where a new one is made: what was typed comes back there alone. */
    parentId?: string;
    /** The folders that are called so there. */
    findFolders?: (name: string) => Promise<readonly { id: string | null }[]>;
    /** Changes the one with the id `made`, if there is one: nobody had answered when it was made. */
    createFolder?: (name: string, isPrivate?: boolean, made?: string) => Promise<unknown>;
    /** Resolves with false when the folder couldn't be saved: the page then stays. */
    renameFolder?: (name: string, isPrivate?: boolean) => Promise<boolean>;
  };
  MoveToFolder: Partial<Folder> & {
    /** What is moved. */
    moveId?: string;
    /** It lies in the project's public space. */
    isFromPublic?: boolean;
    /** Chooses a folder for a setting; nothing is moved. */
    isSettingLog?: boolean;
    /** Gets the chosen folder's way from the top down; the top itself is no part of it. */
    settingCallback?: (routes: readonly { name: string; params: { boxName: string } }[]) => void;
  };
  CompanyUploadList: BoxPlace;
  ProjectUploadList: BoxPlace;
  ManageUploadList: BoxPlace;
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends CloudRoutes {}
}

const folderPage = () => import("./FolderPage");
const uploadList = () => import("./uploads/UploadList");

export const routes: RouteEntries<keyof CloudRoutes> = {
  CloudStorageCompany: { screen: () => import("./CloudStorageCompany"), title: "企业资料" },
  CloudStorageCompanyFile: { screen: folderPage, title: "企业资料" },
  CloudStorageProject: { screen: () => import("./CloudStorageProject"), title: "项目资料" },
  CloudStorageProjectFile: { screen: folderPage, title: "项目资料" },
  CloudStorageManage: { screen: () => import("./CloudStorageManage"), title: "项目资料" },
  CloudStorageManageFile: { screen: folderPage, title: "项目资料" },
  SearchFile: { screen: () => import("./SearchFile") },
  CreateFolder: { screen: () => import("./CreateFolder") },
  MoveToFolder: { screen: () => import("./MoveToFolder") },
  CompanyUploadList: { screen: uploadList, title: "上传列表" },
  ProjectUploadList: { screen: uploadList, title: "上传列表" },
  ManageUploadList: { screen: uploadList, title: "上传列表" },
};
