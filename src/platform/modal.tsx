import type { ComponentProps } from "react";
import { Modal as Window } from "react-native";
import { OverlayHost } from "./overlay";
import { TapGuard } from "./TapGuard";

/** A window over the app's own. What lies over everything, a message say, lies over it too. */
export const Modal = ({ children, ...props }: ComponentProps<typeof Window>) => (
  <Window {...props}>
    {children}
    <TapGuard />
    <OverlayHost />
  </Window>
);
