import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { LoadingAnimated } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { safeAddress, type WebPageProps } from "./webAddress";

/** All that a page needs, but for leading the whole app to another address. */
const rights = [
  "allow-scripts",
  "allow-same-origin",
  "allow-forms",
  "allow-modals",
  "allow-downloads",
  "allow-popups",
  "allow-popups-to-escape-sandbox",
].join(" ");

/** Browsers show no PDF in a frame with fewer rights; it couldn't use them. */
const isPdf = (address: string) => /\.pdf($|[?#])|#toolbar=/i.test(address);

/** A page of the web inside the app, with a spinner until it is there. */
export function WebPage({ uri, isForeign, onLoad, onMessage, onPress, ref }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoaded, setLoaded] = useState(false);
  const latest = useRef({ onMessage, onPress });
  latest.current = { onMessage, onPress };

  useImperativeHandle(ref, () => ({
    post: (text) =>
      frame.current?.contentWindow?.postMessage(text, new URL(uri, location.href).origin),
  }));
  useEffect(() => {
    const receive = ({ source, origin, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) latest.current.onMessage?.(String(data), origin);
    };
    // A press into the frame is its own; all that is seen of it here is that the frame has the focus.
    const press = () => document.activeElement === frame.current && latest.current.onPress?.();
    addEventListener("message", receive);
    addEventListener("blur", press);
    return () => {
      removeEventListener("message", receive);
      removeEventListener("blur", press);
    };
  }, []);
  const load = () => {
    setLoaded(true);
    onLoad?.();
  };

  return (
    <View style={styles.page}>
      <iframe
        ref={frame}
        title="网页"
        sandbox={isPdf(uri) && !isForeign ? undefined : rights}
        src={safeAddress(uri)}
        onLoad={load}
        allow="fullscreen; autoplay"
        style={{ flex: 1, width: "100%", border: 0, backgroundColor: colors.white }}
      />
      {!isLoaded && (
        <View style={styles.loading}>
          <LoadingAnimated />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
});
