import { useImperativeHandle, useRef, useState } from "react";
import { type GestureResponderEvent, Platform, StyleSheet, View } from "react-native";
import { WebView } from "react-native-webview";
import { RetryView } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { foldersOf, pathStep } from "@/core/utils/pathStep";
import { keptFiles } from "@/platform/keptFiles";
import { OtherApp } from "./OtherApp";
import { isPdf, isWebAddress, mayFollow, safeAddress, type WebPageProps } from "./webAddress";

/** How far a finger may slip in a press. */
const SLIP = 10;

/** The page has its touches for itself; they are only watched. */
function usePress(onPress?: () => void) {
  const start = useRef({ pageX: 0, pageY: 0 });
  const end = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const way = Math.hypot(pageX - start.current.pageX, pageY - start.current.pageY);
    if (way < SLIP) onPress?.();
  };
  return {
    onTouchStart: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      start.current = { pageX, pageY };
    },
    onTouchEnd: end,
    onTouchCancel: end,
  };
}

/** A page of the web inside the app; Android's web view shows no PDF. */
export function WebPage(props: WebPageProps) {
  const { uri, name } = props;
  if (Platform.OS !== "android" || !isPdf(uri)) return <Page {...props} />;
  const title = name?.replace(/\.pdf$/i, "") || "文件";
  const fetchCopy = () =>
    keptFiles.download(uri, ["pdf", ...foldersOf(uri), pathStep(`${title}.pdf`)]);
  return <OtherApp name={title} ext="pdf" fetchCopy={fetchCopy} />;
}

/** With its progress above it. */
function Page({ uri, script, ref, ...events }: WebPageProps) {
  const { onFailed, onLoad, onMessage, onPress } = events;
  const page = useRef<WebView>(null);
  const [progress, setProgress] = useState(0);
  useImperativeHandle(ref, () => ({ post: (text) => page.current?.postMessage(text) }));
  /** A link to a new window opens in this one, and is asked about like all others. */
  const openHere = (address: string) => {
    if (!isWebAddress(address)) return;
    page.current?.injectJavaScript(`location.assign(${JSON.stringify(address)}); true;`);
  };
  return (
    <View style={styles.page}>
      {progress < 1 && <View style={[styles.progress, { width: `${progress * 100}%` }]} />}
      <WebView
        {...usePress(onPress)}
        ref={page}
        source={{ uri: safeAddress(uri) }}
        domStorageEnabled
        bounces={false}
        allowsFullscreenVideo
        // Android may miss the first moment; running twice changes nothing.
        injectedJavaScriptBeforeContentLoaded={script}
        injectedJavaScript={script}
        // What isn't listed here would be opened outside without a question.
        originWhitelist={["*"]}
        onShouldStartLoadWithRequest={mayFollow}
        onOpenWindow={({ nativeEvent }) => openHere(nativeEvent.targetUrl)}
        onLoadProgress={({ nativeEvent }) => setProgress(nativeEvent.progress)}
        onLoad={onLoad}
        onError={onFailed}
        onHttpError={onFailed}
        onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
        // It is drawn beside the page, not in its place.
        renderError={() => (
          <View style={styles.failure}>
            <RetryView onPress={() => page.current?.reload()} />
          </View>
        )}
        // Android hands what it can't show to its downloads.
        downloadingMessage="文件已开始下载，请在手机的“下载”中查看"
        lackPermissionToDownloadMessage="请在系统中设置存储权限后重试"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  progress: { height: 2, backgroundColor: colors.accent },
});
