/*
 * Opens single screens through `routedScreen` without a navigator, and checks how a screen's
 * script gets there. One that is at hand is drawn at once; one that must be fetched goes through a
 * loading mark, a retry button after a failure, and a renewed page when it fails again. The
 * navigation object is a bare one that is in front at all times.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renewPage } from "@/platform/updates";
import { routes } from "@/screens/start/routes";
import { routedScreen } from "./routedScreen";

jest.mock("@/platform/updates", () => ({ renewPage: jest.fn() }));
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);

type RoutedScreen = ReturnType<typeof routedScreen>;

/**
 * `addListener` has to return a function, as that is what its callers use to unsubscribe.
 */
const focus = { isFocused: () => true, addListener: () => () => {} };
const navigation = focus as never as Parameters<RoutedScreen>[0]["navigation"];

const open = (Screen: RoutedScreen) =>
  render(
    <NavigationContext value={navigation}>
      <Screen route={{ key: "a", name: "a", params: {} }} navigation={navigation} />
    </NavigationContext>,
  );

test("a phone draws a screen in the render that opens it", () => {
  open(routedScreen(routes.NewPerson));
  expect(screen.getByText("申请创建企业")).toBeTruthy();
});

test("a script that didn't arrive is asked for again, and never once it is there", async () => {
  const screenFile = { default: () => <Text>到了</Text> };
  const fail = () => Promise.reject(new Error("网络开小差了"));
  const fetchFile = jest.fn(() => Promise.resolve(screenFile));
  // The first two calls fail; from the third on the file arrives.
  fetchFile.mockImplementationOnce(fail).mockImplementationOnce(fail);
  const Fetched = routedScreen({ screen: fetchFile });
  // React reports errors caught by a boundary here, and these are expected.
  jest.spyOn(console, "error").mockImplementation();

  open(Fetched);
  expect(screen.getByLabelText("加载中")).toBeTruthy();
  fireEvent.press(await screen.findByText("重新加载"));
  // One failure may be a passing one, so it only offers the retry.
  expect(renewPage).not.toHaveBeenCalled();
  // After a release it is gone for good, and with the page comes a new one.
  fireEvent.press(await screen.findByText("重新加载"));
  expect(renewPage).toHaveBeenCalledTimes(1);
  await act(async () => {});
  expect(screen.getByText("到了")).toBeTruthy();

  screen.unmount();
  // A new mount of the same routed screen finds the file that the first one kept, so it is drawn
  // without a wait and the count below stays at three.
  open(Fetched);
  expect(screen.getByText("到了")).toBeTruthy();
  expect(fetchFile).toHaveBeenCalledTimes(3);
});
