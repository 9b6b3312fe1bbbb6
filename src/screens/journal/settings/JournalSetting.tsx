/*
 * Loads the settings of one journal kind and edits them in a form that is sent as a whole. The
 * outer component finds the kind's record and makes a setting of it; the inner one holds that
 * setting as form state and shares it with the creation and approval rows. Their edits all change
 * this one object, and nothing reaches the back end until the header action saves it. Personal
 * logs get their own short set of rows instead of those two groups.
 */
import { ScrollView, StyleSheet } from "react-native";
import { useHeaderAction, useTitle } from "@/components/chrome";
import { PanelDatetime, PanelSelect, PanelSwitch } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { askFirst } from "@/components/record";
import { folderPath, type OpenFolder } from "@/components/record/folderPath";
import { useForm } from "@/components/record/useForm";
import { useWrite } from "@/components/record/useWrite";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { showToast } from "@/platform/toast";
import contractSectionStore from "@/screens/project/ContractSectionStore";
import { AuditRows } from "./AuditRows";
import { CreationRows } from "./CreationRows";
import { type LogSetting, logTypeNames, type Member, readSetting, settingForm } from "./logSetting";
import logConfigStore from "./ProjectLogConfigStore";

/** How a project's journals of one kind are made, claimed and approved. */
export default function JournalSetting({ navigation, params }: ScreenProps<"JournalSetting">) {
  const { projectId, editType } = params;
  const { data, frame } = useLoad(async () => {
    // Neither request needs the other, so they run together, but the page needs both: if one
    // fails, the whole load fails. The two flags ask for the units and the members as well.
    const [{ configs, members, engineers }, sections] = await Promise.all([
      logConfigStore.getProjectConfigList(projectId, true, true),
      contractSectionStore.getConContractSectionList(projectId),
    ]);
    // A project may have no record of this kind. `setting` is then undefined and the page shows
    // its empty view instead of a form.
    const config = configs.find(({ logType }) => logType === editType);
    return { setting: config && readSetting(config, sections), members, units: engineers.length };
  });
  // A kind without a known name still gets a title, "日志设置".
  useTitle(`${logTypeNames[editType] ?? "日志"}设置`);
  // The form is mounted only once the setting is there, because its state starts from `initial`.
  return (
    <TimeLoadingForPage {...frame}>
      {data?.setting ? (
        <SettingForm
          navigation={navigation}
          projectId={projectId}
          initial={data.setting}
          members={data.members}
          hasUnits={data.units > 0}
        />
      ) : (
        <EmptyView />
      )}
    </TimeLoadingForPage>
  );
}

interface FormProps {
  navigation: Navigation;
  projectId: string;
  initial: LogSetting;
  members: readonly Member[];
  /**
   * Serves only to decide whether choosing the rule "Unit" asks for confirmation first.
   */
  hasUnits: boolean;
}

function SettingForm({ navigation, projectId, initial, members, hasUnits }: FormProps) {
  const [setting, change] = useForm(navigation, initial);
  const write = useWrite();
  const { logType, logSwitchFlag, logFileUrl } = setting;
  const isPersonal = logType === "Person";

  const save = async () => {
    // Every kind but the personal one needs a generation rule, and this is checked before anything
    // is sent.
    if (!isPersonal && !setting.logRule) return showToast("请选择日志生成规则");
    const send = () => logConfigStore.projectLogConfigEdit(projectId, settingForm(setting));
    // After a failed write the page stays open with its edits, so saving can be tried again. The
    // success toast and the way back come only after this.
    if (!(await write(send))) return;
    showToast("保存成功", { duration: 1000 });
    navigation.goBack();
  };
  useHeaderAction(navigation, "确定", save);

  // Turning on takes effect in the form at once, but turning off waits for a confirmation. The
  // switch shows the stored flag, so it stays on if the question is declined.
  const turn = (isOn: boolean) => {
    if (isOn) return change({ logSwitchFlag: true });
    const question = `停用后无法生成${logTypeNames[logType ?? ""]}。是否停用？`;
    askFirst(question, () => change({ logSwitchFlag: false }), "确定");
  };
  // The folder page hands back the chain of opened folders, and `folderPath` makes of it the one
  // value kept in `logFileUrl`. Like the other edits, it still has to be saved.
  const chooseFolder = () =>
    navigation.navigate("MoveToFolder", {
      isProject: true,
      projectId,
      isSettingLog: true,
      settingCallback: (routes: readonly OpenFolder[]) =>
        change({ logFileUrl: folderPath(routes) }),
    });
  // Both groups get the same setting and the same `change`, so an edit in one is seen by the
  // other.
  const rows = { setting, change, members };
  return (
    <ScrollView style={styles.page}>
      <PanelSwitch
        label={logSwitchFlag ? "已启用" : "已停用"}
        value={logSwitchFlag}
        onPress={turn}
      />
      <PanelSelect title="归档目录" value={logFileUrl} onPress={chooseFolder} />
      <PanelSwitch
        label="自动生成"
        value={setting.logAutoCreate}
        onPress={(logAutoCreate) => change({ logAutoCreate })}
      />
      {isPersonal ? (
        <>
          <PanelSwitch
            label="自动提交"
            value={setting.personLogAutoCommit}
            onPress={(personLogAutoCommit) => change({ personLogAutoCommit })}
          />
          {setting.personLogAutoCommit && (
            <PanelDatetime
              title="提交时间"
              mode="time"
              value={setting.personLogAutoCommitTime}
              onSelect={(personLogAutoCommitTime) => change({ personLogAutoCommitTime })}
            />
          )}
        </>
      ) : (
        <>
          {setting.logAutoCreate && <CreationRows {...rows} hasUnits={hasUnits} />}
          <AuditRows {...rows} />
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
