import type { PagedAnswer } from "@/components/list";
import type { Place } from "@/components/media/UploadQueue";
import { singleRequest } from "@/components/record";
import appStore from "@/core/session/AppStore";
import { emit } from "@/core/utils/events";
import cloudStore, { type BlankType, type BoxFile, type BoxQuery } from "./CloudStore";

/** Whose files are shown, as screens tell each other; the current company's when nothing is said. */
export interface BoxPlace {
  /** The current company when left out. */
  companyId?: string;
  isProject?: boolean;
  /** The project's public space. */
  isPublic?: boolean;
  /** The current project when left out. */
  projectId?: string;
  /** The company looks after the project's files. */
  isManageFile?: boolean;
  /** The cabinet of the project's dangerous works: everybody may change it, and nothing leaves it. */
  isDangerous?: boolean;
}

/** A stored file as a folder takes it in. */
interface NewFileForm {
  isFile: true;
  name: string;
  ext: string;
  size: number;
  url: string;
  parentId: string;
  fileType: string;
}

interface NewFolder {
  name: string;
  parentId: string;
  /** Only managers see it; in a company's own files alone. */
  isPrivate?: boolean;
}

/** What can be done with the files of one place. */
export interface Box {
  place: BoxPlace;
  /** Whose files they are, as stored files name it. */
  owner: { companyId: string } | { projectId: string };
  /** The user may change what is there. */
  isManager: boolean;
  list(query: BoxQuery): Promise<PagedAnswer<BoxFile>>;
  createFolder(folder: NewFolder): Promise<object>;
  /** Takes in a file that has been uploaded. */
  addFile(file: NewFileForm): Promise<unknown>;
  createBlank(parentId: string, type: BlankType): Promise<unknown>;
  rename(id: string, name: string, isPrivate?: boolean): Promise<object>;
  move(id: string, toParentId: string): Promise<unknown>;
  remove(id: string): Promise<unknown>;
  /** Whether a file has been looked through. */
  isChecked(file: BoxFile): boolean;
  /** Only where files are marked so. */
  check?(id: string, isCheck: boolean): Promise<unknown>;
}

function companyBox({ companyId = appStore.companyId }: BoxPlace): Box {
  return {
    place: {},
    owner: { companyId },
    isManager: cloudStore.isStorageManager,
    list: (query) => cloudStore.getCompanyBoxFiles(companyId, query),
    createFolder: (folder) =>
      cloudStore.createCompanyFolder({ ...folder, isFile: false, companyId }),
    addFile: (file) => cloudStore.createCompanyFolder({ ...file, companyId }),
    createBlank: (parentId, type) =>
      cloudStore.companyFileCreateFast({ companyId, parentId, type }),
    rename: (id, name, isPrivate) => cloudStore.renameCompanyFolder({ id, name, isPrivate }),
    move: (id, toParentId) => cloudStore.moveCompanyBoxFile(id, toParentId),
    remove: (id) => cloudStore.deleteCompanyStorageFile(id),
    isChecked: () => false,
  };
}

function projectBox(place: BoxPlace): Box {
  const { isPublic = false, isManageFile = false, isDangerous = false } = place;
  const projectId = place.projectId || appStore.projectId;
  const space = { projectId, isPublicStore: isPublic };
  const check = isManageFile
    ? (id: string, on: boolean) => cloudStore.projectBoxFileCompanyCheck(id, on)
    : (id: string, on: boolean) => cloudStore.projectBoxFileCheck(id, on);
  return {
    place: { isProject: true, isPublic, projectId, isManageFile, isDangerous },
    owner: { projectId },
    // Whoever the company lets look after its projects may do so in each of them.
    isManager: isManageFile || isDangerous || cloudStore.isProjectCloudManager,
    list: (query) =>
      isPublic
        ? cloudStore.getProjectPublicBoxFiles(projectId, query)
        : cloudStore.getProjectBoxFiles(projectId, query, isDangerous),
    createFolder: ({ name, parentId }) =>
      cloudStore.createProjectFolder({ name, parentId, isFile: false, ...space }),
    addFile: (file) => cloudStore.createProjectFolder({ ...file, ...space }),
    createBlank: (parentId, type) => cloudStore.projectFileCreateFast({ parentId, type, ...space }),
    rename: (id, name) => cloudStore.renameProjectFolder(id, name),
    move: (id, toParentId) => cloudStore.moveProjectFileBox(id, toParentId),
    remove: (id) => cloudStore.deleteProjectFolder(id),
    isChecked: ({ isCheck, companyCheck }) => (isManageFile ? companyCheck : isCheck) ?? false,
    check: isPublic || isDangerous ? undefined : check,
  };
}

export const boxOf = (place: BoxPlace) => (place.isProject ? projectBox(place) : companyBox(place));

const extensionOf = (key: string) => /\..*$/.exec(key)?.[0] ?? "";
/** What an address says without its signature. */
const fileAt = (address: string | null) => address?.split("?")[0];

/** Names a folder for good, whichever company and project are the current ones by then. */
export interface FolderId extends BoxPlace {
  parentId: string;
}

/** A folder as uploads are sent into it. */
export function folderPlace({ parentId, ...place }: FolderId): Place {
  const box = boxOf(place);
  return {
    take({ key, url, size }, { name, ext, fileType }) {
      const file = { name, ext: ext ?? extensionOf(key), size, url, parentId, fileType };
      return box.addFile({ isFile: true, ...file });
    },
    async holds({ url }, { name }) {
      const { list } = await box.list({ parentId, name });
      return list?.some((file) => fileAt(file.url) === fileAt(url)) ?? false;
    },
  };
}

const request = singleRequest();

/**
 * Makes a change that all open lists then show; after a failure, too, since it may have got through.
 * Resolves with false once the user knows it failed.
 */
export async function change(send: () => Promise<unknown>, text?: string) {
  const isDone = await request(send, text);
  emit("refreshList");
  return isDone;
}
