/*
 * Reads the user's teams, requests changes to them and their members, and updates the shared list
 * in `IMNimStore.teamlist`. Reads return promises and pass failures through `onerror`, while
 * changes go through `finish` and report to an optional callback. Only `initTeams` and `leaveTeam`
 * write `teamlist`; the other requests leave it as it is.
 */
import { runInAction } from "mobx";
import { cutTeams } from "@/platform/messaging/lists";
import type { Done, IMError, Requests, Team, TeamMember } from "@/platform/messaging/types";
import { ask } from "./ask";
import { BaseIMAction } from "./BaseIMAction";
import IMNimStore, { type NotifiedTeam } from "./IMNimStore";

/** Lets a request end in the callback that the caller gave. */
function finish<T>(answer: Promise<T>, done?: Done<T>) {
  // Both handlers sit in one `then`, so an error thrown by `done` on success doesn't call it a
  // second time. Without `done` a failure passes silently.
  answer.then(
    (result) => done?.(null, result),
    (error: IMError) => done?.(error, undefined as T),
  );
}

export interface TeamChange {
  teamId: string;
  name?: string;
  intro?: string;
  announcement?: string;
  done?: Done<Partial<Team>>;
}

export interface MemberChange {
  teamId: string;
  nickInTeam?: string;
  muteTeam?: boolean;
  done?: Done<TeamMember>;
}

class IMTeamAction extends BaseIMAction {
  /** Reads all teams of the user, each with its notification setting. */
  async initTeams() {
    const teams = await ask("getTeams", {}).catch(this.onerror);
    // After a failure `teams` is whatever `onerror` gave; anything but an array ends here and the
    // old list stays.
    if (!Array.isArray(teams)) return;
    const settings = await this.notifyForNewTeamMsg(teams.map(({ teamId }) => teamId)).catch(
      () => null,
    );
    // Without settings no team is stored, so the list never mixes known and unknown ones.
    if (!settings) return;
    // `validToCurrentUser` comes before the spread, so a team's own value wins over the default.
    const notified = teams.map((team) => ({
      validToCurrentUser: true,
      ...team,
      muteTeam: settings[team.teamId],
    }));
    runInAction(() => (IMNimStore.teamlist = notified));
  }

  getTeam = (teamId: string) => this.read(ask("getTeam", { teamId }));
  getTeamMembers = (teamId: string) => this.read(ask("getTeamMembers", { teamId }));

  addTeamMembers(
    teamId: string,
    accounts: string[],
    ps = "",
    done?: Done<Requests["addTeamMembers"][1]>,
  ) {
    finish(ask("addTeamMembers", { teamId, accounts, ps }), done);
  }

  removeTeamMembers(
    teamId: string,
    accounts: string[],
    done?: Done<Requests["removeTeamMembers"][1]>,
  ) {
    finish(ask("removeTeamMembers", { teamId, accounts }), done);
  }

  updateTeam({ done, ...change }: TeamChange) {
    finish(ask("updateTeam", change), done);
  }

  /** Without a nickname the one that the user has stays. */
  updateInfoInTeam({ done, nickInTeam, muteTeam = false, teamId }: MemberChange) {
    // An unset nickname is left out of the request altogether, while "" is sent. An omitted
    // `muteTeam` goes out as false, so pass the current setting along with a new nickname to keep
    // it.
    const nickname = nickInTeam === undefined ? {} : { nickInTeam };
    finish(ask("updateInfoInTeam", { teamId, muteTeam, ...nickname }), done);
  }

  /** 0 for each team whose messages are notified. */
  async notifyForNewTeamMsg(teamIds: string[]): Promise<Record<string, number>> {
    const settings = await ask("notifyForNewTeamMsg", { teamIds });
    // The settings arrive as text: `{ "42": "0" }` becomes `{ "42": 0 }`.
    return Object.fromEntries(
      Object.entries(settings).map(([teamId, setting]) => [teamId, Number.parseInt(setting, 10)]),
    );
  }

  leaveTeam(teamId: string) {
    runInAction(() => {
      // Changes the list on the device alone; no request goes out.
      IMNimStore.teamlist = cutTeams<NotifiedTeam>(IMNimStore.teamlist, [teamId]);
    });
  }

  /** A failure that the user needn't hear of leaves the caller waiting: its screen stays as it is. */
  private async read<T>(answer: Promise<T>): Promise<T> {
    try {
      return await answer;
    } catch (failure) {
      const error = await this.onerror(failure as IMError);
      if (error) throw error;
      // This promise never settles, so nothing after the caller's `await` runs, not even a
      // `finally`.
      return new Promise(() => {});
    }
  }
}

export default new IMTeamAction();
