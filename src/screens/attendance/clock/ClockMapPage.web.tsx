/*
 * Runs the same map page in an iframe for the browser.
 */
import { useImperativeHandle, useRef } from "react";
import { ClockMapHtml } from "./ClockMapHtml";
import type { ClockMapProps } from "./ClockMapPage";

/** The map of the group's places. */
export function ClockMapPage({ onLoad, ref }: ClockMapProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // One `stringify` is enough, as no script is built; the page's listener takes only strings, so a
  // bare object would be ignored.
  useImperativeHandle(ref, () => ({
    send: (message) => frame.current?.contentWindow?.postMessage(JSON.stringify(message), "*"),
  }));
  return (
    <iframe
      ref={frame}
      title="地图"
      srcDoc={ClockMapHtml}
      style={{ flex: 1, width: "100%", border: 0 }}
      onLoad={onLoad}
    />
  );
}
