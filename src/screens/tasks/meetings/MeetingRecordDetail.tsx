/*
 * Shows the minutes of a meeting for reading, with a header menu to share them and, where allowed,
 * to edit or delete them. One load fetches the record and then the user's scope in its project, in
 * that order because the project id comes from the record. A missing or deleted record gives a
 * notice and no menu. A follow-up item is handed whole to a page of its own.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailRow, PanelDetailTiTle, PanelImageList } from "@/components/detail";
import { PanelDivider, ProjectWeather } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { matterStatusMap } from "@/components/maps";
import { PanelFileList } from "@/components/media";
import { DeletedView } from "@/components/record/DeletedView";
import { shareRecord } from "@/components/record/shareRecord";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { EntryRow } from "../EntryRow";
import meetingStore, { type MeetingLog } from "./MeetingRecordStore";
import { type MeetingMatter, matterOf } from "./meetingFields";

/**
 * The thumbnail is the scaled version of the first file of type Pic: a document followed by two
 * photos gives the first photo. The address to share is asked for through a callback, by the id of
 * the minutes.
 */
const share = (meeting: MeetingLog) =>
  shareRecord(
    {
      title: meeting.type ?? "",
      description: `${meeting.title ?? ""}${meeting.time ?? ""}`,
      thumbnail:
        itemsOf(meeting.fileList).find(({ fileType }) => fileType === "Pic")?.processUri ?? "",
    },
    () => meetingStore.shareMeeting(meeting.id ?? ""),
  );

/** The minutes of one meeting. */
export default function MeetingRecordDetail({
  navigation,
  params: { sheetId, board },
}: ScreenProps<"MeetingRecordDetail">) {
  const { data, frame } = useLoad(async () => {
    const log = await meetingStore.getProjectMeetingLog(sheetId);
    // The scope is read for the project of the record, which need not be the current one, and its
    // memberId decides below whether the minutes may be changed.
    return { log, project: await readProjectScope(log?.project?.id) };
  }, sheetId);
  // Empty while loading, when nothing was found and when the record is flagged as deleted. The
  // menu and the view below only ask whether it is there.
  const meeting = data?.log?.isDelete ? null : data?.log;
  /** Minutes are kept by all who are in their project. */
  const mayChange = board === undefined && Boolean(data?.project.memberId);
  const remove = useDeletion(() => meetingStore.projectMeetingDelete(sheetId), {
    toast: "删除成功",
  });
  // Replaces this page instead of opening on top of it, so going back after an edit does not
  // return to the minutes loaded here before the change.
  const edit = () => navigation.replace("AddMeetingRecord", { sheetId });
  // The keys are the menu entries. Spreading a false mayChange adds nothing, so someone who came
  // with a board, or who has no memberId in the project, is offered sharing alone.
  const actions = meeting && {
    分享给微信好友: () => share(meeting),
    ...(mayChange && {
      编辑: edit,
      删除: remove,
    }),
  };
  // Called on each render, with null while there is nothing to act on, because a hook must not be
  // skipped.
  useHeaderMenu(navigation, actions ?? null, { icon: "more" });

  return (
    <TimeLoadingForPage {...frame}>
      {meeting ? (
        <Minutes
          meeting={meeting}
          onOpenMatter={(matter) => navigation.push("MeetingRecordMatterDetail", { matter })}
        />
      ) : (
        <DeletedView text="该记录已被删除" />
      )}
    </TimeLoadingForPage>
  );
}

interface MinutesProps {
  meeting: MeetingLog;
  /**
   * Gets the item as matterOf returns it, with missing texts already replaced by empty ones.
   */
  onOpenMatter: (matter: MeetingMatter) => void;
}

/**
 * The rows take their values straight from the query result, where they may be null. Only the
 * follow-up items are converted, through matterOf, because the page they open expects that shape.
 */
function Minutes({ meeting, onOpenMatter }: MinutesProps) {
  const files = itemsOf(meeting.fileList);
  const pictures = files.filter(({ fileType }) => fileType === "Pic");
  // Whatever is not exactly Pic lands here, a file without a type included, so each file appears
  // in one of the two lists and in no more than one. The list is left out below when it is empty.
  const others = files.filter(({ fileType }) => fileType !== "Pic");
  return (
    <ScrollView>
      <ProjectWeather id={meeting.project?.id} date={meeting.time} />
      <PanelDivider />
      <PanelDetailRow label="会议类型" value={meeting.type} />
      <PanelDetailRow label="会议主题" value={meeting.title} />
      <PanelDetailRow label="会议时间" value={meeting.time} />
      <PanelDetailRow label="会议地点" value={meeting.location} />
      <PanelDivider />
      <PanelDetailTiTle title="会议人员" />
      <PanelDetailRow label="主持人" value={meeting.hostPerson} />
      <PanelDetailRow label="记录人" value={meeting.logPerson?.name} />
      <PanelDetailRow
        label="参会人"
        after={
          <View style={styles.units}>
            {itemsOf(meeting.joinPerson).map(({ orgName, userNames }, index) => (
              <View key={String(index)}>
                <CustomText selectable style={styles.text}>
                  {orgName}
                </CustomText>
                <CustomText selectable style={styles.names}>
                  {userNames}
                </CustomText>
              </View>
            ))}
          </View>
        }
      />
      <PanelDivider />
      <PanelDetailTiTle title="会议内容" />
      <CustomText selectable style={[styles.text, styles.content]}>
        {meeting.content}
      </CustomText>
      <PanelDivider />
      <PanelDetailTiTle title="跟踪事项" />
      {itemsOf(meeting.matter)
        .map(matterOf)
        .map((matter, index) => (
          <EntryRow
            key={String(index)}
            title={`${index + 1}、${matter.matter}`}
            state={{
              label: getListLabel(matter.status, matterStatusMap),
              color: getListColor(matter.status, matterStatusMap),
            }}
            onPress={() => onOpenMatter(matter)}
          />
        ))}
      <PanelDivider />
      <PanelDetailTiTle title="附件" />
      <PanelImageList files={pictures} />
      {others.length > 0 && <PanelFileList hideLabel files={others} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  units: { flex: 1, marginLeft: getPixel(10), gap: getPixel(8) },
  text: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.title },
  names: { fontSize: getPixel(13), color: colors.textSecond },
  content: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
});
