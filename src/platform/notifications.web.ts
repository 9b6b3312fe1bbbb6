/** Whether the browser shows what the app reports. */
export const mayNotify = async () =>
  typeof Notification !== "undefined" && Notification.permission === "granted";
