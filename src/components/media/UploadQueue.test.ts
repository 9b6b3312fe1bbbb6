import { File } from "@/core/data/upload";
import appStore from "@/core/session/AppStore";
import { addListener } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import { type Place, UploadQueue } from "./UploadQueue";

jest.mock("@/platform/toast");

const photo = { fileType: "Pic", uri: "file:///a.jpg", name: "a.jpg" };
const stored = { key: "upload/x.jpg", url: "https://files.example.com/x", size: 5 };
const statuses = (queue: UploadQueue) => queue.fileList.map(({ status }) => status);
const upload = jest.spyOn(File, "uploadFile");
const place = { id: "7", take: jest.fn(), holds: jest.fn() } satisfies Place;
const offline = new TypeError("Network request failed");

beforeEach(() => {
  jest.clearAllMocks();
  upload.mockImplementation(async (_, __, onBegin) => {
    onBegin?.();
    return stored;
  });
});

test("files go their own ways, and the lists are read again once, at the end", async () => {
  const queue = new UploadQueue();
  const reload = jest.fn();
  const events = addListener("refreshList", reload);
  place.take.mockResolvedValueOnce({}).mockRejectedValueOnce({ code: "FULL" });
  const sent = queue.send([photo, photo, photo], place);
  expect(statuses(queue)).toEqual(["online", "online", "online"]);
  await sent;
  events.remove();
  expect(statuses(queue)).toEqual(["done", "error", "done"]);
  expect(upload.mock.calls.map(([, position]) => position)).toEqual([0, 1, 2]);
  expect(reload).toHaveBeenCalledTimes(1);
});

test("one that failed goes on where it broke off, and enters its folder once", async () => {
  const queue = new UploadQueue();
  const again = () => queue.sendAgain(queue.fileList[0] as never);
  upload.mockRejectedValueOnce(offline);
  await queue.send([photo], place);
  place.take.mockRejectedValueOnce(offline);
  await again();
  expect(statuses(queue)).toEqual(["error"]);
  place.holds.mockResolvedValueOnce(true);
  await again();
  expect(statuses(queue)).toEqual(["done"]);
  expect(upload).toHaveBeenCalledTimes(2);
  expect(place.take).toHaveBeenCalledTimes(1);
});

test("the next user hears nothing of the files of the one before", async () => {
  const queue = new UploadQueue();
  appStore.setUser({ userId: "1" });
  let answer = (_: object) => {};
  place.take.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const sent = queue.send([photo], place);
  await new Promise((resolve) => setTimeout(resolve));
  appStore.setUser({ userId: "2" });
  answer({});
  await sent;
  expect(showToast).not.toHaveBeenCalled();
  await queue.send([photo], place);
  expect(showToast).toHaveBeenCalledWith("上传成功");
});

test("what isn't done yet stays when another project is opened", async () => {
  const queue = new UploadQueue();
  queue.belongTo("1");
  place.take.mockResolvedValueOnce({}).mockRejectedValueOnce(offline);
  await queue.send([photo, photo], place);
  queue.belongTo("1");
  expect(statuses(queue)).toEqual(["done", "error"]);
  queue.belongTo("2");
  expect(statuses(queue)).toEqual(["error"]);
});
