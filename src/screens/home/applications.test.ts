/*
 * Checks that `keepVisible` judges an application by the last of several rights with its code, and
 * drops one without a right.
 */
import type { AppRight } from "@/core/session/records";
import { keepVisible } from "./applications";
import type { Application } from "./homeGql";

const app = (code: string) => ({ code }) as Application;
const right = (code: string, isVisible: boolean) =>
  ({ application: { code }, isVisible }) as AppRight;

test("a common application stays while its last right shows it", () => {
  // The two codes run in opposite orders, so neither "first wins" nor "one visible right is
  // enough" would pass.
  const rights = [
    right("hiddenByCompany", true),
    right("shownByCompany", false),
    right("hiddenByCompany", false),
    right("shownByCompany", true),
  ];
  const kept = keepVisible(["hiddenByCompany", "shownByCompany", "gone"].map(app), rights);
  expect(kept.map(({ code }) => code)).toEqual(["shownByCompany"]);
});
