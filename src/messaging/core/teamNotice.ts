/*
 * Puts team notices into words. generateTeamSysmMsg turns the users into names through
 * getNickNames, then chooses a sentence by the notice's type; changes to the team's settings go on
 * to getTeamUpdateInfo. The order of the users carries meaning, since it tells who acted and who
 * was acted on.
 */
import appStore from "@/core/session/AppStore";
import type { IMMessage, IMUser } from "@/platform/messaging/types";

/** The names as the user reads them; their own is "你". */
export function getNickNames(users?: readonly (IMUser | null)[]): string[] {
  const { userId, imAccount } = appStore.user ?? {};
  if (!Array.isArray(users)) return [];
  return users.map((user?: IMUser | null) => {
    // The user's own entry may carry either of the two ids, so both are compared. A null entry
    // becomes an empty name and keeps its place, which the callers rely on.
    const isOwn = user && (user.account === imAccount || user.account === userId);
    return isOwn ? "你" : (user?.nick ?? "");
  });
}

const joinModes: Record<string, string> = { noVerify: "不需要验证", needVerify: "需要验证" };
const whoMay = (mode: unknown) => (mode === "all" ? "所有人" : "管理员");

export function getTeamUpdateInfo({ attach }: Pick<IMMessage, "attach">): string {
  const actor = getNickNames(attach?.users).at(-1) ?? "";
  // The first field that is set decides the sentence, so a notice with both a name and an intro
  // tells only of the name.
  const { name, intro, joinMode, inviteMode, updateTeamMode, beInviteMode } = attach?.team ?? {};
  if (name) return `${actor}修改群名为${name}`;
  if (intro) return `${actor}修改群介绍为${intro}`;
  // Modes missing from the table read as closed to all: "rejectAll" gives "禁止任何人加入".
  if (joinMode) return `群身份验证模式更新为${joinModes[String(joinMode)] ?? "禁止任何人加入"}`;
  if (inviteMode) return `邀请他人权限为${whoMay(inviteMode)}`;
  if (updateTeamMode) return `群资料修改权限为${whoMay(updateTeamMode)}`;
  if (beInviteMode) {
    return `被邀请人身份${beInviteMode === "noVerify" ? "不需要验证" : "需要验证"}`;
  }
  return "更新群信息";
}

/** What has happened in a team, in words; "" for what needs none. */
export function generateTeamSysmMsg(msg: Pick<IMMessage, "attach">): string {
  const { attach } = msg;
  const names = getNickNames(attach?.users);
  const all = names.join(",");
  // For most types the last user is the one who acted: 张三, me, 王五 gives "王五邀请张三,你加入群".
  const others = names.slice(0, -1).join(",");
  const last = names.at(-1) ?? "";
  // In passTeamApply and transferTeam the one who acted comes first instead.
  const [first = "", ...rest] = names;
  switch (attach?.type) {
    case "updateTeam":
      return getTeamUpdateInfo(msg);
    case "addTeamMembers":
      return `${last}邀请${others}加入群`;
    case "removeTeamMembers":
      return `${others}被${last}移出群`;
    case "acceptTeamInvite":
      return `${others}接受了${last}入群邀请`;
    case "passTeamApply":
      // The same name twice means that somebody joined by themselves: 张三, 张三 gives "张三加入群".
      return rest.length === 1 && rest[0] === first
        ? `${first}加入群`
        : `${first}通过了${rest.join(",")}入群邀请`;
    case "addTeamManagers":
      return `${last}新增了${others}为管理员`;
    case "removeTeamManagers":
      return `${last}移除了${others}的管理员权限`;
    case "leaveTeam":
      return `${all}退出了群`;
    case "dismissTeam":
      return `${all}解散了群`;
    case "transferTeam":
      return `${first}转让群主给${rest.join(",")}`;
    case "updateTeamMute":
      // A notice without mute counts as lifting the ban.
      return `${all}被管理员${attach.mute ? "禁言" : "解除禁言"}`;
    default:
      return "";
  }
}
