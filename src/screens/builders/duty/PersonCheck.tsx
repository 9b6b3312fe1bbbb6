/*
 * Lists the project's managers with their attendance on a chosen day. The day starts as today and
 * is also the key of the load, so picking another date fetches that day's list. Pressing a row
 * opens the stored check if there is one, and otherwise the form for a new one.
 */
import { useState } from "react";
import { FlatList } from "react-native";
import { PanelDatetime } from "@/components/form";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getDayTime } from "@/core/utils/dates";
import { useNewDay } from "@/core/utils/useNewDay";
import { RefreshControl } from "@/platform/RefreshControl";
import dutyStore, { type CheckedChief } from "./BuildChiefDutyStore";
import { DutyPerson } from "./DutyPerson";

/** Whether the builders' managers were on site on one day. */
export default function PersonCheck({ navigation }: ScreenProps<"PersonCheck">) {
  // Clearing the date picker leaves this as it was, so the query has a day to ask for.
  const [checkDate, setCheckDate] = useState(() => getDayTime(0));
  useNewDay(checkDate, setCheckDate);
  const {
    data: chiefs,
    reload,
    frame,
  } = useLoad(() => dutyStore.getProjectBuildChiefDutyList(checkDate), checkDate);

  // The row travels along so that the next screen can show the manager before a check is loaded,
  // or when there is none. A stored duty's own date comes first and the picked day fills in for
  // null.
  const open = (chief: CheckedChief) => {
    const { duty } = chief;
    if (duty) {
      const params = { dutyId: duty.id ?? "", chief, checkDate: duty.checkDate ?? checkDate };
      navigation.navigate("PersonCheckDetail", params);
    } else navigation.navigate("EditPersonCheck", { dutyId: "", chief, checkDate });
  };
  return (
    <>
      <PanelDatetime
        title="检查日期"
        mode="date"
        value={checkDate}
        onSelect={(date) => date && setCheckDate(date)}
      />
      <LocalLoading {...frame} empty={chiefs?.length === 0} text="暂无责任人">
        <FlatList
          data={chiefs}
          keyExtractor={({ id }) => id ?? ""}
          renderItem={({ item }) => <DutyPerson item={item} press={() => open(item)} />}
          refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
        />
      </LocalLoading>
    </>
  );
}
