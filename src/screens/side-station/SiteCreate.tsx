/*
 * Creates a site record from its place, start time, type and people, without the rest of its
 * content. What the user enters lives in the form, and site adds the first builder as a default on
 * top, so everything that is shown, checked or sent reads site. Submitting checks the fields,
 * looks for a record that an earlier attempt may have made, and creates one only if none was
 * found. The caller then gets the id and the screen closes.
 */
import { useTitle } from "@/components/chrome";
import {
  PanelDatetime,
  PanelInput,
  PanelSelect,
  PanelTitle,
  ProjectWeather,
} from "@/components/form";
import { useLoad } from "@/components/loading";
import { FormPage, MembersRow, passes, useRequest } from "@/components/record";
import pStore from "@/components/record/PStore";
import { projectWeather } from "@/components/record/projectWeather";
import { useForm } from "@/components/record/useForm";
import { usePlacePickers } from "@/components/record/usePlacePickers";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import { showToast } from "@/platform/toast";
import siteStore, { type NewSiteInput } from "./record/SiteStationRecordStore";
import { newSite } from "./record/siteFields";
import siteTypeStore from "./types/SiteTypeStore";

/** Begins a record at once from where and when alone. */
export default function SiteCreate({ navigation, params }: ScreenProps<"SiteCreate">) {
  const { name = "", onSaved } = params;
  const { projectId, memberId } = projectScope();
  const [form, change] = useForm(navigation, newSite({ name }));
  // The options are read from pStore only after needProjectInfo has finished. With no options
  // builder stays undefined, and site is then the bare form.
  const { data: builder } = useLoad(async () => {
    await pStore.needProjectInfo(projectId);
    return pStore.orgOptions[0];
  });
  /** The first builder stands there until another one is chosen. */
  const site =
    form.buildOrgId || !builder
      ? form
      : {
          ...form,
          buildOrgId: builder.value,
          backupName: { ...form.backupName, buildOrgName: builder.label },
        };
  const request = useRequest();
  // Stored records are searched only when isWhole is set; otherwise the empty list means that
  // nothing was found.
  const store = useSendOnce<NewSiteInput>(
    async ({ sent, isWhole }) => (isWhole ? siteStore.findSent(sent) : []),
    { text: "操作中" },
  );
  // The pickers get site rather than form, so they too see the default builder.
  const { chooseUnit, chooseBuilder } = usePlacePickers(site, change, projectId);

  useTitle(`${name}旁站`);

  const chooseType = async () => {
    const types = await request.ask(() => siteTypeStore.getStartTypes(projectId));
    // Without an answer the choice just ends here. An empty list is a case of its own and gets a
    // message.
    if (!types) return;
    if (types.length === 0) {
      showToast("暂无旁站类型，请添加");
      return;
    }
    // The name serves as id and label alike, because the form keeps the type by its name. That is
    // how the current value is found among the types.
    navigation.navigate("CommonPage", {
      title: "选择旁站类型",
      type: "selectSingleType",
      label: "name",
      idField: "name",
      value: site.workSuperviseType,
      datasource: types,
      onPress: (type: { name: string | null }) => change({ workSuperviseType: type.name ?? "" }),
    });
  };

  const create = async () => {
    // Each pair holds whether something is missing and the message for it. The checks come before
    // any request.
    const isComplete = passes([
      [!site.unitEngineerId, "请选择单位工程"],
      [!site.location, "请填写旁站部位信息"],
      [!site.startTime, "请选择旁站开始时间"],
      [!site.workSuperviseType, "请选择旁站类型"],
    ]);
    if (!isComplete) return;
    const { workSuperviseType, unitEngineerId, location, startTime, buildOrgId } = site;
    // The record takes only the ids of the people, while the form keeps whole entries for the row
    // to show.
    const supervisorList = site.supervisors.map(({ id }) => id);
    const place = { projectId, unitEngineerId, location, buildOrgId };
    // This form hides the one from useForm within create. It has no weather in it, so what is
    // looked up consists of the entered values alone.
    const form = { ...place, workSuperviseType, startTime, supervisorList };
    // An id that was found is returned as it is, which keeps a repeated attempt from making a
    // second record.
    const send = async (found?: string) => {
      if (found) return found;
      // The weather is fetched for the chosen start time and not for now. If that fails, an empty
      // object takes its place and the record is created all the same.
      const weather = await projectWeather(projectId, startTime).catch(() => ({}));
      return siteStore.projectWorkSuperviseCreate({ ...form, weather });
    };
    const id = await store.ask(form, send);
    // Without an id the screen stays open with its input, and onSaved isn't called.
    if (!id) return;
    onSaved?.(id);
    navigation.goBack();
  };

  return (
    <FormPage btnText="创建并开始旁站记录" onSubmit={create}>
      <ProjectWeather date={site.startTime} />
      <PanelTitle text="基本信息" />
      <PanelSelect
        title="施工单位"
        required
        value={site.backupName.buildOrgName}
        onPress={chooseBuilder}
      />
      <PanelSelect
        title="单位工程"
        required
        value={site.backupName.unitEngineerName}
        onPress={chooseUnit}
      />
      <PanelInput
        title="旁站部位"
        required
        placeholder="请输入旁站部位信息"
        value={site.location}
        onChangeText={(location) => change({ location })}
      />
      <PanelDatetime
        title="旁站开始时间"
        required
        mode="datetime"
        value={site.startTime}
        onSelect={(startTime) => startTime && change({ startTime })}
      />
      <MembersRow
        title="旁站参与人员"
        required
        projectId={projectId}
        constMemberIds={[memberId]}
        people={site.supervisors}
        change={(supervisors) => change({ supervisors })}
      />
      {onSaved && (
        <PanelSelect
          title="旁站类型"
          required
          value={site.workSuperviseType}
          onPress={chooseType}
        />
      )}
    </FormPage>
  );
}
