/*
 * Drives a walk through a three-row tree, with the store's reads replaced by spies and the real
 * app store keeping the remembered place. A walk reports its choices into one shared array, so a
 * test can check both what was told and in which order. Both that array and the remembered places
 * outlive a test and are cleared before the next one.
 */
import appStore from "@/core/session/AppStore";
import { CategoryWalk } from "./CategoryWalk";
import store from "./QualityInspectionStore";

jest.mock("@/platform/toast", () => ({ showToast: () => {} }));

const category = (id: string, parentId: string, isHaveChild = true) => ({
  typeCount: 1,
  name: `名${id}`,
  id,
  parentId,
  isHaveChild,
});
/**
 * Two categories stand at the top, and "21" is the one row below "2".
 */
const tree = [category("1", "0"), category("2", "0"), category("21", "2", false)];
const [first, second, leaf] = tree as [(typeof tree)[0], (typeof tree)[0], (typeof tree)[0]];

const chosen: unknown[] = [];
/**
 * Walks made with the same memoryKey share a remembered place, which is how a test plays a second
 * visit.
 */
const newWalk = ({ memoryKey = "", chooseFirst = false } = {}) =>
  new CategoryWalk({
    projectId: "7",
    onSelect: ({ id }) => chosen.push(id),
    memoryKey,
    chooseFirst,
  });

/**
 * Kept in a variable so that one test can make a single read fail.
 */
const categories = jest.spyOn(store, "getProjectQualityInspectionCategory");

beforeEach(() => {
  chosen.length = 0;
  appStore.resetStorageBreakdown();
  jest.spyOn(store, "getFunType").mockResolvedValue({ getProject: { id: "7", funType: "Build" } });
  // A walk that chooses the first category reads its level with an empty parentId, which has to
  // find the top rows just as "0" does.
  categories.mockImplementation(async ({ parentId }) => ({
    getProjectQualityInspectionCategory: tree.filter((row) => row.parentId === (parentId || "0")),
  }));
  // Only "21" has an ancestor. The name is the leaf's whatever id is asked for, which goes
  // unnoticed as long as the choice already has a name.
  jest.spyOn(store, "getProjectBreakdownEngineerDetail").mockImplementation(async (id) => ({
    getStandardProjectBreakdownEngineer: {
      ...leaf,
      ancestors: id === leaf.id ? ["2"] : [],
      ancestorNames: id === leaf.id ? ["名2"] : [],
      project: null,
      childType: "",
      funType: "Build",
      breakType: "",
      orderSeq: 1,
    },
  }));
});

test("a remembered choice opens again, among those beside it", async () => {
  const before = newWalk({ memoryKey: "here" });
  await before.begin();
  await before.open(second);
  before.choose(leaf);

  const walk = newWalk({ memoryKey: "here" });
  await walk.begin();
  // The first walk begins with nothing and then chooses "21"; the second tells the remembered "21"
  // as it begins.
  expect(chosen).toEqual([undefined, "21", "21"]);
  expect(walk.crumbs.map(({ name }) => name)).toEqual(["房屋建筑工程", "名2"]);
  expect(walk.options).toEqual([leaf]);

  const elsewhere = newWalk({ memoryKey: "there" });
  await elsewhere.begin();
  expect(elsewhere.chosen.id).toBeUndefined();
});

test("it can begin with the first category there is", async () => {
  const walk = newWalk({ chooseFirst: true });
  await walk.begin();
  expect(chosen).toEqual([undefined, "1"]);
  expect(walk.options).toEqual([first, second]);
});

test("a level that can't be read leads back to the top, and what was chosen stays", async () => {
  const walk = newWalk({ memoryKey: "here" });
  await walk.begin();
  walk.choose(second);
  // Fails just once, so the read of the top that follows succeeds.
  categories.mockRejectedValueOnce({ code: "GONE", message: "" });
  await walk.open(second);
  expect(walk.crumbs).toHaveLength(1);
  expect(walk.options).toEqual([first, second]);
  expect(walk.chosen).toEqual(second);
  expect(appStore.getStorageBreakdown("here")).toEqual({});
});

test("it can begin with a category that the caller names, whatever is remembered", async () => {
  appStore.setStorageBreakdown("here", [], first);
  const walk = new CategoryWalk({ projectId: "7", memoryKey: "here", first: "21" });
  await walk.begin();
  // Only the id was given; the name comes from the category's details.
  expect(walk.chosen).toEqual({ id: "21", name: "名21" });
  expect(walk.options).toEqual([leaf]);
});

test("another tree is read by its own levels, again and again", async () => {
  const readLevel = jest.fn(async (id: string) => [category(`${id}-1`, id)]);
  const walk = new CategoryWalk({ projectId: "7", memoryKey: "", readLevel });
  await walk.begin();
  await walk.open(walk.options[0] ?? {});
  await walk.reload();
  // Opening the root reads "0", opening its one row reads "0-1", and reload reads that open level
  // a second time.
  expect(readLevel.mock.calls).toEqual([["0"], ["0-1"], ["0-1"]]);
});
