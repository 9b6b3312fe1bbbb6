/*
 * Shows a contract's payments as rows with amount, date and way of payment, or an empty view when
 * there are none. Pressing a row opens that payment's own page.
 */
import { RecordRow } from "@/components/list";
import { EmptyView } from "@/components/loading";
import { ReturnTypeMap } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import { getListLabel } from "@/core/utils/lists";
import { yuanText } from "../amounts";
import type { Payment } from "./PaymentStore";

interface Props {
  contractId: string;
  payments: readonly Payment[];
}

/** What a contract has brought in. */
export function PaymentList({ contractId, payments }: Props) {
  const navigation = useNavigation();
  if (payments.length === 0) return <EmptyView text="暂无回款" />;
  // The whole payment goes along as returnDetail, which the opened page shows at once instead of
  // loading it.
  const open = (payment: Payment) =>
    navigation.navigate("ProjectLookContractReturn", { id: contractId, returnDetail: payment });
  return payments.map((payment) => (
    <RecordRow
      key={payment.id}
      title={`回款金额: ${yuanText(payment.moneyAmount)}元`}
      time={payment.returnDate}
      people={`回款方式: ${getListLabel(payment.type, ReturnTypeMap) ?? ""}`}
      onPress={() => open(payment)}
    />
  ));
}
