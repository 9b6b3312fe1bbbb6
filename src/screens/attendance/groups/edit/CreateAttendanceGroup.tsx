/*
 * Shows the form of one attendance group and saves it. A GroupForm holds the values and the
 * loading state; the rows read from it and write back through set, so no field is kept in this
 * component. Saving runs in a fixed order: the checks, the question whether the change takes
 * effect at once, the submission, and only after its success the refresh event and the way back.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { useTitle } from "@/components/chrome";
import {
  PanelButton,
  PanelDivider,
  PanelInput,
  PanelSelect,
  PanelSwitch,
  PanelTitle,
} from "@/components/form";
import { TimeLoadingForPage } from "@/components/loading";
import { FormScroll, passes } from "@/components/record";
import { useRecord } from "@/components/record/useRecord";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { emit } from "@/core/utils/events";
import { Alert } from "@/platform/alert";
import { summary } from "../groupFields";
import { workDayText } from "../workDays";
import { GroupForm } from "./GroupForm";
import { MemberRows } from "./MemberRows";
import { PlaceRows } from "./PlaceRows";
import { RuleRows } from "./RuleRows";
import { useMemberPickers } from "./useMemberPickers";

/** Creates an attendance group, or changes the one whose id it is given. */
export default observer(function CreateAttendanceGroup({
  navigation,
  params,
}: ScreenProps<"CreateAttendanceGroup">) {
  const id = params?.id;
  // Made once for the life of the screen, so a render doesn't throw away what was typed. An id
  // that changed later would not be picked up.
  const [group] = useState(() => new GroupForm(id));
  useTitle(id ? "编辑考勤组" : "新增考勤组");
  useRecord(group, { isStored: true });

  const saveGroup = async (isEffectImmediate: boolean) => {
    // Set before submitting, so that the answer is part of the form by then.
    group.set({ isEffectImmediate });
    // Without success the screen stays open and the input is kept.
    if (!(await group.submit(true))) return;
    emit("refreshList");
    navigation.goBack();
  };
  const submit = () => {
    // A form that doesn't pass stops here, before the user is asked anything.
    if (!passes(group.checks())) return;
    // Both answers save; they differ only in the flag they pass on.
    Alert.alert("", "是否立即生效当前更改?", [
      { text: "否", onPress: () => saveGroup(false) },
      { text: "是", onPress: () => saveGroup(true) },
    ]);
  };

  return (
    <TimeLoadingForPage
      timeFirstLoad
      loading={group.state === "loading"}
      failed={group.state === "failed"}
      reason={group.reason}
      reload={group.open}
    >
      <FormScroll>
        <Rows group={group} navigation={navigation} />
      </FormScroll>
      <PanelButton btnText="保存规则信息" onSubmit={submit} />
    </TimeLoadingForPage>
  );
});

/**
 * An observer of its own, because it reads the form's fields: a keystroke in the name renders the
 * rows again without the page around them, which reads just the loading state.
 */
const Rows = observer(({ group, navigation }: { group: GroupForm; navigation: Navigation }) => {
  const pickers = useMemberPickers(group, navigation);
  const { name, days, restOnHoliday, managers } = group.form;
  // The other screen gets the present days and hands the chosen ones back through the callback,
  // which replaces the whole field.
  const chooseWorkDays = () =>
    navigation.navigate("AttendanceGroupParams", {
      type: "workDays",
      days,
      cb: (chosen) => group.set({ days: chosen }),
    });
  // The row for the group's managers needs the same right that opens all sections of the settings
  // tab; without it the other rows stay as they are.
  return (
    <>
      <PanelDivider />
      <PanelInput
        required
        title="考勤组名称"
        placeholder="请输入"
        value={name}
        onChangeText={(text) => group.set({ name: text })}
      />
      <PanelDivider />
      <MemberRows group={group} pickers={pickers} />
      <PanelTitle text="考勤时间" />
      <PanelSelect title="考勤日期" value={workDayText(days)} onPress={chooseWorkDays} />
      <PanelSwitch
        label="法定节假日自动排休"
        value={restOnHoliday}
        onPress={(isOn) => group.set({ restOnHoliday: isOn })}
      />
      <PlaceRows group={group} />
      {appStore.getAuth("C_0200") && (
        <>
          <PanelDivider />
          <PanelSelect
            title="考勤组负责人"
            value={summary(managers, "人")}
            onPress={pickers.selectManagers}
          />
        </>
      )}
      <RuleRows group={group} />
    </>
  );
});
