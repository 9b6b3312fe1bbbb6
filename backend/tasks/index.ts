import { type AreaPart, type Context, defineArea } from "../core/area";
import { meetingPart } from "./meetings";
import { planPart } from "./plans";
import { seedWork } from "./seed";
import { taskPart } from "./tasks";
import { triggerPart } from "./triggers";

/** Whether they are in the project or not. */
const memberHere = ({ id }: { id: string }, _: object, { db, userId }: Context) =>
  db.of("members").find((row) => row.projectId === id && row.userId === userId) ?? null;

const parts: AreaPart[] = [
  { types: { OwnProject: { myMember: memberHere } } },
  taskPart,
  triggerPart,
  meetingPart,
  planPart,
];

export default defineArea({
  after: ["people", "project", "patrol", "side-station"],
  seed: seedWork,
  http: meetingPart.http,
  query: Object.assign({}, ...parts.map(({ query }) => query)),
  mutation: Object.assign({}, ...parts.map(({ mutation }) => mutation)),
  types: Object.assign({}, ...parts.map(({ types }) => types)),
});
