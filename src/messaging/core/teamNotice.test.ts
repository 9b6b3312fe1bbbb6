/*
 * Pins the wording of team notices, one row for each case, with the expected text doubling as the
 * test's title. The rows also fix which place in the user list belongs to the one who acted: the
 * last when members are added or removed, the first when an application is passed.
 */
import appStore from "@/core/session/AppStore";
import type { User } from "@/core/session/records";
import type { TeamNotice } from "@/platform/messaging/types";
import { generateTeamSysmMsg } from "./teamNotice";

/**
 * Account and nick are equal here, so "me" matches the imAccount set below and must come out as
 * "你".
 */
const users = (...nicks: string[]) => nicks.map((nick) => ({ account: nick, nick }));

beforeAll(() => appStore.setUser({ ...({} as User), userId: "2", imAccount: "me" }));

test.each<[string, TeamNotice]>([
  ["王五邀请张三,你加入群", { type: "addTeamMembers", users: users("张三", "me", "王五") }],
  ["张三被你移出群", { type: "removeTeamMembers", users: users("张三", "me") }],
  ["张三加入群", { type: "passTeamApply", users: users("张三", "张三") }],
  ["张三通过了李四,王五入群邀请", { type: "passTeamApply", users: users("张三", "李四", "王五") }],
  ["你退出了群", { type: "leaveTeam", users: users("me") }],
  ["张三转让群主给李四", { type: "transferTeam", users: users("张三", "李四") }],
  ["张三被管理员解除禁言", { type: "updateTeamMute", users: users("张三") }],
  ["张三修改群名为一组", { type: "updateTeam", users: users("张三"), team: { name: "一组" } }],
  [
    "群身份验证模式更新为禁止任何人加入",
    { type: "updateTeam", users: users("张三"), team: { joinMode: "rejectAll" } },
  ],
  ["更新群信息", { type: "updateTeam", users: users("张三"), team: { announcement: "周一开会" } }],
  ["", { type: "somethingNew", users: users("张三") }],
])("%s", (text, attach) => {
  expect(generateTeamSysmMsg({ attach })).toBe(text);
});
