/*
 * Merges the queries, mutations and types of the course, study, exam and certificate parts into
 * one area definition, and fills the database through the three seeders in turn.
 */
import { defineArea } from "../core/area";
import { certificatePart } from "./certificates";
import { coursePart } from "./courses";
import { examPart } from "./exams";
import { seedCertificates } from "./seedCertificates";
import { seedCourses } from "./seedCourses";
import { seedExams } from "./seedExams";
import { studyPart } from "./study";

const parts = [coursePart, studyPart, examPart, certificatePart];

/**
 * Object.assign lets a later part replace an equally named entry of an earlier one, so names have
 * to differ between parts.
 */
const together = <K extends "query" | "mutation" | "types">(kind: K) =>
  Object.assign({}, ...parts.map((part) => part[kind]));

/** What a company's staff learn, are examined in and are certified for. */
export default defineArea({
  after: ["people", "home"],
  seed: (db) => {
    seedCourses(db);
    seedExams(db);
    seedCertificates(db);
  },
  behindIds: { catalog: "collegeCatalogs", course: "collegeCourses" },
  query: together("query"),
  mutation: together("mutation"),
  types: together("types"),
});
