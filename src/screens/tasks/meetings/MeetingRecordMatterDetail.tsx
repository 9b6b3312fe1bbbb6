/*
 * Lays out one follow-up item that arrives whole in the route params, so nothing is loaded here.
 * The status code is turned into a label and a colour through matterStatusMap, and the picture
 * section appears only when there are attachments.
 */
import { ScrollView } from "react-native";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { matterStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getListColor, getListLabel } from "@/core/utils/lists";

/** One matter that a meeting left to be followed up. */
export default function MeetingRecordMatterDetail({
  params: { matter },
}: ScreenProps<"MeetingRecordMatterDetail">) {
  return (
    <ScrollView>
      <PanelDetailRow label="跟踪事项" value={matter.matter} />
      <PanelDetailRow label="负责人" value={matter.userName} />
      <PanelDetailRow
        label="状态"
        value={getListLabel(matter.status, matterStatusMap)}
        stateColor={getListColor(matter.status, matterStatusMap)}
      />
      {matter.attaches.length > 0 && (
        <PanelImageList hasTitle title="图片" files={matter.attaches} />
      )}
      <PanelDetailRow label="备注" value={matter.remark} />
    </ScrollView>
  );
}
