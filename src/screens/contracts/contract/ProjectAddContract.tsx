/*
 * Fills in a contract and sends it, as a new one or as a change to the one whose id came with the
 * route. Loading puts an existing contract into the form's fields; submitting checks them, turns
 * them back into what the server takes and passes them to the send-once hook. That hook gets a way
 * to look for a contract already sent, so the same submit step can end in a creation or an edit.
 * The amounts, the rate and the tags have their own handlers, while other fields change the form
 * directly.
 */
import { useTitle } from "@/components/chrome";
import {
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelOption,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import { useLoad } from "@/components/loading";
import { ContractMap, ContractStatusMap, FunTypesMap } from "@/components/maps";
import { PanelAnnex } from "@/components/media";
import { FormPage, passes, Suggested } from "@/components/record";
import { loadChoices } from "@/components/record/loadChoices";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import { feeRate } from "../amounts";
import { DepartmentRow } from "../DepartmentRow";
import { filesToSend } from "../files";
import contractDetail from "./ContractDetailStore";
import contractForm, { type NewContract } from "./ContractFormStore";
import { contractChecks, fieldsOf, newContract, toContract } from "./contractForm";

/** A contract: a new one, or the terms of one that is there. */
export default function ProjectAddContract({
  navigation,
  params,
}: ScreenProps<"ProjectAddContract">) {
  // No id means a new contract. The title, the loading, the files and the messages all depend on
  // this.
  const { id, cb } = params;
  // The third item, open, puts loaded values into the form; change merges single fields.
  const [form, change, open] = useForm(navigation, newContract, { isOfCompany: true });
  const text = textsOf(form, change);
  // The caller's cb is handed on as the hook's reload and isn't called directly here.
  const store = useSendOnce<NewContract>(({ sent }) => contractForm.findSent(sent), {
    reload: cb,
  });
  // Both reads start together. A failed tag read ends as an empty list, but a failed contract read
  // fails the load, since there would be nothing to edit.
  const { data: tags = [], frame } = useLoad(async () => {
    const [known, contract] = await Promise.all([
      // The form can do without them.
      contractForm.getContractTags().catch(() => []),
      id ? contractDetail.getContractDetail(id) : null,
    ]);
    // A new contract skips this and keeps the values of newContract.
    if (contract) open(fieldsOf(contract));
    return known;
  });
  useTitle(id ? "编辑合同" : "新建合同");

  const chooseTags = async () => {
    // A local copy, because tags read on demand are needed at once and aren't put back into the
    // loaded data. If the form came without tags, each press reads them again.
    let known = tags;
    const read = async () => {
      known = await contractForm.getContractTags();
    };
    // They may not have come with the form.
    if (known.length === 0 && !(await loadChoices(read))) return;
    // A tag has no id of its own, so its text is both value and label. The same mapping on both
    // lists lets chosen tags be matched with offered ones.
    const optionOf = (tag: string | null) => ({ value: tag, label: tag });
    navigation.navigate("CommonPage", {
      type: "selectMultiType",
      title: "请选择标签",
      datasource: known.map(optionOf),
      value: (form.tags ?? []).map(optionOf),
      // The choice replaces the former tags as a whole.
      onPress: (chosen) => change({ tags: chosen.map(({ value }) => String(value)) }),
    });
  };
  /** The fee's rate follows its amounts, whatever was typed for it before. */
  const setAmounts = (amounts: { moneyAmount?: string; projectAmount?: string }) => {
    // The amount just typed is laid over the form, which still holds the old one. Typing "30" as
    // the contract's amount beside a project amount of "1000" calls feeRate with "30" and "1000".
    const { moneyAmount, projectAmount } = { ...form, ...amounts };
    // The amount and its rate go into the form in one change. This happens for every type of
    // contract, also while the rate's input is hidden.
    change({ ...amounts, rate: feeRate(moneyAmount, projectAmount) });
  };

  const submit = async () => {
    // Nothing is sent while a check fails.
    if (!passes(contractChecks(form))) return;
    // Only a new one is sent with files, also when its first answer was lost.
    const files = id ? {} : { attaches: filesToSend(form.attaches) };
    const contract = { ...toContract(form), ...files };
    // A stored id turns the sending into an edit. It may belong to a new contract too, if an
    // earlier attempt turns out to have reached the server.
    const send = (stored?: string): Promise<object> =>
      stored
        ? contractForm.editContract({ ...contract, id: stored })
        : contractForm.createContract(contract);
    // A falsy result keeps the form open with what was typed.
    if (!(await store(contract, send, id))) return;
    showToast(id ? "编辑成功" : "新建成功");
    navigation.goBack();
  };

  // Rate and supervisor are shown for the type Supervise only; choosing another type hides them
  // but leaves their values in the form. Files can be added to a new contract only, in line with
  // what submit sends.
  return (
    <FormPage frame={frame} btnText="提交" onSubmit={submit}>
      <PanelOption
        title="合同类型"
        pageTitle="请选择合同类型"
        required
        placeholder="请选择合同类型"
        value={form.type}
        options={ContractMap}
        onChoose={(type) => change({ type })}
      />
      <PanelInput title="合同编号" placeholder="请输入" {...text("code")} />
      <Suggested
        text={form.customerName ?? ""}
        onChange={(customerName) => change({ customerName })}
        search={(name) => contractForm.getCompanyCustomers(name)}
      >
        {(events) => (
          <PanelInput {...events} title="客户名称" placeholder="请输入" value={form.customerName} />
        )}
      </Suggested>
      <Suggested
        text={form.projectName ?? ""}
        onChange={(projectName) => change({ projectName })}
        search={(name) => contractForm.getContractProjects(name)}
      >
        {(events) => (
          <PanelInput {...events} title="项目名称" placeholder="请输入" value={form.projectName} />
        )}
      </Suggested>
      <PanelOption
        title="项目类型"
        pageTitle="请选择项目"
        value={form.funType}
        options={FunTypesMap}
        onChoose={(funType) => change({ funType })}
      />
      <PanelSelect title="标签" value={form.tags?.join("，")} onPress={chooseTags} />
      <PanelInput
        title="合同金额(万元)"
        numeric="float"
        placeholder="请输入"
        value={form.moneyAmount}
        onChangeText={(moneyAmount) => setAmounts({ moneyAmount })}
      />
      <PanelInput
        title="项目投资额(万元)"
        numeric="float"
        placeholder="请输入"
        value={form.projectAmount}
        onChangeText={(projectAmount) => setAmounts({ projectAmount })}
      />
      {form.type === "Supervise" && (
        <>
          <PanelInput title="监理费率(%)" numeric="float" placeholder="请输入" {...text("rate")} />
          <PanelInput title="总监" placeholder="请输入" {...text("supName")} />
        </>
      )}
      <PanelDatetime
        title="开始时间"
        mode="date"
        value={form.startDate}
        onSelect={(startDate) => change({ startDate })}
      />
      <PanelDatetime
        title="结束时间"
        mode="date"
        value={form.endDate}
        onSelect={(endDate) => change({ endDate })}
      />
      {!id && (
        <PanelAnnex
          btnTitle="请添加合同附件"
          fileList={form.attaches}
          pushFile={(attaches) => change({ attaches })}
        />
      )}
      <PanelDivider />
      <PanelInput title="签约负责人" placeholder="请输入" {...text("signStaffName")} />
      <DepartmentRow
        title="负责部门"
        required
        appCode="C_0900"
        department={form.department}
        onChoose={(department) => change({ department })}
      />
      <PanelOption
        title="合同状态"
        pageTitle="请选择合同状态"
        required
        placeholder="请选择合同状态"
        value={form.status}
        options={ContractStatusMap}
        onChoose={(status) => change({ status })}
      />
      <PanelDatetime
        title="签订日期"
        mode="date"
        value={form.signDate}
        onSelect={(signDate) => change({ signDate })}
      />
      <PanelTextArea title="备注" placeholder="请填写备注信息" {...text("remark")} />
    </FormPage>
  );
}
