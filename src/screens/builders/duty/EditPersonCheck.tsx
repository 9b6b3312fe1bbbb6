/*
 * Form for one manager's attendance on one day. With a dutyId the stored check is loaded and
 * opened into the form; without one the form starts empty, for the manager and date passed by the
 * previous screen. Saving goes through useSendOnce, which gets a lookup of the checks stored for
 * that manager and day as well as the function that sends, and the screen goes back only if the
 * store call gives a truthy answer.
 */
import { useHeaderAction } from "@/components/chrome";
import { PanelDetailTiTle } from "@/components/detail";
import { PanelRadio, PanelTextArea } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FormScroll } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { getDayTime } from "@/core/utils/dates";
import dutyStore from "./BuildChiefDutyStore";
import { DutyHead } from "./DutyPerson";

const options = [
  { label: "缺勤", value: false },
  { label: "出勤", value: true },
];

/**
 * Just the part the user edits; manager, date and verifier are added on saving.
 */
interface Result {
  isDuty?: boolean | null;
  remark?: string | null;
}

/** Records whether a manager was on site. A changed check keeps who made it. */
export default function EditPersonCheck({ navigation, params }: ScreenProps<"EditPersonCheck">) {
  const { dutyId } = params;
  const [form, change, open] = useForm<Result>(navigation, {});
  const store = useSendOnce<{ checkDate: string; chiefId: string }>(({ sent }) =>
    dutyStore.findDuties(sent),
  );
  // The day's list passes an empty dutyId for an unchecked manager. It is falsy, so no request is
  // made and data stays null, which save takes as a new check.
  const { data, frame } = useLoad(async () => {
    const duty = dutyId ? await dutyStore.getProjectBuildChiefDuty(dutyId) : null;
    if (duty) open({ isDuty: duty.isDuty, remark: duty.remark });
    return duty;
  });
  const chief = data?.chief ?? params.chief;
  // An empty date falls through as well as a null one: first the stored date, then the passed one,
  // then today.
  const checkDate = data?.checkDate || params.checkDate || getDayTime(0);

  const save = async () => {
    const { projectId, project } = appStore;
    // Tests data and not the verifier, so a loaded check that has no verifier is sent without one
    // instead of taking on the current member.
    const verifierId = data ? data.verifier?.id : project.projectMemberId;
    const duty = { ...form, chiefId: chief?.id ?? "", checkDate, verifierId };
    // An id selects modify and its absence create; only a new check is given the project.
    const send = (stored?: string): Promise<object> =>
      stored
        ? dutyStore.projectQualityBuildChiefDutyModify({ ...duty, dutyId: stored })
        : dutyStore.projectQualityBuildChiefDutyCreate({ ...duty, projectId });
    if (!(await store(duty, send, dutyId))) return;
    navigation.goBack();
  };
  // No button until loading has succeeded: saving earlier would send an empty form for a stored
  // check, with the current member as its verifier.
  useHeaderAction(navigation, frame.loading || frame.failed ? null : "确定", save);
  return (
    <TimeLoadingForPage {...frame}>
      <FormScroll>
        <DutyHead chief={chief} builder={chief?.buildOrg?.companyName} />
        <PanelDetailTiTle title={checkDate} />
        <PanelRadio
          title="到岗情况"
          radioOptions={options}
          value={form.isDuty}
          change={(isDuty) => change({ isDuty })}
        />
        <PanelTextArea
          title="备注"
          placeholder="请输入"
          value={form.remark}
          onChangeText={(remark) => change({ remark })}
        />
      </FormScroll>
    </TimeLoadingForPage>
  );
}
