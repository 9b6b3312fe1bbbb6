/*
 * Shows one stored check and leads to the form that changes it. The manager and date passed by the
 * list stand in until the loaded check supplies its own. The change button appears only once the
 * check is there, and it hands the same id on, so the form modifies this check instead of creating
 * a second one.
 */
import { ScrollView } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { PanelDetailRow, PanelDetailTiTle, PanelFormRow } from "@/components/detail";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import dutyStore from "./BuildChiefDutyStore";
import { absent, DutyHead, present } from "./DutyPerson";

/** One day's check of one manager. */
export default function PersonCheckDetail({
  navigation,
  params,
}: ScreenProps<"PersonCheckDetail">) {
  const { dutyId = "" } = params;
  const { data: duty, frame } = useFreshLoad(() => dutyStore.getProjectBuildChiefDuty(dutyId));
  const chief = duty?.chief ?? params.chief;
  const checkDate = duty?.checkDate || params.checkDate;
  useHeaderAction(navigation, duty ? "修改" : null, () =>
    navigation.navigate("EditPersonCheck", { dutyId, chief, checkDate }),
  );
  // A null isDuty reads as absent, in line with the state in the list.
  const result = duty?.isDuty ? present : absent;
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <DutyHead chief={chief} />
        <PanelDetailTiTle title={checkDate ?? ""} />
        <PanelFormRow label="到岗情况" value={result.text} color={result.color} />
        <PanelDetailRow label="备注" value={duty?.remark} layout="col" />
        <PanelDetailRow label="核查人" value={duty?.verifier?.name} />
      </ScrollView>
    </TimeLoadingForPage>
  );
}
