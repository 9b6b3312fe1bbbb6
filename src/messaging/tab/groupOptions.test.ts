/*
 * Checks that a group's name lists everyone chosen plus the owner, while accounts holds only
 * active users who have an account.
 */
import { groupOptions } from "./groupOptions";

const zhang = { name: "张三", imAccount: "u1", isActive: true };
const li = { name: "李四", imAccount: "u2", isActive: false };

test("names everybody chosen, invites only those who can take part", () => {
  const options = groupOptions([zhang, li], "王五");
  expect(options).toMatchObject({ name: "张三、李四、王五的群聊", accounts: ["u1"] });
  expect(groupOptions([li, { ...zhang, imAccount: "" }], "王五")).toBeNull();
});
