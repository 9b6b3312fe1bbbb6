/*
 * Creates a unit project at the top level of a project's breakdown tree and assigns it to a
 * contract section. Loading reads the sections and the existing top-level nodes together, picks a
 * starting section and suggests a code for it. Choosing another section on the shared selection
 * screen suggests a new code. Saving checks code and name, then sends the form without the section
 * object, whose id goes along in a list.
 */
import { PanelInput, PanelSelect } from "@/components/form";
import { useLoad } from "@/components/loading";
import { FormPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import breakdownTree from "./BreakdownTreeStore";
import contractSections, { type ListedSection } from "./ContractSectionStore";
import { nextCode } from "./nextCode";
import { StatusRow } from "./StatusRow";
import unitProjectForm from "./UnitProjectFormStore";

/**
 * The section is optional because a project may have none, and a unit project can be saved without
 * it.
 */
interface Form {
  section?: ListedSection;
  code: string;
  name: string;
  status: string;
}

/** A section, and the code of the next unit project in it. */
const within = (section: ListedSection, taken: readonly (string | null)[]) => ({
  section,
  code: nextCode(section.sectionCode || "0", section.unitEngineerNum ?? 0, taken),
});

/** A new unit project, numbered within its contract section. */
export default function CreateUnitProject({
  navigation,
  params,
}: ScreenProps<"CreateUnitProject">) {
  // The default applies only when the route leaves projectId out, and the session's current
  // project is used then.
  const { projectId = appStore.projectId } = params;
  const empty: Form = { code: "", name: "", status: "Build" };
  const [form, change, open] = useForm(navigation, empty);
  const text = textsOf(form, change);
  // The parent id "0" is the same one that save sends as parentId, so the search covers the level
  // on which the new node would appear.
  const store = useSendOnce<Form>(async ({ sent }) => {
    // It stays in the section that it was made in.
    if (sent.section?.id !== form.section?.id) return [];
    return alike(await breakdownTree.getBreakdownEngineersList("0", projectId), sent, ["name"]);
  });

  const { data, frame } = useLoad(async () => {
    // Neither read needs the other's result, so they run side by side. If one fails, the whole
    // load fails.
    const [sections, units] = await Promise.all([
      contractSections.getConContractSectionList(projectId),
      breakdownTree.getBreakdownEngineersList("0", projectId),
    ]);
    // These are the codes of all top-level nodes read for the project, not just those in the
    // chosen section, so a suggestion can be checked against each of them.
    const taken = units.map(({ code }) => code);
    // Prefers the section named by the route, then the first in the list. With no sections it is
    // undefined, and the form stays blank for a code typed by hand.
    const section = sections.find(({ id }) => id === params.section?.id) ?? sections[0];
    // For a section with code 02 and 3 unit projects, the code comes from nextCode with "02", 3
    // and the taken codes. A section with an empty or null code uses "0" instead, and a missing
    // count becomes 0.
    if (section) open({ ...empty, ...within(section, taken) });
    return { sections, taken };
  });

  const openSections = () =>
    navigation.navigate("CommonPage", {
      type: "selectSingleType",
      title: "选择标段",
      value: form.section?.id,
      datasource: data?.sections.map(({ id, sectionName }) => ({ value: id, label: sectionName })),
      // The picker returns just an option, so the full row is looked up again: its code and unit
      // count are needed for the next suggestion.
      onPress: ({ value }: { value: string }) => {
        const section = data?.sections.find(({ id }) => id === value);
        // The section that is chosen already leaves a code that was typed.
        if (!section || section.id === form.section?.id) return;
        // Overwrites a typed code as well, because the suggested number depends on the section.
        change(within(section, data?.taken ?? []));
      },
    });
  const save = async () => {
    if (
      !passes([
        [!form.code.trim(), "请输入编号"],
        [!form.name.trim(), "请输入名称"],
      ])
    )
      return;
    // The section object is display state and must not reach the payload, which takes section ids
    // instead.
    const { section, ...fields } = form;
    const engineer = {
      ...fields,
      projectId,
      unitEngineerTypeId: "",
      parentId: "0",
      contractSectionIds: section?.id ? [section.id] : [],
    };
    // The edit sends neither the parent nor the section ids, so it can change code, name and
    // status but cannot move the node to another section.
    const send = (stored?: string): Promise<object> =>
      stored
        ? breakdownTree.editBreakdownEngineer({ engineer: { ...fields, projectId, id: stored } })
        : unitProjectForm.createUnitProject(engineer);
    // No id is passed, since this screen opens for new unit projects only. The edit branch of send
    // is therefore used only when store itself comes up with a stored id.
    if (!(await store(form, send))) return;
    navigation.goBack();
  };

  return (
    <FormPage frame={frame} btnText="保存" onSubmit={save}>
      <PanelSelect title="标段" value={form.section?.sectionName} onPress={openSections} />
      <PanelInput title="编号" required placeholder="请输入编号" {...text("code")} />
      <PanelInput title="名称" required placeholder="请输入名称" {...text("name")} />
      <StatusRow value={form.status} onChange={(status) => change({ status })} />
    </FormPage>
  );
}
