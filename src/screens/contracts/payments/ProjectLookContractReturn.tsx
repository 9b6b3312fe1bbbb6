/*
 * Shows one payment in full and offers to edit or delete it from the header menu. It starts with
 * the payment from the route instead of loading it and keeps a copy in state, which an edit
 * replaces through cb and the refreshList event rereads. Once that copy is null, the menu gets no
 * actions and a notice of deletion takes the place of the details.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { useHeaderMenu } from "@/components/chrome";
import { WideLabelRow } from "@/components/detail";
import { PanelDivider } from "@/components/form";
import { InvoicedStatusMap, ReturnTypeMap } from "@/components/maps";
import { PanelFileRow } from "@/components/media";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { useEvent } from "@/core/utils/useEvent";
import contractDetail from "../contract/ContractDetailStore";
import paymentStore, { type Payment } from "./PaymentStore";

/** A sum that a contract has brought in, as it was handed over or last saved from here. */
export default function ProjectLookContractReturn({
  navigation,
  params,
}: ScreenProps<"ProjectLookContractReturn">) {
  const { id: contractId, returnDetail } = params;
  const [payment, setPayment] = useState<Payment | null>(returnDetail);
  // Uses the id from the route, which stays the same however often the payment's other fields are
  // edited.
  const remove = useDeletion(
    () => paymentStore.deleteCompanyContractReturn(contractId, returnDetail.id ?? ""),
    { question: "是否删除此条回款记录?", yes: "确定" },
  );

  /** Its plan may be gone, or this payment changed or deleted from there. */
  useEvent("refreshList", async () => {
    // Rereads the contract and looks for this payment by id; if it is no longer listed, the state
    // becomes null. A failed read goes to dealSysError and leaves the state alone, so the last
    // known payment stays on show instead of seeming deleted.
    try {
      const { returnList } = await contractDetail.getContractDetail(contractId);
      setPayment(itemsOf(returnList).find(({ id }) => id === returnDetail.id) ?? null);
    } catch (failure) {
      dealSysError(failure);
    }
  });
  // The edit form gets the current copy, not the one from the route, so a second edit starts from
  // the result of the first.
  const actions = payment && {
    编辑: () =>
      navigation.navigate("ProjectAddContractReturn", {
        contractId,
        returnDetail: payment,
        cb: setPayment,
      }),
    删除: remove,
  };
  useHeaderMenu(navigation, actions);
  // Must stay below the hooks: React needs the same hooks in the same order on each render, also
  // after the payment is gone.
  if (!payment) return <DeletedView text="该回款记录已删除" />;

  const { contractPlan: plan, status } = payment;
  const files = itemsOf(payment.attaches);
  const openPlan = () =>
    navigation.navigate("ReturnPlanDetail", { planId: plan?.id ?? "", contractId });
  return (
    <ScrollView>
      <WideLabelRow label="回款编号:" value={payment.code} />
      <WideLabelRow label="回款金额(元):" value={String(payment.moneyAmount ?? "")} />
      <WideLabelRow label="回款时间:" value={payment.returnDate} />
      <WideLabelRow label="回款方式:" value={getListLabel(payment.type, ReturnTypeMap)} />
      <WideLabelRow
        label="回款计划:"
        value={plan?.name}
        valueStyle={{ color: colors.accent }}
        onPress={openPlan}
      />
      <WideLabelRow label="开票状态:" value={getListLabel(status, InvoicedStatusMap)} />
      {status === "Invoiced" && <WideLabelRow label="开票金额:" value={payment.invoiceAmount} />}
      {files.length > 0 && <WideLabelRow label="发票附件:" />}
      {files.map((file) => (
        <PanelFileRow key={file.id} file={file} />
      ))}
      <PanelDivider />
      <WideLabelRow label="备注" value={payment.remark} />
      <WideLabelRow label="创建人:" value={payment.createdByName} />
      <WideLabelRow label="最后修改人:" value={payment.lastUpdatedByName} />
    </ScrollView>
  );
}
