import { useMemo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { RichTextProps } from "./RichText";
import { makeNonce, richTextPage } from "./richTextPage";

/** Text that others wrote, as high as it is. A link opens beside the app. */
export function RichText({ html, style }: RichTextProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useMemo(() => richTextPage(html ?? "", makeNonce()), [html]);
  const fit = () => {
    const content = frame.current?.contentDocument;
    if (!content) return;
    for (const link of content.links) link.target = "_blank";
    const measure = () => {
      if (frame.current) frame.current.style.height = `${content.body.scrollHeight}px`;
    };
    new ResizeObserver(measure).observe(content.body);
  };
  return (
    <View style={[styles.text, style]}>
      <iframe
        ref={frame}
        title="正文"
        srcDoc={page}
        sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
        style={{ width: "100%", border: 0 }}
        onLoad={fit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ text: { width: "100%" } });
