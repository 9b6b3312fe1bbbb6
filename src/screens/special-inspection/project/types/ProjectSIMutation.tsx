/*
 * Creates or changes an inspection type: its name, kind, template, participants, remark and score
 * levels. The outer component loads the members and, when editing, the stored type, then mounts
 * TypeForm with finished starting fields. The form keeps its own shape for display and converts it
 * with toTypeForm just before sending. The screen closes after a successful send.
 */
import { useTitle } from "@/components/chrome";
import {
  PanelDivider,
  PanelInput,
  PanelOption,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { CompanyInspectType } from "@/components/maps";
import { EditorPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import type { ChoiceItem } from "@/screens/pickers/commonPageParams";
import inspectStore from "./ProjectSpecialInspectStore";
import { ScoreLevels } from "./ScoreLevels";
import {
  chosenNames,
  type TypeFields,
  toChoices,
  toTypeFields,
  toTypeForm,
  typeChecks,
} from "./typeForm";

/** Sets up what a project inspects. */
export default function ProjectSIMutation({
  navigation,
  params: { isEdit, taskTypeId, projectId },
}: ScreenProps<"ProjectSIMutation">) {
  // Decides between creating and editing for the whole screen. A taskTypeId that comes without
  // isEdit is ignored.
  const id = isEdit ? taskTypeId : undefined;
  const { data, frame } = useLoad(async () => {
    // Promise.all passes a plain null through, so a new type costs no request and toTypeFields
    // gets null to build the starting fields from.
    const [members, type] = await Promise.all([
      inspectStore.getMember(projectId),
      id ? inspectStore.getSpecialInspectTaskType(id) : null,
    ]);
    return { members: toChoices(members), initial: toTypeFields(type) };
  }, id);
  useTitle("编辑任务");
  return (
    <TimeLoadingForPage {...frame}>
      {data && <TypeForm {...data} navigation={navigation} id={id} projectId={projectId} />}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  id?: string;
  projectId?: string;
  /**
   * The full list of members, unlike the task form, which leaves out those already taking part.
   */
  members: readonly ChoiceItem[];
  initial: TypeFields;
}

function TypeForm({ navigation, id, projectId, members, initial }: Props) {
  const [form, change] = useForm(navigation, initial);
  const text = textsOf(form, change);
  // Looks for the sent type by its exact name on page 0 of the project's list. More than one entry
  // may match, since names are compared and not ids.
  const store = useSendOnce<TypeFields>(async ({ sent }) => {
    const { list } = await inspectStore.getSpecialInspectTaskTypes(0, projectId);
    return list.filter(({ baseInfo }) => baseInfo?.name === sent.name);
  });

  const chooseTemplate = () =>
    navigation.navigate("ProjectSISelectTemplate", {
      projectId,
      // Id and name are set in one change, so the name on screen belongs to the id that is sent.
      onPress: ({ id: templateId, name }) =>
        change({ templateId: templateId ?? "", templateName: name ?? "" }),
    });
  const chooseCheckers = () =>
    navigation.navigate("CommonPage", {
      type: "selectMultiType",
      title: "参与人",
      value: form.checkers,
      datasource: members,
      onPress: (checkers) => change({ checkers }),
    });
  const submit = async () => {
    if (!passes(typeChecks(form))) return;
    const sent = toTypeForm(form);
    // The stored id is added to the converted form for an edit; a new type is created under the
    // project instead.
    const send = (stored?: string): Promise<object> =>
      stored
        ? inspectStore.projectSpecialInspectTaskTypeEdit({ ...sent, id: stored })
        : inspectStore.specialInspectTaskCreate(sent, projectId);
    // Passes the form's own fields, because the lookup above compares their name; the converted
    // form reaches the server through send.
    if (!(await store(form, send, id))) return;
    navigation.goBack();
  };
  // Score levels change through a function of the current form, so two quick changes build on each
  // other and not on the levels of the last render.
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelInput title="任务名称" required placeholder="请输入" {...text("name")} />
      <PanelOption
        title="检查类型"
        required
        options={CompanyInspectType}
        value={form.inspectType}
        onChoose={(inspectType) => change({ inspectType })}
      />
      <PanelSelect title="检查模板" required value={form.templateName} onPress={chooseTemplate} />
      <PanelSelect title="参与人" value={chosenNames(form.checkers)} onPress={chooseCheckers} />
      <PanelTextArea title="任务说明" placeholder="请输入" {...text("remark")} />
      <PanelDivider />
      <ScoreLevels
        levels={form.levels}
        change={(next) => change((now) => ({ levels: next(now.levels) }))}
      />
    </EditorPage>
  );
}
