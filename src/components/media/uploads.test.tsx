/*
 * Drives the upload rows through a fake File.uploadFile whose promises stay open until a test ends
 * or fails them, so the order of the answers is chosen and not left to timing. The fake puts the
 * two ends of each promise into `sent`, and the small forms below write the list that they drew
 * last into `form`, where the tests read it. The state in uploads.ts belongs to the module and
 * outlives a single test, so picked files need addresses that were not used before.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import { passes, waitForFiles } from "@/components/record/RecordForm";
import graphClient from "@/core/data/GraphqlClient";
import { File, type UploadResult } from "@/core/data/upload";
import { pickDocument } from "@/platform/documentPicker";
import { pickFromLibrary } from "@/platform/mediaPicker";
import { FileRows } from "./FileRows";
import { PanelAssets } from "./PanelAnnex";
import { PanelMultiImage } from "./PanelMultiImage";
import { type UploadItem, withUpload } from "./uploadItem";

jest.mock("@/platform/documentPicker");
jest.mock("@/platform/mediaPicker");
jest.mock("@/platform/videoFrame", () => ({ videoFrame: async () => "" }));

interface Upload {
  end: (url: string) => void;
  fail: () => void;
}

/** The uploads under way, by file name. */
const sent = new Map<string, Upload>();
/**
 * Written while a form draws, so it lags behind a report until the form has drawn again.
 */
let form: readonly UploadItem[] = [];
/**
 * Not set back between tests: uploads are remembered by address, and a repeated one could count as
 * stored already and never be sent.
 */
let picked = 0;

const pick = (fileName: string, more?: UploadItem): UploadItem => {
  picked += 1;
  const uri = `file:///picked/${picked}`;
  return { status: "ready", fileType: "Pic", uri, fileName, size: 5, ...more };
};

/** A form that builds each next list from the one it last drew, as many do. */
function Form({ items }: { items: readonly UploadItem[] }) {
  const [list, setList] = useState(items);
  form = list;
  return (
    <PanelMultiImage
      hideInput
      imageList={list}
      addPhotos={setList}
      deletePhoto={(index) => setList(list.filter((_, at) => at !== index))}
      updatePhoto={(index, url, cover, size) =>
        setList(list.map((item, at) => (at === index ? withUpload(item, url, cover, size) : item)))
      }
    />
  );
}

const summary = () => form.map(({ fileName, uri, status }) => `${fileName} ${uri} ${status}`);
const upload = (name: string) => sent.get(name) as Upload;

beforeEach(() => {
  sent.clear();
  // Nothing settles by itself here; a row stays at "上传中" until the test calls one of the two ends.
  jest.spyOn(File, "uploadFile").mockImplementation(
    ({ fileName = "" }) =>
      new Promise<UploadResult>((resolve, reject) => {
        const end = (url: string) => resolve({ key: url, url, size: 9 });
        // A file that is sent again replaces its entry, so `upload(name)` reaches the newest
        // attempt.
        sent.set(fileName, { end, fail: () => reject(new Error("Network request failed")) });
      }),
  );
  // The query for a video's cover fails in this way; coverOf catches it and gives "".
  jest.spyOn(graphClient, "queryWrap").mockRejectedValue({ code: "System_Error", message: "" });
});

afterEach(() => {
  // Ends what a test left open. For a promise that is settled already, the rejection has no
  // effect.
  for (const { fail } of sent.values()) fail();
  jest.restoreAllMocks();
});

// Several files can be stored before the form draws again. As the form builds on its drawn list,
// two reports in one go would lose the first, so this passes only if they come one by one.
test("uploads that end at once, and in another order, each reach their own photo", async () => {
  render(<Form items={[pick("a"), pick("b"), pick("c")]} />);
  expect(screen.getAllByText("上传中")).toHaveLength(3);
  await act(async () => {
    upload("c").end("C");
    upload("a").end("A");
    upload("b").end("B");
  });
  expect(summary()).toEqual(["a A online", "b B online", "c C online"]);
  expect(screen.queryByText("上传中")).toBeNull();
});

// With a gone, b moves to place 0 and c to place 1. The answer for c must land at 1, not at the 2
// where its upload began.
test("an answer for a photo that was taken out reaches none of the others", async () => {
  render(<Form items={[pick("a"), pick("b"), pick("c")]} />);
  fireEvent.press(screen.getByLabelText("删除a"));
  await act(async () => upload("a").end("A"));
  await act(async () => upload("c").end("C"));
  expect(form.map(({ fileName, status }) => `${fileName} ${status}`)).toEqual([
    "b ready",
    "c online",
  ]);
});

test("a failed upload keeps the form from saving until it is sent again", async () => {
  // Only a is sent at first: useUploads starts items that are "ready", and b comes in as "error".
  render(<Form items={[pick("a"), pick("b", { status: "error" })]} />);
  await act(async () => upload("a").fail());

  for (const name of ["a", "b"]) {
    // The first button belongs to a in the first round; once a is stored, b's is the only one
    // left.
    fireEvent.press(screen.getAllByText("重新上传")[0] as never);
    await act(async () => upload(name).end(name.toUpperCase()));
  }
  expect(summary()).toEqual(["a A online", "b B online"]);
});

test("who sends a form whose photo failed has the photo sent again", async () => {
  render(<Form items={[pick("a"), pick("b")]} />);
  await act(async () => {
    upload("a").fail();
    upload("b").end("B");
  });
  expect(screen.getByText("重新上传")).toBeTruthy();
  const incomplete = [true, "请填写描述"] as const;
  // With waitForFiles in the list, the call leaves the failed photo as it was.
  act(() => expect(passes([incomplete, waitForFiles])).toBe(false));
  expect(screen.getByText("重新上传")).toBeTruthy();
  // Without waitForFiles the same unmet rule still gives false, but the failed photo is on its way
  // again.
  act(() => expect(passes([incomplete])).toBe(false));
  expect(screen.getByText("上传中")).toBeTruthy();
  await act(async () => upload("a").end("A"));
  expect(summary()).toEqual(["a A online", "b B online"]);
  // One call each for a and b, and one more for a.
  expect(File.uploadFile).toHaveBeenCalledTimes(3);
});

test("a video is attached although its cover can't be had", async () => {
  render(<Form items={[pick("v.mp4", { fileType: "Video" })]} />);
  await act(async () => upload("v.mp4").end("V"));
  // The size stays at the 5 of the picked file, although the upload answers with 9.
  expect(form[0]).toMatchObject({ uri: "V", processUri: "", size: 5, status: "online" });
});

test("a form that was closed meanwhile finds the photo stored, and sends it once", async () => {
  // Both forms get the same item and so the same address, by which the second finds the finished
  // upload.
  const items = [pick("a")];
  render(<Form items={items} />).unmount();
  // No form is drawn at this moment; the result is kept by the module until the next one asks for
  // it.
  await act(async () => upload("a").end("A"));
  render(<Form items={items} />);
  expect(summary()).toEqual(["a A online"]);
  expect(File.uploadFile).toHaveBeenCalledTimes(1);
});

test("a row that takes only stored files gets each of several once, and a failed one after all", async () => {
  const photos = ["a.jpg", "b.jpg", "c.jpg"].map((name) => ({
    uri: name,
    fileName: name,
    size: 5,
  }));
  jest.mocked(pickFromLibrary).mockResolvedValue(photos);
  const pushFile = jest.fn();
  render(<PanelAssets pushFile={pushFile} />);
  fireEvent.press(screen.getByText("附件"));
  fireEvent.press(screen.getByLabelText("图片库"));
  // Picking is asynchronous, so the uploads begin only some time after the press.
  await waitFor(() => expect(sent.size).toBe(3));

  await act(async () => {
    upload("a.jpg").end("A");
    upload("b.jpg").fail();
    upload("c.jpg").end("C");
  });
  // The row passes on its whole list each time, so the last call holds all that is stored so far.
  const names = () => pushFile.mock.lastCall[0].map((file: UploadItem) => file.uri);
  expect(names()).toEqual(["A", "C"]);
  expect(screen.getByText("重新上传")).toBeTruthy();
  // Besides holding the form back, this sends b.jpg again. The first attempt is already rejected,
  // so the `end` below can only work on a new one.
  act(() => expect(passes()).toBe(false));
  await act(async () => upload("b.jpg").end("B"));
  // B comes last, since a file joins the list when it is stored and not in the order of picking.
  expect(names()).toEqual(["A", "C", "B"]);
  expect(passes()).toBe(true);
});

/** Pictures in one row, whatever they were attached as, and the rest in another. */
function Papers() {
  const [files, setFiles] = useState<readonly UploadItem[]>([]);
  form = files;
  return <FileRows files={files} change={setFiles} />;
}

test("a picture attached as a document is shown once, and stays deleted", async () => {
  render(<Papers />);
  const attach = async (name: string) => {
    jest.mocked(pickDocument).mockResolvedValue({ uri: name, name, size: 5 });
    fireEvent.press(screen.getByText("添加附件"));
    // The name appears in `sent` only after the mocked picker has answered and the row has drawn
    // the file.
    await waitFor(() => expect(sent.has(name)).toBe(true));
    await act(async () => upload(name).end(`stored ${name}`));
  };
  await attach("plan.pdf");
  await attach("pit.jpg");
  // getByLabelText throws when two elements match, so this also proves that the picture is shown
  // once.
  fireEvent.press(screen.getByLabelText("删除pit.jpg"));
  // One more file makes the form's list be put together anew, which is when a deleted picture
  // could come back.
  await attach("list.xlsx");
  expect(form.map(({ fileName }) => fileName)).toEqual(["plan.pdf", "list.xlsx"]);
});
