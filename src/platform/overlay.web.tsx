import type { CSSProperties, ReactNode } from "react";
import { createPortal } from "react-dom";

const layer: CSSProperties = {
  position: "fixed",
  inset: 0,
  display: "flex",
  flexDirection: "column",
  pointerEvents: "none",
  // Modal windows lie at 9999.
  zIndex: 10_000,
};

/** Drawn beside the app, not inside it: there, no z-index would lift it over a modal window. */
export const Overlay = ({ children }: { children: ReactNode }) =>
  createPortal(<div style={layer}>{children}</div>, document.body);

/** A browser has one window. */
export const OverlayHost = () => null;
