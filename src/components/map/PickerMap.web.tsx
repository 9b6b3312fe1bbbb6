/*
 * Runs the picker page in an iframe and trades JSON text with it: orders go in through the ref's
 * post, reports come out to onReport.
 */
import { useEffect, useImperativeHandle, useRef } from "react";
import { AmapPickerHtml } from "./AmapPickerHtml";
import type { PickerMapProps } from "./messages";

/** The map on which a place is picked. */
export function PickerMap({ onReport, ref }: PickerMapProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(onReport);
  // The listener below is added only once, so it reads the newest callback from here.
  latest.current = onReport;

  useImperativeHandle(ref, () => ({
    post: (order) => frame.current?.contentWindow?.postMessage(JSON.stringify(order), "*"),
  }));
  useEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      // Messages from other windows arrive here too and are dropped before parsing.
      if (source === frame.current?.contentWindow) latest.current(JSON.parse(String(data)));
    };
    addEventListener("message", receive);
    return () => removeEventListener("message", receive);
  }, []);

  return (
    <iframe
      ref={frame}
      title="地图"
      srcDoc={AmapPickerHtml}
      style={{ flex: 1, width: "100%", border: 0 }}
    />
  );
}
