import type { IMMessage } from "@/platform/messaging/types";
import { customOf } from "./messageList";
import P2PStore from "./P2PStore";

/** Sends a message that didn't get through once more, in a new entry's place. */
export function resend(msg: IMMessage) {
  const { sessionId, scene, to, text, file } = msg;
  const { toAvatar, toName } = customOf(msg);
  const out = { sessionId, scene, to, toAvatar, toName };
  const picked = {
    uri: file?.fakeUrl ?? file?.url ?? "",
    fileName: file?.name,
    width: file?.w,
    height: file?.h,
    size: file?.size,
  };
  P2PStore.deleteMsg(sessionId, msg.idClient);
  if (msg.type === "image") return P2PStore.sendImageMsg({ ...out, data: picked });
  if (file?.type === "video") {
    return P2PStore.sendVideoMsg({ ...out, data: { ...picked, duration: file.duration } });
  }
  if (file) return P2PStore.sendFileMsg({ ...out, data: { ...picked, name: file.name ?? "" } });
  return P2PStore.sendTextMsg({ ...out, text: text ?? "" });
}
