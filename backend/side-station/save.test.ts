import { Database } from "../core/database";
import { deleteSite, saveSite } from "./save";

const db = new Database();
for (const id of ["author", "supervisor", "manager", "colleague"]) {
  const manager = id === "manager";
  db.of("members").insert({ id, projectId: "p", userId: id, manager } as never);
}
const as = (userId: string) => ({ db, userId, origin: "" });

test("supervisors and managers change a record, only who began it deletes it", () => {
  const supervisorList = ["author", "supervisor"];
  const { id } = saveSite({ projectId: "p", supervisorList }, as("author"));
  expect(() => saveSite({ id, location: "一层" }, as("colleague"))).toThrow("您没有权限");
  for (const user of ["supervisor", "manager"]) saveSite({ id, location: user }, as(user));
  for (const user of ["supervisor", "manager", "colleague"]) {
    expect(() => deleteSite(id, as(user))).toThrow("您没有权限");
  }
  expect(db.of("sites").get(id)?.location).toBe("manager");
  deleteSite(id, as("author"));
  expect(db.of("sites").get(id)).toBeUndefined();
});
