/*
 * Picks, for a box place, the upload queue together with the names of the pages for its uploads
 * and its folders.
 */
import type { BoxPlace } from "./boxes";
import {
  CompanyUploadStore,
  DangerousUploadStore,
  ManageUploadStore,
  ProjectUploadStore,
} from "./uploads/uploadStores";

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

/**
 * The spread comes first so that the keys below override it; uploads stays "ProjectUploadList".
 */
const dangerous = {
  ...project,
  queue: DangerousUploadStore,
  folder: "DangerousMaterial",
} as const;

/** Where the folders of a place open, and where its uploads wait. */
export function routesOf({ isProject, isManageFile, isDangerous }: BoxPlace) {
  // The other flags count only within a project, and isDangerous wins over isManageFile.
  if (!isProject) return company;
  if (isDangerous) return dangerous;
  return isManageFile ? manage : project;
}
