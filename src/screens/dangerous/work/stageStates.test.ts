/*
 * Checks stageStates on short rows of stages written as strings.
 */
import { stageStates } from "./stageStates";

/**
 * An "x" is a stage signed off.
 */
const states = (done: string) =>
  stageStates([...done].map((mark) => ({ checkMember: mark === "x" ? {} : null })));

// In "-x--" the second was signed off out of turn, which leaves two open.
test.each([
  ["xx--", ["done", "done", "open", "waiting"]],
  ["---", ["open", "waiting", "waiting"]],
  ["-x--", ["open", "done", "open", "waiting"]],
])("stages open one after the other: %s", (done, expected) => {
  expect(states(done)).toEqual(expected);
});
