import { defineArea } from "../core/area";
import { memberRef } from "../people/memberRef";
import type { ProblemRow } from "./records";

const isGeneral = (problem: ProblemRow) => problem.hiddenDangerLevel === "General";

export default defineArea({
  after: ["dangerous"],
  query: { getProjectProblemSheet: ({ id }, { db }) => db.of("problems").get(id) ?? null },

  types: {
    ProblemSheet: {
      project: (problem: ProblemRow, _, { db }) => db.of("projects").get(problem.projectId),
      hiddenDangerLevelName: (problem: ProblemRow) => problem.hiddenDangerLevel,
      hiddenTypeName: (problem: ProblemRow) => (isGeneral(problem) ? problem.hiddenTypeId : null),
      dangerousEngineer: (problem: ProblemRow, _, { db }) =>
        isGeneral(problem) ? null : (db.of("dangerousWorks").get(problem.hiddenTypeId) ?? null),
      discoverPerson: (problem: ProblemRow, _, { db }) => memberRef(db, problem.discoverPersonId),
      tracker: (problem: ProblemRow, _, { db }) => memberRef(db, problem.trackerId),
      unitEngineer: (problem: ProblemRow, _, { db }) =>
        db.of("breakdown").get(problem.unitEngineerId) ?? null,
      buildOrg: (problem: ProblemRow, _, { db }) =>
        db.of("projectOrgs").get(problem.buildOrgId) ?? null,
    },
  },
});
