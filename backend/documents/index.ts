/*
 * Joins company documents, outgoing letters and received ones into one area and fills in their
 * first rows. The maps are spread one after another, so a name used in two of them would keep just
 * the last entry.
 */
import { defineArea } from "../core/area";
import { companyDocs } from "./companyDocs";
import { postDocs } from "./postDocs";
import { rcvDocs } from "./rcvDocs";
import { seedCompanyDocs } from "./seed";
import { seedProjectDocs } from "./seedProject";

export default defineArea({
  after: ["people", "organisation", "project", "builders"],
  seed: (db) => {
    seedCompanyDocs(db);
    seedProjectDocs(db);
  },
  behindIds: {
    auditor: "members",
    submitter: "members",
    commitMember: "members",
    receivePerson: "members",
    postDoc: "postDocs",
    classify: "docClasses",
  },
  query: { ...companyDocs.query, ...postDocs.query, ...rcvDocs.query },
  mutation: { ...companyDocs.mutation, ...postDocs.mutation, ...rcvDocs.mutation },
  types: { ...companyDocs.types, ...postDocs.types, ...rcvDocs.types },
});
