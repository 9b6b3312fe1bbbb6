/*
 * Draws the form that adds a dangerous work or, given an id, changes a stored one. The page loads
 * the choices and the stored work first and mounts the form once both are there, so that its
 * fields start from complete data. Type and scale are changed through a step that may rewrite the
 * description with them; the remaining fields are changed directly. A submit checks the fields,
 * turns them into the input of the mutation and sends it, and the screen goes back once that has
 * succeeded.
 */
import { useTitle } from "@/components/chrome";
import { PanelInput, PanelRadio, PanelSelect, PanelTextArea } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FormPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";
import worksStore, { type WorkInput } from "./DangerousWorksStore";
import { WorkRows } from "./WorkRows";
import {
  scales,
  toWorkFields,
  toWorkInput,
  type WorkFields,
  type WorkType,
  withDescription,
  workChecks,
} from "./workForm";

/** Registers a dangerous work, or changes one of the register. */
export default function CreateDangerousList({
  navigation,
  params,
}: ScreenProps<"CreateDangerousList">) {
  const { id, projectId = appStore.projectId } = params;
  const { data, frame } = useLoad(async () => {
    // Neither request needs the other's answer, so they run side by side; if one fails, the load
    // fails as a whole. Without an id the work is null, and the form starts with empty fields.
    const [choices, work] = await Promise.all([
      worksStore.getFormChoices(projectId),
      id ? worksStore.getDangerousEngineer(id) : null,
    ]);
    return { ...choices, initial: toWorkFields(work, choices.units) };
  });
  useTitle(id ? "编辑" : "新增");
  return (
    <TimeLoadingForPage {...frame}>
      {data && <WorkForm {...data} navigation={navigation} id={id} projectId={projectId} />}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  id?: string;
  projectId: string;
  initial: WorkFields;
  units: readonly { id: string | null; name: string | null }[];
  types: readonly WorkType[];
}

function WorkForm({ navigation, id, projectId, initial, units, types }: Props) {
  const [form, change] = useForm(navigation, initial);
  const store = useSendOnce<WorkInput>(({ sent }) => worksStore.findSent(projectId, sent));
  // The new type or scale is merged in before the description is worked out, because that text is
  // picked by both. Merging into the latest state keeps what was typed before the press.
  const describe = (fields: Partial<WorkFields>) =>
    change((now) => withDescription({ ...now, ...fields }, types));
  // The form holds ids alone, so the names are looked up at each render, both for the row's text
  // and for the ticks of the picker.
  const chosen = form.unitEngineerIds.map((value) => ({
    value,
    label: units.find((unit) => unit.id === value)?.name ?? "",
  }));

  const chooseType = () =>
    navigation.navigate("CommonPage", {
      title: "请选择危大类型",
      type: "selectSingleType",
      label: "name",
      idField: "id",
      value: form.type?.id,
      datasource: types,
      onPress: (type: WorkType) => describe({ type }),
    });
  const chooseUnits = () =>
    navigation.navigate("CommonPage", {
      title: "请选择单位工程",
      type: "selectMultiType",
      value: chosen,
      datasource: units.map((unit) => ({ value: unit.id, label: unit.name })),
      onPress: (items) => change({ unitEngineerIds: items.map(({ value }) => String(value)) }),
    });

  const submit = async () => {
    if (!passes(workChecks(form))) return;
    const work = toWorkInput(form);
    // The id decides what saveWork does: with one it edits that work, without one it adds a work
    // to the project.
    const send = (stored?: string) => worksStore.saveWork(work, projectId, stored);
    // Without a result the user stays on the form, with the entries still there and no toast.
    if (!(await store(work, send, id))) return;
    showToast(id ? "编辑成功" : "创建成功");
    navigation.goBack();
  };

  const text = textsOf(form, change);
  return (
    <FormPage btnText="提交" onSubmit={submit}>
      <PanelSelect title="危大类型" required value={form.type?.name} onPress={chooseType} />
      <PanelRadio
        title="规模"
        required
        radioOptions={scales}
        value={form.isOverScale}
        change={(isOverScale) => describe({ isOverScale })}
      />
      <PanelTextArea title="规模描述" placeholder="请输入" {...text("desc")} />
      <PanelSelect
        title="单位工程"
        required
        value={chosen.map(({ label }) => label).join(",")}
        onPress={chooseUnits}
      />
      <PanelInput title="具体位置" placeholder="请输入" {...text("location")} />
      <WorkRows form={form} change={change} projectId={projectId} />
    </FormPage>
  );
}
