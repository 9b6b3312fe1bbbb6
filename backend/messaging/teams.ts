/*
 * Holds the teams and their members in two maps under the same team id. `asMember` and `asManager`
 * throw or return the stored member, while `join` and `leave` build a new list that `keep` stores
 * along with its count. Teams and members are handed out uncopied, so what a caller changes in
 * them lasts.
 */
import type { Team, TeamMember } from "../../src/platform/messaging/types";
import { MessagingError, notAllowed } from "./error";

/** The teams and who is in each. */
export class Teams {
  private readonly teams = new Map<string, Team>();
  private readonly members = new Map<string, TeamMember[]>();

  add(owner: string, name: string, accounts: string[], fields: Partial<Team> = {}): Team {
    // Counts from the number of teams, so the first is "100001". Ids stay unique because no team
    // is ever taken out of the map.
    const teamId = String(100_000 + this.teams.size + 1);
    const { avatar = "", custom = "" } = fields;
    this.teams.set(teamId, {
      teamId,
      name,
      owner,
      avatar,
      custom,
      serverCustom: fields.serverCustom ?? custom,
      intro: "",
      announcement: "",
      createTime: Date.now(),
      validToCurrentUser: true,
    });
    // Needs the team in the map already, as `join` reads its owner there. The owner goes first,
    // which `createTeam` relies on.
    this.join(teamId, [owner, ...accounts]);
    return this.get(teamId);
  }

  get(teamId: string): Team {
    const team = this.teams.get(teamId);
    if (!team) throw new MessagingError(803, "群聊不存在");
    return team;
  }

  /** What only members may see or do. */
  asMember(teamId: string, account: string): TeamMember {
    // Comes first so that an unknown team gives 803 and not the 804 of somebody who isn't in it.
    this.get(teamId);
    const member = this.membersOf(teamId).find((other) => other.account === account);
    if (!member) throw new MessagingError(804, "您已不在该群聊中");
    return member;
  }

  /** What only the owner and the managers may do. */
  asManager(teamId: string, account: string): TeamMember {
    const member = this.asMember(teamId, account);
    if (member.type === "normal") throw notAllowed();
    return member;
  }

  of = (account: string) =>
    [...this.teams.values()].filter(({ teamId }) => this.isMember(teamId, account));

  membersOf = (teamId: string) => this.members.get(teamId) ?? [];

  isMember = (teamId: string, account: string) =>
    this.membersOf(teamId).some((member) => member.account === account);

  join(teamId: string, accounts: string[]) {
    const team = this.get(teamId);
    const all = this.membersOf(teamId);
    // Drops those who are already in, which keeps their nickname and mute setting, and the set
    // drops accounts named twice.
    const fresh = new Set(accounts.filter((account) => !this.isMember(teamId, account)));
    const joined = [...fresh].map(
      (account): TeamMember => ({
        id: `${teamId}-${account}`,
        teamId,
        account,
        type: account === team.owner ? "owner" : "normal",
        nickInTeam: "",
        muteTeam: false,
      }),
    );
    this.keep(team, [...all, ...joined]);
  }

  /** When the owner leaves, whoever has been there longest takes over. */
  leave(teamId: string, accounts: string[]) {
    const team = this.get(teamId);
    const rest = this.membersOf(teamId).filter(({ account }) => !accounts.includes(account));
    // New members are added at the end, so the first one left has been there longest. With nobody
    // left the team itself stays, with a count of 0.
    const [next] = rest;
    if (next && accounts.includes(team.owner)) {
      next.type = "owner";
      team.owner = next.account;
    }
    this.keep(team, rest);
  }

  private keep(team: Team, members: TeamMember[]) {
    this.members.set(team.teamId, members);
    team.memberNum = members.length;
  }
}
