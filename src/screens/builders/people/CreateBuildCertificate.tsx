/*
 * Opens the certificate page for a manager, without the fields for dangerous work.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { CertificatePage } from "./CertificatePage";

export default function CreateBuildCertificate(props: ScreenProps<"CreateBuildCertificate">) {
  return <CertificatePage screen={props} />;
}
