/*
 * Plays satellites and network against each other on a simulated Android phone, and checks which
 * position findPosition settles on and after how many seconds. The clock is simulated too, so the
 * waits cost no time.
 */
import Geolocation from "@react-native-community/geolocation";
import { Platform, TurboModuleRegistry } from "react-native";
import { findPosition } from "./locationProvider";

jest.mock("@react-native-community/geolocation", () => ({
  __esModule: true,
  default: { setRNConfiguration: () => {}, getCurrentPosition: jest.fn() },
}));

beforeEach(() => {
  jest.replaceProperty(Platform, "OS", "android");
  // Any registered module will do: findPosition only looks whether there is one before it asks the
  // phone itself.
  jest.spyOn(TurboModuleRegistry, "get").mockReturnValue({});
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/** Seconds until a source answers, and how exactly, in metres. */
type Source = [after: number, accuracy: number] | null;

// Indoors the network answers after 1 second with 30 metres, and satellites get 3 more: 4. At 800
// metres it is too vague, so the satellites' full 10 seconds are waited for.
test.each<[where: string, satellites: Source, network: Source, found: Source]>([
  ["outdoors", [2, 5], [1, 30], [2, 5]],
  ["indoors", null, [1, 30], [4, 30]],
  ["indoors, far from any known network", null, [1, 800], [10, 800]],
  ["under a roof's edge", [8, 20], [1, 800], [8, 20]],
  ["without a network", [9, 10], null, [9, 10]],
  ["in a cellar", null, null, null],
])("a phone without Google's services %s", async (_, satellites, network, found) => {
  jest.mocked(Geolocation.getCurrentPosition).mockImplementation((resolve, reject, options) => {
    const { enableHighAccuracy, timeout = 0 } = options ?? {};
    const source = enableHighAccuracy ? satellites : network;
    // A source without an answer fails when the time it was given is over.
    if (!source) setTimeout(() => reject?.({} as never), timeout);
    else setTimeout(() => resolve({ coords: { accuracy: source[1] } } as never), source[0] * 1000);
  });
  const begun = Date.now();
  const position = findPosition(15_000).then(
    ({ accuracy }) => [(Date.now() - begun) / 1000, accuracy],
    () => null,
  );
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await position).toEqual(found);
});
