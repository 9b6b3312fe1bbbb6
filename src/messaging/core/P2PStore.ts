import { action, observable, observableRef } from "mobx";
import appStore from "@/core/session/AppStore";
import { pathStep } from "@/core/utils/pathStep";
import type { MessagingClient } from "@/platform/messaging/MessagingClient";
import type {
  Done,
  IMError,
  IMFile,
  IMMessage,
  Scene,
  Session,
  SystemNotice,
} from "@/platform/messaging/types";
import { ask } from "./ask";
import { BaseIMAction } from "./BaseIMAction";
import { ImConfig } from "./ImConfig";
import keptMessages from "./keptMessages";
import { keepSentFile } from "./localFiles";
import { customOf, failedOf, mergeNewest, trimmed } from "./messageList";
import { NOT_SENT, recallRefusal } from "./messageTexts";
import {
  customText,
  type Outgoing,
  type PickedFile,
  type PickedPicture,
  type PickedVideo,
  pendingOf,
  pictureFile,
  videoFile,
} from "./pending";
import { parseSession } from "./sessionId";

const PAGE = 100;
const CACHE_FULL = 500;
const PICTURE_QUALITY = 40;

interface Filling {
  sessionId: string;
  scene: Scene;
  endTime?: number;
}

type Start = (
  nim: MessagingClient,
  out: Outgoing & { custom: string; done: Done<IMMessage> },
) => unknown;

/** Phones don't name everything that was picked; its ending then stands in its address. */
const nameOf = ({ fileName, uri }: PickedPicture) => fileName || pathStep(uri);

const oldestOf = (list: readonly IMMessage[]) => list.at(-1);

/** What people do with the messages of their conversations. */
export class P2PStore extends BaseIMAction {
  sessionId = "";
  sessionToId = "";
  /** The pictures of one conversation for the viewer, oldest first. */
  imageList: { url?: string; idClient: string }[] = [];
  /** Only while a conversation is open are incoming messages kept. */
  isChatroomReady = false;
  /** The pictures of each session so far; it settles once all have gone out or failed. */
  private readonly pictures = new Map<string, Promise<unknown>>();

  constructor() {
    super({ loading: false });
    this.track({
      sessionId: observable,
      sessionToId: observable,
      imageList: observableRef,
      isChatroomReady: observable,
      getLocalHistory: action,
      prepareImageList: action,
      setChatroomReady: action,
      setLoading: action,
    });
  }

  /** Those of each session, newest first. */
  get msgs() {
    return keptMessages.msgs;
  }

  setChatroomReady(isReady: boolean) {
    this.isChatroomReady = isReady;
  }
  setLoading(loading: boolean) {
    this.loading = loading;
  }

  /** Nothing of the user stays, neither here nor on the device. */
  override empty() {
    super.empty();
    this.pictures.clear();
    keptMessages.empty();
  }

  /** Opens a conversation with what the device has of it. */
  getLocalHistory(sessionId: string) {
    this.sessionId = sessionId;
    this.sessionToId = sessionId.replace(/^p2p-/, "");
    void keptMessages.read(appStore.userId, sessionId);
  }

  /** The last messages of every session, one session after the other: the line may be weak. */
  async getHistory(sessions: readonly Pick<Session, "id" | "scene">[]) {
    for (const { id, scene } of sessions) {
      const msgs = await this.readPage({ sessionId: id, scene }, PAGE).catch(() => []);
      if (msgs.length > 0) keptMessages.merge(id, msgs);
    }
  }

  /**
   * The newest messages of a session: all that are unread, however many, and on until they meet
   * what is held already, since older pages are asked for from its far end. Among the newest that
   * are held some may be missing: one that came alone, while another conversation was open.
   */
  async getHistoryMsgs(sessionId: string, limit: number, scene: Scene) {
    await keptMessages.read(appStore.userId, sessionId);
    const stored = this.msgs[sessionId]?.filter(({ idServer }) => idServer) ?? [];
    const held = new Set(stored.map(({ idClient }) => idClient));
    const isNew = (msg: IMMessage) =>
      !held.has(msg.idClient) && !keptMessages.isDeleted(sessionId, msg);
    const seam = oldestOf(stored.slice(0, PAGE))?.time ?? Infinity;
    let rest = limit;
    let endTime: number | undefined;
    let isGapLeft = true;
    while (rest > 0 || isGapLeft) {
      const size = rest > 0 ? Math.min(rest, PAGE) : PAGE;
      const msgs = await this.readPage({ sessionId, scene, endTime }, size).catch(() => []);
      this.pushMsg(msgs);
      if (msgs.length < size || !this.isChatroomReady) return;
      rest -= size;
      endTime = oldestOf(msgs)?.time ?? 0;
      isGapLeft = endTime > seam && msgs.some(isNew);
    }
  }

  /** The page before the oldest message shown. */
  getNextPageMsgs({
    sessionId,
    limit = PAGE,
    cb,
  }: {
    sessionId: string;
    limit?: number;
    cb?: Done<{ msgs: IMMessage[] } | never[]>;
  }) {
    if (this.countOf(sessionId) === 0) {
      cb?.(null, []);
      return;
    }
    this.readOlder(sessionId, limit).then(
      (answer) => cb?.(null, answer),
      (error: IMError) => cb?.(error, []),
    );
  }

  /** The page before the oldest message held, or the newest one when there is none. */
  async readOlder(sessionId: string, limit: number) {
    const session = parseSession(sessionId);
    if (!session) return { msgs: [] };
    const oldest = this.msgs[sessionId]?.findLast(({ idServer }) => idServer);
    const from = oldest && { lastMsgId: oldest.idServer, endTime: oldest.time };
    const answer = await ask("getHistoryMsgs", { ...session, limit, ...from });
    this.pushMsg(answer.msgs);
    return answer;
  }

  /** Fills the cache with the unread messages, then with history. */
  async mergeUnreadToLocal({ unreadRest, ...filling }: Filling & { unreadRest: number }) {
    let { endTime } = filling;
    for (let rest = unreadRest; rest > 0; rest -= PAGE) {
      const msgs = await this.fill({ ...filling, endTime }, Math.min(rest, PAGE));
      if (!msgs) return;
      if (msgs.length === 0) return this.setLoading(false);
      endTime = oldestOf(msgs)?.time;
    }
    if (this.countOf(filling.sessionId) >= CACHE_FULL) return this.setLoading(false);
    await this.mergeHistoryToLocal({ ...filling, limit: PAGE, endTime });
  }

  async mergeHistoryToLocal({ limit, ...filling }: Filling & { limit: number }) {
    let { endTime } = filling;
    while (true) {
      const msgs = await this.fill({ ...filling, endTime }, limit);
      if (!msgs) return;
      if (msgs.length < PAGE || this.countOf(filling.sessionId) > CACHE_FULL) break;
      endTime = oldestOf(msgs)?.time;
    }
    this.setLoading(false);
  }

  pushMsg(msg: IMMessage | readonly IMMessage[]) {
    const msgs = [msg].flat() as IMMessage[];
    const sessionId = msgs.find((other) => other.sessionId)?.sessionId;
    if (this.isChatroomReady && sessionId) keptMessages.merge(sessionId, msgs);
  }

  emptyMessage(sessionId: string) {
    keptMessages.change(sessionId, () => [], true);
  }

  deleteSession(sessionId: string) {
    this.emptyMessage(sessionId);
  }

  deleteMsg(sessionId: string, idClient: string) {
    keptMessages.delete(sessionId, idClient);
  }

  saveEmptyMsg(sessionId: string) {
    keptMessages.change(sessionId, trimmed);
  }

  prepareImageList(sessionId: string) {
    this.imageList = (this.msgs[sessionId] ?? [])
      .filter(({ type }) => type === "image")
      .map(({ file, idClient }) => ({ url: file?.url, idClient }))
      .reverse();
  }

  /** Takes back an own message; a refusal leaves it where it is. */
  withdrawMsg(msg: IMMessage, scene: Scene) {
    return this.recall(msg, scene).catch((failure: IMError) =>
      this.showToast(recallRefusal(failure)),
    );
  }

  /** Rejects when the service refuses. */
  async recall(msg: IMMessage, scene = msg.scene) {
    await ask("deleteMsg", { msg });
    this.onRecalled(msg, scene);
  }

  onRecalled(msg: IMMessage, scene = msg.scene) {
    const { sessionId, idClient, to, custom = "" } = msg;
    this.deleteMsg(sessionId, idClient);
    this.sendTipMsg({ scene, to, custom, tip: `${appStore.user?.name}撤回了一条消息` });
  }

  recieveWithdrawMsg({ msg, deletedIdClient }: SystemNotice) {
    if (msg && deletedIdClient) this.deleteMsg(msg.sessionId, deletedIdClient);
  }

  sendTipMsg(tip: { scene: Scene; to: string; tip: string; custom: string }) {
    const sent = ImConfig.nim?.sendTipMsg(tip);
    if (sent) this.pushMsg(sent);
  }

  sendTextMsg({ text, ...out }: Outgoing & { text: string }) {
    return this.deliver(out, pendingOf(out, { text }), (nim, options) =>
      nim.sendText({ ...options, text }),
    );
  }

  /** Pictures upload side by side, and go out in the order in which they were picked. */
  sendImageMsg({ data, ...out }: Outgoing & { data: PickedPicture; photoType?: string }) {
    const pending = pendingOf(out, { type: "image", file: pictureFile(data) });
    const before = this.pictures.get(out.sessionId);
    const sending = this.deliver(out, pending, async (nim, options) => {
      const { height: h, width: w, size } = data;
      const name = nameOf(data);
      const stored = await nim.previewFile({ filePath: data.path ?? data.uri, name });
      const { url } = nim.qualityImage({ url: stored.url ?? "", quality: PICTURE_QUALITY });
      const file = { ...stored, type: "image", name, h, w, size, url };
      await before;
      nim.sendFile({ ...options, type: "image", file });
    });
    this.pictures.set(
      out.sessionId,
      sending.then(() => before),
    );
    return sending;
  }

  sendVideoMsg({ data, ...out }: Outgoing & { data: PickedVideo }) {
    const pending = pendingOf(out, { type: "file", file: videoFile(data) });
    const { uri, height: h, width: w, duration, size } = data;
    return this.sendStored({ out, pending, uri, name: nameOf(data) }, (stored) => ({
      ...stored,
      type: "video",
      name: `${Date.now()}.${stored.ext}`,
      h,
      w,
      duration,
      size: size || stored.size || 0,
    }));
  }

  sendFileMsg({ data, ...out }: Outgoing & { data: PickedFile }) {
    const { uri, name, size } = data;
    const pending = pendingOf(out, { type: "file", file: { name, size, fakeUrl: uri } });
    return this.sendStored({ out, pending, uri, name }, (stored) => ({
      ...stored,
      type: "file",
      name,
      size: size || stored.size,
    }));
  }

  /** Uploads a file, sends it and keeps a copy; without the copy it is downloaded when needed. */
  private async sendStored(
    { out, pending, uri, name }: { out: Outgoing; pending: IMMessage; uri: string; name: string },
    describe: (stored: IMFile) => IMFile,
  ) {
    const sent = await this.deliver(out, pending, async (nim, options) => {
      const stored = await nim.previewFile({ filePath: uri, name });
      nim.sendFile({ ...options, file: describe(stored) });
    });
    if (sent) await keepSentFile(sent, uri).catch(() => {});
  }

  /**
   * Shows the pending entry, sends the message and puts it in the entry's place. What fails stays
   * in the conversation, marked as failed. Each entry is found by its id, never by its position.
   */
  async deliver(out: Outgoing, entry: IMMessage, start: Start) {
    const { sessionId, from } = out;
    if (from !== appStore.user?.imAccount) return undefined;
    const newest = this.msgs[sessionId]?.[0]?.time ?? 0;
    // The phone's clock may lag behind the service's.
    const pending = { ...entry, time: Math.max(entry.time, newest + 1) };
    keptMessages.merge(sessionId, [pending]);
    const custom = customText(out, { loading: false, fakeId: pending.idClient });
    const { nim } = ImConfig;
    try {
      const sent = await new Promise<IMMessage>((resolve, reject) => {
        const done: Done<IMMessage> = (error, msg) => (error ? reject(error) : resolve(msg));
        if (nim) Promise.resolve(start(nim, { ...out, custom, done })).catch(reject);
        else reject();
      });
      this.mergFakeMsg(sessionId, sent);
      return sent;
    } catch {
      if (ImConfig.nim !== nim) return undefined;
      keptMessages.change(sessionId, (list) =>
        list.map((msg) => (msg.idClient === pending.idClient ? failedOf(msg) : msg)),
      );
      this.showToast(NOT_SENT);
      return undefined;
    }
  }

  /** The local picture stays on screen in place of the uploaded one. */
  private mergFakeMsg(sessionId: string, sent: IMMessage) {
    const { fakeId } = customOf(sent);
    keptMessages.change(sessionId, (list) => {
      const fakeUrl = list.find(({ idClient }) => idClient === fakeId)?.file?.fakeUrl;
      const file = fakeUrl ? { ...sent.file, fakeUrl } : sent.file;
      return mergeNewest(list, [{ ...sent, file }]);
    });
  }

  private async readPage({ sessionId, scene, endTime }: Filling, limit: number) {
    const to = sessionId.slice(scene.length + 1);
    return (await ask("getHistoryMsgs", { scene, to, limit, endTime })).msgs;
  }

  private async fill(filling: Filling, limit: number) {
    const msgs = await this.readPage(filling, limit).catch(() => null);
    if (msgs) this.pushMsg(msgs);
    return msgs;
  }

  private countOf = (sessionId: string) => this.msgs[sessionId]?.length ?? 0;
}

export default new P2PStore();
