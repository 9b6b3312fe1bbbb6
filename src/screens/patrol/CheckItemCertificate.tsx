import { Pressable, StyleSheet } from "react-native";
import { CustomText, IconButton, StateText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { AddLine, askToDelete } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { verdictOf } from "./certificateVerdict";
import type { CertificateResult } from "./workFace";

type Results = readonly CertificateResult[];

interface Props {
  results: Results;
  projectId: string;
  onChange: (change: (results: Results) => Results) => void;
}

/** Whose certificates were looked at on a work face, and whether they were in order. */
export function CheckItemCertificate({ results, projectId, onChange }: Props) {
  const navigation = useNavigation();
  const add = () =>
    navigation.push("MulProjectcertificate", {
      projectId,
      confirm: (made: Results) => onChange((list) => [...list, ...made]),
    });
  const edit = (result: CertificateResult, index: number) =>
    navigation.push("DetailCertificate", {
      items: { ...result, personType: result.type },
      update: (changed: CertificateResult) => onChange((list) => list.with(index, changed)),
    });
  return (
    <>
      {results.map((result, index) => {
        const verdict = verdictOf(result);
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: results may repeat
            key={index}
            accessibilityRole="button"
            style={[rowStyles.frame, rowStyles.line, styles.row]}
            onPress={() => edit(result, index)}
          >
            <IconButton
              name="s_renwuguangchang_yichuguanlian"
              label="删除人员"
              size={getPixel(19)}
              color={colors.red}
              onPress={() =>
                askToDelete(() => onChange((list) => list.filter((_, at) => at !== index)))
              }
            />
            <CustomText selectable={false} style={rowStyles.text}>
              {result.name}
            </CustomText>
            <CustomText numberOfLines={1} selectable={false} style={styles.certificate}>
              ({result.certificateName})
            </CustomText>
            <StateText color={verdict.color}>{verdict.text}</StateText>
          </Pressable>
        );
      })}
      <AddLine text="人员" onPress={add} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
  certificate: { flex: 1, minWidth: 0, fontSize: getPixel(14), color: colors.textSecond },
});
