/*
 * Joins the project's and the company's inspections into one area. The spreads are shallow and the
 * company's come last, so a name used in both would keep only the company's entry.
 */
import { defineArea } from "../core/area";
import { address } from "../files";
import { references } from "../problems";
import { companyInspections } from "./company";
import { projectInspections } from "./project";
import { seedInspections } from "./seed";

/**
 * ProjectInspectProblem gets the shared resolvers except tracker.
 */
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
    CheckPicture: { uri: address, processUri: address },
    ProjectCheckPicture: { uri: address },
    FoundPicture: { uri: address },
    InspectAttach: { uri: address },
  },
});
