import appStore from "@/core/session/AppStore";
import type { IMFile, IMMessage, Scene } from "@/platform/messaging/types";
import type { MessageCustom } from "./messageList";

/** Who writes to whom, and how the other side shows it. */
export interface Outgoing {
  /** The account that began the message: a slow file never goes out in the next user's name. */
  from: string;
  sessionId: string;
  scene: Scene;
  to: string;
  toAvatar?: string;
  toName?: string;
}

export interface PickedPicture {
  uri: string;
  path?: string;
  fileName?: string;
  width?: number;
  height?: number;
  size?: number;
}

export type PickedVideo = PickedPicture & { duration?: number };

export interface PickedFile {
  uri: string;
  name: string;
  size?: number;
}

let lastId = 0;

/** Several pictures may leave within one millisecond. */
function nextId() {
  lastId = Math.max(Date.now(), lastId + 1);
  return `fakeIdClient${lastId}`;
}

export const customText = ({ toAvatar, toName }: Outgoing, more: MessageCustom) =>
  JSON.stringify({ avatar: appStore.user?.avatar ?? "", toAvatar, toName, ...more });

/** The entry that the conversation shows from the moment a message is sent. */
export function pendingOf(out: Outgoing, fields: Partial<IMMessage>): IMMessage {
  const idClient = nextId();
  return {
    idClient,
    sessionId: out.sessionId,
    scene: out.scene,
    to: out.to,
    from: out.from,
    fromNick: appStore.user?.name ?? "",
    flow: "out",
    type: "text",
    sending: true,
    status: "sending",
    time: Date.now(),
    custom: customText(out, { loading: true, fakeId: idClient }),
    ...fields,
  };
}

export const pictureFile = ({ path, uri, fileName, width, height }: PickedPicture): IMFile => ({
  name: fileName,
  w: width,
  h: height,
  fakeUrl: path ?? uri,
});

export const videoFile = ({ uri, fileName, width, height, duration }: PickedVideo): IMFile => ({
  type: "video",
  name: fileName,
  w: width,
  h: height,
  url: uri,
  duration,
});
