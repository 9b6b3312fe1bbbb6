import { defineArea } from "../core/area";
import { address } from "../files";
import { references } from "../problems";
import type { ProblemTrace } from "../problems/records";
import { companyInspections } from "./company";
import { projectInspections } from "./project";
import { seedInspections } from "./seed";

const { tracker: _, ...problemReferences } = references;

export default defineArea({
  after: ["problems", "project"],
  seed: seedInspections,
  query: { ...projectInspections.query, ...companyInspections.query },
  mutation: { ...projectInspections.mutation, ...companyInspections.mutation },
  types: {
    ...projectInspections.types,
    ...companyInspections.types,
    ProjectInspectProblem: problemReferences,
    IssuedTrace: {
      checkUser: ({ checkUserId }: ProblemTrace, _, { db }) => db.of("members").get(checkUserId),
    },
    CheckPicture: { uri: address, processUri: address },
    ProjectCheckPicture: { uri: address },
    FoundPicture: { uri: address },
    InspectAttach: { uri: address },
  },
});
