import { action, observable } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { File, type UploadResult } from "@/core/data/upload";

/** "ready": picked; "online": on its way; "done": in its folder; "error": it didn't get there. */
export type QueueStatus = "ready" | "online" | "done" | "error";

export interface UploadQueueItem {
  key: string;
  status: QueueStatus;
  fileType: string;
  /** Where it lies on the device. */
  uri: string;
  name: string;
  /** None for a document: the object store's key tells it. */
  ext?: string;
  /** The folder it goes to; "0" is the top. */
  parentId: string;
  projectId?: string;
  companyId?: string;
}

/** A stored file as the folder takes it in. */
export interface NewFileForm {
  isFile: true;
  name: string;
  ext: string;
  size: number;
  url: string;
  parentId: string;
  fileType: string;
}

/** Puts a stored file into its folder; rejects when it isn't there. */
export type StoreFile = (form: NewFileForm) => Promise<unknown>;

const extensionOf = (key: string) => /\..*$/.exec(key)?.[0] ?? "";

const formOf = (item: UploadQueueItem, { key, url, size }: UploadResult): NewFileForm => ({
  isFile: true,
  name: item.name,
  ext: item.ext ?? extensionOf(key),
  size,
  url,
  parentId: item.parentId,
  fileType: item.fileType,
});

/** The files on their way into one company's or project's folders, while the app runs. */
export class UploadQueue extends BaseStore {
  fileList: readonly UploadQueueItem[] = [];
  private owner = "";
  private lastKey = 0;

  constructor() {
    super({ loading: false });
    this.track({
      fileList: observable,
      addUploadFile: action,
      updateUploadFile: action,
      deleUploadFile: action,
    });
  }

  /** Another company or project begins with an empty queue. */
  belongTo(owner: string) {
    if (owner !== this.owner) this.setState({ fileList: [] });
    this.owner = owner;
  }

  addUploadFile(picked: Omit<UploadQueueItem, "key" | "status">): UploadQueueItem {
    this.lastKey = Math.max(Date.now(), this.lastKey + 1);
    const item: UploadQueueItem = { ...picked, key: String(this.lastKey), status: "ready" };
    this.fileList = [...this.fileList, item];
    return item;
  }

  updateUploadFile(item: UploadQueueItem) {
    this.fileList = this.fileList.map((known) => (known.key === item.key ? item : known));
  }

  deleUploadFile({ key }: UploadQueueItem) {
    this.fileList = this.fileList.filter((item) => item.key !== key);
  }

  /** Uploads a file and puts it into its folder. Resolves with whether it got there. */
  async send(item: UploadQueueItem, store: StoreFile): Promise<boolean> {
    const become = (status: QueueStatus) => this.updateUploadFile({ ...item, status });
    const place = this.fileList.findIndex(({ key }) => key === item.key);
    become("online");
    try {
      const stored = await File.uploadFile({ uri: item.uri, name: item.name }, Math.max(place, 0));
      await store(formOf(item, stored));
      become("done");
      return true;
    } catch {
      become("error");
      return false;
    }
  }
}

export const CompanyUploadStore = new UploadQueue();
export const ProjectUploadStore = new UploadQueue();
export const ManageUploadStore = new UploadQueue();
