import { uuid } from "@/core/utils/uuid";
import { fileBody } from "@/platform/fileBody";
import type { Callbacks, Done, IMError, IMFile, IMMessage, Requests, Scene } from "./types";

export interface ClientOptions extends Partial<Callbacks> {
  /** The service's address; files go there too. */
  url: string;
  appKey: string;
  account: string;
  token: string;
  /** What the phone's push channel needs. */
  push?: Record<string, string>;
}

type Timer = ReturnType<typeof setTimeout>;
type Answer = { id: number; error?: IMError; result?: unknown };
type Report = { event: keyof Callbacks; data?: unknown };

const RETRY_FIRST = 1000;
const RETRY_MOST = 30_000;
const ANSWER_TIME = 20_000;

const offline: IMError = { message: "网络连接已断开", code: "NoConnection" };
const late: IMError = { message: "请求超时", code: "TimeOut" };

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
  private closed = false;

  constructor(private readonly options: ClientOptions) {
    this.connect();
  }

  request<R extends keyof Requests>(
    op: R,
    args: Requests[R][0],
    done: Done<Requests[R][1]> = () => {},
  ) {
    if (this.closed) return;
    if (this.socket?.readyState !== WebSocket.OPEN) {
      // Always later: nobody expects the answer before the call has returned.
      setTimeout(() => done(offline, undefined as never));
      return;
    }
    this.requests += 1;
    const id = this.requests;
    const timer = setTimeout(() => this.answer({ id, error: late }), ANSWER_TIME);
    this.waiting.set(id, { done: done as Done<never>, timer });
    this.socket.send(JSON.stringify({ id, op, args }));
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
    const form = new FormData();
    const { account, token, url } = this.options;
    for (const [key, value] of Object.entries({ account, token, name })) form.append(key, value);
    form.append("file", await fileBody(filePath));
    const response = await fetch(`${url}/files`, { method: "POST", body: form });
    if (!response.ok) throw { message: "上传失败", code: response.status } satisfies IMError;
    return response.json();
  }

  /** The address of a smaller copy of an uploaded picture. */
  qualityImage = ({ url, quality }: { url: string; quality: number }) => ({
    url: `${url}${url.includes("?") ? "&" : "?"}quality=${quality}`,
  });

  /** Ends the connection for good. */
  disconnect() {
    this.closed = true;
    clearTimeout(this.retry);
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
    const { url, account, token, appKey, push } = this.options;
    const socket = new WebSocket(url.replace(/^http/, "ws"));
    this.socket = socket;
    socket.onopen = () =>
      socket.send(JSON.stringify({ op: "login", account, token, appKey, push }));
    socket.onmessage = ({ data }) => this.receive(String(data));
    socket.onclose = () => this.lost();
  }

  private receive(text: string) {
    if (this.closed) return;
    const message = JSON.parse(text) as Answer | Report;
    if ("id" in message) this.answer(message);
    else {
      if (message.event === "onconnect") this.pause = RETRY_FIRST;
      (this.options[message.event] as ((data: unknown) => void) | undefined)?.(message.data);
    }
  }

  private answer({ id, error, result }: Answer) {
    const request = this.waiting.get(id);
    if (!request) return;
    clearTimeout(request.timer);
    this.waiting.delete(id);
    request.done(error ?? null, result as never);
  }

  private lost() {
    if (this.closed) return;
    for (const id of [...this.waiting.keys()]) this.answer({ id, error: offline });
    this.options.onwillreconnect?.();
    this.retry = setTimeout(() => this.connect(), this.pause);
    this.pause = Math.min(this.pause * 2, RETRY_MOST);
  }
}
