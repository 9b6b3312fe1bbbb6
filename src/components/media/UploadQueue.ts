import { action, observableRef, reaction } from "mobx";
import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { File, type UploadResult } from "@/core/data/upload";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { readStored } from "@/core/session/persist";
import { emit } from "@/core/utils/events";
import { fileExists } from "@/platform/files";
import { keyValueStore } from "@/platform/keyValueStore";
import { showToast } from "@/platform/toast";

/** "ready": picked; "online": on its way; "done": in its place; "error": it didn't get there. */
export type QueueStatus = "ready" | "online" | "done" | "error";

export interface PickedFile {
  fileType: string;
  /** Where it lies on the device. */
  uri: string;
  name: string;
  /** None for a document: the object store's key tells it. */
  ext?: string;
}

/** What takes files in: a folder, a dangerous work. */
export interface Place {
  /** Rejects when the file isn't there. */
  take(stored: UploadResult, file: PickedFile): Promise<unknown>;
  /** Whether it has a file already: the answer to `take` may have been lost. */
  holds(stored: UploadResult, file: PickedFile): Promise<boolean>;
}

export interface UploadQueueItem<Id> extends PickedFile {
  key: string;
  status: QueueStatus;
  /** Leads to its place, also after a restart. */
  placeId: Id;
  /** What the object store has of it, once it does. */
  stored?: UploadResult;
}

/** One that the object store has needs its file no more. */
function findAgain<Id>(item: UploadQueueItem<Id>): UploadQueueItem<Id>[] {
  const { uri, stored } = item;
  if (stored) return [{ ...item, status: "error", uri: stored.url }];
  return fileExists(uri) ? [{ ...item, status: "error" }] : [];
}

/**
 * Files on their way into places that take each as soon as it is stored. They go on, and stay when
 * they fail, whatever screen is open. What isn't in its place when the app ends has failed, too, and
 * is there again for the same user. The lists are read again once, when all have ended.
 */
export class UploadQueue<Id> extends BaseStore {
  fileList: readonly UploadQueueItem<Id>[] = [];
  /** How those under way have ended so far, until the user is told. */
  outcome: { failure?: unknown } | null = null;
  private owner = "";
  private lastKey = 0;
  private restored = Promise.resolve();

  constructor(
    /** Tells apart what the device keeps of each queue. */
    private readonly name: string,
    private readonly placeOf: (id: Id) => Place,
  ) {
    super({ loading: false });
    this.track({
      fileList: observableRef,
      outcome: observableRef,
      addUploadFile: action,
      updateUploadFile: action,
      deleUploadFile: action,
    });
    const restore = () => {
      this.restored = this.restore();
    };
    reaction(() => appStore.userId, restore, { fireImmediately: true });
  }

  private get entry() {
    return `uploads.${this.name}.${appStore.userId}`;
  }

  private async restore() {
    const { entry } = this;
    const kept = readStored(await keyValueStore.read(entry).catch(() => null));
    // Another user's by now.
    if (entry !== this.entry) return;
    const { files = [] } = kept as { files?: UploadQueueItem<Id>[] };
    this.setState({ fileList: [...files.flatMap(findAgain), ...this.fileList] });
  }

  private async keep() {
    await this.restored;
    const files = this.fileList.filter(({ status }) => status !== "done");
    // A full device costs the copy, not the upload.
    await keyValueStore.write(this.entry, JSON.stringify({ files })).catch(() => {});
  }

  /** Another company or project begins with what isn't done yet. */
  belongTo(owner: string) {
    if (owner !== this.owner) {
      this.setState({ fileList: this.fileList.filter(({ status }) => status !== "done") });
    }
    this.owner = owner;
  }

  addUploadFile(file: PickedFile, placeId: Id): UploadQueueItem<Id> {
    this.lastKey = Math.max(Date.now(), this.lastKey + 1);
    const key = String(this.lastKey);
    const item: UploadQueueItem<Id> = { ...file, key, status: "ready", placeId };
    this.fileList = [...this.fileList, item];
    void this.keep();
    return item;
  }

  updateUploadFile(news: Partial<UploadQueueItem<Id>> & { key: string }) {
    this.fileList = this.fileList.map((item) =>
      item.key === news.key ? { ...item, ...news } : item,
    );
    void this.keep();
  }

  deleUploadFile({ key }: UploadQueueItem<Id>) {
    this.fileList = this.fileList.filter((item) => item.key !== key);
    void this.keep();
  }

  /** Sends picked files into a place. */
  send(files: readonly PickedFile[], placeId: Id) {
    const items = files.map((file) => this.addUploadFile(file, placeId));
    return Promise.all(items.map((item) => this.sendAgain(item)));
  }

  /** Sends one, from where it broke off. */
  async sendAgain(item: UploadQueueItem<Id>) {
    const { key } = item;
    let failure: unknown;
    this.updateUploadFile({ key, status: "ready" });
    try {
      await this.bring(item);
      this.updateUploadFile({ key, status: "done" });
    } catch (reason) {
      this.updateUploadFile({ key, status: "error" });
      failure = reason;
    }
    if (this.placeInList(item) >= 0) {
      this.setState({ outcome: failure ? { failure } : (this.outcome ?? {}) });
    }
    if (!this.fileList.some(({ status }) => status === "ready" || status === "online")) this.end();
  }

  /** Nowhere once the user has removed it, or another one uses the app. */
  private placeInList({ key }: UploadQueueItem<Id>) {
    return this.fileList.findIndex((item) => item.key === key);
  }

  private async bring(item: UploadQueueItem<Id>) {
    const { key, uri, name } = item;
    const place = this.placeOf(item.placeId);
    if (item.stored && (await place.holds(item.stored, item))) return;
    const begin = () => this.updateUploadFile({ key, status: "online" });
    const stored =
      item.stored ?? (await File.uploadFile({ uri, name }, this.placeInList(item), begin));
    this.updateUploadFile({ key, stored });
    if (this.placeInList(item) >= 0) await place.take(stored, item);
  }

  private end() {
    if (!this.outcome) return;
    const { failure } = this.outcome;
    this.setState({ outcome: null });
    // What failed may have got through all the same.
    emit("refreshList");
    if (!failure) showToast("上传成功");
    else if (toSystemError(failure).code === ErrorCode.ConnectWrong) showToast("上传失败");
    else dealSysError(failure);
  }
}
