/*
 * Lists records handed over in the route's params, so nothing is requested here and the loading
 * state is fixed to false. Each record becomes a row whose wording, people and target screen
 * depend on whether it is a patrol.
 */
import { ScrollView } from "react-native";
import { RecordNote, RecordRow } from "@/components/list";
import { LocalLoading } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import type { WorkFaceRecord } from "./ProjectKanbanStore";

/** The records that were made on one work face. */
export default function CheckWrokFaceList({ params }: ScreenProps<"CheckWrokFaceList">) {
  const { list = [] } = params;
  // The key joins type and id, so a patrol and a site record that share an id remain two rows.
  return (
    <LocalLoading loading={false} empty={list.length === 0} text="暂无记录">
      <ScrollView>
        {list.map((item) => (
          <WorkFaceRecordItem key={`${item.type}${item.id}`} item={item} />
        ))}
      </ScrollView>
    </LocalLoading>
  );
}

function WorkFaceRecordItem({ item }: { item: WorkFaceRecord }) {
  const navigation = useNavigation();
  const { id, patrol, site } = item;
  // Everything that isn't "Patrol" is treated as a site record, in the texts and in the screen
  // that opens.
  const isPatrol = item.type === "Patrol";
  const supervisors = itemsOf(site?.supervisorList).map(({ name }) => name);
  const open = () => {
    if (isPatrol) navigation.navigate("PatrolSheetDetail", { sheetId: id ?? "" });
    else navigation.navigate("SiteDetail", { id: id ?? "" });
  };
  // Number turns a missing count into 0 or NaN, and neither is above 0, so such counts drop out
  // along with real zeros. With 2, 0 and 5 the note names the first and the last; with none left
  // there is no note.
  const counts = [
    ["管理人员", item.manageMan],
    ["作业人员", item.builderMan],
    ["发现问题", item.problems],
  ].filter(([, count]) => Number(count) > 0);
  return (
    <RecordRow
      tag={isPatrol ? "巡视" : "旁站"}
      title={isPatrol ? patrol?.range : `${site?.unitEngineer?.name ?? ""} ${site?.location ?? ""}`}
      time={item.dateTime}
      people={
        isPatrol ? `巡视人:${patrol?.patrolMan?.name ?? ""}` : `旁站人:${supervisors.join("、")}`
      }
      onPress={open}
    >
      {counts.length > 0 && (
        <RecordNote text={counts.map(([label, count]) => `${label}:${count}`).join("  ")} />
      )}
    </RecordRow>
  );
}
