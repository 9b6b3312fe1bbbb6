import { useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { WebView } from "react-native-webview";
import { colors } from "@/core/utils/colors";
import { isWebAddress, safeAddress, type WebPageProps } from "./webAddress";

/** A page of the web inside the app, with its progress above it. */
export function WebPage({ uri, onFailed, onLoad, onMessage, ref }: WebPageProps) {
  const page = useRef<WebView>(null);
  const [progress, setProgress] = useState(0);
  useImperativeHandle(ref, () => ({ post: (text) => page.current?.postMessage(text) }));
  return (
    <View style={styles.page}>
      {progress < 1 && <View style={[styles.progress, { width: `${progress * 100}%` }]} />}
      <WebView
        ref={page}
        source={{ uri: safeAddress(uri) }}
        domStorageEnabled
        bounces={false}
        mixedContentMode="always"
        allowsFullscreenVideo
        onShouldStartLoadWithRequest={({ url }) => isWebAddress(url) || url === "about:blank"}
        onLoadProgress={({ nativeEvent }) => setProgress(nativeEvent.progress)}
        onLoad={onLoad}
        onError={onFailed}
        onHttpError={onFailed}
        onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  progress: { height: 2, backgroundColor: colors.accent },
});
