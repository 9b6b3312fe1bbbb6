/*
 * Lets the user pick how long before expiry a project is reminded of its certificates. One number
 * of days is loaded, held in state and compared with each rule to set its switch.
 */
import { useState } from "react";
import { PanelDetailTiTle } from "@/components/detail";
import { PanelSwitch } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import certificateStore from "../certificates/ProjectCertificateStore";

/**
 * The days are value and key at once, so they must differ from each other and from 0, which stands
 * for no reminder.
 */
const rules = [
  { label: "到期前一个月提醒", days: 30 },
  { label: "到期前一天提醒", days: 1 },
];

/** When the project is reminded of a certificate that runs out. */
export default function SpecialPersonSetting({ params }: ScreenProps<"SpecialPersonSetting">) {
  const projectId = params?.projectId || appStore.projectId;
  // A single number makes the rules exclude each other: with 30 held, turning on 1 holds 1 and the
  // other switch goes off. Turning the active one off holds 0.
  const [held, setHeld] = useState(0);
  const { reload, frame } = useLoad(async () =>
    setHeld((await certificateStore.getReminder(projectId)).days),
  );
  const change = async (days: number) => {
    // Moves the switch before the answer arrives.
    setHeld(days);
    try {
      await certificateStore.editRemindDays(projectId, days);
    } catch (failure) {
      // In this call held is still the value from before the press, so the switch goes back to it
      // until the reload brings what the back end has.
      setHeld(held);
      dealSysError(failure);
      // It may have got through.
      reload();
    }
  };
  return (
    <TimeLoadingForPage {...frame}>
      <PanelDetailTiTle title="证件到期提醒规则" />
      {rules.map(({ label, days }) => (
        <PanelSwitch
          key={days}
          label={label}
          value={held === days}
          onPress={(isOn) => change(isOn ? days : 0)}
        />
      ))}
    </TimeLoadingForPage>
  );
}
