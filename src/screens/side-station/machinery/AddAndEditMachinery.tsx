/*
 * Records a machine that has come to the site, or edits a stored one. The page loads the entry if
 * it was given an id, turns it into plain form values and mounts the form with them. Organisation
 * and type are chosen on other pages, which answer through callbacks that change the form. On
 * submit the form's objects become ids and its typed quantity a number, and the page closes only
 * after the entry was stored.
 */
import {
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelProjectTitle,
  PanelSelect,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { PanelMultiImage, photoList, toFileInfo, type UploadItem } from "@/components/media";
import { FormPage, MemberRow, passes, useRequest } from "@/components/record";
import { type Person, toPerson } from "@/components/record/people";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import { formatDate } from "@/core/utils/dates";
import { showToast } from "@/platform/toast";
import machineryStore, { type Machine, type MachineInput } from "./MachineryStore";

export interface MachineType {
  id: string | null;
  name: string | null;
}

/**
 * The form's own shape: objects stay whole so that their names can be shown, and texts are never
 * null so that the inputs can take them as they are.
 */
interface MachineFields {
  /** No page shows it; a stored entry keeps it. */
  name?: string | null;
  machineType?: MachineType;
  brand: string;
  model: string;
  /** Digits as typed. */
  quantity: string;
  useFor: string;
  buildOrg?: { id: string | null; companyName: string | null };
  recorder: Person;
  enterTime: string;
  remark: string;
  fileList: readonly UploadItem[];
}

/**
 * Without a stored machine the defaults apply: the type handed in, the current member as recorder
 * and the present time. A stored quantity of 3 becomes "3", while 0 or null becomes "", which
 * shows an empty field and is refused on submit until a number is typed.
 */
function fieldsOf(machine: Machine | null | undefined, machineType?: MachineType): MachineFields {
  const { memberId, memberName } = projectScope();
  return {
    name: machine?.name,
    machineType: machine?.machineType ?? machineType,
    brand: machine?.brand ?? "",
    model: machine?.model ?? "",
    quantity: machine?.quantity ? String(machine.quantity) : "",
    useFor: machine?.useFor ?? "",
    buildOrg: machine?.buildOrg ?? undefined,
    recorder: machine?.recorder ? toPerson(machine.recorder) : { id: memberId, name: memberName },
    enterTime: machine?.enterTime ?? formatDate(new Date(), "yyyy-MM-dd hh:mm"),
    remark: machine?.remark ?? "",
    fileList: itemsOf(machine?.fileList),
  };
}

/** Records machines that have come to the site. */
export default function AddAndEditMachinery({
  navigation,
  params,
}: ScreenProps<"AddAndEditMachinery">) {
  const { id, machineType } = params;
  // Without an id there is nothing to ask for; null then makes `fieldsOf` fall back to its
  // defaults.
  const { data, frame } = useLoad(async () =>
    id ? machineryStore.getProjectBuildMachine(id) : null,
  );
  return (
    <TimeLoadingForPage {...frame}>
      <MachineForm
        navigation={navigation}
        id={id}
        projectId={data?.project?.id ?? params.projectId ?? projectScope().projectId}
        projectName={data?.project?.name ?? undefined}
        initial={fieldsOf(data, machineType)}
      />
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  id?: string;
  projectId: string;
  /**
   * Known only from a stored entry; for a new one it stays undefined.
   */
  projectName?: string;
  initial: MachineFields;
}

function MachineForm({ navigation, id, projectId, projectName, initial }: Props) {
  const [form, change] = useForm(navigation, initial);
  const text = textsOf(form, change);
  const request = useRequest();
  const store = useSendOnce<MachineInput>(({ sent }) => machineryStore.findSent(sent));
  // Derives the new list from the state at the moment of the change, not from the one this render
  // saw, so that files added in between aren't lost.
  const changeFiles = (next: (files: MachineFields["fileList"]) => MachineFields["fileList"]) =>
    change((now) => ({ fileList: next(now.fileList) }));

  const chooseBuilder = () =>
    navigation.navigate("SelectOrganization", {
      projectId,
      orgType: "CON",
      orgIds: form.buildOrg?.id ? [form.buildOrg.id] : [],
      // Takes the first organisation chosen. An empty choice leaves the former one in place
      // instead of clearing it.
      confirm: ([buildOrg]) => {
        if (buildOrg) change({ buildOrg });
      },
    });
  const chooseType = async () => {
    const types = await request.ask(() => machineryStore.getTypes(projectId));
    // Without an answer the picker isn't opened and the form stays as it is.
    if (!types) return;
    navigation.navigate("CommonPage", {
      title: "选择机械类别",
      type: "selectSingleType",
      label: "name",
      idField: "id",
      value: form.machineType?.id,
      datasource: types,
      onPress: (machineType: MachineType) => change({ machineType }),
    });
  };
  const submit = async () => {
    // Takes `name` and the three objects out of the rest, because the request carries ids in place
    // of the objects and gets the name separately.
    const { name, machineType, buildOrg, recorder, ...fields } = form;
    const isComplete = passes([
      [!machineType?.id, "请选择类别"],
      [!form.brand, "请输入品牌"],
      [!form.model, "请输入型号"],
      [!Number(form.quantity), "请输入数量"],
      [!form.enterTime, "请选择进场时间"],
    ]);
    if (!isComplete) return;
    // `quantity` and `fileList` have to follow the spread, which still holds the typed text and
    // the upload items. "12" is sent as 12; "" and "0" give 0 and other text NaN, all of which the
    // check above has already refused.
    const machine = {
      ...fields,
      projectId,
      machineTypeId: machineType?.id,
      buildOrgId: buildOrg?.id,
      recorderId: recorder.id,
      quantity: Number(form.quantity),
      fileList: toFileInfo(form.fileList),
    };
    // The name goes beside the machine, as no field of the page lets the user see or change it.
    const send = (stored?: string) => machineryStore.saveMachine(machine, stored, name);
    // A falsy result keeps the page open with everything typed, so the user can submit again.
    if (!(await store(machine, send, id))) return;
    showToast("提交成功");
    navigation.goBack();
  };

  return (
    <FormPage btnText="提交" onSubmit={submit}>
      <PanelProjectTitle name={projectName} />
      <PanelDivider />
      <PanelSelect title="施工单位" value={form.buildOrg?.companyName} onPress={chooseBuilder} />
      <PanelSelect title="机械类别" required value={form.machineType?.name} onPress={chooseType} />
      <PanelInput title="品牌名称" required placeholder="请填写品牌信息" {...text("brand")} />
      <PanelInput title="设备型号" required placeholder="请填写型号信息" {...text("model")} />
      <PanelInput
        title="数量"
        required
        numeric="int"
        placeholder="请填写数量信息"
        {...text("quantity")}
      />
      <PanelDivider />
      <MemberRow
        title="登记人"
        required
        projectId={projectId}
        person={form.recorder}
        change={(recorder) => change({ recorder })}
      />
      <PanelInput title="用途" placeholder="请输入用途信息" {...text("useFor")} />
      <PanelDatetime
        title="进场时间"
        mode="datetime"
        value={form.enterTime}
        onSelect={(enterTime) => enterTime && change({ enterTime })}
      />
      <PanelDivider />
      <PanelMultiImage
        title="备注"
        placeholder="请输入备注信息"
        inputValue={form.remark}
        inputChange={(remark) => change({ remark })}
        {...photoList(form.fileList, changeFiles)}
      />
    </FormPage>
  );
}
