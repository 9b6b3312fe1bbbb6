import { addListener, emit } from "./events";

test("handlers run at once and in order, and one that is removed runs no more", () => {
  const seen: string[] = [];
  const first = addListener("refreshList", () => {
    seen.push("first");
    second.remove();
  });
  const second = addListener("refreshList", () => seen.push("second"));
  addListener("refreshList", () => seen.push("third")).remove();
  addListener("refreshList", () => seen.push("last"));

  emit("refreshList");
  first.remove();
  emit("refreshList");

  expect(seen).toEqual(["first", "last", "last"]);
});
