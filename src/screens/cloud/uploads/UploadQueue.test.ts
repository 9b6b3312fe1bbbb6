/*
 * Drives the queue with File.uploadFile replaced by a mock and checks the status of its files, the
 * form a folder is handed and what is left once the owner changes. The mock is shared by all tests
 * and resolves in each of them, so where a file ends in "error" it is the store function that
 * refused it.
 */
import { File } from "@/core/data/upload";
import { UploadQueue } from "./UploadQueue";

const photo = { fileType: "Pic", uri: "file:///a.jpg", name: "a.jpg", ext: "jpg", parentId: "7" };
const statuses = (queue: UploadQueue) => queue.fileList.map(({ status }) => status);
const upload = jest.spyOn(File, "uploadFile");

beforeEach(() => {
  upload.mockReset();
  upload.mockResolvedValue({ key: "upload/x.pdf", url: "https://a.com/x", size: 5 });
});

test("files picked in one moment go their own ways", async () => {
  const queue = new UploadQueue();
  // Date.now() may well repeat here. The queue raises each new key by at least 1, and without that
  // the deletion below would take more than the second file.
  const [first, second, third] = [photo, photo, photo].map((item) => queue.addUploadFile(item));
  if (!first || !second || !third) throw new Error();
  const store = jest.fn().mockResolvedValueOnce({}).mockRejectedValueOnce({ code: "FULL" });
  const results = [queue.send(first, store), queue.send(second, store)];
  expect(statuses(queue)).toEqual(["online", "online", "ready"]);
  expect(await Promise.all(results)).toEqual([true, false]);
  expect(statuses(queue)).toEqual(["done", "error", "ready"]);
  expect(upload.mock.calls.map(([, place]) => place)).toEqual([0, 1]);
  queue.deleUploadFile(second);
  expect(queue.fileList.map(({ key }) => key)).toEqual([first.key, third.key]);
});

test("a folder gets the file with its size, and a document with its extension", async () => {
  const queue = new UploadQueue();
  const store = jest.fn();
  const document = { ...photo, name: "图纸.pdf", ext: undefined, fileType: "Other" };
  await queue.send(queue.addUploadFile(document), store);
  // The ".pdf" comes from the mocked key "upload/x.pdf", as the document has no ext of its own.
  const stored = { name: "图纸.pdf", ext: ".pdf", size: 5, url: "https://a.com/x", parentId: "7" };
  expect(store).toHaveBeenCalledWith({ isFile: true, fileType: "Other", ...stored });
});

test("another owner begins with an empty queue, also while files are on their way", async () => {
  const queue = new UploadQueue();
  queue.belongTo("1");
  const sent = queue.send(queue.addUploadFile(photo), async () => {});
  queue.belongTo("1");
  expect(statuses(queue)).toEqual(["online"]);
  // The list is emptied while a file is on its way; its later "done" finds no matching key and so
  // adds nothing.
  queue.belongTo("2");
  await sent;
  expect(queue.fileList).toEqual([]);
});
