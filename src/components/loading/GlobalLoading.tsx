/*
 * Turns the calls that arrive through `ref` into state, which shows or hides the modal overlay.
 */
import { type Ref, useImperativeHandle, useState } from "react";
import type { LoadingOverlay } from "@/core/screen/LoadingUtil";
import { LoadingForModal } from "./pages";

/** The app's one overlay, driven by `LoadingUtil`. */
export function GlobalLoading({ ref }: { ref: Ref<LoadingOverlay> }) {
  const [isLoading, setLoading] = useState(false);
  const [text, setText] = useState<string>();
  useImperativeHandle(
    ref,
    () => ({
      showLoading: (shown) => {
        setText(shown);
        setLoading(true);
      },
      // Leaves the text as it is: each `showLoading` sets its own, even if that is undefined.
      hideLoading: () => setLoading(false),
    }),
    [],
  );
  return <LoadingForModal visible={isLoading} text={text} />;
}
