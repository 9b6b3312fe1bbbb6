/*
 * Makes four upload queues, one instance each for the whole app, which differ in their first
 * argument and share folderPlace.
 */
import { UploadQueue } from "@/components/media/UploadQueue";
import { folderPlace } from "../boxes";

export const CompanyUploadStore = new UploadQueue("company", folderPlace);
export const ProjectUploadStore = new UploadQueue("project", folderPlace);
export const ManageUploadStore = new UploadQueue("manage", folderPlace);
export const DangerousUploadStore = new UploadQueue("dangerous", folderPlace);

export type FolderQueue = typeof CompanyUploadStore;
