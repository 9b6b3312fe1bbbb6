/*
 * Opens the shared document sheet for a received document, new without an id.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { DocumentSheet } from "./DocumentSheet";

export default function AddProjectReceiveDoc({ params }: ScreenProps<"AddProjectReceiveDoc">) {
  return <DocumentSheet isReceive id={params.id} />;
}
