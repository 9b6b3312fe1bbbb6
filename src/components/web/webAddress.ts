import type { Ref } from "react";
import { openLink } from "@/platform/link";

export interface WebPageRef {
  post(text: string): void;
}

export interface WebPageProps {
  uri: string;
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

/** What a web view may be given: an address comes with the records of others. */
export const safeAddress = (address: string) =>
  isWebAddress(address) || address.startsWith("blob:") ? address : "about:blank";

/**
 * Whether a page may lead its view to an address. Telephone and mail links open outside the app;
 * nothing else that a page names reaches the phone or another app.
 */
export function mayFollow(address: string) {
  if (/^(tel|mailto):/i.test(address)) void openLink(address);
  return /^(https?|about|blob|data):/i.test(address);
}
