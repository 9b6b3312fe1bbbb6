jest.mock("expo-video", () => ({}));

import appStore from "@/core/session/AppStore";
import { forgetLastUser } from "@/core/session/userChange";
import { QuickAddStore } from "./QuickAddStore";

jest.mock("@/platform/files", () => ({ fileExists: (uri: string) => uri !== "file:///gone.jpg" }));

async function openCamera() {
  const store = new QuickAddStore();
  await store.open();
  return store;
}
const urisOf = ({ pics }: QuickAddStore) => pics.map(({ uri }) => uri);

test("photos outlive the app and the session, for their project, as long as their files do", async () => {
  appStore.setProject({ projectId: "1" });
  const first = await openCamera();
  first.addPic({ uri: "file:///gone.jpg", size: 1 });
  first.addPic({ uri: "file:///there.jpg", size: 1 });
  forgetLastUser();
  expect(urisOf(first)).toEqual([]);
  await first.open();
  expect(urisOf(first)).toEqual(["file:///there.jpg"]);

  appStore.setProject({ projectId: "2" });
  await first.open();
  expect(urisOf(first)).toEqual([]);
  appStore.setProject({ projectId: "1" });
  const second = await openCamera();
  expect(urisOf(second)).toEqual(["file:///there.jpg"]);
  second.resetPics();
  expect(urisOf(await openCamera())).toEqual([]);
});
