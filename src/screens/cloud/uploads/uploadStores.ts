import { UploadQueue } from "@/components/media/UploadQueue";

export const CompanyUploadStore = new UploadQueue();
export const ProjectUploadStore = new UploadQueue();
export const ManageUploadStore = new UploadQueue();
export const DangerousUploadStore = new UploadQueue();
