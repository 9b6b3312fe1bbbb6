import { AppError, ErrorCode } from "@/core/config/ErrorCode";
import { uuid } from "@/core/utils/uuid";
import type { sendFile } from "@/platform/sendFile";
import type { Callbacks, Done, IMError, IMFile, IMMessage, Requests, Scene } from "./types";

interface ClientOptions extends Partial<Callbacks> {
  /** The service's address; files go there too. */
  url: string;
  appKey: string;
  account: string;
  token: string;
  /** How this device posts a file; who only writes needs none. */
  upload?: typeof sendFile;
  /** What the phone's push channels need. */
  androidPushConfig?: Record<string, string>;
  iosPushConfig?: { tokenName: string };
}

/** What screens show as it comes: a value of another kind there would end the app. */
const texts =
  /^(text|tip|content|(server)?custom|(from)?nick|nickInTeam|name|intro|announcement)$/i;
const inOrder = (key: string, value: unknown) =>
  texts.test(key) && typeof value !== "string" ? "" : value;

type Timer = ReturnType<typeof setTimeout>;
type Answer = { id: number; error?: IMError; result?: unknown };
type Report = { event: keyof Callbacks; data?: unknown };

const RETRY_FIRST = 1000;
const RETRY_MOST = 30_000;
const ANSWER_TIME = 20_000;
/** After so long a silence the client asks whether the service is still there. */
const SILENCE = 20_000;
/** Whoever looks at the app again doesn't wait long for a line that died in the background. */
const WAKE_TIME = 3000;
/** The service doesn't know the account, or takes its token no more. */
const REFUSED = 4302;

const offline = new AppError("网络连接已断开", ErrorCode.ConnectWrong);
const late = new AppError("请求超时", ErrorCode.ConnectWrong);

interface Outgoing {
  scene: Scene;
  to: string;
  custom?: string;
  done?: Done<IMMessage>;
}

/**
 * One user's connection to the messaging service. It connects again by itself until it is closed;
 * after that nothing is reported any more.
 */
export class MessagingClient {
  private socket: WebSocket | null = null;
  private readonly waiting = new Map<number, { done: Done<never>; timer: Timer }>();
  private requests = 0;
  private pause = RETRY_FIRST;
  private retry?: Timer;
  private silence?: Timer;
  /** The session that is open on screen: what arrives in it counts as read. */
  private current: string | null = null;
  /** What the phone's maker reaches this device by. */
  private pushToken = "";
  private closed = false;

  constructor(private readonly options: ClientOptions) {
    this.connect();
  }

  request<R extends keyof Requests>(
    op: R,
    args: Requests[R][0],
    done: Done<Requests[R][1]> = () => {},
    patience = ANSWER_TIME,
  ) {
    if (this.closed) return;
    if (this.socket?.readyState !== WebSocket.OPEN) {
      // Always later: nobody expects the answer before the call has returned.
      setTimeout(() => this.closed || done(offline, undefined as never));
      return;
    }
    this.requests += 1;
    const id = this.requests;
    const timer = setTimeout(() => {
      this.answer({ id, error: late });
      this.reconnect();
    }, patience);
    this.waiting.set(id, { done: done as Done<never>, timer });
    this.socket.send(JSON.stringify({ id, op, args }));
  }

  /** Null when none is open any more. The service is told again after every connection. */
  setCurrSession(sessionId: string | null) {
    this.current = sessionId;
    this.request("setCurrSession", { sessionId });
  }

  /** From now on the service reaches the device while the app is closed. */
  setPushToken(token: string) {
    this.pushToken = token;
    this.request("setPushToken", { token });
  }

  sendText({ text, ...out }: Outgoing & { text: string }) {
    return this.send({ type: "text", text }, out);
  }

  sendCustomMsg({ content, ...out }: Outgoing & { content: string }) {
    return this.send({ type: "custom", content }, out);
  }

  sendFile({ file, type = "file", ...out }: Outgoing & { file: IMFile; type?: string }) {
    return this.send({ type, file }, out);
  }

  /** A tip kept on this device alone isn't sent. */
  sendTipMsg({
    tip,
    isLocal,
    time,
    ...out
  }: Outgoing & { tip: string; isLocal?: boolean; time?: number }) {
    if (!isLocal) return this.send({ type: "tip", tip }, out);
    const msg = this.message({ type: "tip", tip, time: time ?? Date.now() }, out);
    out.done?.(null, msg);
    return msg;
  }

  resendMsg({ msg, done }: { msg: IMMessage; done?: Done<IMMessage> }) {
    const again: IMMessage = { ...msg, status: "sending" };
    this.request("send", { msg: again }, (error, sent) =>
      done?.(error, error ? { ...again, status: "fail" } : sent),
    );
    return again;
  }

  /** Uploads a picture or file, so that `sendFile` can send it. */
  async previewFile({ filePath, name }: { filePath: string; name: string }): Promise<IMFile> {
    const { account, token, url, upload } = this.options;
    if (!upload) throw new AppError("上传失败");
    const { status, body } = await upload(`${url}/files`, filePath, { account, token, name });
    if (status >= 300) throw new AppError("上传失败");
    return JSON.parse(body);
  }

  /** The address of a smaller copy of an uploaded picture. */
  qualityImage = ({ url, quality }: { url: string; quality: number }) => ({
    url: `${url}${url.includes("?") ? "&" : "?"}quality=${quality}`,
  });

  /** Makes a new connection at once, as after a change of network: the old one may be dead. */
  reconnect() {
    if (this.closed) return;
    const { socket } = this;
    this.pause = RETRY_FIRST;
    this.lose();
    socket?.close();
    this.connect();
  }

  /**
   * Somebody looks at the app again: connects at once when there is no connection, however long the
   * pause still is, and soon when the one there is doesn't answer.
   */
  wake() {
    if (this.socket?.readyState === WebSocket.OPEN) this.request("ping", {}, undefined, WAKE_TIME);
    else this.reconnect();
  }

  /** Ends the connection for good. */
  disconnect() {
    this.closed = true;
    clearTimeout(this.retry);
    clearTimeout(this.silence);
    this.socket?.close();
    for (const { timer } of this.waiting.values()) clearTimeout(timer);
    this.waiting.clear();
  }

  private message(fields: Partial<IMMessage>, { scene, to, custom }: Outgoing): IMMessage {
    return {
      sessionId: `${scene}-${to}`,
      idClient: uuid(),
      time: Date.now(),
      from: this.options.account,
      flow: "out",
      type: "text",
      status: "sending",
      scene,
      to,
      custom,
      ...fields,
    };
  }

  private send(fields: Partial<IMMessage>, out: Outgoing) {
    return this.resendMsg({ msg: this.message(fields, out), done: out.done });
  }

  private connect() {
    clearTimeout(this.retry);
    const { url, account, token, appKey, androidPushConfig, iosPushConfig } = this.options;
    const push = androidPushConfig ?? iosPushConfig;
    const socket = new WebSocket(url.replace(/^http/, "ws"));
    this.socket = socket;
    socket.onopen = () => {
      const { current, pushToken } = this;
      const login = { op: "login", account, token, appKey, push, pushToken, current };
      socket.send(JSON.stringify(login));
    };
    socket.onmessage = ({ data }) => {
      if (this.socket === socket) this.receive(String(data));
    };
    // Every error is followed by the connection's end.
    socket.onerror = () => {};
    socket.onclose = ({ code }) => {
      if (this.socket === socket) this.end(code);
    };
  }

  private receive(text: string) {
    if (this.closed) return;
    this.listen();
    const message = JSON.parse(text, inOrder) as Answer | Report;
    if ("id" in message) this.answer(message);
    else {
      if (message.event === "onconnect") this.pause = RETRY_FIRST;
      (this.options[message.event] as ((data: unknown) => void) | undefined)?.(message.data);
    }
  }

  /** A phone isn't told when its connection dies: an unanswered question shows it. */
  private listen() {
    clearTimeout(this.silence);
    this.silence = setTimeout(() => this.request("ping", {}), SILENCE);
  }

  private answer({ id, error, result }: Answer) {
    const request = this.waiting.get(id);
    if (!request) return;
    clearTimeout(request.timer);
    this.waiting.delete(id);
    request.done(error ?? null, result as never);
  }

  private end(code: number) {
    if (this.closed) return;
    this.lose();
    if (code === REFUSED) {
      this.options.ondisconnect?.();
      return;
    }
    this.retry = setTimeout(() => this.connect(), this.pause);
    this.pause = Math.min(this.pause * 2, RETRY_MOST);
  }

  /** Whoever waits for an answer of the lost connection is told that none will come. */
  private lose() {
    this.socket = null;
    clearTimeout(this.retry);
    clearTimeout(this.silence);
    for (const id of [...this.waiting.keys()]) this.answer({ id, error: offline });
    this.options.onwillreconnect?.();
  }
}
