/*
 * Checks which actions authList offers for a task's state, the people on it and the manager flag.
 * The order counts as well, since toEqual compares arrays place by place.
 */
import { authList } from "./taskActions";

const me = "7";
/**
 * The default publisher "1" and the participant "3" are other people, so user "7" has a part in
 * the task only where a row says so.
 */
const task = (status: string, executor: string | null, publisher = "1") => ({
  status,
  executor: executor === null ? null : { id: executor },
  publisher: { id: publisher },
  participant: [{ id: "3" }],
});

test.each([
  ["anybody claims what nobody carries out", task("NotStart", null), false, ["collect"]],
  ["only the executor claims an assigned task", task("NotStart", "2"), false, []],
  ["the executor goes on", task("Perform", me), false, ["reply", "finish", "transmit"]],
  ["a manager stops others' work", task("Perform", "2"), true, ["cancel"]],
  ["a publisher replies to the end", task("Cancel", "2", me), false, ["reply"]],
  ["a manager opens again or deletes", task("Finish", "2"), true, ["active", "delete"]],
  ["a manager changes what waits", task("NotStart", "2"), true, ["edit", "delete"]],
])("%s", (_, open, isManager, actions) => {
  expect(authList(open, me, isManager)).toEqual(actions);
});

// Nobody carries this task out, so only the empty member id keeps "collect" away.
test("somebody outside the project claims nothing", () => {
  expect(authList(task("NotStart", null), "", false)).toEqual([]);
});
