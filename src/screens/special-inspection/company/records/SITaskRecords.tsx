/*
 * Shows one check record of a project within a task, with the project, the cycle and the people
 * above its findings. Whether a recorderId is given decides both the query and the layout: without
 * it the summary is asked for and the people row leads on to the list of checkers, with it that
 * one checker's record is shown under the checker's name. An answer that holds no record gives the
 * empty text instead.
 */
import { ScrollView, StyleSheet } from "react-native";
import { useTitle } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { CompanyFindings } from "./CompanyFindings";
import store from "./SpecialInspectRecordStore";

/** What a task has found in one project: all its checkers together, or one of them. */
export default function SITaskRecords({ navigation, params }: ScreenProps<"SITaskRecords">) {
  // An empty recorderId means the summary. The session's company is used only where the caller
  // passes no companyId.
  const { id: taskId, projectId, recorderId = "", companyId = appStore.companyId } = params;
  const { data, frame } = useLoad(
    async () => ({
      record: await store.getSpecialInspectTaskRecords({
        companyId,
        sumRecord: !recorderId,
        taskId,
        projectId,
        recorderId,
      }),
    }),
    `${taskId} ${projectId} ${recorderId}`,
  );
  const record = data?.record;
  const checkers = itemsOf(record?.checkers);
  const projectName = record?.projectName ?? "";
  // The title waits for the load. A load that found no record still sets one, with nothing before
  // the fixed words.
  useTitle(data ? `${projectName}专项检查` : undefined);

  // Without a record or its countInfo both counts are 0.
  const { passNum = 0, notPassNum = 0 } = record?.countInfo ?? {};
  return (
    <TimeLoadingForPage {...frame}>
      {record ? (
        <ScrollView>
          <PanelDetailRow label="检查项目" value={projectName} />
          <PanelDetailRow label="检查周期" value={record.task?.cycleValue} />
          {recorderId ? (
            <PanelDetailRow
              label="提交人"
              value={checkers.find(({ id }) => id === recorderId)?.name}
            />
          ) : (
            <PanelDetailRow
              label="参与人"
              value={checkers.map(({ name }) => name).join(", ")}
              valueStyle={styles.link}
              onPress={() => navigation.push("SICheckerList", { projectId, taskId, companyId })}
            />
          )}
          <CompanyFindings
            record={record}
            counts={`合格 (${passNum})  不合格 (${notPassNum})`}
            brackets="【】"
            isSummary={!recorderId}
            isFollowed
          />
        </ScrollView>
      ) : (
        <EmptyView text="暂未提交检查结果" />
      )}
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  link: { color: colors.accent },
});
