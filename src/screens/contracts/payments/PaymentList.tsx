import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { EmptyView } from "@/components/loading";
import { ReturnTypeMap } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { yuanText } from "../amounts";
import type { Payment } from "./PaymentStore";

interface Props {
  contractId: string;
  payments: readonly Payment[];
  /** Reads the contract anew. */
  reload: () => void;
}

/** What a contract has brought in. */
export function PaymentList({ contractId, payments, reload }: Props) {
  const navigation = useNavigation();
  if (payments.length === 0) return <EmptyView text="暂无回款" />;
  const open = (payment: Payment) =>
    navigation.navigate("ProjectLookContractReturn", {
      id: contractId,
      returnDetail: payment,
      cb: reload,
    });
  return payments.map((payment) => (
    <Pressable
      key={payment.id}
      accessibilityRole="button"
      style={[rowStyles.frame, styles.item]}
      onPress={() => open(payment)}
    >
      <CustomText selectable={false} style={rowStyles.text}>
        回款金额: {yuanText(payment.moneyAmount)}元
      </CustomText>
      <View style={styles.line}>
        <CustomText selectable={false} style={styles.note}>
          回款方式: {getListLabel(payment.type, ReturnTypeMap)}
        </CustomText>
        <CustomText selectable={false} style={styles.note}>
          {payment.returnDate}
        </CustomText>
      </View>
    </Pressable>
  ));
}

const styles = StyleSheet.create({
  item: { gap: getPixel(8), paddingVertical: getPixel(12) },
  line: { flexDirection: "row", alignItems: "baseline", justifyContent: "space-between" },
  note: { fontSize: getPixel(13), color: colors.textSecond },
});
