/*
 * Creates, edits and deletes one construction contract of a project. An id in the route makes the
 * screen read the contract and convert it into form values; otherwise it starts from the blank
 * contract. Builders, unit projects and subcontractors are picked on a shared selection screen,
 * which hands the chosen options back through a callback into the form. Saving converts the form
 * to its sent shape and uses the contract section mutations, so a contract and a section are the
 * same kind of record to the server.
 */
import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import {
  PanelCaption,
  PanelDatetime,
  PanelInput,
  PanelRadio,
  PanelSelect,
  PanelSubText,
} from "@/components/form";
import { useLoad } from "@/components/loading";
import { ContractSectionStatusMap } from "@/components/maps";
import { askFirst, FormPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import conContracts from "@/components/record/ConContractStore";
import { useDeletion } from "@/components/record/useDeletion";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { isBackwards } from "@/core/utils/periods";
import { showToast } from "@/platform/toast";
import contractFormStore from "./ContractFormStore";
import contractSections from "./ContractSectionStore";
import {
  type ContractForm,
  newContract,
  type Option,
  toContractForm,
  toSentContract,
} from "./contractForm";
import { contractingTypes } from "./contractingTypes";

/**
 * Takes the first two entries by position, so reordering the shared list changes what this screen
 * offers. The section type screen offers the whole list.
 */
const offeredTypes = contractingTypes.slice(0, 2);

/**
 * Pressing a chosen row calls onAdd as well, which reopens the picker with the current selection.
 * onRemove runs only after the confirmation.
 */
interface ChosenProps {
  title: string;
  chosen: readonly Option[];
  onAdd: () => void;
  onRemove: (option: Option) => void;
}

/** Several things that a contract refers to. */
const ChosenList = ({ title, chosen, onAdd, onRemove }: ChosenProps) => (
  <>
    <PanelCaption title={title} unBold add onPress={onAdd} />
    {chosen.map((option) => (
      <PanelSubText
        key={option.value}
        isSelect
        hideNumberInput
        text={option.label}
        onPress={onAdd}
        onDelete={() => askFirst("确定删除 ？", () => onRemove(option))}
      />
    ))}
  </>
);

/** One construction contract of a project. */
export default function CreateConContract({
  navigation,
  params,
}: ScreenProps<"CreateConContract">) {
  const { projectId, id } = params;
  const [form, change, open] = useForm(navigation, newContract);
  const text = textsOf(form, change);
  // This store keeps the list it reads in a property, so the read has to be awaited before
  // conContractSectionList is used; otherwise the comparison would run on an earlier list.
  // Contracts are matched by name alone.
  const store = useSendOnce<ContractForm>(async ({ sent }) => {
    await conContracts.getConContractSectionList(projectId);
    return alike(conContracts.conContractSectionList, sent, ["contractName"]);
  });
  // Returns true in both cases, so data says that the form is ready and carries no contract
  // itself.
  const { data, frame } = useLoad(async () => {
    if (id) open(toContractForm(await contractFormStore.getConContractSection(id)));
    return true;
  });

  const remove = useDeletion(() => contractSections.conContractSectionDelete(id ?? ""));
  // The delete entry needs both an id and a finished read. A new contract gets no menu, which is
  // also why the empty fallback id in remove is not reached from here.
  useHeaderMenu(navigation, id && data ? { 删除: remove } : null);

  // A failed read becomes null and ends in a toast. An empty list is still truthy, so the picker
  // opens with no options in that case.
  const chooseBuilder = async () => {
    const datasource = await contractFormStore.getProjectInfo(projectId).catch(() => null);
    if (!datasource) return showToast("数据初始化失败");
    navigation.navigate("CommonPage", {
      type: "selectSingleType",
      title: "施工单位",
      value: form.builder.value,
      datasource,
      // The whole option is stored, so the row can show the builder's label without looking it up
      // again.
      onPress: (builder: Option) => change({ builder }),
    });
  };
  // Serves both multiple choices. The field name decides which list of the form is shown as
  // selected and which one is replaced afterwards, so it must belong to the same kind of thing as
  // read returns.
  const chooseSeveral = async (
    title: string,
    field: "units" | "subcontractors",
    read: () => Promise<Option[]>,
  ) => {
    // A failure goes to dealSysError, whose result then takes the place of the list. The array
    // check below tells the two apart and stops before the picker opens.
    const datasource = await read().catch(dealSysError);
    if (!Array.isArray(datasource)) return;
    navigation.navigate("CommonPage", {
      type: "selectMultiType",
      value: form[field],
      // The picker's answer replaces the list instead of being added to it. With A and B chosen
      // before and B and C confirmed, the form holds B and C.
      onPress: (chosen: Option[]) => change({ [field]: chosen }),
      title,
      datasource,
    });
  };
  // Compares by value, so it also works when the option is another object with the same id.
  // Removing value 2 from a list with values 1 and 2 leaves the one with value 1, and the original
  // array is not changed.
  const without = (list: readonly Option[], option: Option) =>
    list.filter(({ value }) => value !== option.value);

  // Each date picker changes one date but passes both, because the order can only be judged on the
  // pair. With an end of 2024-04-01, choosing a begin of 2024-05-01 shows the toast and leaves
  // both stored dates as they were.
  const setDates = (dates: Pick<ContractForm, "beginDate" | "endDate">) => {
    if (isBackwards(dates.beginDate, dates.endDate)) showToast("开始时间不能大于结束时间");
    else change(dates);
  };

  const save = async () => {
    const isReady = passes([
      [!form.contractNo.trim(), "请填写合同编号"],
      [!form.contractName.trim(), "请填写合同名称"],
      [!form.builder.value, "请选择承包单位"],
    ]);
    if (!isReady) return;
    // The project id is not part of the form and is added last, after the conversion.
    const sent = { ...toSentContract(form), projectId };
    // The presence of a stored id picks the mutation, and store is the one that supplies it. The
    // same payload goes out either way, apart from that id.
    const send = (stored?: string): Promise<object> =>
      stored
        ? contractSections.conContractSectionEdit({ ...sent, id: stored })
        : contractSections.conContractSectionCreate(sent);
    // A falsy result keeps the screen open with what was typed.
    if (!(await store(form, send, id))) return;
    navigation.goBack();
  };

  // The subcontractor list is drawn only while the type is OverAll. Switching to another type
  // hides it without clearing form.subcontractors, so switching back shows the earlier choice
  // again.
  return (
    <FormPage frame={frame} btnText="保存" onSubmit={save}>
      <PanelInput title="合同编号" required placeholder="请输入" {...text("contractNo")} />
      <PanelInput title="合同名称" required placeholder="请输入" {...text("contractName")} />
      <PanelSelect title="承包单位" required value={form.builder.label} onPress={chooseBuilder} />
      <PanelRadio
        title="承包类型"
        radioOptions={offeredTypes}
        value={form.conType}
        change={(conType) => change({ conType })}
      />
      <PanelRadio
        title="状态"
        radioLayout="col"
        radioOptions={ContractSectionStatusMap}
        value={form.status}
        change={(status) => change({ status })}
      />
      <CustomText style={styles.note}>仅施工中的的施工合同段自动生成相关日志</CustomText>
      <ChosenList
        title="承包范围"
        chosen={form.units}
        onAdd={() =>
          chooseSeveral("单位工程", "units", () =>
            contractFormStore.getProjecUnitEngineer(projectId),
          )
        }
        onRemove={(unit) => change({ units: without(form.units, unit) })}
      />
      <PanelDatetime
        title="计划开始时间"
        mode="date"
        value={form.beginDate}
        onSelect={(date) => setDates({ beginDate: date ?? "", endDate: form.endDate })}
      />
      <PanelDatetime
        title="计划结束时间"
        mode="date"
        value={form.endDate}
        onSelect={(date) => setDates({ beginDate: form.beginDate, endDate: date ?? "" })}
      />
      <PanelInput title="标段" placeholder="请输入" {...text("sectionName")} />
      {form.conType === "OverAll" && (
        <ChosenList
          title="分包单位"
          chosen={form.subcontractors}
          onAdd={() =>
            chooseSeveral("施工单位", "subcontractors", () =>
              contractFormStore.getProjectInfo(projectId),
            )
          }
          onRemove={(org) => change({ subcontractors: without(form.subcontractors, org) })}
        />
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  note: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(10),
    fontSize: getPixel(12),
    color: colors.textSecond,
  },
});
