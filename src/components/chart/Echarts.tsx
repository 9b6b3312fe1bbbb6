/*
 * Shows a chart in a web view whose page holds the chart library, and exchanges JSON messages with
 * it. Commands go in as injected scripts; touches and answers come back through `onMessage`. A
 * question's callback waits under an id until the answer with that id arrives.
 */
import { useImperativeHandle, useMemo, useRef } from "react";
import { View } from "react-native";
import { WebView } from "react-native-webview";
import { ownPage } from "@/components/web/ownPage";
import { type ChartMessage, chartPage, deliver } from "./chartPage";
import library from "./library.gen";
import type { ChartOption, EchartsProps } from "./types";

/**
 * Text that isn't JSON gives null, which `receive` passes over.
 */
const readMessage = (text: string): ChartMessage | null => {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
};

/** A chart, drawn by a page of its own. Another option draws it anew. */
export function Echarts({ option, height = 300, onPress, onLoadEnd, ref }: EchartsProps) {
  const page = useRef<WebView>(null);
  const waiting = useRef(new Map<string, (option: ChartOption) => void>());
  // Options are compared by their JSON text: a new but equal object keeps the page on a render,
  // and a changed one builds new html.
  const drawn = JSON.stringify(option);
  const html = useMemo(() => chartPage(library, drawn ? JSON.parse(drawn) : undefined), [drawn]);
  const post = (message: ChartMessage) => page.current?.injectJavaScript(deliver(message));

  useImperativeHandle(ref, () => ({
    setOption: (next, notMerge = false, lazyUpdate = false) =>
      post({ types: "SET_OPTION", payload: { option: next, notMerge, lazyUpdate } }),
    getOption: (callback, properties) => {
      const uuid = `_${Math.random().toString(36).slice(2, 11)}`;
      waiting.current.set(uuid, callback);
      post({ types: "GET_OPTION", uuid, properties });
    },
    clear: () => post({ types: "CLEAR" }),
  }));

  const receive = (text: string) => {
    const message = readMessage(text);
    if (message?.types === "DATA") onPress?.(String(message.payload));
    // An answer with an unknown id is ignored, and deleting the entry below lets each callback run
    // at most once.
    if (message?.types !== "CALLBACK" || !message.uuid) return;
    waiting.current.get(message.uuid)?.(message.payload as ChartOption);
    waiting.current.delete(message.uuid);
  };
  return (
    <View style={{ height }}>
      <WebView
        ref={page}
        source={{ html }}
        {...ownPage()}
        scrollEnabled={false}
        style={{ backgroundColor: "transparent" }}
        onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
        onLoadEnd={onLoadEnd}
        renderError={() => <View />}
      />
    </View>
  );
}
