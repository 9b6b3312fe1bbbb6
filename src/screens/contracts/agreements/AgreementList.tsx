import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { EmptyView } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { Agreement } from "./AgreementStore";

interface Props {
  contractId: string;
  agreements: readonly Agreement[];
  /** Reads the contract anew. */
  reload: () => void;
}

/** What has been agreed upon since a contract was signed. */
export function AgreementList({ contractId, agreements, reload }: Props) {
  const navigation = useNavigation();
  if (agreements.length === 0) return <EmptyView text="暂无补充协议" />;
  const open = (agreement: Agreement) =>
    navigation.push("ContractAgreeDetail", { id: contractId, agreement, cb: reload });
  return agreements.map((agreement) => (
    <Pressable
      key={agreement.id}
      accessibilityRole="button"
      style={[rowStyles.frame, styles.item]}
      onPress={() => open(agreement)}
    >
      <CustomText numberOfLines={1} selectable={false} style={rowStyles.text}>
        {agreement.name}
      </CustomText>
      <View style={styles.line}>
        <CustomText numberOfLines={1} selectable={false} style={[styles.note, styles.free]}>
          {[agreement.code, agreement.signStaffName].filter(Boolean).join("  ")}
        </CustomText>
        <CustomText selectable={false} style={styles.note}>
          {agreement.signDate}
        </CustomText>
      </View>
    </Pressable>
  ));
}

const styles = StyleSheet.create({
  item: { gap: getPixel(8), paddingVertical: getPixel(12) },
  line: { flexDirection: "row", alignItems: "baseline", gap: getPixel(12) },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  free: { flex: 1, minWidth: 0 },
});
