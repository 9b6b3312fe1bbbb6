import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import {
  buildSchema,
  type DocumentNode,
  type FragmentDefinitionNode,
  Kind,
  parse,
  validate,
  visit,
} from "graphql";
import { schemaText } from "./core/area";

const root = join(__dirname, "../src");

/** Every document of the app with the file that it stands in. */
const documents = readdirSync(root, { recursive: true, encoding: "utf8" })
  .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
  .flatMap((file) =>
    [...readFileSync(join(root, file), "utf8").matchAll(/graphql\(\s*`([^`]*)`/g)].map(
      ([, text]): [string, DocumentNode] => [file, parse(text ?? "")],
    ),
  );

const fragments = new Map(
  documents
    .flatMap(([, document]) => document.definitions)
    .filter((part): part is FragmentDefinitionNode => part.kind === Kind.FRAGMENT_DEFINITION)
    .map((part) => [part.name.value, part]),
);

/** The document with the fragments that it uses, and those that they use. */
function complete(document: DocumentNode): DocumentNode {
  const definitions = new Set(document.definitions);
  for (const definition of definitions) {
    visit(definition, {
      FragmentSpread({ name }) {
        const fragment = fragments.get(name.value);
        if (fragment) definitions.add(fragment);
      },
    });
  }
  return { ...document, definitions: [...definitions] };
}

test("the back end understands every document that the app sends", () => {
  const schema = buildSchema(schemaText());
  const mistakes = documents
    .filter(([, { definitions }]) => definitions[0]?.kind === Kind.OPERATION_DEFINITION)
    .flatMap(([file, document]) =>
      validate(schema, complete(document)).map(({ message }) => `${file}: ${message}`),
    );
  expect(documents.length).toBeGreaterThan(20);
  expect(mistakes).toEqual([]);
});
