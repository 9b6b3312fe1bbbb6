/*
 * Lists the people whose certificates were looked at, one row each with a verdict as its state,
 * and lets rows be added, edited or deleted. The list belongs to the caller, and nothing of it is
 * kept here. Adding and editing happen on other screens, which answer through callbacks in their
 * navigation parameters.
 */
import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { AddLine, askToDelete, PartRow } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { verdictOf } from "./certificateVerdict";
import type { CertificateResult } from "./workFace";

type Results = readonly CertificateResult[];

interface Props {
  results: Results;
  projectId: string;
  /**
   * Takes a function instead of a finished list, because answers come back from other screens
   * after this render, when the results captured here may be out of date.
   */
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
      // with() copies the list and swaps one place. It throws a RangeError when the list has
      // become too short for the index.
      update: (changed: CertificateResult) => onChange((list) => list.with(index, changed)),
    });
  return (
    <>
      {results.map((result, index) => {
        const verdict = verdictOf(result);
        return (
          <PartRow
            // biome-ignore lint/suspicious/noArrayIndexKey: results may repeat
            key={index}
            removeLabel="删除人员"
            text={
              <>
                {result.name}
                <CustomText style={styles.certificate}> ({result.certificateName})</CustomText>
              </>
            }
            state={verdict.text}
            color={verdict.color}
            onPress={() => edit(result, index)}
            onDelete={() =>
              askToDelete(() => onChange((list) => list.filter((_, at) => at !== index)))
            }
          />
        );
      })}
      <AddLine text="人员" onPress={add} />
    </>
  );
}

const styles = StyleSheet.create({
  certificate: { fontSize: getPixel(14), color: colors.textSecond },
});
