import { Platform } from "react-native";
import type { Navigation } from "@/core/navigation/navigation";
import { openLink } from "@/platform/link";
import { isPdf, isUnsafePage } from "./webAddress";

/**
 * Opens a link that somebody has entered, outside the app where it would stay empty inside: what
 * isn't encrypted, and PDFs, which no page in the app shows but an iPhone's.
 */
export function openPage(navigation: Navigation, title: string, link: string) {
  const isPlainPdf = Platform.OS !== "ios" && isPdf(link);
  if (isPlainPdf || isUnsafePage(link)) void openLink(link);
  else navigation.navigate("CommonPage", { type: "webview", title, link });
}
