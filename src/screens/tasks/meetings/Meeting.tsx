/*
 * Lists meetings page by page under a title search and filters for period and type. The tabs start
 * from the board in the params, and meetingQuery turns them into the request. A board can also
 * name another project or a single recorder and is passed on to the detail page; without one, the
 * button for new minutes appears.
 */
import { useState } from "react";
import { AddBtn } from "@/components/basic";
import { Search } from "@/components/chrome";
import { FilteredList, RecordRow } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import meetingStore, { type MeetingSummary } from "./MeetingRecordStore";
import { meetingFilters, meetingQuery } from "./meetingFilter";

/** The minutes of a project's meetings, the newest first. */
export default function Meeting({
  navigation,
  params: { board },
}: ScreenProps<"Meeting" | "AllMeetingRecords">) {
  // An empty projectId in the board falls back to the current project too, not just a missing one.
  const projectId = board?.projectId || appStore.projectId;
  const [title, setTitle] = useState("");
  return (
    <>
      <Search placeholder="会议纪要主题" value={title} onChangeText={setTitle} />
      <FilteredList
        search={title}
        filters={meetingFilters(board)}
        loadChoices={async () => {
          // Types are plain names without ids, so each name serves as both the value and the label
          // of its choice.
          const types = await meetingStore.getProjectMeetingTypes(projectId);
          return { meetingType: types.map((type) => ({ value: type, label: type })) };
        }}
        loadPage={(page, tabs) =>
          meetingStore.getProjectMeetingLogList(page, {
            ...meetingQuery(tabs),
            projectId,
            title,
            logPersonId: board?.memberId,
          })
        }
        emptyText="暂无会议记录"
        renderItem={({ item }) => (
          <MeetingRow
            meeting={item}
            onPress={() =>
              navigation.push("MeetingRecordDetail", { sheetId: item.id ?? "", board })
            }
          />
        )}
      />
      {!board && <AddBtn onPress={() => navigation.navigate("AddMeetingRecord")} />}
    </>
  );
}

/**
 * A missing or empty count of follow-up items shows as 0, and a missing recorder leaves the name
 * blank.
 */
const MeetingRow = ({ meeting, onPress }: { meeting: MeetingSummary; onPress: () => void }) => (
  <RecordRow
    tag={meeting.type}
    title={meeting.title}
    time={meeting.time}
    people={`记录人: ${meeting.logPerson?.name ?? ""}`}
    state={`跟进事项: ${meeting.matterCountStr || 0}`}
    stateColor={colors.textSecond}
    onPress={onPress}
  />
);
