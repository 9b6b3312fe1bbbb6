import { useImperativeHandle, useRef } from "react";
import { WebView } from "react-native-webview";
import { AppConfig } from "@/core/config/AppConfig";
import { AmapPickerHtml } from "./AmapPickerHtml";
import type { PickerMapProps } from "./messages";

/** The map on which a place is picked. */
export function PickerMap({ onReport, ref }: PickerMapProps) {
  const page = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    post: (order) => {
      // Text in a text: nothing in a place's name can end the script.
      const text = JSON.stringify(JSON.stringify(order));
      page.current?.injectJavaScript(`recieveMessage(${text}); true;`);
    },
  }));
  return (
    <WebView
      ref={page}
      source={{ html: AmapPickerHtml, baseUrl: AppConfig.host || undefined }}
      originWhitelist={["*"]}
      domStorageEnabled
      bounces={false}
      mixedContentMode="always"
      onMessage={({ nativeEvent }) => onReport(JSON.parse(nativeEvent.data))}
    />
  );
}
