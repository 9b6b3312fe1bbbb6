/*
 * Runs the journal rules against a real in-memory Database with two members, a writer and an
 * auditor. The tests follow a journal through its states, check which requests are refused, read
 * the written document back from the store, and record the notices that are delivered. They share
 * one database, so the order and the periods they use matter.
 */
import type { Context } from "../core/area";
import { Database } from "../core/database";
import { store } from "../files/store";
import type { MessagingHub } from "../messaging/hub";
import { reachThrough } from "../messaging/notify";
import { audit, claim, commit, create, ownJournal } from "./rules";

/**
 * The tests create journals for different days or periods. A repeated one would be refused as
 * already existing, because nothing is cleared in between.
 */
const db = new Database();
const as = (userId: string): Context => ({ db, userId, origin: "" });
const member = { projectId: "p", name: "", mobile: "", positionId: "", manager: false };
const flags = { isActive: true, isShowMobile: true, dutyFlag: true };
for (const id of ["writer", "auditor"]) {
  db.of("members").insert({ ...member, ...flags, id, userId: id });
}

test("a journal goes from its writer to its auditor, back, and out", () => {
  const { id } = create({ projectId: "p", date: "2026-12-21" }, "Day", as("writer"));
  const day = () => db.of("journals").get(id);

  // create has already claimed the journal for the writer, so the auditor fails the acceptMemberId
  // check.
  expect(() => commit(id, "auditor", "Day", as("auditor"))).toThrow("没有权限");
  commit(id, "auditor", "Day", as("writer"));
  // After the commit the status is WaitAudit, which isn't open to changes even for the writer.
  expect(() => ownJournal(id, "Day", as("writer"))).toThrow("不可修改");
  expect(() => audit({ id, isPass: true }, "Day", as("writer"))).toThrow("没有权限");
  audit({ id, isPass: false }, "Day", as("auditor"));
  expect(day()?.status).toBe("Rejected");

  // A rejected journal is open again, so it can be committed without a new claim.
  commit(id, "auditor", "Day", as("writer"));
  audit({ id, isPass: true, signatureUrl: "/sign.jpg" }, "Day", as("auditor"));
  expect(day()).toMatchObject({ status: "Published", signatureUrl: "/sign.jpg" });
  expect(() => claim(id, "Day", as("auditor"))).toThrow("已被领取");
});

test("a period has one journal of each scope, and strangers have none", () => {
  const week = { projectId: "p", month: "2026-12", week: 3 };
  create(week, "Week", as("writer"));
  expect(() => create(week, "Week", as("auditor"))).toThrow("已存在");
  // The missing unit is noticed before the search for duplicates, hence this message.
  expect(() => create({ ...week, logRuleType: "Unit" }, "Week", as("writer"))).toThrow("单位工程");
  expect(() => create({ ...week, week: 2 }, "Week", as("stranger"))).toThrow("没有权限");
});

test("a journal tells where patrols went, and takes over the numbers of problems", () => {
  const face = { location: "六层南侧", operation: "钢筋绑扎" };
  const projectId = "p";
  const patrol = { projectId, startDate: "2026-12-20 09:12:33", workFace: [face] };
  // The cast lets a row through that has only the fields this test needs.
  db.of("patrols").insert(patrol as never);
  const problem = { projectId, discoveryTime: "2026-12-20", desc: "1. 截面尺寸不符" };
  db.of("problems").insert(problem as never);
  const { key } = create({ projectId, date: "2026-12-20" }, "Day", as("writer"));
  const text = store.get(store.urlOf(key))?.content.toString() ?? "";
  // Captures the text that follows a tag beginning with w:t, up to the next tag.
  const lines = Array.from(text.matchAll(/<w:t[^>]*>([^<]*)/g), ([, line]) => line);
  expect(lines).toContain("1. 2026-12-20 09:12 六层南侧 钢筋绑扎");
  // The description already begins with its number, so the line must not get a second one.
  expect(lines).toContain("1. 截面尺寸不符");
});

test("the auditor hears of a journal that waits, its writer of the verdict", () => {
  const told: string[] = [];
  const deliver = ({ to, content }: { to: string; content: string }) => {
    // The content is JSON whose msg is again a JSON string, so it is parsed twice.
    const { type, keyId } = JSON.parse(JSON.parse(content).msg);
    told.push(`${to} ${type} ${keyId}`);
  };
  reachThrough({ deliver } as unknown as MessagingHub, db);
  const { id } = create({ projectId: "p", month: "2026-11" }, "Month", as("writer"));
  commit(id, "auditor", "Month", as("writer"));
  audit({ id, isPass: true }, "Month", as("auditor"));
  // Recipients are the user ids with a "u" in front. Exactly two notices also shows that create
  // sends none.
  expect(told).toEqual(["uauditor MonthLogAudit p", "uwriter MonthLog p"]);
});
