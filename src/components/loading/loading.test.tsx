/*
 * Checks the two loading frames, alone with a `loading` prop set by hand and together with
 * `useLoad`, on a fake clock and a fake network. `wait` moves the clock and `changeNetwork` tells
 * the mounted frame of a change. The times in the tests are worked out from the 8000 ms of
 * `LOAD_TIME`, the 800 ms before `ReloadMark` appears and the ten seconds that a slow read takes,
 * so a change to one of these shifts what they expect.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { CustomText } from "@/components/basic";
import { emit } from "@/core/utils/events";
import { LocalLoading, TimeLoadingForPage, useLoad } from ".";

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockNetwork = "wifi";
/**
 * Holds the handler registered last, so a test can speak to one mounted frame only.
 */
let mockChange: (type: string) => void = () => {};
jest.mock("@/platform/network", () => ({
  getNetwork: async () => mockNetwork,
  onNetworkChange: (handler: typeof mockChange) => {
    mockChange = handler;
    return () => {};
  },
}));

const content = <CustomText>内容</CustomText>;
const isShown = (text: string) => screen.queryByText(text) !== null;
/**
 * The async form also lets promises settle between timers, so `wait(0)` is enough for the answer
 * of `getNetwork` to arrive.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const changeNetwork = (type: string) =>
  act(async () => {
    // Set before the handler runs, since that may ask `getNetwork` at once and has to get the new
    // state.
    mockNetwork = type;
    mockChange(type);
  });

beforeEach(() => {
  jest.useFakeTimers();
  mockNetwork = "wifi";
});
afterEach(() => jest.useRealTimers());

describe("LocalLoading", () => {
  test("a load that takes 8 seconds offers to try again, and the answer alone doesn't end that", async () => {
    const reload = jest.fn();
    const view = (loading: boolean) => (
      <LocalLoading loading={loading} reload={reload}>
        {content}
      </LocalLoading>
    );
    render(view(true));
    await wait(7999);
    expect(isShown("重新加载")).toBe(false);
    await wait(1);
    expect(isShown("您的网络不太给力")).toBe(true);
    // The answer is in, but `timeout` is cleared only by a press, so the retry view stays.
    screen.rerender(view(false));
    expect(isShown("内容")).toBe(false);
    fireEvent.press(screen.getByText("重新加载"));
    expect(reload).toHaveBeenCalledTimes(1);
    expect(isShown("内容")).toBe(true);
  });

  test("without a network a press does nothing; with one again the content is back", async () => {
    const reload = jest.fn();
    render(<LocalLoading loading reload={reload} />);
    await changeNetwork("none");
    expect(isShown("网络不可用")).toBe(true);
    fireEvent.press(screen.getByText("重新加载"));
    expect(reload).not.toHaveBeenCalled();
    await changeNetwork("4g");
    expect(isShown("网络不可用")).toBe(false);
  });

  test("a failed load is neither empty nor endless, and refreshList loads again", () => {
    const reload = jest.fn();
    render(<LocalLoading loading={false} failed empty reload={reload} />);
    // `failed` is looked at before `empty`, so a failure never passes for an empty list.
    expect([isShown("暂无数据"), isShown("重新加载")]).toEqual([false, true]);
    act(() => emit("refreshList"));
    expect(reload).toHaveBeenCalledTimes(1);
  });
});

describe("TimeLoadingForPage", () => {
  const page = (loading: boolean, reload = jest.fn()) => (
    <TimeLoadingForPage loading={loading} reload={reload}>
      {content}
    </TimeLoadingForPage>
  );

  test("a load that has ended by the time the network is known isn't repeated", async () => {
    const reload = jest.fn();
    render(page(false, reload));
    screen.rerender(page(true, reload));
    // Loading ends before the promise of `getNetwork` has settled, so `still` says no and the
    // reload is called off.
    screen.rerender(page(false, reload));
    await wait(0);
    expect(reload).not.toHaveBeenCalled();
  });

  test("a load of the screen's runs again once, and is timed", async () => {
    const reload = jest.fn();
    render(page(false, reload));
    screen.rerender(page(true, reload));
    await wait(7999);
    // `loading` stays true, so the effect doesn't run again and the reload isn't repeated. The
    // clock started with that reload: 7999 ms is just short of the limit.
    expect([reload.mock.calls.length, isShown("重新加载")]).toEqual([1, false]);
    await wait(1);
    expect(isShown("重新加载")).toBe(true);
  });

  test("offline it says so at once, and loads when the network is back", async () => {
    const reload = jest.fn();
    mockNetwork = "none";
    render(page(false, reload));
    screen.rerender(page(true, reload));
    await wait(0);
    expect([isShown("重新加载"), reload.mock.calls.length]).toEqual([true, 0]);
    await changeNetwork("wifi");
    await wait(0);
    expect([isShown("重新加载"), reload.mock.calls.length]).toEqual([false, 1]);
  });
});

test("a refused load says why, and one without an answer blames the network", async () => {
  // Read anew at each load, so assigning to it changes how the next one fails.
  let failure: unknown = { code: "NO_RIGHT", message: "您不是该项目的成员" };
  const Page = () => {
    const load = useLoad(() => Promise.reject(failure));
    return <TimeLoadingForPage {...load}>{content}</TimeLoadingForPage>;
  };
  render(<Page />);
  await wait(0);
  expect(isShown("您不是该项目的成员")).toBe(true);
  failure = new TypeError("Network request failed");
  fireEvent.press(screen.getByText("重新加载"));
  await wait(0);
  expect(isShown("您的网络不太给力")).toBe(true);
});

describe("on a line slower than anybody's patience", () => {
  /** Each load takes ten seconds. */
  const read = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, 10_000));
    return "内容";
  });
  const Page = () => {
    const { data, ...load } = useLoad(read);
    return (
      <TimeLoadingForPage timeFirstLoad {...load}>
        <CustomText>{data}</CustomText>
      </TimeLoadingForPage>
    );
  };
  // Clears the count of calls but keeps the ten-second implementation.
  beforeEach(() => read.mockClear());

  test("who asks again sees the first answer", async () => {
    render(<Page />);
    await wait(8000);
    fireEvent.press(screen.getByText("重新加载"));
    // The first read ends at 8000 + 2000 = 10,000 ms, the second not before 18,000. `useLoad`
    // takes the older answer because none came before it.
    await wait(2000);
    expect([isShown("内容"), read.mock.calls.length]).toEqual([true, 2]);
  });

  test("what is read again stays, under a mark that says so", async () => {
    let reload = () => {};
    const List = () => {
      const { data, ...load } = useLoad(read);
      // Handed out so that the test can start a load without a press.
      reload = load.reload;
      return (
        <LocalLoading {...load}>
          <CustomText>{data}</CustomText>
        </LocalLoading>
      );
    };
    render(<List />);
    await wait(8000);
    fireEvent.press(screen.getByText("重新加载"));
    await wait(2000);
    // Now at 18,000 ms: the second read, begun at 8000, has ended and taken the mark away.
    await wait(8000);
    const isMarked = () => screen.queryByLabelText("加载中") !== null;
    expect([isShown("内容"), isMarked()]).toEqual([true, false]);
    act(() => void reload());
    // Past the 800 ms after which the mark appears, but well within the ten seconds of the read.
    await wait(1000);
    expect([isShown("内容"), isMarked()]).toEqual([true, true]);
    await wait(10_000);
    expect([isShown("内容"), isMarked()]).toEqual([true, false]);
  });

  test("what came too late is there at a press, without another load, and stays", async () => {
    render(<Page />);
    // The view gave up at 8000 ms and the answer came at 10,000, so the press only uncovers it.
    await wait(11_000);
    fireEvent.press(screen.getByText("重新加载"));
    expect(isShown("内容")).toBe(true);
    // Long enough for a second read to have ended, had the press begun one.
    await wait(20_000);
    expect([isShown("内容"), read.mock.calls.length]).toEqual([true, 1]);
  });
});
