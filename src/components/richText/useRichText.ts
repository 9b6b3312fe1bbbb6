/*
 * Builds the page and acts on what it reports, for the phone and the browser alike.
 */
import { useMemo, useState } from "react";
import { openLink } from "@/platform/link";
import { isOutwardLink, type RichTextMessage, richTextPage } from "./richTextPage";

/** The page of a text, as high as it says it is. */
export function useRichText(html?: string | null) {
  const [height, setHeight] = useState(1);
  // Building anew on every render would change the nonce, and with it the page that is shown.
  const page = useMemo(() => richTextPage(html ?? ""), [html]);
  const receive = (text: string) => {
    const message: RichTextMessage = JSON.parse(text);
    if (message.height !== undefined) setHeight(Math.max(1, message.height));
    if (message.link && isOutwardLink(message.link)) openLink(message.link);
  };
  return { page, height, receive };
}
