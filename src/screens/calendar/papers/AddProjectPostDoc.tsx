/*
 * Opens the shared document sheet for an issued document, new without an id.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { DocumentSheet } from "./DocumentSheet";

export default function AddProjectPostDoc({ params }: ScreenProps<"AddProjectPostDoc">) {
  return <DocumentSheet isReceive={false} id={params.id} />;
}
