import { Fragment, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import flowSheetStore from "./FlowSheetStore";
import type { FlowNode } from "./flowSheetGql";

const grey = "#CCCCCC";
const states: Record<string, { label: string; color: string } | undefined> = {
  Apply: { label: "发起申请", color: colors.green },
  Approving: { label: "审批中", color: colors.deepOrange },
  Approved: { label: "已通过", color: colors.green },
  Canceled: { label: "已撤销", color: grey },
  Rejected: { label: "已拒绝", color: colors.red },
  ReApply: { label: "重新申请", color: grey },
  NotStart: { label: "未开始", color: grey },
  Finished: { label: "已完成", color: colors.green },
};

const decided = ["Approving", "Approved", "Rejected"];
const copied = ["Apply", "Approved", "Finished"];

/** Whether all or one of a step's approvers must agree. */
function ruleOf({ nodeStatus, auditType }: FlowNode) {
  if (!auditType || !decided.includes(nodeStatus ?? "")) return "";
  return auditType === "And" ? "(会签)" : "(或签)";
}

/** The way of a sheet from step to step. */
export default function ScanAllFlow({ params: { sheetId } }: ScreenProps<"ScanAllFlow">) {
  const { data, frame } = useLoad(() => flowSheetStore.getFlowNodes(sheetId), sheetId);
  const [copies, setCopies] = useState("");
  const nodes = data ?? [];
  return (
    <>
      <TimeLoadingForPage {...frame}>
        <ScrollView contentContainerStyle={styles.chart}>
          <CustomText style={styles.note}>流程图仅供参考，具体过程以实际流转为准</CustomText>
          {nodes.map((node, index) => {
            const { label = "", color = grey } = states[node.nodeStatus ?? ""] ?? {};
            return (
              <Fragment key={`${node.name}${String(index)}`}>
                <View style={styles.node}>
                  <View style={styles.line}>
                    <CustomText style={styles.desc}>{node.auditDesc}</CustomText>
                    {node.copyPersonDesc ? (
                      <IconButton
                        name="fachude"
                        label="抄送人"
                        size={getPixel(18)}
                        color={copied.includes(node.nodeStatus ?? "") ? color : grey}
                        onPress={() => setCopies(node.copyPersonDesc ?? "")}
                      />
                    ) : null}
                  </View>
                  <CustomText style={[styles.band, { backgroundColor: color }]}>
                    {label}
                    {ruleOf(node)}
                  </CustomText>
                </View>
                {index < nodes.length - 1 && (
                  <FontIcon name="s_shenpi_jiantou" size={getPixel(26)} color={color} />
                )}
              </Fragment>
            );
          })}
        </ScrollView>
      </TimeLoadingForPage>
      {copies !== "" && (
        <Pressable
          accessibilityRole="button"
          accessibilityHint="关闭"
          style={styles.veil}
          onPress={() => setCopies("")}
        >
          <CustomText style={styles.copies}>抄送人: {copies}</CustomText>
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  chart: { alignItems: "center", padding: getPixel(20), gap: getPixel(6) },
  note: { marginBottom: getPixel(10), fontSize: getPixel(12), color: colors.textSecond },
  node: {
    width: getPixel(240),
    overflow: "hidden",
    borderRadius: getPixel(6),
    backgroundColor: colors.white,
  },
  line: {
    minHeight: getPixel(46),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(8),
    padding: getPixel(10),
  },
  desc: {
    flexShrink: 1,
    fontSize: getPixel(14),
    lineHeight: getPixel(20),
    textAlign: "center",
    color: colors.title,
  },
  band: {
    paddingVertical: getPixel(5),
    fontSize: getPixel(13),
    textAlign: "center",
    color: colors.white,
  },
  veil: {
    position: "absolute",
    inset: 0,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.veil,
  },
  copies: {
    maxWidth: getPixel(280),
    padding: getPixel(16),
    fontSize: getPixel(14),
    lineHeight: getPixel(21),
    borderRadius: getPixel(6),
    color: colors.title,
    backgroundColor: colors.white,
  },
});
