/*
 * Joins check points, common defects and the problem chart into the quality area; the seeding runs
 * in a fixed order, check points first, then defects, and problems last.
 */
import { defineArea } from "../core/area";
import { defectQuery, defectTypes, seedDefects } from "./defects";
import { pointMutation, pointQuery, seedPoints } from "./points";
import { problemChart } from "./problemChart";
import { seedProblems } from "./seedProblems";

export default defineArea({
  after: ["people", "project"],
  seed: (db) => {
    seedPoints(db);
    seedDefects(db);
    seedProblems(db);
  },

  query: {
    ...pointQuery,
    ...defectQuery,
    getProjectProblemChart: (chart, { db }) => problemChart(db, chart),
  },

  mutation: pointMutation,

  types: defectTypes,
});
