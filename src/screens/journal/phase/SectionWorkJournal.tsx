import { useRef, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { StateOf } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { PictureRow, type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { LogStatusSectionMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { returnFileImg } from "@/core/utils/fileIcons";
import { getPixel } from "@/core/utils/metrics";
import journalListStore from "../lists/JournalListStore";
import phaseWorkDocStore, { type ListedDoc } from "./PhaseWorkDocStore";

const states = ["WaitAudit", "Rejected|Published"];

/** The documents of a project's phase work: all, or with `byType` those that the user approves. */
export default function SectionWorkJournal({
  navigation,
  params,
}: ScreenProps<"SectionWorkJournal">) {
  const { projectId = appStore.projectId, byType = false } = params;
  const [tab, setTab] = useState(0);
  const list = useRef<RefreshListRef>(null);
  const { data, frame } = useLoad(() => journalListStore.getProjectInfo(projectId), projectId);
  const loadPage = async (page: number) => {
    const approveMemberId = data?.myMember?.id;
    // Somebody who isn't in the project approves nothing there.
    if (byType && !approveMemberId) return { list: [] };
    const approved = { status: states[tab], approveMemberId };
    return phaseWorkDocStore.getProjectPhaseWorkDocFilePage(page, {
      projectId,
      ...(byType && approved),
    });
  };
  const selectTab = (index: number) => {
    if (index === tab) list.current?.onHeaderRefresh();
    setTab(index);
  };
  return (
    <View style={styles.page}>
      {byType && <Tabs tab={["待我审核的", "我已审核的"]} value={tab} onPress={selectTab} />}
      <TimeLoadingForPage {...frame}>
        <RefreshListViewWrap
          key={tab}
          ref={list}
          loadDataList={loadPage}
          renderItem={({ item }) => (
            <DocRow
              doc={item}
              onPress={() => navigation.navigate("SectionWorkLog", { id: item.id ?? "" })}
            />
          )}
        />
      </TimeLoadingForPage>
    </View>
  );
}

const DocRow = ({ doc, onPress }: { doc: ListedDoc; onPress: () => void }) => (
  <PictureRow
    picture={<Image source={returnFileImg(doc.file ?? {})} style={styles.icon} />}
    title={doc.file?.fileName}
    notes={[[doc.launchTime, doc.approveMember?.name].filter(Boolean).join("  ")]}
    end={<StateOf value={doc.statusNew} map={LogStatusSectionMap} />}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  icon: { width: getPixel(36), height: getPixel(36), resizeMode: "contain" },
});
