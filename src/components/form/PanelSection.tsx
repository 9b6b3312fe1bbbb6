import type { ReactNode } from "react";
import { PanelDivider } from "./bands";
import { PanelCaption } from "./PanelCaption";

/** A part of a page under its caption, apart from what stands above. */
export const PanelSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <PanelDivider />
    <PanelCaption title={title} />
    {children}
  </>
);
