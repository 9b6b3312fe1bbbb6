/*
 * Shows a signing pad and, once confirmed, hands the signature's url and mode to the caller. The
 * header button and the pad's own confirm run the same submit, and the mode also sets the pad's
 * height.
 */
import { useRef, useState } from "react";
import { useWindowDimensions } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { Signature, type SignatureMode, type SignatureRef } from "@/components/media";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import userSignatureStore from "./UserSignatureStore";

/** Has an auditor sign by hand, and keeps the signature for the next time. */
export default function JournalSignature({ navigation, params }: ScreenProps<"JournalSignature">) {
  const { width, height } = useWindowDimensions();
  const [mode, setMode] = useState<SignatureMode>("Vertical");
  const pad = useRef<SignatureRef>(null);

  // A failed save ends quietly, while an empty pad or a missing url gives a toast. In each case
  // the screen stays open to try again.
  const submit = async () => {
    const signature = await pad.current?.save().catch(() => null);
    if (!signature) return;
    if (signature.notSigned) {
      showToast("请签名");
      return;
    }
    if (!signature.url) {
      showToast("签名处理中");
      return;
    }
    // Not awaited and its failure is swallowed, so the caller gets the signature even if it
    // couldn't be kept.
    userSignatureStore.userEditSignatureUrl(signature.url, mode).catch(() => {});
    navigation.goBack();
    params.cb(signature.url, mode);
  };
  useHeaderAction(navigation, "确定", submit);

  return (
    <Signature
      ref={pad}
      mode={mode}
      containerWidth={width}
      containerHeight={mode === "Vertical" ? getPixel(223) : height - getPixel(80)}
      changeMode={() => setMode("Horizontal")}
      cancel={() => setMode("Vertical")}
      confirm={submit}
    />
  );
}
