import { isWriting } from "@/core/data/writes";

/** The app's one overlay, while it is mounted. */
export interface LoadingOverlay {
  showLoading(text?: string): void;
  hideLoading(): void;
}

let overlay: LoadingOverlay | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;

/** The shell hands over its overlay here, and null when it goes away. */
export const setLoadingOverlay = (mounted: LoadingOverlay | null) => {
  overlay = mounted;
};

/** How many requests keep the overlay. */
let kept = 0;

/** A save or an upload keeps the overlay until it has ended, so that nobody sends it twice. */
function expire() {
  if (isWriting()) timer = setTimeout(expire, 500);
  else overlay?.hideLoading();
}

export const LoadingUtil = {
  /** Covers the screen until `hideLoading`, or for `ms` at most. */
  showLoading(text = "加载中", ms = 10_000) {
    clearTimeout(timer);
    overlay?.showLoading(text);
    timer = setTimeout(expire, ms);
  },

  hideLoading() {
    if (kept > 0) return;
    clearTimeout(timer);
    overlay?.hideLoading();
  },

  /** Covers the screen while a request runs, whatever else ends or fails meanwhile. */
  async keepLoading<T>(request: () => Promise<T>, text?: string): Promise<T> {
    kept += 1;
    LoadingUtil.showLoading(text);
    try {
      return await request();
    } finally {
      kept -= 1;
      LoadingUtil.hideLoading();
    }
  },
};
