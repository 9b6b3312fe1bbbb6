import { getFileType } from "@/core/utils/files";
import { pathStep } from "@/core/utils/pathStep";
import P2PStore from "@/messaging/core/P2PStore";
import { keptFiles } from "@/platform/keptFiles";
import type { ContactParams } from "@/screens/organisation/pickers/pickerParams";
import type { FilePreview } from "../commonPageParams";
import filePreviewStore from "./FilePreviewStore";
import type { FileInfo } from "./fileInfo";

type Chosen = Parameters<NonNullable<ContactParams["confirm"]>>;

/** Whom a file goes to: the first of the people or teams chosen. */
export function targetOf(...[[user], [team]]: Chosen) {
  if (user?.imAccount) {
    return {
      scene: "p2p" as const,
      to: user.imAccount,
      sessionId: `p2p-${user.imAccount}`,
      toName: user.name ?? "",
      toAvatar: user.avatar ?? "",
    };
  }
  if (!team) return null;
  const { teamId: to, name: toName = "", avatar: toAvatar = "" } = team;
  return { scene: "team" as const, to, sessionId: `team-${to}`, toName, toAvatar };
}

/** A file's copy on the device, in a folder of its own for each object of the store. */
async function localCopy({ key, name }: FileInfo, { uri, isPublic }: FilePreview) {
  const path = ["store", ...key.split("/").map(pathStep), pathStep(name) || "file"];
  const address = [uri].flat()[0] ?? "";
  const url = isPublic ? (address.split("?")[0] ?? "") : await filePreviewStore.getDownloadUrl(key);
  return keptFiles.download(url, path);
}

/** Sends the file into a chat; its own failures show there. Rejects when the file can't be read. */
export async function forward(
  info: FileInfo,
  file: FilePreview,
  target: NonNullable<ReturnType<typeof targetOf>>,
) {
  const uri = await localCopy(info, file);
  const { name } = info;
  const size = file.size ?? undefined;
  const type = getFileType(info.ext);
  if (type === "Pic")
    void P2PStore.sendImageMsg({ ...target, data: { uri, fileName: name, size } });
  else if (type === "Video") {
    void P2PStore.sendVideoMsg({ ...target, data: { uri, fileName: name, size } });
  } else void P2PStore.sendFileMsg({ ...target, data: { uri, name, size } });
}
