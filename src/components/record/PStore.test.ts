/*
 * Follows one store through a first read, a failed read by a second form and a later retry, with
 * the network call replaced by prepared answers.
 */
import { PStore } from "./PStore";

const offline = { code: "Connect_Error", message: "网络开小差了" };
const library = (name: string) => ({ getHiddenDangers: [{ id: "1", name }] });

test("a form reads the danger library, and its pages only what that has missed", async () => {
  const store = new PStore();
  const read = jest.spyOn(store.graphClient, "queryWrap");
  const names = () => store.hiddenDangers.map(({ name }) => name);

  read.mockResolvedValueOnce(library("高处作业"));
  await store.needHiddenDangers("1");
  await store.haveHiddenDangers("1");
  // The second call was served from what the first had read.
  expect(read).toHaveBeenCalledTimes(1);

  // The next form finds the old library at once, and no network for the new one.
  read.mockRejectedValueOnce(offline);
  // This resolves despite the failed read, because a library is already there to show.
  await store.needHiddenDangers("1");
  await new Promise(setImmediate);
  expect(names()).toEqual(["高处作业"]);

  // After the failure the library no longer counts as up to date, so `have…` reads again.
  read.mockResolvedValueOnce(library("基坑工程"));
  await store.haveHiddenDangers("1");
  await new Promise(setImmediate);
  expect(names()).toEqual(["基坑工程"]);
});
