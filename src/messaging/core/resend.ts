import type { IMMessage } from "@/platform/messaging/types";
import { showToast } from "@/platform/toast";
import { ask } from "./ask";
import keptMessages from "./keptMessages";
import { customOf } from "./messageList";
import { NOT_SENT } from "./messageTexts";
import P2PStore from "./P2PStore";

/**
 * Takes the entry out, unless it is gone: the message may have got through after all, only the
 * answer having been lost, or a second press sends it already. While the service can't tell,
 * nothing is sent, or the others might read it twice.
 */
async function takeOut({ sessionId, idClient, scene, to }: IMMessage) {
  const { msgs } = await ask("getHistoryMsgs", { scene, to, limit: 100 });
  P2PStore.pushMsg(msgs);
  const isThere = P2PStore.msgs[sessionId]?.some((entry) => entry.idClient === idClient);
  if (isThere) {
    keptMessages.change(sessionId, (list) => list.filter((entry) => entry.idClient !== idClient));
  }
  return isThere;
}

function sendAnew(msg: IMMessage) {
  const { sessionId, scene, from, to, text, file } = msg;
  const { toAvatar, toName } = customOf(msg);
  const out = { sessionId, scene, from, to, toAvatar, toName };
  const picked = {
    uri: file?.fakeUrl ?? file?.url ?? "",
    fileName: file?.name,
    width: file?.w,
    height: file?.h,
    size: file?.size,
  };
  if (msg.type === "image") return P2PStore.sendImageMsg({ ...out, data: picked });
  if (file?.type === "video") {
    return P2PStore.sendVideoMsg({ ...out, data: { ...picked, duration: file.duration } });
  }
  if (file) return P2PStore.sendFileMsg({ ...out, data: { ...picked, name: file.name ?? "" } });
  return P2PStore.sendTextMsg({ ...out, text: text ?? "" });
}

/** Sends a message that didn't get through once more, in a new entry's place. */
export async function resend(msg: IMMessage) {
  try {
    if (!(await takeOut(msg))) return;
  } catch {
    showToast(NOT_SENT);
    return;
  }
  await sendAnew(msg);
}
