import { type Ref, useImperativeHandle, useRef } from "react";
import { consoleBaseUrl, officePageUrl } from "@/core/config/sites";
import { officePageKey } from "@/core/session/officePage";
import { officeAnswers } from "./officeAnswers";
import { WebPage } from "./WebPage";
import type { WebPageRef } from "./webAddress";

export interface OfficePageRef {
  /** Has the page save the document; rejects when that failed or no answer came. */
  save(): Promise<void>;
}

interface Props {
  /** The document's address. */
  uri: string;
  /** False: `uri` is an editing page already. */
  transform?: boolean;
  ref?: Ref<OfficePageRef>;
}

const ANSWER_TIME = 30_000;
const failure = { message: "保存失败" };

const originOf = (address: string) => /^https?:\/\/[^/]+/.exec(address)?.[0] ?? "";

/** The web console's page on which an office document is edited. */
export function OfficePage({ uri, transform = true, ref }: Props) {
  const page = useRef<WebPageRef>(null);
  const waiting = useRef<((answer: string) => void) | null>(null);
  const isLoaded = useRef(false);
  const address = transform ? officePageUrl(officePageKey(uri)) : uri;

  useImperativeHandle(ref, () => ({
    save: () =>
      new Promise((resolve, reject) => {
        const end = (answer: string) => {
          clearTimeout(timer);
          waiting.current = null;
          if (answer === "success") resolve();
          else reject(failure);
        };
        const timer = setTimeout(() => end(""), ANSWER_TIME);
        waiting.current = end;
        if (isLoaded.current) page.current?.post("saveFile");
      }),
  }));
  /** A page that is still on its way hears nothing: a save asked for meanwhile begins now. */
  const begin = () => {
    isLoaded.current = true;
    if (waiting.current) page.current?.post("saveFile");
  };

  /** Only the answer to a save that the app asked for counts, and only from the console itself. */
  const receive = (text: string, from: string) => {
    const console = originOf(transform ? consoleBaseUrl : uri);
    if (console !== "" && originOf(from) !== console) return;
    if (text === "success" || text === "faild") waiting.current?.(text);
  };

  return (
    <WebPage ref={page} uri={address} script={officeAnswers} onLoad={begin} onMessage={receive} />
  );
}
