import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { AssetsPicker, PanelAssets, PanelMultiImage } from "@/components/media";
import { File } from "@/core/data/upload";
import { projectScope } from "@/core/session/scope";
import { UploadSheet } from "@/screens/cloud/uploads/UploadSheet";
import workStore from "@/screens/dangerous/work/WorkDetailStore";
import { WorkFiles } from "@/screens/dangerous/work/WorkFiles";

// Replaced so that importing the components needs no native video or web view.
jest.mock("expo-video", () => ({}));
jest.mock("react-native-webview", () => ({ WebView: "WebView" }));

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockTake = jest.fn();
let mockAsked = false;

/** As on an iPhone: the camera stays closed to an app that hasn't asked. */
jest.mock("expo-image-picker", () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  requestCameraPermissionsAsync: async () => {
    mockAsked = true;
    return { granted: true };
  },
  requestMediaLibraryPermissionsAsync: async () => ({ granted: true }),
  launchCameraAsync: async ({ mediaTypes }: { mediaTypes: string[] }) => {
    // Rejects before `mockTake` is reached, so a missing request shows up as a call that never
    // came.
    if (!mockAsked) throw new Error("Missing camera permission");
    mockTake(mediaTypes[0]);
    return { assets: [{ uri: `file:///${mediaTypes[0]}`, fileSize: 5 }] };
  },
}));

const nothing = () => {};

/**
 * The last entry lists the labels to press, in order, before the camera entry can be reached: the
 * cloud folder needs two, the others one.
 */
const sheets: [name: string, sheet: ReactElement, opened: string[]][] = [
  [
    "a record's photos",
    <PanelMultiImage
      key="1"
      imageList={[]}
      addPhotos={nothing}
      deletePhoto={nothing}
      updatePhoto={nothing}
    />,
    ["添加附件"],
  ],
  ["a record's attachments", <PanelAssets key="2" pushFile={nothing} />, ["附件"]],
  ["one picture", <AssetsPicker key="3" type="mixed" success={nothing} />, ["选择图片"]],
  [
    "a cloud folder",
    <UploadSheet key="4" newFile={nothing} createFolder={nothing} upload={nothing} />,
    ["添加", "相册"],
  ],
  [
    "a dangerous work's files",
    <WorkFiles key="5" id="1" scope={projectScope({ id: "1", myMember: { id: "1" } })} />,
    ["添加"],
  ],
];

// Without resetting `mockAsked`, the request made in one test would open the camera for the next.
beforeEach(() => {
  mockAsked = false;
  mockTake.mockClear();
  jest.spyOn(File, "uploadFile").mockRejectedValue(new Error("Network request failed"));
  jest.spyOn(workStore, "getDangerousEngineerDetail").mockResolvedValue({ attaches: [] } as never);
});

test.each(sheets)(
  "%s: the camera opens although nobody has asked for it before",
  async (_, sheet, opened) => {
    render(sheet);
    for (const label of [...opened, "拍照"]) {
      // Some entries carry an accessibility label, others only text. `getByText` throws while
      // neither is there, which keeps `waitFor` trying.
      const find = () => screen.queryByLabelText(label) ?? screen.getByText(label);
      await waitFor(find);
      await act(async () => fireEvent.press(find()));
    }
    // The first media type requested must be "images", even for the picker of type "mixed".
    await waitFor(() => expect(mockTake).toHaveBeenCalledWith("images"));
  },
);
