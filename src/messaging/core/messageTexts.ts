/*
 * Turns messages into the short texts of the session list and into error hints. sessionMsg picks
 * by type: text shows itself, a file its label and name, a custom message goes through
 * parseCustomMsg, and the rest get their label from mapMsgType.
 */
import { parseJson } from "@/core/utils/json";
import type { IMError, IMMessage } from "@/platform/messaging/types";

const labels: Record<string, string> = {
  text: "[文本消息]",
  image: "[图片消息]",
  file: "[文件消息]",
  audio: "[语音消息]",
  video: "[视频消息]",
  geo: "[地理位置消息]",
  custom: "[自定义消息]",
  notification: "[系统通知]",
  robot: "[机器人消息]",
};

type Preview = Pick<IMMessage, "type"> & Partial<IMMessage>;

export const mapMsgType = ({ type, tip }: Preview): string =>
  (type === "tip" ? tip : labels[type]) || "未知消息类型";

const field = (record: unknown, name: string): unknown =>
  typeof record === "object" && record !== null ? Reflect.get(record, name) : undefined;

const kinds = ["[猜拳消息]", "[阅后即焚]", "[贴图表情]", "[白板消息]"];

/** A custom message in a few words: a work notice's title. */
export function parseCustomMsg({ type, content }: Preview): string {
  if (type !== "custom") return "";
  const record = parseJson(content);
  // The kinds count from 1, so type 1 takes index 0, "[猜拳消息]"; a missing type gives NaN, which
  // finds no entry and leaves the choice to the title.
  const kind = kinds[Number(field(record, "type")) - 1];
  // The msg field is JSON text inside the JSON of content, hence the second parse.
  const notice = parseJson(String(field(record, "msg") ?? ""));
  return kind ?? String(field(notice, "title") || mapMsgType({ type }));
}

/** What a session's row shows of its last message; "" when it has none. */
export function sessionMsg(msg: Preview | null | undefined): string {
  if (!msg) return "";
  switch (msg.type) {
    case "text":
      return msg.text ?? "";
    case "file":
      return mapMsgType(msg) + (msg.file?.name ?? "");
    case "custom":
      return parseCustomMsg(msg);
    default:
      return mapMsgType(msg);
  }
}

export const NOT_SENT = "消息发送失败，请检查网络后重试";

const TOO_LATE = 508;

/** Why a message couldn't be taken back. */
export const recallRefusal = ({ code }: IMError) =>
  code === TOO_LATE ? "只能撤回2分钟内的消息" : "撤回失败";
