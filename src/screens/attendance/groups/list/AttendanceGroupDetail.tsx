/*
 * Shows one attendance group as plain rows without any means to change it. The group is loaded by
 * the id in the screen's params and arrives already converted to GroupFields, so the rows need few
 * null checks. Members and Rules render their parts from that one object, using the same text
 * helpers as the edit form.
 */
import { ScrollView } from "react-native";
import { PanelFormRow } from "@/components/detail";
import { PanelDivider, PanelTitle } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import attendanceGroupStore from "../AttendanceGroupStore";
import { excludedText, type GroupFields, minutesText, summary } from "../groupFields";
import { PlaceLine } from "../places/PlaceLine";
import { workDayText } from "../workDays";

const onOff = (isOn: boolean) => (isOn ? "开启" : "关闭");

/**
 * Follows the same split as MemberRows: departments and staff for a company group, the project for
 * any other. A group without a project passes undefined as the value.
 */
const Members = ({ group }: { group: GroupFields }) => {
  const isCompany = group.groupObject === "Company";
  return (
    <>
      <PanelFormRow label="考勤对象" value={isCompany ? "企业成员" : "项目成员"} />
      {isCompany ? (
        <>
          <PanelFormRow
            valueMultiple
            label="参与考勤部门"
            value={summary(group.departments, "个部门")}
          />
          <PanelFormRow valueMultiple label="参与考勤人员" value={summary(group.staffs, "人")} />
        </>
      ) : (
        <PanelFormRow valueMultiple label="参与考勤项目" value={group.project?.name} />
      )}
      <PanelFormRow
        valueMultiple
        label="无需考勤的人员"
        value={excludedText(group.excludeStaffs)}
      />
    </>
  );
};

/**
 * Lateness rules that are off read "关闭" whatever minutes are stored. Flexible arrival has no
 * switch, so 0 is shown as "0分钟".
 */
const Rules = ({ group }: { group: GroupFields }) => (
  <>
    <PanelTitle text="迟到设置" />
    <PanelFormRow
      label="设置严重迟到"
      value={minutesText(group.enableSeriousLate, group.seriousLateMinutes)}
    />
    <PanelFormRow
      label="设置旷工迟到"
      value={minutesText(group.enableAbsentLate, group.absentLateMinutes)}
    />
    <PanelTitle text="弹性打卡设置" />
    <PanelFormRow label="允许晚到时间" value={`${group.flexMinutes}分钟`} />
    <PanelTitle text="其他设置" />
    <PanelFormRow label="允许外勤打卡" value={onOff(group.allowOutWork)} />
    <PanelFormRow label="外勤打卡必需填写备注" value={onOff(group.mustRemarkForOutWork)} />
    <PanelFormRow label="外勤打卡必需拍照" value={onOff(group.mustPicForOutWork)} />
  </>
);

/** A group for those who may not change it. */
export default function AttendanceGroupDetail({ params }: ScreenProps<"AttendanceGroupDetail">) {
  // The frame carries the loading state to the page wrapper, while data is the group itself.
  const { data: group, frame } = useLoad(
    () => attendanceGroupStore.getGroupInfo(params.id),
    params.id,
  );
  // The group is missing until loading succeeds, so the rows are rendered only once it exists.
  // Places get neither a press handler nor a delete button here, unlike in PlaceRows.
  return (
    <TimeLoadingForPage {...frame}>
      {group && (
        <ScrollView>
          <PanelDivider />
          <PanelFormRow label="考勤组名称" value={group.name} />
          <PanelDivider />
          <Members group={group} />
          <PanelTitle text="考勤时间" />
          <PanelFormRow valueMultiple label="考勤日期" value={workDayText(group.days)} />
          <PanelFormRow label="法定节假日自动排休" value={onOff(group.restOnHoliday)} />
          <PanelTitle text="考勤地点" />
          {group.coordinates.map((place) => (
            <PlaceLine key={place.address} place={place} />
          ))}
          <PanelDivider />
          <PanelFormRow label="允许打卡范围" value={`${group.range}米`} />
          <Rules group={group} />
        </ScrollView>
      )}
    </TimeLoadingForPage>
  );
}
