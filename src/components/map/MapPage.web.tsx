import { useEffect, useImperativeHandle, useRef } from "react";
import type { MapPageProps } from "./MapPage";

/** A map, drawn by a page of the app's own. Its links open beside the app, never in its place. */
export function MapPage({ html, onLoad, onMessage, ref }: MapPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(onMessage);
  latest.current = onMessage;

  useImperativeHandle(ref, () => ({
    post: (message) => frame.current?.contentWindow?.postMessage(JSON.stringify(message), "*"),
  }));
  useEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) latest.current?.(String(data));
    };
    addEventListener("message", receive);
    return () => removeEventListener("message", receive);
  }, []);

  return (
    <iframe
      ref={frame}
      title="地图"
      sandbox="allow-scripts allow-same-origin allow-popups allow-popups-to-escape-sandbox"
      srcDoc={html}
      style={{ flex: 1, width: "100%", border: 0 }}
      onLoad={onLoad}
    />
  );
}
