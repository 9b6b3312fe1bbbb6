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

/** A save or an upload keeps the overlay until it has ended, so that nobody sends it twice. */
function expire() {
  if (isWriting()) timer = setTimeout(expire, 500);
  else LoadingUtil.hideLoading();
}

export const LoadingUtil = {
  /** Covers the screen until `hideLoading`, or for `ms` at most. */
  showLoading(text = "加载中", ms = 10_000) {
    clearTimeout(timer);
    overlay?.showLoading(text);
    timer = setTimeout(expire, ms);
  },

  hideLoading() {
    clearTimeout(timer);
    overlay?.hideLoading();
  },
};
