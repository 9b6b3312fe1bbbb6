import { type Ref, useImperativeHandle, useRef } from "react";
import { WebView } from "react-native-webview";
import { ownPage } from "@/components/web/ownPage";
import { AppConfig } from "@/core/config/AppConfig";

export interface MapPageRef {
  /** Tells the page something, as its `recieveMessage` takes it. */
  post(message: object): void;
}

export interface MapPageProps {
  html: string;
  onLoad?: () => void;
  /** What the page posts. */
  onMessage?: (text: string) => void;
  ref?: Ref<MapPageRef>;
}

const baseUrl = AppConfig.host || undefined;

/** A map, drawn by a page of the app's own. */
export function MapPage({ html, onLoad, onMessage, ref }: MapPageProps) {
  const page = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    post: (message) => {
      // Text in a text: nothing in a place's name can end the script.
      const text = JSON.stringify(JSON.stringify(message));
      page.current?.injectJavaScript(`recieveMessage(${text}); true;`);
    },
  }));
  return (
    <WebView
      ref={page}
      source={{ html, baseUrl }}
      {...ownPage(baseUrl)}
      domStorageEnabled
      bounces={false}
      startInLoadingState
      mixedContentMode="always"
      onLoad={onLoad}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    />
  );
}
