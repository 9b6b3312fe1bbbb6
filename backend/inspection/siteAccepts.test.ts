/*
 * Checks through the siteAccepts mutations how samples follow their goods and who may delete an
 * acceptance. Both tests share one database, in which user u is member m of project p, and commit
 * saves in that user's name.
 */
import { Database } from "../core/database";
import type { SiteAcceptRow } from "./records";
import { siteAccepts } from "./siteAccepts";

const db = new Database();
db.of("members").insert({ id: "m", projectId: "p", userId: "u" } as never);
const context = { db, userId: "u", origin: "" };
const commit = (form: object) =>
  siteAccepts.mutation?.projectSiteAcceptCommit?.(
    { form: { projectId: "p", ...form } },
    context,
  ) as SiteAcceptRow;
const samplesOf = ({ id }: SiteAcceptRow) =>
  db.of("inspects").filter((sheet) => sheet.sourceId === id);

test("goods keep their samples when others are made like them, and lose those taken out", () => {
  const first = commit({ inspects: [{ testAgency: "甲" }, { testAgency: "乙" }] });
  // Only ids are sent on, so the copy is made from samples that already belong to the first
  // acceptance.
  const ids = samplesOf(first).map(({ id }) => ({ id }));
  const copy = commit({ inspects: ids });
  expect(samplesOf(first)).toHaveLength(2);
  expect(samplesOf(copy)).toHaveLength(2);

  // Leaves out the first id, so 甲 has to go here while the copy keeps both samples.
  commit({ id: first.id, inspects: ids.slice(1) });
  expect(samplesOf(first)).toMatchObject([{ testAgency: "乙" }]);
  expect(samplesOf(copy)).toHaveLength(2);
});

test("goods are deleted by those who accepted them and by managers, not by colleagues", () => {
  for (const id of ["acceptor", "colleague", "manager"]) {
    const manager = id === "manager";
    db.of("members").insert({ projectId: "p", userId: id, id, manager } as never);
  }
  const remove = (id: string, userId: string) =>
    siteAccepts.mutation?.projectSiteAcceptDelete?.({ id }, { ...context, userId });
  // Member m is the author of both, so the acceptor's right comes from acceptPersonIds alone. Each
  // allowed removal uses one up.
  const [one, other] = [1, 2].map(() => commit({ acceptPersonIds: ["acceptor"] }).id);
  for (const userId of ["colleague", "stranger"]) {
    expect(() => remove(one ?? "", userId)).toThrow("您没有权限进行此操作");
  }
  remove(one ?? "", "acceptor");
  remove(other ?? "", "manager");
  expect(db.of("siteAccepts").filter(({ id }) => id === one || id === other)).toEqual([]);
});
