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

const once = sendOnce<TeamOptions>(({ sent }) => groupsLike(sent));

/** Makes a group, or finds the one that was made though its answer was lost. */
export const newGroup = (options: TeamOptions) =>
  once(options, async (teamId) => {
    if (teamId) return ask("getTeam", { teamId });
    const { team } = await MessageStore.IMLinkAction.createTeam(options);
    MessageStore.IMLinkAction.onCreateTeam(team);
    return team;
  });
