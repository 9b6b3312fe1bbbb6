import { act, fireEvent, render, screen } from "@testing-library/react-native";
import contactBaseStore from "@/components/contacts/ContactBaseStore";
import graphClient from "@/core/data/GraphqlClient";
import type { Navigation } from "@/core/navigation/navigation";
import SelectBreakdownEngineer from "./breakdown/SelectBreakdownEngineer";
import MulProjectcertificate, {
  type CertificateCheckResult,
} from "./builders/MulProjectcertificate";

jest.mock("@/platform/network", () => ({
  getNetwork: async () => "wifi",
  onNetworkChange: () => () => {},
}));

const calls: string[] = [];
/** What the last page was opened with. */
let opened: { cb?: (result: CertificateCheckResult) => void } = {};
const navigation = {
  push: (_: string, params: typeof opened) => {
    opened = params;
  },
  setParams: () => {},
  pop: (count: number) => calls.push(`pop ${count}`),
  goBack: () => calls.push("back"),
} as unknown as Navigation;

beforeEach(() => {
  // A button waits a while before it takes the next press.
  jest.useFakeTimers();
  calls.length = 0;
});
afterEach(() => jest.useRealTimers());

test("results of certificates are handed over after the last one, too", async () => {
  jest
    .spyOn(contactBaseStore, "getSpecialPersonAndBuildChief")
    .mockResolvedValue([{ id: "1", name: "张三", certificateName: "建筑电工" }] as never);
  const confirm = jest.fn();
  render(<MulProjectcertificate navigation={navigation} params={{ confirm }} />);
  fireEvent.press(await screen.findByText("张三"));
  const result: CertificateCheckResult = {
    id: "1",
    name: "张三",
    certificateName: "建筑电工",
    type: "SpecialPerson",
    result: "Normal",
  };
  act(() => opened.cb?.(result));
  fireEvent.press(screen.getByText("确定"));
  expect(confirm).toHaveBeenCalledWith([result]);
  expect(calls).toEqual(["back"]);
});

test("a tap three levels down closes the walk and tells where it led through", async () => {
  const node = { id: "9", name: "钢筋", isHaveChild: true };
  jest
    .spyOn(graphClient, "queryWrap")
    .mockResolvedValue({ getProject: { breakdownEngineers: [node] } });
  const unit = { id: "1", name: "1#楼", childType: "分部工程" } as never;
  const parent = { id: "5", childType: "分项工程" };
  const confirm = jest.fn(() => calls.push("confirm"));
  const params = { parentId: "5", popNum: 3, parent, unit, confirm };
  render(<SelectBreakdownEngineer navigation={navigation} params={params} />);
  fireEvent.press(await screen.findByLabelText("钢筋的下级"));
  expect(opened).toMatchObject({ parentId: "9", popNum: 4, parent: node, unit });
  fireEvent.press(screen.getByText("钢筋"));
  expect(confirm).toHaveBeenCalledWith({ engineer: node, parent, unit });
  expect(calls).toEqual(["pop 3", "confirm"]);
});
