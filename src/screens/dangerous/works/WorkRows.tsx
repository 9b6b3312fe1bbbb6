/*
 * Draws the form rows for the builder, the status and the two dates. It needs no more than
 * CommonFields, so a form with further fields can use it too. It keeps no state: each row reports
 * its own field through change, and the new value comes back in form.
 */
import { PanelDatetime, PanelInput, PanelSelect } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import type { CommonFields } from "./workForm";

interface Props {
  form: CommonFields;
  change: (fields: Partial<CommonFields>) => void;
  projectId: string;
}

/** Who carries out a dangerous work, how far it is, and when. */
export function WorkRows({ form, change, projectId }: Props) {
  const navigation = useNavigation();
  const chooseBuilder = () =>
    navigation.push("SelectOrganization", {
      projectId,
      orgType: "CON",
      orgIds: form.buildOrg?.id ? [form.buildOrg.id] : [],
      // The picker answers with a list, of which the first entry counts. An empty list leaves the
      // present builder in place.
      confirm: ([buildOrg]) => {
        if (buildOrg) change({ buildOrg });
      },
    });
  // A cleared date becomes "", as the form keeps dates as strings; toWorkInput later leaves such a
  // date undefined.
  return (
    <>
      <PanelSelect
        title="施工单位"
        required
        value={form.buildOrg?.companyName}
        onPress={chooseBuilder}
      />
      <PanelInput
        title="状态"
        required
        placeholder="请输入"
        value={form.status}
        onChangeText={(status) => change({ status })}
      />
      <PanelDatetime
        title="开始时间"
        mode="date"
        value={form.startDate}
        onSelect={(startDate) => change({ startDate: startDate ?? "" })}
      />
      <PanelDatetime
        title="结束时间"
        mode="date"
        value={form.endDate}
        onSelect={(endDate) => change({ endDate: endDate ?? "" })}
      />
    </>
  );
}
