/*
 * Registers a dangerous work with all its fields, or changes or deletes one when an id is given.
 * The page loads the types and the stored work, turns the work into form fields and mounts the
 * form only then. Pickers and the flow page report back through callbacks that change the form,
 * and a chosen type can also fill in the description, accidents and measures. Submitting checks
 * the form, converts it to the input of the store, sends it and goes back on success.
 */
import { useHeaderMenu, useTitle } from "@/components/chrome";
import {
  PanelDivider,
  PanelInput,
  PanelRadio,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { askFirst, FormPage, passes } from "@/components/record";
import { useDeletion } from "@/components/record/useDeletion";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { TextList } from "@/screens/safety/library/settings/TextList";
import workStore from "../work/WorkDetailStore";
import worksStore, { type WorkInput } from "../works/DangerousWorksStore";
import { WorkRows } from "../works/WorkRows";
import { scales } from "../works/workForm";
import {
  describedBy,
  type FullFields,
  type FullType,
  fullChecks,
  isDescribed,
  toFullFields,
  toFullInput,
} from "./fullFields";

/** Registers a dangerous work with its stages, accidents and measures, or changes one. */
export default function MutateDangerous({ navigation, params }: ScreenProps<"MutateDangerous">) {
  const { id } = params;
  // Without an id the work is null, and toFullFields then gives a new form with the usual stages
  // in place of stored ones.
  const { data, frame } = useLoad(async () => {
    const [{ types }, work] = await Promise.all([
      worksStore.getFormChoices(appStore.projectId),
      id ? workStore.getDangerousEngineerDetail(id) : null,
    ]);
    return { types, initial: toFullFields(work) };
  });
  useTitle(id ? "编辑危大工程" : "添加危大工程");
  // The menu offers this only when there is an id, so the fallback merely satisfies the type.
  const remove = useDeletion(() => worksStore.deleteDangerousEngineer(id ?? ""));
  // Deletion appears once the stored work has loaded; a new work gets no menu.
  useHeaderMenu(navigation, id && data ? { 删除: remove } : null);
  return (
    <TimeLoadingForPage {...frame}>
      {data && <FullForm {...data} navigation={navigation} id={id} />}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  id?: string;
  initial: FullFields;
  types: readonly FullType[];
}

function FullForm({ navigation, id, initial, types }: Props) {
  const [form, change] = useForm(navigation, initial);
  const text = textsOf(form, change);
  const { projectId } = appStore;
  // Hands what was sent to findSent, which looks in this project for works that an earlier attempt
  // may already have registered.
  const store = useSendOnce<WorkInput>(({ sent }) => worksStore.findSent(projectId, sent));

  // Picking the current type again changes nothing, so texts edited by hand survive. With another
  // type the name changes at once, even if the question is then declined; only the description,
  // accidents and measures wait for the answer.
  const takeType = (type: FullType) => {
    if (type.name === form.typeName) return;
    change({ typeName: type.name ?? "" });
    // An updater, since the question may be answered later and the description depends on the
    // scale at that time. If a type says 3m 至 5m in general and 超过 5m over scale, a form with
    // isOverScale set gets the second.
    const describe = () => change((now) => describedBy(type, now));
    if (isDescribed(form)) {
      askFirst("是否覆盖当前规模描述、可能事故、控制措施？", describe, "确定");
    } else {
      // Nothing would be overwritten, so there is no need to ask.
      describe();
    }
  };
  // The form keeps the name of the type and not its id, so the picker identifies entries by name
  // as well.
  const chooseType = () =>
    navigation.navigate("CommonPage", {
      title: "选择危大类型",
      type: "selectSingleType",
      label: "name",
      idField: "name",
      value: form.typeName,
      datasource: types,
      onPress: takeType,
    });
  // The pick replaces the whole list. A work that lay in three unit projects has one afterwards,
  // and toFullInput then sends a single unitEngineerId where it would have sent unitEngineerIds.
  const chooseUnit = () =>
    navigation.navigate("ChooseBreakdownEngineer", {
      projectId,
      value: form.units[0]?.id,
      onPress: ({ id: unitId, name }) =>
        change({ units: [{ id: unitId ?? null, name: name ?? null }] }),
    });
  const submit = async () => {
    if (!passes(fullChecks(form))) return;
    const work = toFullInput(form);
    // A stored id makes this a change of that work; without one it is a registration.
    const send = (stored?: string) => worksStore.saveWork(work, projectId, stored);
    // On failure the form stays open with its entries.
    if (!(await store(work, send, id))) return;
    navigation.goBack();
  };

  return (
    <FormPage btnText="提交" onSubmit={submit}>
      <PanelInput title="危大名称" required placeholder="请输入" {...text("name")} />
      <PanelSelect title="危大类型" required value={form.typeName} onPress={chooseType} />
      <PanelSelect
        title="单位工程"
        required
        value={form.units.map(({ name }) => name).join(",")}
        onPress={chooseUnit}
      />
      <PanelInput title="具体位置" placeholder="请输入" {...text("location")} />
      <PanelRadio
        title="规模"
        radioOptions={scales}
        value={form.isOverScale}
        change={(isOverScale) => change({ isOverScale })}
      />
      <PanelTextArea title="规模描述" placeholder="请输入规模描述" {...text("desc")} />
      <PanelInput title="编号" required placeholder="请输入" {...text("code")} />
      <WorkRows form={form} change={change} projectId={projectId} />
      <PanelSelect
        title="流程设置"
        value={`${form.processNames.length}个阶段`}
        onPress={() =>
          navigation.navigate("DangerousFlow", {
            processNames: form.processNames,
            // Runs only when the flow page is confirmed, and replaces all stages at once.
            cb: (processNames) => change({ processNames }),
          })
        }
      />
      <TextList
        title="可能事故"
        pageTitle="添加事故"
        placeholder="请添加事故描述"
        texts={form.accidents}
        onChange={(accidents) => change({ accidents })}
      />
      <TextList
        title="控制措施"
        pageTitle="添加控制措施"
        placeholder="请输入措施控制"
        texts={form.measures}
        onChange={(measures) => change({ measures })}
      />
      <PanelDivider />
    </FormPage>
  );
}
