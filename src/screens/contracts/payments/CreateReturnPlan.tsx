/*
 * Form that creates a payment plan for a contract or, when the route brings a planId, edits that
 * one. An existing plan is loaded and opened in the form. On submit the required fields are
 * checked and the plan goes through useSendOnce, which is given findPlan to look for a plan that
 * was stored already.
 */
import { useTitle } from "@/components/chrome";
import { PanelDatetime, PanelInput, PanelTextArea } from "@/components/form";
import { useLoad } from "@/components/loading";
import { FormPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import { amountOf, amountText } from "../amounts";
import paymentStore, { type NewPlan, type Plan } from "./PaymentStore";

/**
 * The amount is held as text while it is edited; submit turns it back with amountOf.
 */
const fieldsOf = (plan?: Plan) => ({
  name: plan?.name,
  contractAmount: amountText(plan?.contractAmount),
  contractDate: plan?.contractDate,
  remark: plan?.remark,
});

/** A payment that a contract is to bring in. */
export default function CreateReturnPlan({ navigation, params }: ScreenProps<"CreateReturnPlan">) {
  const { id: contractId, planId } = params;
  const [form, change, open] = useForm(navigation, fieldsOf());
  const text = textsOf(form, change);
  // The loaded plan goes into the form, not into the loader's data, so true is all there is to
  // resolve with. A new plan has nothing to fetch.
  const { frame } = useLoad(async () => {
    if (planId) open(fieldsOf(await paymentStore.getCompanyContractPlan(planId)));
    return true;
  });
  const store = useSendOnce<NewPlan>(({ sent }) => paymentStore.findPlan(contractId, sent));
  useTitle(planId ? "编辑回款计划" : "新建回款计划");

  const submit = async () => {
    const contractAmount = amountOf(form.contractAmount);
    const isReady = passes([
      [!form.name?.trim(), "请填名称"],
      [contractAmount === null, "请填写计划回款金额"],
      [!form.contractDate, "请选择回款时间"],
    ]);
    if (!isReady) return;
    const plan = { ...form, contractAmount, contractId };
    // An id means that the plan is stored already, so it is modified; without one it is created.
    const send = (stored?: string): Promise<object> =>
      stored
        ? paymentStore.companyContractPlanModify({ ...plan, id: stored })
        : paymentStore.companyContractPlanCreate(plan);
    // A falsy result keeps the page open with what was entered.
    if (!(await store(plan, send, planId))) return;
    navigation.goBack();
  };

  return (
    <FormPage frame={frame} btnText="提交" onSubmit={submit}>
      <PanelInput title="名称" required placeholder="请填写名称" {...text("name")} />
      <PanelInput
        title="计划回款金额(元)"
        required
        numeric="float"
        placeholder="请填写计划回款金额(元)"
        {...text("contractAmount")}
      />
      <PanelDatetime
        title="回款时间"
        required
        mode="date"
        value={form.contractDate}
        onSelect={(contractDate) => change({ contractDate })}
      />
      <PanelTextArea title="备注" placeholder="请输入备注信息" {...text("remark")} />
    </FormPage>
  );
}
