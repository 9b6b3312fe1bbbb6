/*
 * Lets the user tick people in two lists and hands the whole selection to onOk when the header
 * action is pressed. Both lists come from one load, and people are matched by id, so the selection
 * survives a change of tab. Leaving in another way passes nothing back.
 */
import { useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { Tabs, useHeaderAction } from "@/components/chrome";
import { CheckRadio } from "@/components/list";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import meetingStore from "./MeetingRecordStore";

export interface Attendee {
  id: string | null;
  name: string | null;
}

/** Chooses who came to a meeting, among the supervisors and the builders' managers. */
export default function SelMeetingJoinPerson({
  navigation,
  params,
}: ScreenProps<"SelMeetingJoinPerson">) {
  const { projectId, sel = [], onOk } = params;
  const [chosen, setChosen] = useState(sel);
  const [tab, setTab] = useState(0);
  const { data, frame } = useLoad(() => meetingStore.getProject(projectId));
  useHeaderAction(navigation, "确定", () => {
    onOk(chosen);
    navigation.goBack();
  });
  const toggle = (person: Attendee) => {
    const others = chosen.filter(({ id }) => id !== person.id);
    // A shorter list means the person was ticked and is now taken out; otherwise the person is
    // added at the end. With ids 1 and 2 chosen, pressing 2 leaves 1, and pressing 3 gives 1, 2,
    // 3.
    setChosen(others.length < chosen.length ? others : [...chosen, person]);
  };
  return (
    <TimeLoadingForPage {...frame}>
      <Tabs tab={["监理人员", "施工主要负责人"]} value={tab} onPress={setTab} />
      <FlatList
        data={tab === 0 ? data?.members : data?.chiefs}
        keyExtractor={({ id }) => id ?? ""}
        contentContainerStyle={styles.people}
        ListEmptyComponent={EmptyView}
        renderItem={({ item }) => (
          <CheckRadio
            title={item.name ?? ""}
            checked={chosen.some(({ id }) => id === item.id)}
            onPress={() => toggle(item)}
          />
        )}
      />
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  people: { backgroundColor: colors.white },
});
