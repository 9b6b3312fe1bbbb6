import type { Ref } from "react";
import { Platform } from "react-native";
import { askFirst } from "@/components/record/askFirst";
import { AppConfig } from "@/core/config/AppConfig";
import { openLink } from "@/platform/link";

export interface WebPageRef {
  post(text: string): void;
}

export interface WebPageProps {
  uri: string;
  /** What the file is called that the page shows. */
  name?: string | null;
  /** Somebody has entered this address: what lies there is kept from leading the app elsewhere. */
  isForeign?: boolean;
  onFailed?: () => void;
  onLoad?: () => void;
  /** The user has pressed into the page, other than to move it. */
  onPress?: () => void;
  /** What the page posts, and the address that it was posted from. */
  onMessage?: (text: string, from: string) => void;
  /** Runs in the page on phones; a browser lets nobody into another site's page. */
  script?: string;
  ref?: Ref<WebPageRef>;
}

/** Pages are opened over http and https alone: other schemes reach into the device. */
export const isWebAddress = (address: string) => /^(https?:\/\/|\/(?!\/))/i.test(address);

export const isPdf = (address: string) =>
  isWebAddress(address) && /^[^?#]*\.pdf($|[?#])/i.test(address);

/** What a web view may be given: an address comes with the records of others. */
export const safeAddress = (address: string) =>
  isWebAddress(address) || address.startsWith("blob:") ? address : "about:blank";

/** In development the app's own pages aren't encrypted. A browser has them beside the app. */
const ownPages = `${AppConfig.host || globalThis.location?.origin}/`;

/** Neither phones nor browsers let the app show others' pages that aren't encrypted. */
export const isUnsafePage = (address: string) =>
  /^http:/i.test(address) && !address.startsWith(ownPages);

/**
 * Whether a page may lead its view to an address. Telephone and mail links, and pages that the app
 * can't show, open outside it, once the user agrees: a page follows links without a press, too.
 * Nothing else that it names reaches the phone or another app.
 */
export function mayFollow({ url, isTopFrame = true }: { url: string; isTopFrame?: boolean }) {
  const leaves = /^(tel|mailto):/i.test(url) || (isTopFrame && isUnsafePage(url));
  if (!leaves) return /^(https?|about|blob|data):/i.test(url);
  const open = () => void openLink(url);
  // iPhones ask by themselves before they dial.
  if (Platform.OS === "ios" && /^tel:/i.test(url)) open();
  else askFirst(`是否在应用外打开？\n${url}`, open, "打开");
  return false;
}
