import type { BoxPlace } from "./boxes";
import { CompanyUploadStore, ManageUploadStore, ProjectUploadStore } from "./uploads/UploadQueue";

const company = {
  queue: CompanyUploadStore,
  uploads: "CompanyUploadList",
  folder: "CloudStorageCompanyFile",
} as const;

const project = {
  queue: ProjectUploadStore,
  uploads: "ProjectUploadList",
  folder: "CloudStorageProjectFile",
} as const;

const manage = {
  queue: ManageUploadStore,
  uploads: "ManageUploadList",
  folder: "CloudStorageManageFile",
} as const;

/** Where the folders of a place open, and where its uploads wait. */
export function routesOf({ isProject, isManageFile }: BoxPlace) {
  if (!isProject) return company;
  return isManageFile ? manage : project;
}
