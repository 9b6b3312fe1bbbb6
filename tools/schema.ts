/**
 * Joins the back end's schema files into the types from which every GraphQL document of the app
 * takes its own. Runs before types are checked; writes only when something has changed.
 */
import { existsSync, readdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { minifyIntrospection, outputIntrospectionFile } from "@gql.tada/internal";
import { buildSchema, type IntrospectionQuery, introspectionFromSchema } from "graphql";

const OUTPUT = "src/core/data/schema.gen.d.ts";

const schemaText = () =>
  readdirSync("backend")
    .sort()
    .map((area) => `backend/${area}/schema.graphql`)
    .filter(existsSync)
    .map((file) => readFileSync(file, "utf8"))
    .join("\n");

const introspection = introspectionFromSchema(buildSchema(schemaText()), { descriptions: false });
const types = outputIntrospectionFile(
  minifyIntrospection(introspection as unknown as IntrospectionQuery),
  { fileType: ".d.ts", shouldPreprocess: true },
);
if (!existsSync(OUTPUT) || readFileSync(OUTPUT, "utf8") !== types) {
  // Renamed into place, so that a type check running beside it never reads half a file.
  writeFileSync(`${OUTPUT}.new`, types);
  renameSync(`${OUTPUT}.new`, OUTPUT);
}
