/*
 * Sends, edits and recalls messages for callers that know just a scene and an account. Outgoing
 * messages are handed to `P2PStore`, whose `deliver` first shows a pending entry, then puts the
 * sent message in its place or marks the entry as failed. Edits go straight to `keptMessages`, and
 * only while their session is the one open in `IMNimStore`; for another session they do nothing.
 */
import { File as Storage } from "@/core/data/upload";
import appStore from "@/core/session/AppStore";
import { extensionOfName } from "@/core/utils/files";
import type { Done, IMError, IMFile, IMMessage, Scene } from "@/platform/messaging/types";
import { tell } from "./ask";
import { BaseIMAction } from "./BaseIMAction";
import IMNimStore from "./IMNimStore";
import keptMessages from "./keptMessages";
import P2PStore from "./P2PStore";
import { type Outgoing, pendingOf } from "./pending";
import { resend } from "./resend";

interface Target {
  scene: Scene;
  to: string;
}

interface SentFile extends Target {
  type?: string;
  /** On the device, or the stored file's address. */
  filePath: string;
  name?: string;
  size?: number;
  md5?: string;
  ext?: string;
  width?: number;
  height?: number;
}

type LocalFile = SentFile & { callback?: () => void };

/** Which message of the open session is meant; one on its way goes by the id of its entry. */
type Entry = Pick<IMMessage, "sessionId"> & Partial<Pick<IMMessage, "idClient" | "idClientFake">>;

/**
 * Scene "team" and account "42" give the session id "team-42". With nobody signed in the sender is
 * "", which `deliver` finds unequal to the missing account, so it returns without sending.
 */
const outgoing = ({ scene, to }: Target): Outgoing => ({
  from: appStore.user?.imAccount ?? "",
  sessionId: `${scene}-${to}`,
  scene,
  to,
});

/**
 * The open session's messages, for whoever knows no more of the other side than the account. All of
 * it is done by `P2PStore`, which the conversations use.
 */
export class IMMsgAction extends BaseIMAction {
  appendSessionMsg(msg: IMMessage) {
    if (msg.sessionId === IMNimStore.currentSessionId) keptMessages.merge(msg.sessionId, [msg]);
  }

  replaceSessionMsg({ msg, ...entry }: Entry & { msg: IMMessage }) {
    this.changeEntry(entry, () => msg);
  }

  updateSessionMsg(fields: Entry & Partial<IMMessage>) {
    // The given fields win over the held ones, ids included: `{ idClientFake: "a", idClient: "b"
    // }` finds the entry "a" and leaves it with the id "b".
    this.changeEntry(fields, (msg) => ({ ...msg, ...fields }));
  }

  sendTextMsg = ({ text, ...target }: Target & { text: string }) =>
    P2PStore.sendTextMsg({ ...outgoing(target), text });

  sendTeamTextMsg = ({ to, text }: { to: string; text: string }) =>
    this.sendTextMsg({ scene: "team", to, text });

  sendCustomMsg(custom: Target & { content: object }) {
    const out = outgoing(custom);
    // Serialized once, so that the pending entry and the message sent carry the same text.
    const content = JSON.stringify(custom.content);
    return P2PStore.deliver(out, pendingOf(out, { type: "custom", content }), (nim, options) =>
      nim.sendCustomMsg({ ...options, content }),
    );
  }

  resendTextMsg = resend;

  sendImageMsg({ callback, filePath: uri, name: fileName, ...picture }: LocalFile) {
    const sending = P2PStore.sendImageMsg({
      ...outgoing(picture),
      data: { ...picture, uri, fileName },
    });
    // Runs once sending has begun, not when it has ended; the returned promise tells the outcome.
    callback?.();
    return sending;
  }

  /** What is no picture goes to the app's own storage, where others find it by its key. */
  sendLocalFileMsg({ type = "image", ...options }: LocalFile) {
    if (type === "image") return this.sendImageMsg(options);
    const { callback, filePath: uri, name = "", md5, size = 0 } = options;
    // The upload runs inside `deliver`, after the entry is shown, so a failed upload marks that
    // entry as failed like a failed send.
    const sending = this.sendStored({ ...options, type }, async () => {
      const { url, key } = await Storage.uploadFile({ uri, name });
      // A file without a name takes its extension from its address.
      const ext = extensionOfName(name || uri);
      return { name, url, md5, size, ext, custom: JSON.stringify({ key }) };
    });
    callback?.();
    return sending;
  }

  /** Sends a file that is stored already. */
  async sendOnlineFileMsg(
    { key, ...options }: SentFile & { key: string },
    onSent?: (msg: IMMessage) => void,
  ) {
    const { filePath: url, name, size, md5, ext, width: w, height: h } = options;
    const file = { name, url, md5, size, ext, w, h, custom: JSON.stringify({ key }) };
    const sent = await this.sendStored(options, async () => file);
    // A failed send resolves to undefined instead of rejecting, so `onSent` hears of success
    // alone.
    if (sent) onSent?.(sent);
  }

  deleteMsg(msg: IMMessage, cb?: Done<IMMessage>) {
    // By the time `cb` gets null, `recall` has removed the message and sent the tip about it.
    P2PStore.recall(msg).then(
      () => cb?.(null, msg),
      (error: IMError) => cb?.(error, msg),
    );
  }

  onBackoutMsg(error: IMError | null, msg: IMMessage) {
    // `recall` does this step itself; calling both for one message would send the tip twice.
    if (!error) P2PStore.onRecalled(msg);
  }

  sendMsgReceipt({ msg }: { msg?: IMMessage }) {
    if (msg) tell("sendMsgReceipt", { msg });
  }

  resetSessionUnread(sessionId: string) {
    tell("resetSessionUnread", { sessionId });
  }

  generateFakeMsg(options: SentFile): IMMessage {
    const { type = "file", filePath, size = 0, ext = "", name = "文件" } = options;
    const file = { url: filePath, w: options.width, h: options.height, size, ext, name };
    const entry = pendingOf(outgoing(options), { type, file });
    // The pending entry goes by one id under both names, so `changeEntry` finds it by either.
    // Nothing is added to the conversation here; `deliver` does that.
    return { ...entry, idClientFake: entry.idClient };
  }

  private sendStored(options: SentFile, store: () => Promise<IMFile>) {
    const { type } = options;
    return P2PStore.deliver(
      outgoing(options),
      this.generateFakeMsg(options),
      async (nim, sending) => nim.sendFile({ ...sending, type, file: await store() }),
    );
  }

  private changeEntry(
    { sessionId, idClient, idClientFake }: Entry,
    make: (msg: IMMessage) => IMMessage,
  ) {
    if (sessionId !== IMNimStore.currentSessionId) return;
    // An id that was left out is undefined and matches no entry that has one. Both ids are
    // compared with `idClient`, never with an entry's `idClientFake`.
    const isMeant = (msg: IMMessage) => [idClient, idClientFake].includes(msg.idClient);
    keptMessages.change(sessionId, (list) => list.map((msg) => (isMeant(msg) ? make(msg) : msg)));
  }
}

export default new IMMsgAction();
