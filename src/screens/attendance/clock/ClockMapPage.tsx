/*
 * Runs the map page in a native WebView and gives the parent a `send` that calls into it.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { WebView } from "react-native-webview";
import { AppConfig } from "@/core/config/AppConfig";
import { ClockMapHtml, type ClockMapMessage } from "./ClockMapHtml";

/**
 * The web variant takes the same props and ref, so a change here concerns both.
 */
export interface ClockMapRef {
  send(message: ClockMapMessage): void;
}

export interface ClockMapProps {
  onLoad: () => void;
  ref?: Ref<ClockMapRef>;
}

/** The map of the group's places. */
export function ClockMapPage({ onLoad, ref }: ClockMapProps) {
  const page = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    // The inner `stringify` makes the JSON, the outer one a script literal of it, which
    // `recieveMessage` parses back into the object.
    send: (message) => {
      // Text in a text: nothing in a place's name can end the script.
      const text = JSON.stringify(JSON.stringify(message));
      // The closing `true` gives the injected script a plain value to end on, as the WebView
      // expects.
      page.current?.injectJavaScript(`recieveMessage(${text}); true;`);
    },
  }));
  return (
    <WebView
      ref={page}
      source={{ html: ClockMapHtml, baseUrl: AppConfig.host || undefined }}
      originWhitelist={["*"]}
      domStorageEnabled
      bounces={false}
      startInLoadingState
      mixedContentMode="always"
      onLoad={onLoad}
    />
  );
}
