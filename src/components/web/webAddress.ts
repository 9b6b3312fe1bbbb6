import type { Ref } from "react";

export interface WebPageRef {
  post(text: string): void;
}

export interface WebPageProps {
  uri: string;
  onFailed?: () => void;
  onLoad?: () => void;
  /** What the page posts, and the address that it was posted from. */
  onMessage?: (text: string, from: string) => void;
  ref?: Ref<WebPageRef>;
}

/** Pages are opened over http and https alone: other schemes reach into the device. */
export const isWebAddress = (address: string) => /^(https?:\/\/|\/(?!\/))/i.test(address);

/** What a web view may be given: an address comes with the records of others. */
export const safeAddress = (address: string) =>
  isWebAddress(address) || address.startsWith("blob:") ? address : "about:blank";
