import { useEffect, useImperativeHandle, useRef } from "react";
import type { WebPageProps } from "./webAddress";

/** A page of the web inside the app. */
export function WebPage({ uri, onLoad, onMessage, ref }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(onMessage);
  latest.current = onMessage;

  useImperativeHandle(ref, () => ({
    post: (text) =>
      frame.current?.contentWindow?.postMessage(text, new URL(uri, location.href).origin),
  }));
  useEffect(() => {
    const receive = ({ source, origin, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) latest.current?.(String(data), origin);
    };
    addEventListener("message", receive);
    return () => removeEventListener("message", receive);
  }, []);

  return (
    <iframe
      ref={frame}
      title="网页"
      src={uri}
      onLoad={onLoad}
      allow="fullscreen; autoplay"
      style={{ flex: 1, width: "100%", border: 0, backgroundColor: "#fff" }}
    />
  );
}
