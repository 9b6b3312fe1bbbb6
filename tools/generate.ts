/**
 * Writes what is made rather than written: the types of the back end's schema, from which every
 * GraphQL document of the app takes its own, and the text of the chart library.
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

/** The chart library's own text: phones draw charts in a page that has to bring it along. */
const LIBRARY = "src/components/chart/library.gen.ts";
if (!existsSync(LIBRARY)) {
  const text = readFileSync("node_modules/echarts/dist/echarts.min.js", "utf8");
  // No text in it may end the script element that it will stand in.
  const safe = JSON.stringify(text.replaceAll("</script", "<\\/script"));
  writeFileSync(LIBRARY, `export default ${safe} as string;\n`);
}
