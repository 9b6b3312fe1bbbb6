import appStore from "@/core/session/AppStore";
import { pathStep } from "@/core/utils/pathStep";
import { keptFiles } from "@/platform/keptFiles";
import type { IMMessage } from "@/platform/messaging/types";

/** Where the files of a conversation lie on the device. */
export const localFolderOf = (sessionId: string) => [
  pathStep(appStore.userId),
  pathStep(sessionId),
];

/** What a file's place on the device follows from. */
type FileOwner = Pick<IMMessage, "sessionId" | "idClient" | "file">;

/** Where the file of a message lies on the device: others may have its name and size. */
const localPathOf = ({ sessionId, idClient, file }: FileOwner) => [
  ...localFolderOf(sessionId),
  pathStep(idClient),
  pathStep(file?.name) || "file",
];

/** Keeps what was sent, so that it needn't come back over the network. */
export const keepSentFile = (msg: IMMessage, uri: string) => keptFiles.copy(uri, localPathOf(msg));

/** The local address of a message's file, which is downloaded unless all of it is there. */
export async function fetchFileOf(msg: FileOwner): Promise<string> {
  const path = localPathOf(msg);
  const kept = await keptFiles.find(path, msg.file?.size);
  return kept ?? keptFiles.download(msg.file?.url ?? "", path);
}
