/*
 * Opens the certificate page with certificate type and kind of work required.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { CertificatePage } from "./CertificatePage";

export default function CreateSpecialCertificate(props: ScreenProps<"CreateSpecialCertificate">) {
  return <CertificatePage screen={props} isSpecial />;
}
