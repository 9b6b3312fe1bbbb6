// Checks that quick photos are kept per project, come back after the session is forgotten or a new
// store is made, and are found again when the app's folder has moved. The file system is mocked so
// that a single file exists.
jest.mock("expo-video", () => ({}));

import appStore from "@/core/session/AppStore";
import { forgetLastUser } from "@/core/session/userChange";
import { QuickAddStore } from "./QuickAddStore";

const folder = (home: string) => `file:///var/mobile/Containers/Data/Application/${home}/Library/`;
/**
 * Jest lifts mock factories above the other code and lets them use outer variables only if their
 * names begin with mock.
 */
const mockPhoto = `${folder("new")}there.jpg`;

/** An iPhone that has just updated the app. */
jest.mock("expo-file-system", () => ({
  Paths: { document: { uri: "file:///var/mobile/Containers/Data/Application/new/Documents/" } },
  File: class {
    exists: boolean;
    constructor(uri: string) {
      this.exists = uri === mockPhoto;
    }
  },
}));

async function openCamera() {
  // A new store has nothing in memory, as after a restart, so its photos must come from storage.
  const store = new QuickAddStore();
  await store.open();
  return store;
}
const urisOf = ({ pics }: QuickAddStore) => pics.map(({ uri }) => uri);

test("photos outlive the app and the session, for their project, as long as their files do", async () => {
  appStore.setProject({ projectId: "1" });
  const first = await openCamera();
  // Both photos are added under the old folder; the one whose file exists under the new folder
  // returns, with its new path.
  first.addPic({ uri: `${folder("old")}gone.jpg`, size: 1 });
  first.addPic({ uri: `${folder("old")}there.jpg`, size: 1 });
  forgetLastUser();
  expect(urisOf(first)).toEqual([]);
  await first.open();
  expect(urisOf(first)).toEqual([mockPhoto]);

  appStore.setProject({ projectId: "2" });
  await first.open();
  expect(urisOf(first)).toEqual([]);
  appStore.setProject({ projectId: "1" });
  const second = await openCamera();
  expect(urisOf(second)).toEqual([mockPhoto]);
  second.resetPics();
  expect(urisOf(await openCamera())).toEqual([]);
});
