import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from "react";
import { Platform } from "react-native";
import { AboveKeyboard } from "@/components/chrome";
import { askToLeave } from "@/components/record/askFirst";
import { consoleBaseUrl, officePageUrl } from "@/core/config/sites";
import { useNavigation } from "@/core/navigation/context";
import { holdUnsaved } from "@/core/navigation/unsaved";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { officePageKey } from "@/core/session/officePage";
import { officeAnswers } from "./officeAnswers";
import { WebPage } from "./WebPage";
import type { WebPageRef } from "./webAddress";

export interface OfficePageRef {
  /** Whether the user may have written on the page. */
  isWritten(): boolean;
  /** Has the page save the document; rejects when that failed or no answer came. */
  save(): Promise<void>;
}

interface Props {
  /** The document's address. */
  uri: string;
  /** False: `uri` is an editing page already, which doesn't know how to save at the app's word. */
  transform?: boolean;
  /**
   * For a page that stands in a form, which saves it with the rest and asks before it is left: the
   * user may have written on it.
   */
  onWrite?: () => void;
  ref?: Ref<OfficePageRef>;
}

const ANSWER_TIME = 30_000;
/** Who leaves doesn't wait that long. */
const LEAVE_TIME = 5_000;
const failure = { message: "保存失败" };

const originOf = (address: string) => /^https?:\/\/[^/]+/.exec(address)?.[0] ?? "";

/**
 * The web console's page on which an office document is edited. Whoever has pressed into it may have
 * written something: it is saved when they leave. Who only read saves nothing, since a colleague may
 * have written on the same document meanwhile.
 */
export function OfficePage({ uri, transform = true, onWrite, ref }: Props) {
  const navigation = useNavigation();
  const page = useRef<WebPageRef>(null);
  const waiting = useRef<((answer: string) => void) | null>(null);
  const isLoaded = useRef(false);
  const [isPressed, setPressed] = useState(false);
  // The document's address is signed anew whenever it is read, and the token is renewed, too:
  // another address would open another page, without what was typed.
  const [address] = useState(() => (transform ? officePageUrl(officePageKey(uri)) : uri));

  const save = useCallback(
    (time = ANSWER_TIME) =>
      new Promise<void>((resolve, reject) => {
        const end = (answer: string) => {
          clearTimeout(timer);
          if (waiting.current === end) waiting.current = null;
          if (answer === "success") resolve();
          else reject(failure);
        };
        const timer = setTimeout(() => end(""), time);
        waiting.current = end;
        if (isLoaded.current) page.current?.post("saveFile");
      }),
    [],
  );
  useImperativeHandle(ref, () => ({
    isWritten: () => isLoaded.current && isPressed,
    save: () => save(),
  }));

  const savesOnLeave = transform && !onWrite && isPressed;
  useEffect(() => {
    if (!savesOnLeave) return;
    const close = () => navigation.goBack();
    const leave = () => {
      if (!isLoaded.current) return close();
      LoadingUtil.keepLoading(() => save(LEAVE_TIME), "保存中").then(close, () =>
        askToLeave(close),
      );
    };
    navigation.setParams({ back: leave });
    const release = holdUnsaved();
    return () => {
      release();
      navigation.setParams({ back: undefined });
    };
  }, [navigation, savesOnLeave, save]);

  const press = () => {
    setPressed(true);
    if (!isPressed) onWrite?.();
  };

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
    // An iPhone's web view makes room for the keyboard by itself.
    <AboveKeyboard enabled={Platform.OS === "android" && !onWrite}>
      <WebPage
        ref={page}
        uri={address}
        script={officeAnswers}
        onLoad={begin}
        onMessage={receive}
        onPress={press}
      />
    </AboveKeyboard>
  );
}
