import { defineArea } from "../core/area";
import { companyInspections } from "./company";
import { projectInspections } from "./project";
import { seedInspections } from "./seed";

export default defineArea({
  after: ["problems", "project"],
  seed: seedInspections,
  query: { ...projectInspections.query, ...companyInspections.query },
  mutation: { ...projectInspections.mutation, ...companyInspections.mutation },
  types: { ...projectInspections.types, ...companyInspections.types },
});
