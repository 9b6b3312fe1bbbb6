// Takes the copying methods away from Array.prototype, loads the module that puts them back, and
// compares their results.
test("an older script engine gets the copying methods, and loops see nothing of them", () => {
  for (const name of ["toSorted", "toReversed", "toSpliced", "with"])
    Reflect.deleteProperty(Array.prototype, name);
  // Loaded only now: an import at the top would run before the deletion, while the engine's own
  // methods were still there.
  require("./copyingArrays");
  const list = [3, 1, 2];
  expect(list.toSorted()).toEqual([1, 2, 3]);
  expect(list.toSorted((a, b) => b - a)).toEqual([3, 2, 1]);
  expect(list.toReversed()).toEqual([2, 1, 3]);
  expect(list.toSpliced(1, 1)).toEqual([3, 2]);
  expect(list.toSpliced(0, 1, 7, 8)).toEqual([7, 8, 1, 2]);
  expect([list.with(0, 9), list.with(-1, 9)]).toEqual([
    [9, 1, 2],
    [3, 1, 9],
  ]);
  expect(list).toEqual([3, 1, 2]);
  const keys = [];
  for (const key in list) keys.push(key);
  expect(keys).toEqual(["0", "1", "2"]);
});
