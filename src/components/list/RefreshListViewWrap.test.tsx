/*
 * Checks with made-up heights that the list loads a further page while its rows leave the screen
 * unfilled, and then stops.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { FlatList, Text } from "react-native";
import { RefreshListViewWrap } from "./RefreshListViewWrap";

test("rows that don't fill a tall screen bring the next ones", async () => {
  const load = jest.fn(async (page = 0) => ({
    list: Array.from({ length: 10 }, (_, at) => `${page}-${at}`),
    total: 30,
    size: 10,
  }));
  render(
    <RefreshListViewWrap loadDataList={load} renderItem={({ item }) => <Text>{item}</Text>} />,
  );
  // Lets the first page arrive before the list is measured.
  await act(async () => {});
  const list = screen.UNSAFE_getByType(FlatList);
  const settle = (length: number) =>
    act(async () => void fireEvent(list, "contentSizeChange", 375, length));

  // The viewport is 800 high: content of 646 leaves room, so page 1 is asked for; 1246 overfills
  // it, so the calls stay at two.
  fireEvent(list, "layout", { nativeEvent: { layout: { height: 800 } } });
  await settle(646);
  expect(load).toHaveBeenLastCalledWith(1);
  await settle(1246);
  expect(load).toHaveBeenCalledTimes(2);
});
