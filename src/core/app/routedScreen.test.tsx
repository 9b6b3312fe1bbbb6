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

const navigation = {} as Parameters<ReturnType<typeof routedScreen>>[0]["navigation"];
const route = { key: "a", name: "a", params: {} };

test("a phone draws a screen in the render that opens it", () => {
  const NewPerson = routedScreen(routes.NewPerson);
  render(<NewPerson route={route} navigation={navigation} />);
  expect(screen.getByText("申请创建企业")).toBeTruthy();
});

test("a script that didn't arrive is asked for again, and never once it is there", async () => {
  const screenFile = { default: () => <Text>到了</Text> };
  const fail = () => Promise.reject(new Error("网络开小差了"));
  const fetchFile = jest.fn(() => Promise.resolve(screenFile));
  fetchFile.mockImplementationOnce(fail).mockImplementationOnce(fail);
  const Fetched = routedScreen({ screen: fetchFile });
  jest.spyOn(console, "error").mockImplementation();

  render(<Fetched route={route} navigation={navigation} />);
  expect(screen.getByLabelText("加载中")).toBeTruthy();
  fireEvent.press(await screen.findByText("重新加载"));
  expect(renewPage).not.toHaveBeenCalled();
  // After a release it is gone for good, and with the page comes a new one.
  fireEvent.press(await screen.findByText("重新加载"));
  expect(renewPage).toHaveBeenCalledTimes(1);
  await act(async () => {});
  expect(screen.getByText("到了")).toBeTruthy();

  screen.unmount();
  render(<Fetched route={route} navigation={navigation} />);
  expect(screen.getByText("到了")).toBeTruthy();
  expect(fetchFile).toHaveBeenCalledTimes(3);
});
