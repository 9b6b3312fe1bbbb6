/*
 * Page for creating or editing a danger source with its group, description, possible accidents and
 * control measures. DangerType loads the groups and, when there is an id, the stored record;
 * DangerForm is rendered once both are there and keeps the edited copy. Saving validates, sends
 * through the useSendOnce store, and then either goes back or leads on to the check items.
 * Deletion belongs to the outer component, as it needs no form state.
 */
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";
import { useHeaderMenu, useTitle } from "@/components/chrome";
import { PanelInput, PanelOption, PanelTextArea } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FormScroll, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useDeletion } from "@/components/record/useDeletion";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";
import libraryStore from "../DangerSourceLibraryStore";
import { TextList } from "./TextList";

/**
 * One shape for the initial values, the form state and what is sent, so open has to fill every
 * field, also for a new record.
 */
interface Danger {
  name: string;
  groupId: string;
  desc: string;
  accidents: string[];
  measures: string[];
}

/**
 * Both fields may be null; the option list turns null into an empty string, and an empty group id
 * does not pass the check in save.
 */
interface Group {
  id: string | null;
  name: string | null;
}

/**
 * Loads both parts at the same time. If either request fails, the whole load fails, so the form
 * does not appear with groups but without its record.
 */
async function open(id?: string): Promise<{ groups: Group[]; initial: Danger }> {
  const [groups, stored] = await Promise.all([
    libraryStore.getHiddenDangerGroupsLight(appStore.projectId),
    id ? libraryStore.getHiddenDangerInfo(id) : null,
  ]);
  // A new record is put into the first group. A stored one keeps its own, and if it has none the
  // field stays empty instead of silently taking the first. With groups A and B, a new record
  // starts in A, one stored in B stays in B, and one without a group has to be given one before
  // saving.
  const initial = {
    name: stored?.name ?? "",
    groupId: (stored ? stored.group?.id : groups[0]?.id) ?? "",
    desc: stored?.desc ?? "",
    accidents: itemsOf(stored?.accidents),
    measures: itemsOf(stored?.measures),
  };
  return { groups, initial };
}

/** Says what a danger source of the library is, what may come of it, and what is done against it. */
export default function DangerType({ navigation, params }: ScreenProps<"DangerType">) {
  const { id } = params;
  const { data, frame } = useLoad(() => open(id));
  useTitle(id ? "编辑隐患类型" : "新增隐患类型");
  // The list of its check items lies below and goes with it.
  const remove = useDeletion(() => libraryStore.hiddenDangerDelete(id ?? ""), {
    toast: "删除成功",
    // From SetDangerSource, CheckEntry and this page, popping two returns to SetDangerSource;
    // CheckEntry would otherwise show a danger source that is gone.
    leave: () => navigation.pop(2),
  });
  // Waits for data too, so deletion is not offered before the record has loaded.
  useHeaderMenu(navigation, id && data ? { 删除: remove } : null);
  return (
    <TimeLoadingForPage {...frame}>
      {data && <DangerForm {...data} id={id} navigation={navigation} />}
    </TimeLoadingForPage>
  );
}

interface FormProps {
  navigation: Navigation;
  id?: string;
  groups: readonly Group[];
  initial: Danger;
}

/**
 * Mounted only after loading, because useForm takes its starting values from initial; mounted
 * earlier, it would have nothing to start from.
 */
function DangerForm({ navigation, id, groups, initial }: FormProps) {
  const [danger, change] = useForm(navigation, initial);
  const { projectId } = appStore;
  // Needs the full groups, since the light query used for the options is not read for danger
  // sources. The comparison stays within the chosen group: an entry of the same name in another
  // group is not considered, and a group that is not found gives an empty list.
  const store = useSendOnce<Danger>(async ({ sent }) => {
    const found = await libraryStore.getHiddenDangerGroups(projectId);
    const group = found.find(({ id: groupId }) => groupId === sent.groupId);
    return alike(itemsOf(group?.dangers), sent, ["name"]);
  });

  /** Resolves with the stored danger source, and with null when the user has to go on. */
  const save = async () => {
    const isComplete = passes([
      [!danger.name.trim(), "请输入名称"],
      [!danger.groupId, "请选择分组"],
    ]);
    if (!isComplete) return null;
    // The id handed in decides between edit and create. The project is sent with a creation alone;
    // an edit is addressed by the record's id.
    const send = async (known?: string) => {
      const stored = known
        ? await libraryStore.hiddenDangerEdit({ ...danger, id: known })
        : await libraryStore.hiddenDangerCreate({ ...danger, projectId });
      // Keeps an empty answer from looking like the null with which save tells its callers to
      // stop.
      return stored ?? { id: "", name: "" };
    };
    const stored = await store.ask(danger, send, id);
    return stored;
  };
  const finish = async () => {
    if (!(await save())) return;
    showToast(id ? "编辑成功" : "添加成功");
    navigation.goBack();
  };
  // A new record's form is replaced by its check items, so going back from them skips the form and
  // cannot create the record twice.
  const goOn = async () => {
    const stored = await save();
    if (!stored) return;
    // Of a stored one, the check items lie below this page.
    if (id) navigation.goBack();
    else navigation.replace("CheckEntry", { id: stored.id ?? "", title: stored.name ?? "" });
  };
  return (
    <>
      <FormScroll>
        <PanelInput
          title="名称"
          required
          placeholder="请输入"
          value={danger.name}
          onChangeText={(name) => change({ name })}
        />
        <PanelOption
          title="分组"
          pageTitle="选择分组"
          required
          options={groups.map((group) => ({ value: group.id ?? "", label: group.name ?? "" }))}
          value={danger.groupId}
          onChoose={(groupId) => change({ groupId })}
        />
        <PanelTextArea
          title="描述"
          placeholder="请输入描述信息"
          value={danger.desc}
          onChangeText={(desc) => change({ desc })}
        />
        <TextList
          title="可能事故"
          pageTitle="添加事故"
          placeholder="请添加事故描述"
          texts={danger.accidents}
          onChange={(accidents) => change({ accidents })}
        />
        <TextList
          title="措施控制"
          pageTitle="添加控制措施"
          placeholder="请输入措施控制"
          texts={danger.measures}
          onChange={(measures) => change({ measures })}
        />
      </FormScroll>
      <FootButtons>
        <CustomButtonBorder text="完善检查项" onPress={goOn} />
        <CustomButton text="确定" onPress={finish} />
      </FootButtons>
    </>
  );
}
