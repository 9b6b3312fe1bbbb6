import { newGroup } from "./newGroup";

const mockTeams: { teamId: string; name: string }[] = [];
let mockLine = "";
jest.mock("@/messaging/core/ask", () => ({
  ask: async (op: string, { name = "", teamId = "" }) => {
    if (op === "getTeams") return [...mockTeams];
    if (op === "getTeam") return mockTeams.find((team) => team.teamId === teamId);
    const team = { teamId: String(mockTeams.length), name };
    mockTeams.push(team);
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
  expect((await newGroup(options)).teamId).toBe("1");
  expect((await newGroup(options)).teamId).toBe("2");
});
