import { action, observableRef } from "mobx";
import { actOnce } from "@/components/record/sendOnce";
import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { File, type UploadResult } from "@/core/data/upload";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { emit } from "@/core/utils/events";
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
  id: string;
  /** Rejects when the file isn't there. */
  take(stored: UploadResult, file: PickedFile): Promise<unknown>;
  /** Whether it has a file already: the answer to `take` may have been lost. */
  holds(stored: UploadResult, file: PickedFile): Promise<boolean>;
}

export interface UploadQueueItem extends PickedFile {
  key: string;
  status: QueueStatus;
  placeId: string;
  /** Goes on from where it broke off. */
  go: (position: number, onBegin: () => void) => Promise<void>;
}

function wayInto(place: Place, file: PickedFile): UploadQueueItem["go"] {
  let stored: UploadResult | undefined;
  const once = actOnce<UploadResult>((sent) => place.holds(sent, file));
  return async (position: number, onBegin: () => void) => {
    stored ??= await File.uploadFile({ uri: file.uri, name: file.name }, position, onBegin);
    const sent = stored;
    await once(sent, () => place.take(sent, file));
  };
}

/**
 * Files on their way into places that take each as soon as it is stored. They go on, and stay when
 * they fail, whatever screen is open. The lists are read again once, when all have ended.
 */
export class UploadQueue extends BaseStore {
  fileList: readonly UploadQueueItem[] = [];
  /** Why one of those under way didn't get there, until the user is told. */
  failure: unknown = null;
  private owner = "";
  private lastKey = 0;

  constructor() {
    super({ loading: false });
    this.track({
      fileList: observableRef,
      failure: observableRef,
      addUploadFile: action,
      updateUploadFile: action,
      deleUploadFile: action,
    });
  }

  /** Another company or project begins with what isn't done yet. */
  belongTo(owner: string) {
    if (owner !== this.owner) {
      this.setState({ fileList: this.fileList.filter(({ status }) => status !== "done") });
    }
    this.owner = owner;
  }

  addUploadFile(file: PickedFile, place: Place): UploadQueueItem {
    this.lastKey = Math.max(Date.now(), this.lastKey + 1);
    const key = String(this.lastKey);
    const go = wayInto(place, file);
    const item: UploadQueueItem = { ...file, key, status: "ready", placeId: place.id, go };
    this.fileList = [...this.fileList, item];
    return item;
  }

  updateUploadFile(item: UploadQueueItem) {
    this.fileList = this.fileList.map((known) => (known.key === item.key ? item : known));
  }

  deleUploadFile({ key }: UploadQueueItem) {
    this.fileList = this.fileList.filter((item) => item.key !== key);
  }

  /** Sends picked files into a place. */
  send(files: readonly PickedFile[], place: Place) {
    const items = files.map((file) => this.addUploadFile(file, place));
    return Promise.all(items.map((item) => this.sendAgain(item)));
  }

  /** Sends one, from where it broke off. */
  async sendAgain(item: UploadQueueItem) {
    const become = (status: QueueStatus) => this.updateUploadFile({ ...item, status });
    const position = this.fileList.findIndex(({ key }) => key === item.key);
    const { userId } = appStore;
    let failure: unknown = null;
    become("ready");
    try {
      await item.go(Math.max(position, 0), () => become("online"));
      become("done");
    } catch (reason) {
      become("error");
      failure = reason;
    }
    // Whoever uses the app by now has sent nothing.
    if (userId !== appStore.userId) return;
    if (failure) this.setState({ failure });
    if (!this.fileList.some(({ status }) => status === "ready" || status === "online")) this.end();
  }

  private end() {
    const { failure } = this;
    this.setState({ failure: null });
    // What failed may have got through all the same.
    emit("refreshList");
    if (!failure) showToast("上传成功");
    else if (toSystemError(failure).code === ErrorCode.ConnectWrong) showToast("上传失败");
    else dealSysError(failure);
  }
}
