import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { PanelButton, PanelInput, PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FormScroll, passes, singleRequest } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { nextCode } from "./nextCode";
import { StatusRow } from "./StatusRow";
import unitProjectForm, { type NumberedSection } from "./UnitProjectFormStore";

/** A new unit project, numbered within its contract section. */
export default function CreateUnitProject({
  navigation,
  params,
}: ScreenProps<"CreateUnitProject">) {
  const { projectId = appStore.projectId, cb } = params;
  const [section, setSection] = useState<NumberedSection>();
  const [form, setForm] = useState({ code: "", name: "", status: "Build" });
  const request = useRef(singleRequest()).current;

  const choose = (chosen: NumberedSection | undefined) => {
    if (!chosen) return;
    setSection(chosen);
    const code = nextCode(chosen.sectionCode || "0", chosen.unitEngineerNum ?? 0);
    setForm((now) => ({ ...now, code }));
  };
  const {
    data: sections,
    reload,
    ...state
  } = useLoad(async () => {
    const list = await unitProjectForm.getConContractSectionList(projectId);
    choose(list.find(({ id }) => id === params.section?.id) ?? list[0]);
    return list;
  });

  const openSections = () =>
    navigation.navigate("CommonPage", {
      type: "selectSingleType",
      title: "选择标段",
      value: section?.id,
      datasource: sections?.map(({ id, sectionName }) => ({ value: id, label: sectionName })),
      onPress: ({ value }: { value: string }) => choose(sections?.find(({ id }) => id === value)),
    });
  const save = async () => {
    if (
      !passes([
        [!form.code, "请输入编号"],
        [!form.name, "请输入名称"],
      ])
    )
      return;
    const engineer = {
      ...form,
      projectId,
      unitEngineerTypeId: "",
      parentId: "0",
      contractSectionIds: section?.id ? [section.id] : [],
    };
    if (!(await request(() => unitProjectForm.createUnitProject(engineer)))) return;
    cb?.();
    navigation.goBack();
  };

  return (
    <View style={styles.page}>
      <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
        <FormScroll>
          <PanelSelect title="标段" value={section?.sectionName} onPress={openSections} />
          <PanelInput
            title="编号"
            required
            placeholder="请输入编号"
            value={form.code}
            onChangeText={(code) => setForm({ ...form, code })}
          />
          <PanelInput
            title="名称"
            required
            placeholder="请输入名称"
            value={form.name}
            onChangeText={(name) => setForm({ ...form, name })}
          />
          <StatusRow value={form.status} onChange={(status) => setForm({ ...form, status })} />
        </FormScroll>
        <PanelButton btnText="保存" onSubmit={save} />
      </TimeLoadingForPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
