/*
 * Lets the user pair a contract section with a contracting type and returns the pair to the screen
 * that opened this one. Nothing is saved here: submit checks both choices, calls the cb from the
 * route and goes back. The sections are read once as picker options, and the first of them serves
 * as the default when the caller gave none.
 */
import { PanelRadio, PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { EditorPage, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import contractSections from "./ContractSectionStore";
import { contractingTypes } from "./contractingTypes";

/** A contract section and how a builder contracts for it. */
export default function CreateConType({ navigation, params }: ScreenProps<"CreateConType">) {
  const { projectId, cb } = params;
  // The label is kept next to the id because both are shown or returned later, and cb expects the
  // section's name too.
  const [{ section, conType }, change, open] = useForm(navigation, {
    section: { value: params.sectionId, label: params.sectionName },
    conType: params.conType,
  });
  const { data: sections, frame } = useLoad(async () => {
    const list = await contractSections.getConContractSectionList(projectId);
    const options = list.map(({ id, sectionName }) => ({
      value: id ?? "",
      label: sectionName ?? "",
    }));
    // Only a missing choice is filled in, so a section that came with the route stays. In a
    // project without sections the value stays empty, and submit then stops at its first check.
    if (!section.value && options[0]) open({ section: options[0], conType });
    return options;
  });

  const choose = () =>
    navigation.navigate("CommonPage", {
      title: "选择标段",
      type: "selectSingleType",
      value: section.value,
      datasource: sections,
      // Replaces the section as a whole, so its id and label cannot drift apart.
      onPress: (chosen: typeof section) => change({ section: chosen }),
    });
  const submit = () => {
    if (
      !passes([
        [!section.value, "请选择标段"],
        [!conType, "请选择承包类型"],
      ])
    )
      return;
    // The arguments are positional: section id, contracting type, then section name. The
    // participation unit screen reads them in this order, and a swap would put the name and the
    // type in each other's fields.
    cb(section.value, conType, section.label);
    navigation.goBack();
  };
  return (
    <TimeLoadingForPage {...frame}>
      <EditorPage text="确定" onSubmit={submit}>
        <PanelSelect title="标段" required value={section.label} onPress={choose} />
        <PanelRadio
          title="承包类型"
          required
          radioOptions={contractingTypes}
          value={conType}
          change={(type) => change({ conType: type })}
        />
      </EditorPage>
    </TimeLoadingForPage>
  );
}
