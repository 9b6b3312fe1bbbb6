/*
 * Form that adds a supplementary agreement to a contract, or changes the one that the route brings
 * as rowData. The agreement becomes form fields through fieldsOf, useForm holds them while they
 * are edited, and submit checks them, shapes them for the server and sends them through
 * useSendOnce. The page is left only when that reports success.
 */
import { useTitle } from "@/components/chrome";
import {
  PanelCaption,
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelTextArea,
} from "@/components/form";
import { PanelAnnex, type UploadItem } from "@/components/media";
import { FormPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { DepartmentRow } from "../DepartmentRow";
import { filesToSend } from "../files";
import { named } from "../named";
import agreementStore, { type Agreement, type NewAgreement } from "./AgreementStore";

/**
 * Serves both cases: without an agreement the texts start undefined. The cast lets files already
 * stored share one list with those added in the form.
 */
const fieldsOf = (agreement?: Agreement) => ({
  name: agreement?.name,
  code: agreement?.code,
  signDate: agreement?.signDate,
  signStaffName: agreement?.signStaffName,
  department: named(agreement?.signDept),
  attaches: itemsOf(agreement?.attaches) as readonly UploadItem[],
  remark: agreement?.remark,
});

/** An agreement that supplements a contract; it is nothing without a file. */
export default function CreateContractAgree({
  navigation,
  params,
}: ScreenProps<"CreateContractAgree">) {
  const { id: contractId, rowData, cb } = params;
  // Decides between adding and changing, for the title as well as for the sending.
  const id = rowData?.id;
  const [form, change] = useForm(navigation, fieldsOf(rowData));
  const text = textsOf(form, change);
  // Gets a way to look up an agreement like the one sent, within this contract, and the opener's
  // callback for reloading.
  const store = useSendOnce<NewAgreement>(
    ({ sent }) => agreementStore.findAgreement(contractId, sent),
    { reload: cb },
  );
  useTitle(id ? "编辑补充协议" : "新建补充协议");

  const submit = async () => {
    // Each pair is a condition that stops the sending and the message for it. A name of nothing
    // but spaces counts as missing.
    const isReady = passes([
      [!form.name?.trim(), "请填写协议名称"],
      [form.attaches.length === 0, "请添加协议附件"],
    ]);
    if (!isReady) return;
    // The form holds the department as an object, but the mutation takes signDeptId. Left among
    // the fields, department would be sent too, and GraphQL rejects input fields that its schema
    // doesn't know.
    const { department, ...fields } = form;
    const agreement = {
      ...fields,
      signDeptId: department.id,
      attaches: filesToSend(form.attaches),
    };
    // With an id this changes the agreement stored under it; without one it adds a new agreement.
    const send = (stored?: string): Promise<object> =>
      stored
        ? agreementStore.companyContractAgreementModify(contractId, { ...agreement, id: stored })
        : agreementStore.companyContractAgreement(contractId, agreement);
    if (!(await store(agreement, send, id))) return;
    navigation.goBack();
  };

  // DepartmentRow reports a department without an id when the chosen one is tapped again. That is
  // ignored here, so a department can be replaced but not cleared.
  return (
    <FormPage btnText="提交" onSubmit={submit}>
      <PanelInput title="协议名称" required placeholder="请填写协议名称" {...text("name")} />
      <PanelInput title="协议编号" placeholder="请填写协议编号" {...text("code")} />
      <PanelDatetime
        title="签订日期"
        mode="date"
        value={form.signDate}
        onSelect={(signDate) => change({ signDate })}
      />
      <PanelInput title="签约负责人" placeholder="请填写签约负责人" {...text("signStaffName")} />
      <DepartmentRow
        title="签约负责部门"
        department={form.department}
        onChoose={(department) => department.id && change({ department })}
      />
      <PanelAnnex fileList={form.attaches} pushFile={(attaches) => change({ attaches })} />
      <PanelDivider />
      <PanelCaption title="补充事宜" />
      <PanelTextArea placeholder="请输入补充事宜" {...text("remark")} />
    </FormPage>
  );
}
