/*
 * Connects the problem operations of save.ts to the API and adds a page that shows a shared
 * problem. Rows hold ids, which the references resolvers turn into members and dangerous works
 * when a client asks for them. Sharing and the page meet in shareKey: shareProblem puts it into
 * the address, and the page finds the problem by it.
 */
import { randomUUID } from "node:crypto";
import { defineArea, defineFields } from "../core/area";
import { pageOf } from "../core/collection";
import { escapeHtml, sendPage } from "../core/http";
import { address } from "../files";
import { memberRef } from "../people/memberRef";
import { seen } from "../people/rights";
import { type ProblemRow, workIdOf, workRef } from "./records";
import {
  createProblem,
  deleteProblem,
  findProblems,
  modifyProblem,
  saveProblemDraft,
  traceProblem,
} from "./save";

/** What a problem names by id, in full. */
export const references = defineFields({
  hiddenDangerLevelName: (problem: ProblemRow) => problem.hiddenDangerLevel,
  // Only for "General" does hiddenTypeId hold a name to show; otherwise it is the id of a work,
  // which dangerousEngineer resolves.
  hiddenTypeName: ({ hiddenDangerLevel, hiddenTypeId }: ProblemRow) =>
    hiddenDangerLevel === "General" ? hiddenTypeId : null,
  dangerousEngineer: (problem: ProblemRow, _, { db }) => workRef(db, workIdOf(problem)),
  discoverPerson: (problem: ProblemRow, _, { db }) => memberRef(db, problem.discoverPersonId),
  tracker: (problem: ProblemRow, _, { db }) => memberRef(db, problem.trackerId),
});

export default defineArea({
  after: ["dangerous", "drafts"],

  http: ({ db }) => ({
    "/share/problem": (_, response, url) => {
      // The last part of the path is the key, so "/share/problem/abc" looks for "abc".
      const key = url.pathname.split("/").at(-1);
      const problem = db.of("problems").find((row) => row.shareKey === key);
      // The texts were typed by users and go into HTML, so they are escaped. A key that no row has
      // gets the note that the problem was deleted.
      const body = problem
        ? `<p>${escapeHtml(problem.desc ?? "")}</p><p>${escapeHtml(problem.discoveryTime ?? "")}</p>`
        : "<p>该问题已删除</p>";
      sendPage(response, "问题", body);
    },
  }),
  behindIds: { checkUser: "members" },

  query: {
    getProjectProblemSheet: ({ id }, context) => seen(context.db.of("problems").get(id), context),
    getProjectProblemSheets: ({ query }, { db }) => pageOf(findProblems(db, query), query.pageable),
    shareProblem: ({ id }, context) => {
      const problem = seen(context.db.of("problems").get(id), context);
      if (!problem) return null;
      // Problems made by themselves get a key when created, those found with another record only
      // here. An existing key stays, so addresses already handed out keep working.
      problem.shareKey ??= randomUUID();
      return `${context.origin}/share/problem/${problem.shareKey}`;
    },
  },

  mutation: {
    projectProblemCreate: ({ form }, context) => createProblem(form, context),
    projectProblemModify: ({ form }, context) => modifyProblem(form, context),
    projectProblemDraftSave: ({ form }, context) => saveProblemDraft(form, context),
    projectProblemDelete: ({ id }, context) => deleteProblem(id, context),
    projectProblemTrace: ({ id, trace }, context) => traceProblem(id, trace, context),
  },

  types: {
    NotedPhoto: { uri: address, processUri: address },
    FoundProblem: references,
    ProblemSheet: references,
  },
});
