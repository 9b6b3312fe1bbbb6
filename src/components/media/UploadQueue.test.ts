/*
 * Tests `UploadQueue` with an upload and a place whose answers are set by hand, and follows the
 * files through their statuses. A restart is played by making a second queue under the same name,
 * which reads what the first one kept. Each test has a name of its own, so kept lists don't mix.
 * `beforeEach` signs in user 1 and makes uploads succeed; a test then lines up the answers that
 * differ.
 */
import { File } from "@/core/data/upload";
import appStore from "@/core/session/AppStore";
import { addListener } from "@/core/utils/events";
import { fileExists } from "@/platform/files";
import { showToast } from "@/platform/toast";
import { type Place, UploadQueue, type UploadQueueItem } from "./UploadQueue";

jest.mock("@/platform/toast");
jest.mock("@/platform/files", () => ({
  fileExists: jest.fn(() => true),
  withFilesHere: (text: string) => text,
}));

/**
 * Sent several times over in some tests: the queue tells items apart by its own key, not by
 * address.
 */
const photo = { fileType: "Pic", uri: "file:///a.jpg", name: "a.jpg" };
const stored = { key: "upload/x.jpg", url: "https://example.com/x", size: 5 };
const statuses = (queue: UploadQueue<string>) => queue.fileList.map(({ status }) => status);
const upload = jest.spyOn(File, "uploadFile");
/**
 * With nothing set, `take` succeeds and `holds` answers undefined, which counts as no.
 */
const place = { take: jest.fn(), holds: jest.fn() } satisfies Place;
const offline = new TypeError("Network request failed");
/**
 * A timer runs after the promise callbacks already waiting, so it gives the queue time to read or
 * write its kept list.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

const placeOf = jest.fn((_: string) => place);

/** The queue of an app that was just started, on a device that has seen others under this name. */
async function startQueue(name: string) {
  // The constructor only starts reading the kept list, so `fileList` can be checked only after the
  // wait.
  const queue = new UploadQueue(name, placeOf);
  await settled();
  return queue;
}

const sendFirstAgain = (queue: UploadQueue<string>) =>
  queue.sendAgain(queue.fileList[0] as UploadQueueItem<string>);

beforeEach(() => {
  // This forgets the calls but not the implementations. The upload is therefore set again below,
  // since one test leaves it hanging.
  jest.clearAllMocks();
  appStore.setUser({ userId: "1" });
  upload.mockImplementation(async (_, __, onBegin) => {
    onBegin?.();
    return stored;
  });
});

test("files go their own ways, and the lists are read again once, at the end", async () => {
  const queue = await startQueue("ways");
  const reload = jest.fn();
  const events = addListener("refreshList", reload);
  // The third file finds no answer lined up and gets the default, which is success.
  place.take.mockResolvedValueOnce({}).mockRejectedValueOnce({ code: "FULL" });
  const sent = queue.send([photo, photo, photo], "7");
  // `send` reaches the upload of each file before it first waits, and the mock calls `onBegin` at
  // once, so all three are already on their way here.
  expect(statuses(queue)).toEqual(["online", "online", "online"]);
  await sent;
  events.remove();
  expect(statuses(queue)).toEqual(["done", "error", "done"]);
  expect(upload.mock.calls.map(([, position]) => position)).toEqual([0, 1, 2]);
  // The first files to end still find others under way; only the last one sets off the reload,
  // though one has failed.
  expect(reload).toHaveBeenCalledTimes(1);
});

test("one that failed goes on where it broke off, and enters its folder once", async () => {
  const queue = await startQueue("failed");
  upload.mockRejectedValueOnce(offline);
  await queue.send([photo], "7");
  place.take.mockRejectedValueOnce(offline);
  await sendFirstAgain(queue);
  expect(statuses(queue)).toEqual(["error"]);
  place.holds.mockResolvedValueOnce(true);
  await sendFirstAgain(queue);
  expect(statuses(queue)).toEqual(["done"]);
  // The first upload failed and the second succeeded; the third try already had `stored`. `take`
  // ran only in the second try, because `holds` then said that the file was there.
  expect(upload).toHaveBeenCalledTimes(2);
  expect(place.take).toHaveBeenCalledTimes(1);
});

test("what was on its way when the app ended goes on for the same user alone", async () => {
  const first = await startQueue("restart");
  // Never settles, so the files stay under way as if the app had ended.
  const never = new Promise<never>(() => {});
  // The first file is stored and hangs in `take`; the other two hang in their upload.
  upload.mockResolvedValueOnce(stored).mockReturnValue(never);
  place.take.mockReturnValueOnce(never);
  const lost = { ...photo, uri: "file:///lost" };
  void first.send([{ ...lost, name: "taken.jpg" }, photo, lost], "7");
  await settled();

  // Throwing for other addresses proves that a stored file, whose `uri` is a web address after a
  // restart, is never looked for on the device.
  jest.mocked(fileExists).mockImplementation((uri) => {
    if (!uri.startsWith("file:")) throw new Error("A phone looks for files alone");
    return uri !== "file:///lost";
  });
  appStore.setUser({ userId: "2" });
  expect((await startQueue("restart")).fileList).toEqual([]);
  appStore.setUser({ userId: "1" });
  const second = await startQueue("restart");
  // Adding and removing a file makes the restored queue write its list, so the next restart reads
  // what that one kept.
  second.deleUploadFile(second.addUploadFile(photo, "7"));
  await settled();
  const queue = await startQueue("restart");
  // The third file is gone: it was neither stored nor still on the device. The first lacks its
  // file as well, but is stored.
  expect(queue.fileList.map(({ name, status }) => [name, status])).toEqual([
    ["taken.jpg", "error"],
    ["a.jpg", "error"],
  ]);
  place.holds.mockResolvedValueOnce(true);
  await sendFirstAgain(queue);
  expect(placeOf).toHaveBeenLastCalledWith("7");
  // This one call is from before the restart; `holds` spared a second.
  expect(place.take).toHaveBeenCalledTimes(1);
  queue.deleUploadFile(queue.fileList[1] as never);
  await settled();
  expect((await startQueue("restart")).fileList).toEqual([]);
});

test("one that is stored needs its file on the device no more", async () => {
  const first = await startQueue("stored");
  place.take.mockRejectedValueOnce(offline);
  await first.send([photo], "7");
  jest.mocked(fileExists).mockReturnValue(false);
  const queue = await startQueue("stored");
  expect(queue.fileList[0]?.uri).toBe(stored.url);
  await sendFirstAgain(queue);
  expect(upload).toHaveBeenCalledTimes(1);
  expect(place.take).toHaveBeenCalledTimes(2);
});

test("a file that the user takes out while it is sent comes into no folder", async () => {
  const queue = await startQueue("removed");
  const sent = queue.send([photo], "7");
  // The upload is still pending here. Once it ends, the item is no longer in the list, so `take`
  // is skipped and no outcome is noted to tell the user.
  queue.deleUploadFile(queue.fileList[0] as never);
  await sent;
  expect(place.take).not.toHaveBeenCalled();
  expect(showToast).not.toHaveBeenCalled();
});

test("the next user hears nothing of the files of the one before", async () => {
  const queue = await startQueue("users");
  // Replaced by the promise's own resolver below, so that the test decides when `take` ends.
  let answer = (_: object) => {};
  place.take.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const sent = queue.send([photo], "7");
  await settled();
  appStore.setUser({ userId: "2" });
  answer({});
  await sent;
  expect(showToast).not.toHaveBeenCalled();
  // Shows that the silence above came from the change of user, as a new upload is reported again.
  await queue.send([photo], "7");
  expect(showToast).toHaveBeenCalledWith("上传成功");
});

test("what isn't done yet stays when another project is opened", async () => {
  const queue = await startQueue("projects");
  queue.belongTo("1");
  place.take.mockResolvedValueOnce({}).mockRejectedValueOnce(offline);
  await queue.send([photo, photo], "7");
  // The same owner again changes nothing, so the finished file stays; only another owner clears it
  // away.
  queue.belongTo("1");
  expect(statuses(queue)).toEqual(["done", "error"]);
  queue.belongTo("2");
  expect(statuses(queue)).toEqual(["error"]);
});
