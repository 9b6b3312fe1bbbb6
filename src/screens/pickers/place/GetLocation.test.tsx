/*
 * Plays the part of the map to check that 确定 hands over only an address that has arrived since the
 * map last moved. The mocked map keeps the page's onReport, through which the test sends reports.
 * The header button is caught from setParams and pressed by calling its singleEvent.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { isValidElement } from "react";
import type { MapReport } from "@/components/map";
import type { Navigation } from "@/core/navigation/navigation";
import GetLocation from "./GetLocation";

let report: (report: MapReport) => void;
jest.mock("@/components/map", () => ({
  PickerMap: ({ onReport }: { onReport: typeof report }) => {
    // Taken again on every render, so a report reaches the handler that knows the current state.
    report = onReport;
    return null;
  },
}));

const header: { headerRight?: React.ReactNode } = {};
const navigation = {
  setParams: (params: object) => Object.assign(header, params),
} as unknown as Navigation;

test("a place that the map has left isn't handed over for the one it moves to", async () => {
  // A page above the map may lead back to it.
  const onSelect = jest.fn((_place: object) => false);
  const location = { longitude: "121.5", latitude: "31.2" };
  render(<GetLocation navigation={navigation} params={{ location, onSelect }} />);
  const settle = (address: string) =>
    act(() => {
      report({ type: "address", data: { longitude: 121.5, latitude: 31.2, address } });
      const pois = [{ name: "世纪公园", location: { lng: 121.6, lat: 31.2 } }];
      report({ type: "addressList", data: { address, regeocode: { pois } } });
    });
  const confirm = () =>
    act(async () => {
      if (isValidElement<{ singleEvent: () => void }>(header.headerRight)) {
        header.headerRight.props.singleEvent();
      }
    });

  settle("张杨路1号");
  // Choosing a nearby place clears the address of 张杨路, so the confirm that follows must hand over
  // nothing until the next address is reported.
  fireEvent.press(screen.getByText("世纪公园"));
  jest.spyOn(Date, "now").mockReturnValue(Date.now() + 60_000);
  await confirm();
  expect(onSelect).not.toHaveBeenCalled();
  settle("锦绣路1001号");
  await confirm();
  expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ address: "锦绣路1001号" }));

  act(() => report({ type: "moved" }));
  // Turns the pending address into a known lack of one: confirming still hands over nothing, and
  // the row that offers a retry appears.
  act(() => report({ type: "unknown" }));
  await confirm();
  expect(onSelect).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText("没有找到这里的地址，点击重试"));
  settle("锦绣路1003号");
  await confirm();
  expect(onSelect).toHaveBeenCalledTimes(2);
});
