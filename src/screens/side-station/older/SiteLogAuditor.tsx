/*
 * Lists the members that the side-station store returns and lets the user mark one of them as
 * approver. The choice is held in local state and starts from the id that the opener passed in. It
 * reaches the opener's callback only on submit, by way of the hand-over hook.
 */
import { useState } from "react";
import { FlatList } from "react-native";
import { PanelButton } from "@/components/form";
import { Avatar } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { passes } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { ChoiceRow } from "@/screens/pickers/ChoiceRow";
import siteStore from "../record/SiteStationRecordStore";

/** Chooses who approves a record sheet. */
export default function SiteLogAuditor({ navigation, params }: ScreenProps<"SiteLogAuditor">) {
  // An empty string stands for no choice, also for a member without an id.
  const [chosen, setChosen] = useState(params.auditorId ?? "");
  const { data, frame } = useLoad(() => siteStore.getMembers());
  const handOver = useHandOver(navigation);
  const submit = () => {
    // With nothing chosen the check fails with its message, and the callback isn't run.
    if (passes([[!chosen, "请选择审批人"]])) handOver(() => params.cb?.(chosen));
  };
  return (
    <TimeLoadingForPage {...frame}>
      <FlatList
        data={data}
        extraData={chosen}
        keyExtractor={({ id }) => id ?? ""}
        renderItem={({ item: { id, name, user } }) => (
          <ChoiceRow
            text={name}
            mark="round"
            chosen={id === chosen}
            onPress={() => setChosen(id ?? "")}
          >
            <Avatar uri={user?.avatar} name={name ?? ""} size={36} />
          </ChoiceRow>
        )}
      />
      <PanelButton btnText="提交" onSubmit={submit} />
    </TimeLoadingForPage>
  );
}
