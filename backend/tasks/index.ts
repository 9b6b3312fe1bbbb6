/*
 * Joins the parts for tasks, triggers, meetings and plans into one area, with its seed data and a
 * job for every minute.
 */
import { type AreaPart, defineArea } from "../core/area";
import { projectFields } from "../people/fields";
import { meetingPart } from "./meetings";
import { planPart } from "./plans";
import { publishDue } from "./recurring";
import { seedWork } from "./seed";
import { taskPart } from "./tasks";
import { triggerPart } from "./triggers";

/**
 * The parts are merged one level deep, in this order: if two define the same query, mutation or
 * type, the later one replaces the earlier whole.
 */
const parts: AreaPart[] = [
  { types: { OwnProject: { myMember: projectFields.myMember } } },
  taskPart,
  triggerPart,
  meetingPart,
  planPart,
];

export default defineArea({
  after: ["people", "project", "patrol", "side-station"],
  seed: seedWork,
  everyMinute: publishDue,
  http: meetingPart.http,
  behindIds: {
    executor: "members",
    publisher: "members",
    operator: "members",
    logPerson: "members",
  },
  query: Object.assign({}, ...parts.map(({ query }) => query)),
  mutation: Object.assign({}, ...parts.map(({ mutation }) => mutation)),
  types: Object.assign({}, ...parts.map(({ types }) => types)),
});
