/*
 * Shows two lists behind one pair of tabs: documents waiting for the user's approval and those
 * already decided. The chosen tab settles which query runs and which screen a row opens. Every
 * load first looks up the user's member record in the project, because both queries ask by that
 * member id.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Tabs } from "@/components/chrome";
import {
  chosenIn,
  optionsOf,
  periodTab,
  singleTab,
  wholePeriod,
} from "@/components/filter/filterTabs";
import { FilteredList, RecordRow } from "@/components/list";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import type { DocListProps } from "./docBoard";
import { ProjectPostDocStatus } from "./docStatus";
import postDocStore from "./PostDocStore";

/** The outgoing documents that the user has to approve, and those they have decided on. */
export function PostDocAudits({ navigation, projectId }: DocListProps) {
  // Doubles as the list's key, so switching tabs mounts a new list instead of keeping the state of
  // the other one.
  const [isDone, setDone] = useState(false);
  return (
    <View style={styles.page}>
      <Tabs tab={["待我审核的", "我已审核的"]} onPress={(index) => setDone(index === 1)} />
      <FilteredList
        key={String(isDone)}
        emptyText="暂无发文记录"
        filters={[periodTab(), singleTab("类型", "postTypeId")]}
        loadChoices={async () => ({
          postTypeId: optionsOf(await postDocStore.getProjectPostDocumentTypeList(projectId)),
        })}
        loadPage={async (_, tabs) => {
          // Someone without a member record in the project gets an empty list, and neither query
          // is sent.
          const auditMemberId = (await postDocStore.getProject(projectId))?.myMember?.id;
          if (!auditMemberId) return { list: [] };
          const { startDate = "", endDate = "" } = wholePeriod(tabs);
          const query = {
            projectId,
            auditMemberId,
            postTypeId: chosenIn(tabs, "postTypeId"),
            startDate,
            endDate,
          };
          // The page number goes unused. Size is set one above the total, so 3 rows give 3 and 4,
          // no rows give 0 and 1, and the total never reaches the size.
          const list = isDone
            ? await postDocStore.getPostDocCompletedLogs(query)
            : await postDocStore.getPostDocWaitAuditLogs(query);
          // All come at once.
          return { list, total: list.length, size: list.length + 1 };
        }}
        renderItem={({ item: { logId, title, status, commitMember } }) => (
          <RecordRow
            title={title}
            people={`提交人: ${commitMember?.name ?? ""}`}
            state={getListLabel(status, ProjectPostDocStatus)}
            stateColor={getListColor(status, ProjectPostDocStatus)}
            onPress={() => {
              const document = { id: logId ?? "" };
              // A decided document opens its details, a waiting one its file, where it can be
              // approved.
              if (isDone) navigation.push("PostDocDetail", document);
              else navigation.navigate("PostDocFile", document);
            }}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
