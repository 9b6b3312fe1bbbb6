/*
 * Checks journalAccess as a table of states: who owns the journal, who audits it and how far it
 * has come, against the bar, the menu and whether it can be edited. The user is always the project
 * member "me", except in the cases about somebody outside the project. Two further tests cover the
 * view flags, which the tables leave at their defaults.
 */
import type { JournalKind } from "../kinds";
import type { Journal } from "./JournalStore";
import { journalAccess } from "./journalAccess";

const me = { id: "me", name: "李工" };
const other = { id: "other", name: "王工" };

/**
 * By default the journal belongs to somebody else and has neither auditor nor status. The given
 * fields are spread last, so they win over these.
 */
const journal = (fields: Partial<Journal>): Journal => ({
  id: "1",
  project: { id: "p", myMember: { id: "me" } },
  file: null,
  owner: other,
  auditMember: null,
  ...fields,
});

/**
 * In order: title, kind, fields that differ from the default, then the expected bar, menu and
 * isEditable.
 */
type Case = [string, JournalKind, Partial<Journal>, string | null, string[], boolean];

test.each<Case>([
  ["unclaimed", "day", { status: "WaitAccept", owner: null }, "claim", [], false],
  [
    "one's own",
    "week",
    { status: "WaitCommit", owner: me },
    "commit",
    ["shareEditing", "regenerate", "delete"],
    true,
  ],
  [
    "one's own, rejected",
    "patrol",
    { status: "Rejected", owner: me },
    "commit",
    ["regenerate", "delete"],
    true,
  ],
  ["another's", "day", { status: "WaitCommit" }, null, [], false],
  ["another's, shared", "day", { status: "WaitCommit", allowOtherEdit: true }, null, [], true],
  ["for one's audit", "month", { status: "WaitAudit", auditMember: me }, "audit", [], true],
  ["with its auditor", "day", { status: "WaitAudit", owner: me }, null, [], false],
  ["published", "day", { status: "Published", owner: me, auditMember: me }, null, [], false],
  ["another's record sheet", "site", { status: "Rejected" }, null, [], true],
  ["one's own log", "personal", { owner: me }, "commit", ["regenerate", "delete"], true],
  [
    "one's own log, committed",
    "personal",
    { owner: me, isCommit: true },
    null,
    ["reopen", "delete"],
    false,
  ],
  ["another's log", "personal", { isCommit: true }, null, [], false],
])("a journal that is %s (%s)", (_, kind, fields, bar, menu, isEditable) => {
  // The order of the menu counts as well, since toEqual compares arrays item by item.
  expect(journalAccess(journal(fields), kind)).toEqual({ bar, menu, isEditable });
});

test.each<[JournalKind, Partial<Journal>]>([
  ["day", { status: "WaitAccept", owner: null }],
  ["day", { status: "WaitCommit", owner: null, allowOtherEdit: true }],
  ["site", { status: "Rejected" }],
  ["personal", { isCommit: false }],
])("someone who isn't in the project only reads (%s, %o)", (kind, fields) => {
  // Without a member the answer is settled before kind or status is looked at, so even a shared
  // journal or a rejected sheet stays closed.
  const project = { id: "p", myMember: null };
  const access = journalAccess(journal({ project, ...fields }), kind);
  expect(access).toEqual({ bar: null, menu: [], isEditable: false });
});

test("seen from the company, a journal keeps its menu and loses its bar", () => {
  const own = journal({ status: "WaitCommit", owner: me });
  const access = journalAccess(own, "day", { isFromManager: true });
  expect(access).toMatchObject({ bar: null, isEditable: true });
  // The three are shareEditing, regenerate and delete, as for the owner in the project.
  expect(access.menu).toHaveLength(3);
});

test("a committed log that its member has opened again is written on and committed anew", () => {
  const own = journal({ owner: me, isCommit: true });
  // The log still counts as committed, so the menu keeps "reopen" and doesn't offer "regenerate";
  // only the bar and the editing change.
  expect(journalAccess(own, "personal", { isReopened: true })).toEqual({
    bar: "commit",
    menu: ["reopen", "delete"],
    isEditable: true,
  });
});
