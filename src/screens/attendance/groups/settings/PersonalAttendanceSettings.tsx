/*
 * Lets the user set reminders for the start and end of work, and leads to the pages for their face
 * and phone. The page shows the loaded config with the user's own changes laid over it. Each
 * switch or choice saves just its own field at once; there is no button to submit. The face page
 * gets `reload` as its callback, so that an enrolment shows up here.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { PanelDivider, PanelOption, PanelSelect, PanelSwitch } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";
import { showToast } from "@/platform/toast";
import myCardConfigStore, { type StaffCardConfig } from "./MyCardConfigStore";
import { EndReminderOptions, StartReminderOptions } from "./reminders";

/**
 * One switch with its choice of minutes, used for the start as well as the end of work. The row
 * itself holds no state.
 */
interface ReminderProps {
  label: string;
  isOn: boolean;
  /**
   * 0 is a real choice among the end options, so it must not be taken for unset.
   */
  minute?: number | null;
  options: typeof StartReminderOptions;
  onSwitch: (isOn: boolean) => void;
  onMinute: (minute: number) => void;
}

/**
 * The minutes are shown only while the reminder is on. Switching it off sends nothing about them,
 * so the chosen value is there again when it is switched on.
 */
function ReminderRows({ label, isOn, minute, options, onSwitch, onMinute }: ReminderProps) {
  return (
    <>
      <PanelDivider />
      <PanelSwitch label={label} value={isOn} onPress={onSwitch} />
      {isOn && (
        <PanelOption
          title="提醒闹钟"
          pageTitle="选择时间"
          placeholder="请选择时间"
          options={options}
          value={minute}
          onChoose={onMinute}
        />
      )}
    </>
  );
}

/** The user's own reminders, face and common phone. */
export function PersonalAttendanceSettings() {
  const navigation = useNavigation();
  const { data, reload, frame } = useFreshLoad(() => myCardConfigStore.getStaffCardConfig());
  /** What was changed stays on the screen, also when it wasn't taken. */
  const [changes, setChanges] = useState<Partial<StaffCardConfig>>({});
  // The later spread wins: loaded { startNotice: false, startMinute: 10 } with the change {
  // startNotice: true } gives true and 10. Changes hold reminder fields only, so the face and
  // phone always come from the latest load.
  const config = { ...data, ...changes };
  const { faceUrl, deviceId, deviceName } = config;

  // Shows the change first, then sends it. The success message waits for the back end; a failure
  // goes to the common error handling.
  const save = async (fields: Partial<StaffCardConfig>) => {
    // Builds on the newest state and not on that of the render, so two quick changes don't drop
    // each other.
    setChanges((now) => ({ ...now, ...fields }));
    LoadingUtil.showLoading("保存中");
    try {
      // No more: a face or phone that was deleted meanwhile would come back.
      await myCardConfigStore.companyStaffCardConfigModify(fields);
      LoadingUtil.hideLoading();
      showToast("操作成功");
    } catch (failure) {
      dealSysError(failure);
    }
  };

  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <ReminderRows
          label="上班提醒"
          isOn={config.startNotice ?? false}
          minute={config.startMinute}
          options={StartReminderOptions}
          onSwitch={(startNotice) => save({ startNotice })}
          onMinute={(startMinute) => save({ startMinute })}
        />
        <ReminderRows
          label="下班提醒"
          isOn={config.endNotice ?? false}
          minute={config.endMinute}
          options={EndReminderOptions}
          onSwitch={(endNotice) => save({ endNotice })}
          onMinute={(endMinute) => save({ endMinute })}
        />
        <PanelDivider />
        <PanelSelect
          title="人脸录入"
          value={faceUrl ? "已录入" : "待录入"}
          onPress={() => navigation.navigate("StaffFace", { faceUrl, cb: reload })}
        />
        <PanelDivider />
        <PanelSelect
          title="我的考勤常用手机"
          placeholder=""
          onPress={() => navigation.navigate("GroupDevice", { deviceId, deviceName })}
        />
      </ScrollView>
    </TimeLoadingForPage>
  );
}
