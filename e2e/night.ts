import type { App } from "./app";

export const DAY = 86_400_000;

/**
 * A night is made of the phone's clock alone, which starts a day late: the back ends of all walks go
 * by that of one process.
 */
export const beginYesterday = ({ page }: App) => page.clock.setSystemTime(Date.now() - DAY);

/** The phone lies there, with the app open, until the next morning. */
export const leaveOpen = ({ page }: App) => page.clock.setSystemTime(Date.now());

/** The phone is put away with the app open, and taken out the next morning. */
export async function putAway(app: App) {
  const turn = (state: string) =>
    app.page.evaluate((value) => {
      Object.defineProperty(document, "visibilityState", { value, configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
    }, state);
  await turn("hidden");
  await leaveOpen(app);
  await turn("visible");
}
