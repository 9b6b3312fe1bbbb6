/*
 * Shows the company's documents under up to three tabs, with one list mounted at a time. Managers
 * start at the documents they manage, and get the bottom tabs and a button for a new document;
 * everybody else sees just the received ones. Switching tabs changes the local state and the page
 * title together. Both document lists leave paging and searching to `DocumentSearchList` and
 * supply only the request and the look of a row.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn, PressableText, StateText } from "@/components/basic";
import { BottomTab, Tabs } from "@/components/chrome";
import { useLoad } from "@/components/loading";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import CoverList from "@/screens/home/CoverList";
import { DocumentRow } from "./DocumentRow";
import { DocumentSearchList } from "./DocumentSearchList";
import officailStore, { type DocumentSummary, mayPublish } from "./OfficailStore";

type Tab = "post" | "recieve" | "banner";

const titles: Record<Tab, string> = { post: "企业发文", recieve: "企业收文", banner: "设置轮播图" };

/** The company's documents: what the user has been sent, and for managers what they send. */
export default function Announcement({ navigation, params }: ScreenProps<"Announcement">) {
  const isTodo = params.board?.type === "todo";
  // Opened from a to-do entry, the page treats a manager like any other reader: no bottom tabs,
  // and only what is still unread.
  const isManager = mayPublish() && !isTodo;
  // The starting value counts on the first render only; later changes come from the bottom tabs.
  const [tab, setTab] = useState<Tab>(isManager ? "post" : "recieve");
  const tabOf = (label: string, icon: "s_fawen" | "s_shouwen", value: Tab) => ({
    label,
    icon,
    value,
    // The title has to be set here as well, because it lives in the route's params and doesn't
    // follow `tab` by itself.
    press: () => {
      setTab(value);
      navigation.setParams({ title: titles[value] });
    },
  });
  return (
    <>
      <View style={styles.content}>
        {tab === "post" && <ManagedList navigation={navigation} />}
        {tab === "recieve" && <ReceivedList navigation={navigation} isTodo={isTodo} />}
        {tab === "banner" && <CoverList navigation={navigation} fromType="company" />}
      </View>
      {isManager && (
        <BottomTab
          tabs={[
            tabOf("我管理的", "s_fawen", "post"),
            tabOf("我收到的", "s_shouwen", "recieve"),
            ...(appStore.getHighAuth("C_0400") ? [tabOf("轮播图", "s_shouwen", "banner")] : []),
          ]}
        />
      )}
      {tab === "post" && (
        <AddBtn offsetY={140} onPress={() => navigation.navigate("CreateAnnouncement")} />
      )}
    </>
  );
}

function ManagedList({ navigation }: { navigation: Navigation }) {
  // An empty id means all classes. The first tab, "全部", has index 0 and so looks up `classes[-1]`,
  // which is undefined and falls back to "". The id is also passed as `listed`, so choosing
  // another class starts the list again.
  const [classifyId, setClass] = useState("");
  const { data, loading } = useLoad(() => officailStore.getClassify());
  // Only classes at the top level, whose parent is "0", become tabs. If there are none once
  // loading ends, the tabs disappear.
  const classes = data?.filter(({ parentId }) => parentId === "0") ?? [];

  // With 10 receivers of whom 3 have read it, this gives "未读: 7/10"; missing counts are taken as
  // 0. The same text labels the mark and serves as its key in `presses`, so both must come from
  // here.
  const unread = ({ totalNum, havaReadNum }: DocumentSummary) =>
    `未读: ${(totalNum ?? 0) - (havaReadNum ?? 0)}/${totalNum ?? 0}`;
  const showReaders = ({ id }: DocumentSummary) =>
    navigation.push("AnnouncementReciveList", { documentId: id ?? "" });
  return (
    <>
      {(loading || classes.length > 0) && (
        <Tabs
          tab={loading ? [] : ["全部", ...classes.map(({ name }) => name ?? "")]}
          onPress={(index) => setClass(classes[index - 1]?.id ?? "")}
        />
      )}
      <DocumentSearchList
        listed={classifyId}
        placeholder="请输入标题/编号"
        read={(query) => officailStore.getDocumentList({ ...query, classifyId })}
        renderItem={(item) => (
          <DocumentRow
            item={item}
            mark={
              <PressableText textStyle={styles.readers} onPress={() => showReaders(item)}>
                {unread(item)}
              </PressableText>
            }
            presses={{ [unread(item)]: () => showReaders(item) }}
            onPress={() => navigation.navigate("ViewAnnouncement", { id: item.id })}
          />
        )}
      />
    </>
  );
}

/**
 * In to-do mode the missing placeholder removes the search field, and `unread` narrows the request
 * to unread documents. Rows open the document with the type "receive", unlike those of the managed
 * list.
 */
const ReceivedList = ({ navigation, isTodo }: { navigation: Navigation; isTodo: boolean }) => (
  <DocumentSearchList
    placeholder={isTodo ? undefined : "请输入主题"}
    read={(query) => officailStore.getDocumentRecieveList({ ...query, unread: isTodo })}
    renderItem={(item) => (
      <DocumentRow
        item={item}
        mark={
          <StateText color={item.myReadFlag ? colors.textHint : colors.orange}>
            {item.myReadFlag ? "已读" : "未读"}
          </StateText>
        }
        onPress={() => navigation.navigate("ViewAnnouncement", { id: item.id, type: "receive" })}
      />
    )}
  />
);

const styles = StyleSheet.create({
  content: { flex: 1 },
  readers: { paddingVertical: getPixel(4), fontSize: getPixel(13), color: colors.accent },
});
