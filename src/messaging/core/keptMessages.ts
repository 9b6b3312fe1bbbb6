import { makeObservable, observableShallow, runInAction } from "mobx";
import appStore from "@/core/session/AppStore";
import type { IMMessage } from "@/platform/messaging/types";
import { type Kept, messageCache } from "./messageCache";
import { customOf, keptOf, mergeNewest } from "./messageList";

type Change = (list: readonly IMMessage[]) => readonly IMMessage[];

/** The messages of all sessions as this device has them, newest first, in memory and in storage. */
class KeptMessages {
  msgs: Record<string, IMMessage[]> = {};
  private deleted = new Map<string, Set<string>>();
  /** Sessions whose messages have been read from storage, or are being read. */
  private reads = new Map<string, Promise<boolean> | true>();

  constructor() {
    makeObservable(this, { msgs: observableShallow });
  }

  /** Nothing of the user stays, neither here nor in storage. */
  empty() {
    runInAction(() => (this.msgs = {}));
    this.deleted = new Map();
    this.reads = new Map();
    void messageCache.clear();
  }

  merge(sessionId: string, msgs: readonly IMMessage[]) {
    this.change(sessionId, (list) => mergeNewest(list, msgs));
  }

  /** From now on the message is left out of whatever the service answers. */
  delete(sessionId: string, idClient: string) {
    this.deletedOf(sessionId).add(idClient);
    this.change(sessionId, (list) => list, true);
  }

  isDeleted(sessionId: string, msg: IMMessage) {
    const deleted = this.deletedOf(sessionId);
    // It may have been deleted while it was still on its way.
    return deleted.size > 0 && (deleted.has(msg.idClient) || deleted.has(fakeIdOf(msg)));
  }

  /**
   * Changes a session's list here and in storage, there at once if it `isUrgent`. What storage has
   * of it may only just be read: the change is then made once more, on both together.
   */
  change(sessionId: string, make: Change, isUrgent = false) {
    const { userId } = appStore;
    const apply = () => this.show(sessionId, make(this.msgs[sessionId] ?? []));
    const kept = (): Kept => ({
      msgs: this.msgs[sessionId] ?? [],
      deleted: [...this.deletedOf(sessionId)],
    });
    const save = () => messageCache.write(userId, sessionId, kept, isUrgent);
    apply();
    if (this.reads.get(sessionId) === true) {
      save();
      return;
    }
    void this.read(userId, sessionId).then((isCurrent) => {
      if (!isCurrent) return;
      apply();
      save();
    });
  }

  /** Resolves with false when the user has changed meanwhile. */
  read(userId: string, sessionId: string): Promise<boolean> {
    const { reads } = this;
    const before = reads.get(sessionId);
    if (before) return Promise.resolve(before);
    const reading = messageCache.read(userId, sessionId).then(({ msgs, deleted }) => {
      if (reads !== this.reads) return false;
      reads.set(sessionId, true);
      for (const idClient of deleted) this.deletedOf(sessionId).add(idClient);
      this.show(sessionId, mergeNewest(msgs.map(keptOf), this.msgs[sessionId] ?? []));
      return true;
    });
    reads.set(sessionId, reading);
    return reading;
  }

  private show(sessionId: string, list: readonly IMMessage[]) {
    const left = list.filter((msg) => !this.isDeleted(sessionId, msg));
    runInAction(() => (this.msgs[sessionId] = left));
  }

  private deletedOf(sessionId: string) {
    const deleted = this.deleted.get(sessionId) ?? new Set();
    this.deleted.set(sessionId, deleted);
    return deleted;
  }
}

const fakeIdOf = (msg: IMMessage) => customOf(msg).fakeId ?? "";

export default new KeptMessages();
