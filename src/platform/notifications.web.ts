/** Whether the browser shows what the app reports. */
export const mayNotify = async () =>
  typeof Notification !== "undefined" && Notification.permission === "granted";

/** A page is told nothing once it is closed. */
export const startPushes = async () => "";
export const stopPushes = async () => {};
