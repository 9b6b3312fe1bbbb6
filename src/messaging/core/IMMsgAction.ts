import { runInAction } from "mobx";
import { File as Storage } from "@/core/data/upload";
import appStore from "@/core/session/AppStore";
import { extensionOfName } from "@/core/utils/files";
import { uuid } from "@/core/utils/uuid";
import { mergeMsgs } from "@/platform/messaging/lists";
import type { MessagingClient } from "@/platform/messaging/MessagingClient";
import type { Done, IMError, IMFile, IMMessage, Scene } from "@/platform/messaging/types";
import { ask, tell } from "./ask";
import { BaseIMAction } from "./BaseIMAction";
import IMNimStore from "./IMNimStore";
import { ImConfig } from "./ImConfig";
import { parseSession } from "./sessionId";

interface Target {
  scene: Scene;
  to: string;
}

interface SendFile extends Target {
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

type LocalFile = SendFile & { callback?: () => void };
type OnlineFile = SendFile & { key: string };

/** Which entry of the open session a message stands for. */
type Entry = Pick<IMMessage, "sessionId"> & { idClient?: string; idClientFake?: string };

type Sending = Target & { custom: string; done: Done<IMMessage> };

const ownCustom = () => JSON.stringify({ avatar: appStore.user?.avatar ?? "" });

/** Sends, recalls and replaces messages of the open session. */
export class IMMsgAction extends BaseIMAction {
  appendSessionMsg(msg: IMMessage) {
    if (msg.sessionId !== IMNimStore.currentSessionId) return;
    this.show(mergeMsgs(IMNimStore.currentSessionMsgs, msg));
  }

  replaceSessionMsg({ msg, ...entry }: Entry & { msg: IMMessage }) {
    this.noteOwnName(msg.from);
    this.changeEntry(entry, () => msg);
  }

  updateSessionMsg(fields: Entry & Partial<IMMessage>) {
    this.changeEntry(fields, (msg) => ({ ...msg, ...fields }));
  }

  sendTextMsg({ text, ...target }: Target & { text: string }) {
    this.send(target, (nim, out) => nim.sendText({ ...out, text }));
  }

  sendTeamTextMsg({ to, text }: { to: string; text: string }) {
    this.sendTextMsg({ scene: "team", to, text });
  }

  sendCustomMsg({ content, from, ...target }: Target & { content: object; from: string }) {
    this.noteOwnName(from);
    this.send(target, (nim, out) =>
      nim.sendCustomMsg({ ...out, content: JSON.stringify(content) }),
    );
  }

  resendTextMsg(msg: IMMessage) {
    this.send(msg, (nim, { done }) => nim.resendMsg({ msg, done }));
  }

  sendImageMsg({ callback, ...options }: LocalFile) {
    const { filePath, name = "", md5, size, width: w = 1, height: h = 1 } = options;
    return this.sendUploaded({ ...options, type: "image" }, callback, async (nim) => ({
      ...(await nim.previewFile({ filePath, name })),
      md5,
      size,
      w,
      h,
    }));
  }

  sendLocalFileMsg({ type = "image", ...options }: LocalFile) {
    if (type === "image") return this.sendImageMsg(options);
    const { callback, filePath, name = "", md5, size = 0 } = options;
    const ext = extensionOfName(name || filePath);
    return this.sendUploaded({ ...options, type, ext }, callback, async () => {
      const { url, key } = await Storage.uploadFile({ uri: filePath, name });
      return { name, url, md5, size, ext, custom: JSON.stringify({ key }) };
    });
  }

  /** Sends a file that is stored already. */
  sendOnlineFileMsg({ key, ...options }: OnlineFile, onSent?: (msg: IMMessage) => void) {
    const { type, filePath: url, name, size, md5, ext, width: w, height: h } = options;
    const file = { name, url, md5, size, ext, custom: JSON.stringify({ key }) };
    return this.sendUploaded(
      options,
      undefined,
      async () => (type === "image" ? { ...file, w, h } : file),
      onSent,
    );
  }

  deleteMsg(msg: IMMessage, cb?: Done<IMMessage>) {
    ask("deleteMsg", { msg }).then(
      () => {
        cb?.(null, msg);
        this.onBackoutMsg(null, msg);
      },
      (error: IMError) => cb?.(error, msg),
    );
  }

  /** A line on this device alone takes the place of a recalled message. */
  onBackoutMsg(error: IMError | null, msg: IMMessage) {
    if (error) return;
    const { scene, sessionId, time, from, fromNick = "" } = msg;
    const isOwn = from === appStore.user?.imAccount;
    const tip = `${isOwn ? "你" : fromNick}撤回了一条消息`;
    const to = isOwn ? msg.to : (parseSession(sessionId)?.to ?? from);
    const entry = { sessionId, idClient: msg.deletedIdClient ?? msg.idClient };
    const local = ImConfig.nim?.sendTipMsg({ scene, to, tip, time, isLocal: true });
    if (local) this.replaceSessionMsg({ ...entry, msg: local });
  }

  sendMsgReceipt({ msg }: { msg?: IMMessage }) {
    if (msg) tell("sendMsgReceipt", { msg });
  }

  resetSessionUnread(sessionId: string) {
    tell("resetSessionUnread", { sessionId });
  }

  generateFakeMsg(options: SendFile): IMMessage {
    const { scene, to, type = "file", filePath, size = 0, ext = "", name = "文件" } = options;
    const id = uuid();
    return {
      sessionId: `${scene}-${to}`,
      scene,
      to,
      type,
      from: appStore.user?.imAccount ?? "",
      fromNick: appStore.user?.name ?? "",
      custom: ownCustom(),
      flow: "out",
      file: { url: filePath, w: options.width, h: options.height, size, ext, name },
      idClient: id,
      idClientFake: id,
      status: "sending",
      time: Date.now(),
    };
  }

  /** Shows the message that the service makes at once, then what became of it. */
  private send(target: Target, start: (nim: MessagingClient, out: Sending) => IMMessage) {
    const { nim } = ImConfig;
    if (!nim) return;
    const { scene, to } = target;
    const done: Done<IMMessage> = (error, sent) => {
      if (error) void this.onerror(error);
      this.replaceSessionMsg({
        sessionId: shown.sessionId,
        idClient: shown.idClient,
        msg: error ? { ...shown, status: "fail" } : sent,
      });
    };
    const shown = start(nim, { scene, to, custom: ownCustom(), done });
    this.appendSessionMsg(shown);
  }

  /** Shows a record of the file while it is uploaded and sent; what fails is marked so. */
  private async sendUploaded(
    options: SendFile,
    callback: (() => void) | undefined,
    upload: (nim: MessagingClient) => Promise<IMFile>,
    onSent?: (msg: IMMessage) => void,
  ) {
    const { nim } = ImConfig;
    if (!nim) return;
    const { scene, to, type } = options;
    const shown = this.generateFakeMsg(options);
    const { sessionId, idClientFake } = shown;
    this.appendSessionMsg(shown);
    callback?.();
    try {
      const file = await upload(nim);
      const sent = await new Promise<IMMessage>((resolve, reject) => {
        const done: Done<IMMessage> = (error, msg) => (error ? reject(error) : resolve(msg));
        nim.sendFile({ scene, to, type, file, custom: ownCustom(), done });
      });
      onSent?.(sent);
      this.replaceSessionMsg({ sessionId, idClientFake, msg: sent });
      callback?.();
    } catch {
      this.updateSessionMsg({ sessionId, idClientFake, status: "fail" });
    }
  }

  private changeEntry(entry: Entry, make: (msg: IMMessage) => IMMessage) {
    if (entry.sessionId !== IMNimStore.currentSessionId) return;
    const { idClientFake, idClient } = entry;
    const list = [...IMNimStore.currentSessionMsgs];
    const place = list.findLastIndex(
      (msg) =>
        (idClientFake !== undefined && msg.idClientFake === idClientFake) ||
        (idClient !== undefined && msg.idClient === idClient),
    );
    const found = list[place];
    if (!found) return;
    list[place] = make(found);
    this.show(mergeMsgs(list, []));
  }

  private noteOwnName(account: string) {
    const { avatar = "", name = "" } = appStore.user ?? {};
    appStore.updateUserInfo({ account, avatar, nick: name });
  }

  private show(msgs: IMMessage[]) {
    runInAction(() => (IMNimStore.currentSessionMsgs = msgs));
  }
}

export default new IMMsgAction();
