import { Alert } from "@/platform/alert";

/** Tells the user that the phone keeps something closed to the app. */
export const refused = (what: string) =>
  Alert.alert("授权未开启", `请在系统中设置${what}权限`, [{ text: "确定" }]);
