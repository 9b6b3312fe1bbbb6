/*
 * Builds one schema from the texts and resolvers of all areas and answers requests against it.
 * `makeEndpoint` sets this up once; the function it returns parses, validates and executes each
 * request. Operations run behind `refuseBlanks`, queries behind `checkRead` as well, and fields
 * without a resolver fall to `answerStored`. Whatever goes wrong in a request, only its first
 * error is answered, as a code and a message.
 */
import {
  buildSchema,
  type DocumentNode,
  type ExecutionResult,
  execute,
  type GraphQLFieldResolver,
  type GraphQLOutputType,
  type GraphQLSchema,
  isListType,
  isNonNullType,
  isObjectType,
  parse,
  validate,
} from "graphql";
import { type AreaPart, type Context, schemaText } from "./area";
import { refuseBlanks } from "./blanks";
import { pageOf } from "./collection";
import { Refusal } from "./errors";

/** What a field without a value answers: an empty list or page, and otherwise nothing. */
function emptyOf(type: GraphQLOutputType): unknown {
  // Unwrapped first, since a list or page declared non-null would otherwise not be recognised.
  const inner = isNonNullType(type) ? type.ofType : type;
  if (isListType(inner)) return [];
  const fields = isObjectType(inner) ? inner.getFields() : {};
  // A type with both `page` and `items` counts as a page and gets zero totals. Null for a field
  // declared non-null makes GraphQL report an error.
  return "page" in fields && "items" in fields ? pageOf([]) : null;
}

/** What a field answers that nobody works out. */
const answerStored =
  (behindIds: NonNullable<AreaPart["behindIds"]>): GraphQLFieldResolver<Source, Context> =>
  (source, _, { db }, { fieldName, returnType }) => {
    // Only single objects are looked up: with `project` in `behindIds`, the field `project` reads
    // `projectId` from its source and fetches that record.
    const kind = isObjectType(returnType) && behindIds[fieldName];
    const behind = kind && db.of(kind).get(source?.[`${fieldName}Id`] as string | undefined);
    // A stored value wins, even 0, false or "". `||` turns a failed lookup, false or undefined,
    // into the empty answer.
    return source?.[fieldName] ?? (behind || emptyOf(returnType));
  };

type Operations = AreaPart["query"];
type Source = Record<string, unknown>;

/** What holds for an operation's arguments, whatever it does: it refuses, or does nothing. */
type Check = (args: Record<string, unknown>, context: Context) => void;

function attach(schema: GraphQLSchema, areas: AreaPart[], checkRead: Check) {
  const fieldOf = (type: string, name: string) => {
    const found = schema.getType(type);
    const field = isObjectType(found) ? found.getFields()[name] : undefined;
    // Thrown while the endpoint is being made, so a misspelt resolver stops the start instead of
    // never being called.
    if (!field) throw new Error(`The schema has no ${type}.${name}`);
    return field;
  };
  const addOperations = (type: string, operations: Operations = {}, check?: Check) => {
    for (const [name, operation] of Object.entries(operations)) {
      const field = fieldOf(type, name);
      if (field.resolve) throw new Error(`Two areas answer ${type}.${name}`);
      // The order matters: blanks are refused first, then the check may throw, and only then does
      // the operation touch any records.
      field.resolve = (_, args, context: Context) => {
        refuseBlanks(field.args, args);
        check?.(args, context);
        return operation(args, context);
      };
    }
  };
  for (const { query, mutation, types = {} } of areas) {
    addOperations("Query", query, checkRead);
    // Mutations get no check, so each has to settle its caller's rights itself.
    addOperations("Mutation", mutation);
    for (const [type, fields] of Object.entries(types)) {
      for (const [name, resolver] of Object.entries(fields)) {
        fieldOf(type, name).resolve = (source, args, context: Context) =>
          resolver(source, args, context);
      }
    }
  }
}

interface Request {
  query?: string;
  variables?: Record<string, unknown>;
  operationName?: string;
}

const failure = (code: string, message: string) => ({
  errors: [{ message, extensions: { code } }],
});

/**
 * Only a `Refusal` is told in its own words; anything else is hidden behind a general message.
 */
export const failureOf = (error: unknown) =>
  error instanceof Refusal
    ? failure(error.code, error.message)
    : failure("System_Error", "系统错误");

/** Answers GraphQL requests from what the areas bring. */
export function makeEndpoint(areas: AreaPart[], checkRead: Check) {
  const schema = buildSchema(schemaText());
  attach(schema, areas, checkRead);
  // Where two areas name the same field, the later one wins; areas without `behindIds` add
  // nothing.
  const fieldResolver = answerStored(Object.assign({}, ...areas.map((area) => area.behindIds)));

  return async ({ query, variables, operationName }: Request, contextValue: Context) => {
    let document: DocumentNode;
    try {
      // A missing query becomes "", which doesn't parse and so ends as a grammar failure.
      document = parse(query ?? "");
    } catch (mistake) {
      return failure("Graphql_Grammar", String(mistake));
    }
    const mistakes = validate(schema, document);
    if (mistakes[0]) return failure("Graphql_Grammar", mistakes[0].message);
    const result = (await execute({
      schema,
      document,
      variableValues: variables,
      operationName,
      contextValue,
      fieldResolver,
    })) as ExecutionResult;
    // `execute` collects what resolvers throw instead of throwing it. One error replaces the whole
    // answer, including fields that did succeed.
    if (!result.errors?.[0]) return result;
    const [{ originalError, message }] = result.errors;
    // Refusals are ordinary answers and stay out of the log.
    if (originalError && !(originalError instanceof Refusal)) console.error(originalError);
    // Without an error of ours behind it, the variables didn't fit.
    return originalError ? failureOf(originalError) : failure("Graphql_Grammar", message);
  };
}
