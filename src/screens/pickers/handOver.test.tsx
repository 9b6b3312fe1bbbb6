/*
 * Drives two picker pages with a stubbed navigation, to check that each passes on what the page it
 * opened gives back and then goes back once. The stubbed push keeps the params meant for the next
 * page, so a test can call cb or confirm in that page's place. Each goBack leaves an entry in
 * calls, which is emptied before each test.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import contactBaseStore from "@/components/contacts/ContactBaseStore";
import graphClient from "@/core/data/GraphqlClient";
import type { Navigation } from "@/core/navigation/navigation";
import { navigationRef } from "@/core/navigation/rootNavigation";
import type { PickedEngineer } from "./breakdown/pick";
import SelectBreakdownEngineer from "./breakdown/SelectBreakdownEngineer";
import MulProjectcertificate, {
  type CertificateCheckResult,
} from "./builders/MulProjectcertificate";

// Reports a fixed kind of network and never a change; the inner function is the unsubscribe, which
// has nothing to undo.
jest.mock("@/platform/network", () => ({
  getNetwork: async () => "wifi",
  onNetworkChange: () => () => {},
}));

const calls: string[] = [];
/** What the last page was opened with. */
let opened: {
  cb?: (result: CertificateCheckResult) => void;
  confirm?: (picked: PickedEngineer) => unknown;
} = {};
const navigation = {
  push: (_: string, params: typeof opened) => {
    opened = params;
  },
  setParams: () => {},
  goBack: () => calls.push("back"),
} as unknown as Navigation;

beforeEach(() => {
  // A button waits a while before it takes the next press.
  jest.useFakeTimers();
  jest.spyOn(navigationRef, "getRootState").mockReturnValue({ routes: [] } as never);
  // Emptied in place, because goBack goes on pushing into this same array.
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
  // Plays the opened page reporting its result; act lets the update land before 确定 is pressed.
  act(() => opened.cb?.(result));
  fireEvent.press(screen.getByText("确定"));
  expect(confirm).toHaveBeenCalledWith([result]);
  expect(calls).toEqual(["back"]);
});

test("a level tells where the walk led through, and closes with those below it", async () => {
  const node = { id: "9", name: "钢筋", isHaveChild: true };
  jest
    .spyOn(graphClient, "queryWrap")
    .mockResolvedValue({ getProject: { breakdownEngineers: [node] } });
  const unit = { id: "1", name: "1#楼", childType: "分部工程" } as never;
  const parent = { id: "5", childType: "分项工程" };
  const confirm = jest.fn();
  const params = { parentId: "5", parent, unit, confirm };
  render(<SelectBreakdownEngineer navigation={navigation} params={params} />);
  fireEvent.press(await screen.findByLabelText("钢筋的下级"));
  expect(opened).toMatchObject({ parentId: "9", parent: node, unit });
  const picked = { engineer: { id: "10" }, parent: node, unit } as never;
  // Confirming on the level below is awaited, so this level has already passed the choice on when
  // the late press comes.
  await opened.confirm?.(picked);
  // The level is on its way out: a press comes too late.
  fireEvent.press(screen.getByText("钢筋"));
  // One call with the picked value and one step back: the late press has added to neither.
  expect(confirm.mock.calls).toEqual([[picked]]);
  expect(calls).toEqual(["back"]);
});
