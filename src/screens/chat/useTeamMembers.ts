import { useCallback, useEffect, useState } from "react";
import appStore from "@/core/session/AppStore";
import IMNimStore from "@/messaging/core/IMNimStore";
import SessionStore from "@/messaging/core/SessionStore";
import type { TeamMember } from "@/platform/messaging/types";
import { showToast } from "@/platform/toast";

/** The name that a member goes by in the team. */
export const nameOf = ({ nickInTeam, account }: TeamMember) =>
  nickInTeam || IMNimStore.userInfos[account]?.nick || "";

export const avatarOf = ({ account }: TeamMember) => IMNimStore.userInfos[account]?.avatar;

/** A team's members. Their names and pictures follow in `IMNimStore` as they arrive. */
export function useTeamMembers(teamId: string) {
  const [members, setMembers] = useState<readonly TeamMember[]>([]);
  const load = useCallback(async () => {
    try {
      const answer = await SessionStore.getTeamMembers(teamId);
      setMembers(answer.members);
      for (const { account } of answer.members) IMNimStore.getUser(account);
    } catch {
      showToast("获取群组成员失败");
    }
  }, [teamId]);
  useEffect(() => void load(), [load]);

  const myInfo = members.find(({ account }) => account === appStore.user?.imAccount);
  const isManager = myInfo?.type === "owner" || myInfo?.type === "manager";
  return { members, myInfo, isManager, load };
}
