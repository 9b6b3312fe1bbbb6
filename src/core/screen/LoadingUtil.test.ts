/*
 * Plays a fake overlay against the keep count and the expiry timer; `shown` holds the text on
 * display, and null means hidden. Fake timers let the ten seconds pass at once.
 */
import { LoadingUtil, setLoadingOverlay } from "./LoadingUtil";

let shown: string | null = null;
beforeEach(() => {
  jest.useFakeTimers();
  shown = null;
  setLoadingOverlay({
    showLoading: (text = "") => {
      shown = text;
    },
    hideLoading: () => {
      shown = null;
    },
  });
});
afterEach(() => jest.useRealTimers());

test("a request keeps the overlay, whatever ends beside it", async () => {
  let answer: (id: string) => void = () => {};
  const saving = LoadingUtil.keepLoading(
    () => new Promise<string>((resolve) => (answer = resolve)),
    "提交中",
  );
  // One request is still counted, so this call returns before it touches the overlay or the timer.
  LoadingUtil.hideLoading();
  expect(shown).toBe("提交中");
  answer("7");
  expect(await saving).toBe("7");
  expect(shown).toBeNull();
});

test("a failed request takes the overlay with it", async () => {
  await expect(LoadingUtil.keepLoading(() => Promise.reject("offline"))).rejects.toBe("offline");
  expect(shown).toBeNull();
});

test("what nobody hides ends by itself", () => {
  LoadingUtil.showLoading();
  jest.advanceTimersByTime(9_999);
  expect(shown).toBe("加载中");
  jest.advanceTimersByTime(1);
  expect(shown).toBeNull();
});
