/*
 * Draws the text's page in a sandboxed frame, whose messages set its height or open a link.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { RichTextProps } from "./RichText";
import { useRichText } from "./useRichText";

/** Text that others wrote, as high as it is. A link opens beside the app. */
export function RichText({ html, style }: RichTextProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { page, height, receive } = useRichText(html);
  // The listener is added only once, so it reads the current `receive` from here.
  const latest = useRef(receive);
  latest.current = receive;

  useEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      // Without "allow-same-origin" the frame has no origin of its own to check; its window tells
      // whose message it is.
      if (source && source === frame.current?.contentWindow) latest.current(data);
    };
    window.addEventListener("message", hear);
    return () => window.removeEventListener("message", hear);
  }, []);
  return (
    <View style={[styles.text, style]}>
      <iframe
        ref={frame}
        title="正文"
        srcDoc={page}
        sandbox="allow-scripts"
        style={{ width: "100%", height, border: 0 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ text: { width: "100%" } });
