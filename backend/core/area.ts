import { existsSync, readdirSync, readFileSync } from "node:fs";
import type { IncomingMessage, ServerResponse } from "node:http";
import { join } from "node:path";
import type { WebSocket } from "ws";
import type { Database, Records } from "./database";
import type { Sessions } from "./sessions";

/** What a request knows: who asks, and the records. */
export interface Context {
  db: Database;
  userId: string;
  /** The address under which the caller reached this back end. */
  origin: string;
}

// biome-ignore lint/suspicious/noExplicitAny: arguments and sources are checked against the schema
type Resolver = (source: any, args: any, context: Context) => unknown;
// biome-ignore lint/suspicious/noExplicitAny: as above
type Operation = (args: any, context: Context) => unknown;

export interface Server {
  db: Database;
  sessions: Sessions;
}

type Handler = (
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
) => Promise<void> | void;

/** One area's part of the back end. Its types stand beside it in schema.graphql. */
export interface AreaPart {
  /** Fills in the records that the demonstration starts with. */
  seed?: (db: Database) => void;
  /** What happens by itself, as time passes. */
  everyMinute?: (db: Database) => void;
  /** Areas seed after those that they build on. */
  after?: string[];
  query?: Record<string, Operation>;
  mutation?: Record<string, Operation>;
  /** Fields that are worked out rather than stored, by type. */
  types?: Record<string, Record<string, Resolver>>;
  /** Kinds of record by the fields that name one: `project` answers what is behind `projectId`. */
  behindIds?: Record<string, keyof Records>;
  /** Plain HTTP below a path, for what isn't GraphQL. */
  http?: (server: Server) => Record<string, Handler>;
  /** WebSockets below a path. */
  sockets?: (
    server: Server,
  ) => Record<string, (socket: WebSocket, request: IncomingMessage) => void>;
}

export const defineArea = (part: AreaPart) => part;

/** Fields that several types have, worked out in one way. */
export const defineFields = <F extends string>(fields: Record<F, Resolver>) => fields;

const root = join(__dirname, "..");

const folders = () =>
  readdirSync(root, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name)
    .sort();

export const schemaText = () =>
  folders()
    .map((area) => join(root, area, "schema.graphql"))
    .filter(existsSync)
    .map((file) => readFileSync(file, "utf8"))
    .join("\n");

/** Every area, those that others build on first. */
export function loadAreas(): AreaPart[] {
  const parts = new Map(
    folders()
      .filter((area) => existsSync(join(root, area, "index.ts")))
      .map((area) => [area, require(join(root, area, "index.ts")).default as AreaPart]),
  );
  const ordered = new Set<AreaPart>();
  const add = (area: string) => {
    const part = parts.get(area);
    if (!part || ordered.has(part)) return;
    part.after?.forEach(add);
    ordered.add(part);
  };
  for (const area of parts.keys()) add(area);
  return [...ordered];
}
