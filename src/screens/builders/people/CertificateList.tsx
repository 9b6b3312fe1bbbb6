import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { PanelCaption, PanelDivider } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { Certificate } from "./personForms";

interface Props {
  certificates: readonly Certificate[];
  onChange: (next: Certificate[]) => void;
  /** Opens the certificate's own form, for a new one without one. */
  open: (onOk: (result: { cer: Certificate }) => void, cer?: Certificate) => void;
}

const nameOf = ({ certificateName, certificateCode }: Certificate) =>
  certificateName || certificateCode;

/** A person's certificates inside the person's form. */
export function CertificateList({ certificates, onChange, open }: Props) {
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
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: certificates may repeat
          key={index}
          accessibilityRole="button"
          style={[rowStyles.frame, rowStyles.line, styles.row]}
          onPress={() => edit(certificate, index)}
        >
          <IconButton
            name="s_renwuguangchang_yichuguanlian"
            label={`移除${nameOf(certificate)}`}
            size={getPixel(19)}
            color={colors.red}
            onPress={() => onChange(certificates.filter((_, at) => at !== index))}
          />
          <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.name]}>
            {nameOf(certificate)}
          </CustomText>
          <RowArrow />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
  name: { flex: 1, minWidth: 0 },
});
