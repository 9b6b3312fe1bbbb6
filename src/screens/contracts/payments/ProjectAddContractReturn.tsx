/*
 * Form that records a payment received for a contract, or edits the one handed over as
 * returnDetail. The fields start from the route's params, while the contract's plans are loaded as
 * choices. Submitting from the header checks amount and date and sends the payment through
 * useSendOnce; a changed payment that comes back is passed to cb before the page closes.
 */
import { useHeaderAction, useTitle } from "@/components/chrome";
import { PanelDatetime, PanelInput, PanelOption, PanelTextArea } from "@/components/form";
import { useLoad } from "@/components/loading";
import { InvoicedStatusMap, ReturnTypeMap } from "@/components/maps";
import { PanelAnnex, type UploadItem } from "@/components/media";
import { FormPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import { amountOf, amountText } from "../amounts";
import { filesToSend } from "../files";
import paymentStore, { type NewPayment, type Payment } from "./PaymentStore";

/**
 * A payment's own plan wins over planId, which presets the plan when the form is opened from a
 * plan's page. With neither, the plan id is empty text. Both amounts are held as text for their
 * inputs.
 */
const fieldsOf = (payment?: Payment, planId = "") => ({
  code: payment?.code,
  moneyAmount: amountText(payment?.moneyAmount),
  returnDate: payment?.returnDate,
  type: payment?.type,
  contractPlanId: payment?.contractPlan?.id ?? planId,
  status: payment?.status,
  invoiceAmount: amountText(payment?.invoiceAmount),
  attaches: itemsOf(payment?.attaches) as readonly UploadItem[],
  remark: payment?.remark,
});

/** A sum that a contract has brought in. */
export default function ProjectAddContractReturn({
  navigation,
  params,
}: ScreenProps<"ProjectAddContractReturn">) {
  const { contractId, returnDetail, planId, cb } = params;
  // Tells an edit from a new record: it goes to store on submit and picks the title and the
  // closing toast.
  const id = returnDetail?.id;
  const [form, change] = useForm(navigation, fieldsOf(returnDetail, planId));
  const text = textsOf(form, change);
  const { data: plans = [], frame } = useLoad(async () => {
    const found = await paymentStore.getCompanyContractPlans(contractId);
    return found.map((plan) => ({ value: plan.id ?? "", label: plan.name ?? "" }));
  });
  const store = useSendOnce<NewPayment>(({ sent }) => paymentStore.findPayment(contractId, sent));
  useTitle(id ? "编辑回款记录" : "添加回款记录");

  const submit = async () => {
    // The header action is set up whatever state the page is in, so submit itself refuses until
    // the plans have arrived.
    if (frame.loading || frame.failed) return;
    const moneyAmount = amountOf(form.moneyAmount);
    const isReady = passes([
      [moneyAmount === null, "请填写回款金额"],
      [!form.returnDate, "请选择回款时间"],
    ]);
    if (!isReady) return;
    // Turns the form into what the store takes: amounts go from text through amountOf, an empty
    // plan id becomes null, and attachments are cut down to the fields that filesToSend picks. Of
    // the two amounts only moneyAmount is required, so invoiceAmount may be null here.
    const payment = {
      ...form,
      moneyAmount,
      invoiceAmount: amountOf(form.invoiceAmount),
      contractPlanId: form.contractPlanId || null,
      attaches: filesToSend(form.attaches),
    };
    // Resolves with an object in both cases, so the result is truthy after a creation too, and the
    // falsy check below can stand for a payment that was not saved.
    const send = async (stored?: string): Promise<{ changed?: Payment }> => {
      if (stored) {
        const fields = { ...payment, id: stored };
        return { changed: await paymentStore.editContractReturn(contractId, fields) };
      }
      await paymentStore.createContractReturn(contractId, payment);
      return {};
    };
    const saved = await store.ask(payment, send, id);
    if (!saved) return;
    // Without cb, or when the answer did not contain the edited payment, nothing is handed back
    // and the page still closes.
    if (saved.changed) cb?.(saved.changed);
    showToast(id ? "编辑成功" : "新建成功");
    navigation.goBack();
  };
  useHeaderAction(navigation, "提交", submit);

  return (
    <FormPage frame={frame}>
      <PanelInput title="回款编号" placeholder="请填写回款编号" {...text("code")} />
      <PanelInput
        title="回款金额(元)"
        required
        numeric="float"
        placeholder="请填写回款金额(元)"
        {...text("moneyAmount")}
      />
      <PanelDatetime
        title="回款时间"
        required
        mode="date"
        value={form.returnDate}
        onSelect={(returnDate) => change({ returnDate })}
      />
      <PanelOption
        title="回款方式"
        pageTitle="请选择回款方式"
        value={form.type}
        options={ReturnTypeMap}
        onChoose={(type) => change({ type })}
      />
      <PanelOption
        title="回款计划"
        pageTitle="请选择回款计划"
        value={form.contractPlanId}
        options={plans}
        onChoose={(contractPlanId) => change({ contractPlanId })}
      />
      <PanelOption
        title="开票状态"
        pageTitle="请选择开票状态"
        value={form.status}
        options={InvoicedStatusMap}
        onChoose={(status) => change({ status })}
      />
      {form.status === "Invoiced" && (
        <PanelInput
          title="开票金额"
          numeric="float"
          placeholder="请输入开票金额"
          {...text("invoiceAmount")}
        />
      )}
      <PanelAnnex
        btnTitle="请添加发票附件"
        fileList={form.attaches}
        pushFile={(attaches) => change({ attaches })}
      />
      <PanelTextArea title="备注" placeholder="请输入备注信息" {...text("remark")} />
    </FormPage>
  );
}
