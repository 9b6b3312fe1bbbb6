/*
 * Draws the approval part of a journal kind's settings. It holds no state: rows read `setting` and
 * report an edit through `change`, naming only the field that differs. The auditors and the
 * approval time are shown only while their switches are on, and the signature switch only for the
 * kinds in `signedTypes`.
 */
import { PanelDatetime, PanelSelect, PanelSwitch } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import type { SettingRowsProps } from "./logSetting";
import { signedTypes } from "./logSetting";

/** Who approves the journals, and how. */
export function AuditRows({ setting, change, members }: SettingRowsProps) {
  const navigation = useNavigation();
  const { auditors } = setting;
  const chooseAuditors = () => {
    // Only members on duty are offered, but the present auditors are passed as the value whether
    // they are on duty or not.
    const onDuty = members.filter(({ dutyFlag }) => dutyFlag);
    const asChoice = ({ id, name }: { id: string | null; name: string | null }) => ({
      value: id,
      label: name,
    });
    navigation.navigate("CommonPage", {
      title: "项目成员",
      type: "selectMultiType",
      datasource: onDuty.map(asChoice),
      value: auditors.map(asChoice),
      // The choice is mapped back through all members, not just those on duty, so an auditor who
      // is off duty survives if still among the chosen. The result follows the order of `members`:
      // with A, B and C there, choosing C and then A stores A, C. Only id and name are kept.
      onPress: (chosen) =>
        change({
          auditors: members
            .filter(({ id }) => chosen.some(({ value }) => value === id))
            .map(({ id, name }) => ({ id, name })),
        }),
    });
  };
  return (
    <>
      <PanelSwitch
        label="指定审核人"
        value={setting.isAssignAuditor}
        onPress={(isAssignAuditor) => change({ isAssignAuditor })}
      />
      {setting.isAssignAuditor && (
        <PanelSelect
          title="审核人"
          value={auditors.map(({ name }) => name).join("，")}
          onPress={chooseAuditors}
        />
      )}
      <PanelSwitch
        label="自动审批"
        value={setting.logAutoAudit}
        onPress={(logAutoAudit) => change({ logAutoAudit })}
      />
      {setting.logAutoAudit && (
        <PanelDatetime
          title="审批时间"
          mode="time"
          value={setting.logAutoAuditTime}
          onSelect={(logAutoAuditTime) => change({ logAutoAuditTime })}
        />
      )}
      {signedTypes.includes(setting.logType ?? "") && (
        <PanelSwitch
          label="手写签名"
          value={setting.logSignature}
          onPress={(logSignature) => change({ logSignature })}
        />
      )}
    </>
  );
}
