import { navigationRef, openScreens, pressBack } from "./rootNavigation";
import { hasUnsaved } from "./unsaved";

/** The number of screens that were open at this point of the browser's history. */
const recorded = (): number => window.history.state?.screens ?? 0;

/** What Android's own button does while a window lies over the screen: it closes that alone. */
function closeWindow() {
  const camera = document.querySelector("dialog[open]");
  if (camera) return camera.dispatchEvent(new Event("cancel"));
  if (document.querySelector('[role="alertdialog"]')) return true;
  if (!document.querySelector('[aria-modal="true"]')) return false;
  document.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape" }));
  return true;
}

/**
 * The browser's "back" does what 返回 does. Its history has an entry for each open screen, so that
 * the one is always as deep as the other.
 */
export function followBrowserBack() {
  // The browser takes a step of ours a moment later; nothing else may move it meanwhile. A step over
  // what a closed page has left in the history is never told.
  let isStepping = false;
  let untold: ReturnType<typeof setTimeout>;

  const step = (count: number) => {
    if (count === 0) return;
    isStepping = true;
    clearTimeout(untold);
    untold = setTimeout(() => {
      isStepping = false;
    }, 500);
    window.history.go(count);
  };
  const align = () => {
    if (isStepping) return;
    for (let screens = recorded() + 1; screens <= openScreens(); screens += 1) {
      window.history.pushState({ screens }, "");
    }
    step(openScreens() - recorded());
  };
  const onMoved = () => {
    if (isStepping) {
      isStepping = false;
      align();
      return;
    }
    if (recorded() < openScreens() && !closeWindow()) pressBack();
    // A screen that asks first is still there, and what was closed doesn't open again.
    step(openScreens() - recorded());
  };
  const onClosing = (event: BeforeUnloadEvent) => {
    if (hasUnsaved()) event.preventDefault();
  };

  window.addEventListener("popstate", onMoved);
  window.addEventListener("beforeunload", onClosing);
  const stop = navigationRef.addListener("state", align);
  return () => {
    window.removeEventListener("popstate", onMoved);
    window.removeEventListener("beforeunload", onClosing);
    stop();
  };
}
