import { useCallback, useEffect, useState } from "react";
import appStore from "@/core/session/AppStore";
import IMNimStore from "@/messaging/core/IMNimStore";
import SessionStore from "@/messaging/core/SessionStore";
import type { TeamMember } from "@/platform/messaging/types";
import { showToast } from "@/platform/toast";

/**
 * Who a member is, as the team sees them. The service is asked once somebody looks: a team may have
 * thousands of members. Only for observers.
 */
export function useMember({ nickInTeam, account }: Pick<TeamMember, "nickInTeam" | "account">) {
  useEffect(() => IMNimStore.getUser(account), [account]);
  const user = IMNimStore.userInfos[account];
  return { name: nickInTeam || user?.nick || "", avatar: user?.avatar };
}

/**
 * A team's members, and whether the user manages them. Only for observers: when the team's count
 * changes, whoever has added or removed people, they are read again.
 */
export function useTeamMembers(teamId: string) {
  const [members, setMembers] = useState<readonly TeamMember[]>([]);
  const load = useCallback(async () => {
    try {
      const answer = await SessionStore.getTeamMembers(teamId);
      setMembers(answer.members);
    } catch {
      showToast("获取群组成员失败");
    }
  }, [teamId]);
  const memberNum = SessionStore.teamOf(teamId)?.memberNum;
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => void load(), [load, memberNum]);

  const myInfo = members.find(({ account }) => account === appStore.user?.imAccount);
  const isManager = myInfo?.type === "owner" || myInfo?.type === "manager";
  return { members, count: memberNum ?? members.length, myInfo, isManager, load };
}
