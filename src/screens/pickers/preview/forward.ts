import appStore from "@/core/session/AppStore";
import { getFileType } from "@/core/utils/files";
import P2PStore from "@/messaging/core/P2PStore";
import type { ContactParams } from "@/screens/organisation/pickers/pickerParams";
import type { FilePreview } from "../commonPageParams";
import type { FileInfo } from "./fileInfo";
import { localCopy } from "./localCopy";

type Chosen = Parameters<NonNullable<ContactParams["confirm"]>>;

/** Whom a file goes to: the first of the people or teams chosen. */
export function targetOf(...[[user], [team]]: Chosen) {
  const from = appStore.user?.imAccount ?? "";
  if (user?.imAccount) {
    return {
      scene: "p2p" as const,
      from,
      to: user.imAccount,
      sessionId: `p2p-${user.imAccount}`,
      toName: user.name ?? "",
      toAvatar: user.avatar ?? "",
    };
  }
  if (!team) return null;
  const { teamId: to, name: toName = "", avatar: toAvatar = "" } = team;
  return { scene: "team" as const, from, to, sessionId: `team-${to}`, toName, toAvatar };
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
