/*
 * Lists certificates without holding any state: every change is reported as a whole new array
 * through onChange. Adding and editing go through open, whose callback brings back the finished
 * certificate.
 */
import { View } from "react-native";
import { PanelCaption, PanelDivider } from "@/components/form";
import { PartRow } from "@/components/record";
import type { Certificate } from "./personForms";

interface Props {
  certificates: readonly Certificate[];
  onChange: (next: Certificate[]) => void;
  /** Opens the certificate's own form, for a new one without one. */
  open: (onOk: (result: { cer: Certificate }) => void, cer?: Certificate) => void;
}

/**
 * An empty or null name falls back to the code, for both the row's text and its remove label.
 */
const nameOf = ({ certificateName, certificateCode }: Certificate) =>
  certificateName || certificateCode;

/** A person's certificates inside the person's form. */
export function CertificateList({ certificates, onChange, open }: Props) {
  // The place is given by index because two certificates may be equal. Array.with copies before it
  // replaces: [a, b] with index 1 becomes [a, cer], and the form's own array stays untouched.
  const edit = (certificate: Certificate, index: number) =>
    open(({ cer }) => onChange(certificates.with(index, cer)), certificate);
  return (
    <View>
      <PanelDivider />
      <PanelCaption
        title="证书信息"
        add
        onPress={() => open(({ cer }) => onChange([...certificates, cer]))}
      />
      {certificates.map((certificate, index) => (
        <PartRow
          // biome-ignore lint/suspicious/noArrayIndexKey: certificates may repeat
          key={index}
          removeLabel={`移除${nameOf(certificate)}`}
          text={nameOf(certificate)}
          onPress={() => edit(certificate, index)}
          onDelete={() => onChange(certificates.filter((_, at) => at !== index))}
        />
      ))}
    </View>
  );
}
