import { PanelButtonCell } from "@/components/form";

/** Whether somebody of the company holds the certificate or somebody from outside. */
export const HolderBadge = ({ isInner }: { isInner: boolean }) =>
  isInner ? <PanelButtonCell text="内部" /> : <PanelButtonCell text="外部" color="#FFB309" />;
