/*
 * Checks the GraphQL documents in the app's sources against the back end's schema, without sending
 * any. The documents are cut out of the source text, each is completed with the fragments it
 * needs, and the result is validated twice: against the schema as it is, and against one whose
 * answer types have other names.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import {
  buildSchema,
  type DocumentNode,
  type FragmentDefinitionNode,
  isObjectType,
  isUnionType,
  Kind,
  parse,
  print,
  validate,
  visit,
} from "graphql";
import { inlineFragments } from "../src/core/data/inlineFragments";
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
  // A Set also visits what is added while it is being walked, so fragments used by fragments are
  // found in the same loop. It holds each definition once, so fragments that refer to each other
  // don't keep it running.
  const definitions = new Set(document.definitions);
  for (const definition of definitions) {
    visit(definition, {
      FragmentSpread({ name }) {
        const fragment = fragments.get(name.value);
        // An unknown fragment is not added, so validation reports its spread as a mistake.
        if (fragment) definitions.add(fragment);
      },
    });
  }
  return { ...document, definitions: [...definitions] };
}

/**
 * Documents that hold only fragments are not validated alone; they are checked as part of the
 * requests that use them.
 */
const requests = documents.filter(
  ([, { definitions }]) => definitions[0]?.kind === Kind.OPERATION_DEFINITION,
);

test("the back end understands every document that the app sends", () => {
  const schema = buildSchema(schemaText());
  const mistakes = requests.flatMap(([file, document]) =>
    validate(schema, complete(document)).map(({ message }) => `${file}: ${message}`),
  );
  // Without this, a pattern that no longer finds the documents would leave an empty list and the
  // test would pass.
  expect(requests.length).toBeGreaterThan(20);
  expect(mistakes).toEqual([]);
});

/**
 * A Name below one of these nodes names a type; names of fields and arguments have other parents
 * and stay as they are.
 */
const isTypeName = (kind: Kind) =>
  [Kind.NAMED_TYPE, Kind.OBJECT_TYPE_DEFINITION, Kind.OBJECT_TYPE_EXTENSION].includes(kind);

/** The schema with names of its own for the types of answers, but for those told apart by name. */
function renamedSchema() {
  const schema = buildSchema(schemaText());
  const kept = new Set(["Query", "Mutation"]);
  for (const type of Object.values(schema.getTypeMap())) {
    // Members of a union keep their names, as a request has to name them to choose between them.
    if (isUnionType(type)) for (const member of type.getTypes()) kept.add(member.name);
  }
  // Only object types are renamed. Inputs, enums and scalars keep their names, because requests
  // declare their variables with them.
  const renamed = (name: string) =>
    isObjectType(schema.getType(name)) && !kept.has(name) ? `Their${name}` : name;
  const text = visit(parse(schemaText()), {
    Name: (node, _, parent) =>
      parent && "kind" in parent && isTypeName(parent.kind)
        ? { ...node, value: renamed(node.value) }
        : undefined,
  });
  return buildSchema(print(text));
}

test("what is sent doesn't depend on what the back end calls its types", () => {
  const schema = renamedSchema();
  const mistakes = requests.flatMap(([file, document]) =>
    validate(schema, parse(print(inlineFragments(complete(document))))).map(
      ({ message }) => `${file}: ${message}`,
    ),
  );
  expect(mistakes).toEqual([]);
});
