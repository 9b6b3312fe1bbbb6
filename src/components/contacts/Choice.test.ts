/*
 * Drives a bare `Choice`, with no screen around it, and checks who is chosen afterwards and in
 * which order.
 */
import { Choice } from "./Choice";

const [a, b, c] = ["a", "b", "c"].map((id) => ({ id, name: `名${id}` })) as [Named, Named, Named];
interface Named {
  id: string;
  name: string;
}
const idsOf = (choice: Choice<Named>) => choice.items.map(({ id }) => id).join("");

test("everything chosen at once keeps what was chosen in its place, and goes again", () => {
  const choice = new Choice<Named>({ title: "", chosen: [b] });
  // `b` is chosen already, so only `a` and `c` are appended: "b" becomes "bac".
  choice.add([a, b, c]);
  expect(idsOf(choice)).toBe("bac");
  choice.toggle(a);
  expect(idsOf(choice)).toBe("bc");
  choice.remove([a, b, c]);
  expect(choice.items).toEqual([]);
});

test("who was locked when the picker opened stays, whatever is pressed", () => {
  const choice = new Choice<Named>({
    title: "",
    chosen: [a],
    isLocked: ({ id }) => id === "a",
  });
  choice.toggle(a);
  expect(choice.chooseOnly(a)).toBe(false);
  choice.add([a, b]);
  // Both are asked to go, but `a` was given at the start and is locked; `b` was only added, so it
  // leaves.
  choice.remove([a, b]);
  expect(idsOf(choice)).toBe("a");
});

test("a form's own list stays as it was; an id alone becomes the whole record", () => {
  const form = [{ id: "a" }];
  const choice = new Choice<Named>({ title: "", chosen: form });
  choice.know([a]);
  expect(choice.copy()).toEqual([a]);
  choice.toggle(a);
  // The constructor clones `chosen`, so neither `know` nor `toggle` reaches the form's array.
  expect(form).toEqual([{ id: "a" }]);
});

test("whom a complete list lacks is chosen no more; the others are whole records", () => {
  const choice = new Choice<Named>({ title: "", chosen: [{ id: "gone" }, { id: "b" }] });
  choice.keepTo([a, b]);
  expect(choice.copy()).toEqual([b]);
});
