import { sendOnce } from "@/components/record/sendOnce";
import appStore from "@/core/session/AppStore";
import { ask } from "@/messaging/core/ask";
import MessageStore from "@/messaging/core/MessageStore";
import type { TeamOptions } from "@/platform/messaging/types";

/** The user's own groups of that name. */
const groupsLike = async ({ name }: TeamOptions) =>
  (await ask("getTeams", {}))
    .filter((team) => team.name === name && team.owner === appStore.user?.imAccount)
    .map(({ teamId }) => ({ id: teamId }));

/** Other people are another group. */
const once = sendOnce<TeamOptions>(async ({ sent, isWhole }) => (isWhole ? groupsLike(sent) : []));

/** Makes a group, or finds the one that was made though its answer was lost. */
export async function newGroup(options: TeamOptions) {
  const made = await once(options, async (teamId) => {
    if (teamId) return teamId;
    const { team } = await MessageStore.IMLinkAction.createTeam(options);
    MessageStore.IMLinkAction.onCreateTeam(team);
    return team;
  });
  return typeof made === "string" ? ask("getTeam", { teamId: made }) : made;
}
