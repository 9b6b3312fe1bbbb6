const WIDTH = 375;
const HEIGHT = 812;
const WIDEST_PHONE = 500;

/** The browser's tab is called like the page in the frame. */
function followTitle({ contentDocument: page }: HTMLIFrameElement) {
  if (!page) return;
  const follow = () => {
    document.title = page.title;
  };
  new MutationObserver(follow).observe(page.head, { childList: true, subtree: true });
  follow();
}

/**
 * In a window wider than a phone, shows this same page in a frame of a phone's size: the app's
 * measures are a phone's. Returns whether it did.
 */
export function showPhoneFrame() {
  if (window.innerWidth <= WIDEST_PHONE || window.parent !== window) return false;
  const frame = document.createElement("iframe");
  frame.src = window.location.href;
  frame.title = document.title;
  frame.onload = () => followTitle(frame);
  frame.allow = "camera; microphone; geolocation; clipboard-write";
  frame.style.cssText = `width: ${WIDTH}px; height: min(${HEIGHT}px, 96vh); border: 0;
    border-radius: 24px; box-shadow: 0 12px 48px rgba(25, 31, 37, 0.25); background: white`;
  document.body.style.cssText =
    "display: flex; align-items: center; justify-content: center; background: #e9eef3";
  document.body.replaceChildren(frame);
  return true;
}
