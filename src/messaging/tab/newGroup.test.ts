/*
 * Checks that newGroup, after a creation whose answer was lost, finds that group on the next try,
 * yet still makes new ones otherwise. A small in-memory server stands behind ask.
 */
import { newGroup } from "./newGroup";

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockTeams: { teamId: string; name: string }[] = [];
let mockLine = "";
jest.mock("@/messaging/core/ask", () => ({
  ask: async (op: string, { name = "", teamId = "" }) => {
    if (op === "getTeams") return [...mockTeams];
    if (op === "getTeam") return mockTeams.find((team) => team.teamId === teamId);
    const team = { teamId: String(mockTeams.length), name };
    mockTeams.push(team);
    // Thrown after the push: the group exists, though the caller sees a failure.
    if (mockLine === "lost") throw Object.assign(new Error(), { code: "Connect_Error" });
    return { team };
  },
}));

test("a group whose answer was lost isn't made twice; one more of that name can be", async () => {
  const options = { type: "advanced", name: "张三、李四的群聊", accounts: ["u2"] };
  expect((await newGroup(options)).teamId).toBe("0");
  mockLine = "lost";
  await expect(newGroup(options)).rejects.toBeTruthy();
  mockLine = "";
  // The lost try already made "1", so this one finds it; the next makes "2".
  expect((await newGroup(options)).teamId).toBe("1");
  expect((await newGroup(options)).teamId).toBe("2");
});

test("another group than the one whose answer was lost is made", async () => {
  const optionsOf = (name: string) => ({ type: "advanced", name, accounts: ["u2"] });
  mockLine = "lost";
  await expect(newGroup(optionsOf("王五的群聊"))).rejects.toBeTruthy();
  mockLine = "";
  expect((await newGroup(optionsOf("赵六的群聊"))).name).toBe("赵六的群聊");
});
