/*
 * Mounts the list over a loader that answers once and then fails, and checks that a new day takes
 * the old row away and leaves a way to load again.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { useLoad } from "@/components/loading";
import { emit } from "@/core/utils/events";
import { TodaysRecords } from "./TodaysRecords";

test("yesterday's records aren't taken for today's where the phone finds no network", async () => {
  const read = jest.fn().mockResolvedValueOnce(["2#楼"]);
  function Home() {
    const of = useLoad<readonly string[]>(read);
    return (
      <TodaysRecords
        title="今日巡视"
        onMore={() => {}}
        of={of}
        emptyText="今日暂无巡视记录"
        renderItem={({ item }) => <Text>{item}</Text>}
      />
    );
  }
  render(<Home />);
  await screen.findByText("2#楼");
  read.mockRejectedValue(new TypeError("Network request failed"));
  // The async `act` lets the failed load and the renders it causes settle before the row is looked
  // for.
  await act(async () => emit("newDay"));
  expect(screen.queryByText("2#楼")).toBeNull();
  await screen.findByText("重新加载");
});
