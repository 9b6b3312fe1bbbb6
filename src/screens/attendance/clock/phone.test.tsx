/*
 * Runs `usePunchDay` against a phone whose permission question sends the app to the background and
 * back. The faked app states, permission and position sources work together to show that this
 * detour doesn't start a second search, while a real return does.
 */
import { act, renderHook } from "@testing-library/react-native";
import * as location from "expo-location";
import { AppState, type AppStateStatus, NativeModules, Platform } from "react-native";
import clockInStore from "./ClockInStore";
import { usePunchDay } from "./usePunchDay";

const mockFound = { coords: { latitude: 31.2, longitude: 121.4, accuracy: 20 } };
/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only when
 * their names begin with `mock`.
 */
const mockFromPhone = jest.fn((found: (position: typeof mockFound) => void) => found(mockFound));

jest.mock("@react-native-community/geolocation", () => ({
  __esModule: true,
  default: { setRNConfiguration() {}, getCurrentPosition: mockFromPhone },
}));
jest.mock("expo-location");
jest.mock("expo-intent-launcher", () => ({}));
jest.mock("@/platform/toast");
jest.mock("@/core/device/getAddress", () => ({ getAddress: async () => "人民大道" }));

const { DENIED, GRANTED } = location.PermissionStatus;
/**
 * Waits in real time, long enough for chains of promises and short timers to finish.
 */
const pause = () => new Promise<void>((resolve) => setTimeout(resolve, 50));

test("the question for the position isn't a return to the app: one position, then rest", async () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  // Keeps the listeners, so the test itself can announce a change of state through `tell`.
  jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
    listeners.push(listener as (state: AppStateStatus) => void);
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
  const tell = (state: AppStateStatus) => {
    for (const listener of listeners) listener(state);
  };
  const isAndroid = Platform.OS === "android";
  NativeModules.RNCGeolocation = isAndroid ? {} : undefined;
  globalThis.fetch = jest.fn(async () => {
    throw new TypeError("Network request failed");
  });
  // One object serves both permission calls: setting its status to granted further down also
  // changes what a later look at the permission finds.
  const answer = { status: DENIED, granted: false } as location.LocationPermissionResponse;
  jest.mocked(location.hasServicesEnabledAsync).mockResolvedValue(true);
  jest.mocked(location.getForegroundPermissionsAsync).mockImplementation(async () => answer);
  const question = jest.mocked(location.requestForegroundPermissionsAsync);
  // The app goes to the background while the question is open, with a pause before it, so the
  // change falls in the middle of the search.
  question.mockImplementation(async () => {
    await pause();
    tell("background");
    answer.status = GRANTED;
    // On an iPhone the answer comes before the app is in front again.
    if (isAndroid) tell("active");
    else setTimeout(() => tell("active"));
    return answer;
  });
  // On Android the library's own position fails, which leaves the mocked geolocation module as the
  // source; elsewhere the library answers.
  const fromLibrary = jest.mocked(location.getCurrentPositionAsync);
  if (isAndroid) fromLibrary.mockRejectedValue(new Error("LocationServices.API is not available"));
  else fromLibrary.mockResolvedValue(mockFound as location.LocationObject);

  const { unmount } = renderHook(() => usePunchDay());
  // Ten pauses of 50 ms give at least half a second in which an unwanted second search would show
  // up in the counts below.
  for (let times = 0; times < 10; times += 1) await act(pause);
  expect(clockInStore.getLocationSuccess).toBe(true);
  expect(question).toHaveBeenCalledTimes(1);
  expect(location.hasServicesEnabledAsync).toHaveBeenCalledTimes(1);

  // Now no question is open, so going away and coming back counts as a return: the check of the
  // location services goes from one call to two.
  await act(async () => {
    tell("background");
    tell("active");
    await pause();
  });
  expect(location.hasServicesEnabledAsync).toHaveBeenCalledTimes(2);
  unmount();
});
