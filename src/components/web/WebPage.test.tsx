/*
 * Checks the phone's `WebPage`: which touches count as a press into the page, what stands there
 * after a failed load, and when a PDF is handed to another app instead of being drawn.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { Platform } from "react-native";
import { keptFiles } from "@/platform/keptFiles";
import { openFile } from "@/platform/openFile";
import { WebPage } from "./WebPage";

// Opening is only recorded; the test looks at the path it was given.
jest.mock("@/platform/openFile", () => ({ openFile: jest.fn() }));

jest.mock("react-native-webview/lib/NativeRNCWebViewModule", () => ({
  __esModule: true,
  default: { isFileUploadSupported: async () => true },
}));

type Drawn = ReturnType<typeof screen.getByText>;

/** A phone tells of a touch whatever is drawn around it. */
function touch(place: Drawn) {
  // Start and end share one place, so the finger slips by 0, below the limit of 10, and the touch
  // counts as a press.
  const event = { nativeEvent: { pageX: 7, pageY: 7 } };
  for (const name of ["onTouchStart", "onTouchEnd"]) {
    for (let view: Drawn | null = place; view; view = view.parent) {
      // Only views of the platform have a string as type. Components around them may carry the
      // same handlers, which would then run twice.
      if (typeof view.type === "string") view.props[name]?.(event);
    }
  }
}

test("a page that didn't load offers another try, and a press on that is none into the page", () => {
  const onPress = jest.fn();
  render(
    <WebPage uri="https://console.example.com/office" onPress={onPress} onFailed={jest.fn()} />,
  );
  const page = screen.UNSAFE_getByType("RNCWebView" as never);
  touch(page);
  expect(onPress).toHaveBeenCalledTimes(1);

  const nativeEvent = { domain: "", code: -2, description: "net::ERR_INTERNET_DISCONNECTED" };
  const event = { nativeEvent, persist: () => {}, isDefaultPrevented: () => false };
  fireEvent(page, "loadingError", event);
  touch(screen.getByText("重新加载"));
  // Still once: the retry view is drawn beside the web view, so its touches don't pass the page's
  // handlers.
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("Error loading page")).toBeNull();
});

test("Android has another app open a PDF, which knows it by its name", async () => {
  const system = jest.replaceProperty(Platform, "OS", "android");
  const download = jest.spyOn(keptFiles, "download").mockResolvedValue("file:///kept.pdf");
  const pdf = "https://files.example.com/1f.pdf?Expires=1";
  render(<WebPage uri={pdf} name="川建发[2023]12号.pdf" />);
  screen.getByText("川建发[2023]12号");
  fireEvent.press(screen.getByText("用其他应用打开"));
  await waitFor(() => expect(openFile).toHaveBeenCalledWith("file:///kept.pdf"));
  // The folders follow the address without its query, so a changed "Expires" leads to the same
  // place.
  const folders = ["pdf", "https:", "files.example.com", "1f.pdf"];
  // The title on the screen keeps its square brackets; the stored file's name has wide ones
  // instead.
  expect(download).toHaveBeenCalledWith(pdf, [...folders, "川建发［2023］12号.pdf"]);

  // Here ".pdf" stands only in the query, which doesn't make the page a PDF.
  screen.rerender(<WebPage uri="https://console.example.com/preview?file=1f.pdf" />);
  expect(screen.queryByText("用其他应用打开")).toBeNull();
  // Off Android the same PDF goes to the web view.
  system.replaceValue("ios");
  screen.rerender(<WebPage uri={pdf} />);
  expect(screen.queryByText("用其他应用打开")).toBeNull();
});
