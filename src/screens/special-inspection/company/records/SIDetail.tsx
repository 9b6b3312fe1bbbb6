/*
 * Shows one check record and lets the user switch to another checker's or to the project's
 * summary. It begins with the record named in the params; SICheckerList then sets `chosen` through
 * its callback, and the load runs by task, project and checker instead of by id. Whether the edit
 * action appears follows from whose record is shown and whether it is final.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { DeletedView } from "@/components/record/DeletedView";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readCompanyScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CompanyFindings } from "./CompanyFindings";
import { isFinal } from "./recordState";
import type { ChosenRecord } from "./SICheckerList";
import store, { type CompanyRecord } from "./SpecialInspectRecordStore";

/** A check record; from here one looks at the other checkers', and at the project's summary. */
export default function SIDetail({ navigation, params }: ScreenProps<"SIDetail">) {
  const { id, board } = params;
  const [chosen, setChosen] = useState<ChosenRecord>();
  // "all" is the id that SICheckerList sends for the summary; it is no checker's id.
  const isSummary = chosen?.recorderId === "all";
  // The key contains the choice as well as the id: for record "7" it goes from "7 " to "7 all"
  // when the summary is chosen, so the two loads are told apart.
  const { data, frame } = useFreshLoad(
    async () => {
      const { companyId, staffId } = await readCompanyScope(board?.companyId);
      // For the summary "all" isn't passed on: recorderId is sent empty and sumRecord says what is
      // wanted.
      const record = chosen
        ? await store.getSpecialInspectTaskRecords({
            companyId,
            taskId: chosen.taskId,
            projectId: chosen.projectId,
            recorderId: isSummary ? "" : chosen.recorderId,
            sumRecord: isSummary,
          })
        : await store.getSpecialInspectTaskRecord(id);
      return { record, staffId };
    },
    `${id} ${chosen?.recorderId ?? ""}`,
  );
  const record = data?.record;
  // Gives the name in the head until somebody is chosen; from then on the chosen name is shown.
  const own = record?.checkers?.find((checker) => checker?.id === data?.staffId);
  // Before a choice the opened record counts as the user's own. The summary never does, as "all"
  // is compared with a staff id.
  const isOwn = !chosen || chosen.recorderId === data?.staffId;
  const mayEdit = isOwn && record?.id ? !isFinal(record) : false;
  // Editing uses the id of the record now shown, which after a choice need not be the one in the
  // params.
  const recordId = record?.id ?? "";

  const edit = () => navigation.navigate("SIMineCreate", { id: recordId });
  useHeaderAction(navigation, mayEdit ? "编辑" : null, edit);

  // Project and task come from the loaded record, since the params name only the record. setChosen
  // goes along as the callback, so a choice there changes this screen's state.
  const chooseChecker = ({ projectId, taskId }: CompanyRecord) =>
    navigation.navigate("SICheckerList", {
      projectId: projectId ?? "",
      taskId: taskId ?? "",
      from: "mineDetail",
      cb: setChosen,
    });
  return (
    <TimeLoadingForPage {...frame}>
      {record?.id ? (
        <ScrollView>
          <View style={styles.head}>
            <CustomText style={styles.title}>检查记录</CustomText>
            <CustomText
              accessibilityRole="button"
              style={styles.checker}
              onPress={() => chooseChecker(record)}
            >
              {chosen?.name ?? own?.name} {">"}
            </CustomText>
          </View>
          <PanelDetailRow label="检查项目" value={record.projectName} />
          <PanelDetailRow label="检查周期" value={record.task?.cycleValue} />
          <CompanyFindings
            record={isSummary ? { ...record, remark: "" } : record}
            isSummary={isSummary}
            isFollowed={isSummary}
          />
        </ScrollView>
      ) : (
        <DeletedView text="已删除" />
      )}
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: getPixel(46),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  title: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  checker: { paddingVertical: getPixel(8), fontSize: getPixel(15), color: colors.accent },
});
