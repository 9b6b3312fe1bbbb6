import { useMemo, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { WebView } from "react-native-webview";
import { openLink } from "@/platform/link";
import { makeNonce, richTextPage } from "./richTextPage";

export interface RichTextProps {
  /** Markup as somebody wrote it. */
  html?: string | null;
  style?: StyleProp<ViewStyle>;
}

const tellHeight = `
  new ResizeObserver(function () {
    window.ReactNativeWebView.postMessage(String(document.body.scrollHeight));
  }).observe(document.body);`;

/** Text that others wrote, as high as it is. A link opens outside the app. */
export function RichText({ html, style }: RichTextProps) {
  const [height, setHeight] = useState(1);
  const page = useMemo(() => richTextPage(html ?? "", makeNonce(), tellHeight), [html]);
  return (
    <WebView
      source={{ html: page }}
      originWhitelist={["*"]}
      scrollEnabled={false}
      style={[{ height, backgroundColor: "transparent" }, style]}
      onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || 1)}
      onShouldStartLoadWithRequest={({ url }) => {
        if (!/^https?:/.test(url)) return true;
        openLink(url);
        return false;
      }}
    />
  );
}
