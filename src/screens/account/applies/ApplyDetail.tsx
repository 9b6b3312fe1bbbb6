/*
 * Shows one application to join a company or a project and lets the user approve or refuse it. The
 * route's parameters say which application and of which kind; useFreshLoad fetches it from
 * applyStore and also supplies the frame for loading. The status then decides the lower half: an
 * open application gets a field for remarks and two buttons, any other a line with the result.
 * Both decisions go through useDecision.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton, CustomButtonBorder, CustomText, FootButtons } from "@/components/basic";
import { KeyboardScrollView } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { PanelDivider, PanelTextArea } from "@/components/form";
import { Avatar } from "@/components/list";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import applyStore from "./ApplyStore";
import { useDecision } from "./useDecision";

/**
 * A status that isn't listed gives an empty line, and so does an application that hasn't been
 * loaded.
 */
const results: Record<string, string | undefined> = { Approved: "已通过", Rejected: "已拒绝" };

/** One person who wants to join, and the decision on them. */
export default function ApplyDetail({ navigation, params }: ScreenProps<"ApplyDetail">) {
  // Without a type the application is taken as one to a company.
  const { id, type = "company" } = params;
  // Chooses the kind of application to fetch and the labels; for a project the row with the mobile
  // number is left out.
  const isProject = type === "project";
  // Goes along with a refusal only; approving doesn't use it. It stays "" when nothing is typed.
  const [reason, setReason] = useState("");
  const { approve, reject } = useDecision(navigation);
  const { data: apply, frame } = useFreshLoad(() => applyStore.getApply(id, isProject));
  // False as long as nothing is loaded, so the buttons can't appear before there is an application
  // to decide on.
  const isOpen = apply?.status === "Unprocessed";

  const refuse = async () => {
    // The order matters: without an application nothing is sent, and the screen is left only after
    // `reject` reports success. For a company this function doesn't go back itself.
    if (apply && (await reject(apply, reason)) && isProject) navigation.goBack();
  };
  return (
    <TimeLoadingForPage {...frame}>
      <KeyboardScrollView>
        <View style={styles.head}>
          <Avatar uri={apply?.avatar} name={apply?.name} size={48} fontSize={16} />
          <CustomText numberOfLines={1} style={styles.name}>
            {apply?.name}
          </CustomText>
        </View>
        <PanelDivider />
        {!isProject && <PanelDetailRow label="手机号码:" value={apply?.mobile} />}
        <PanelDetailRow label="申请时间:" value={formatDate(apply?.applyTime, "yyyy-MM-dd")} />
        <PanelDetailRow label={isProject ? "加入项目:" : "加入企业:"} value={apply?.placeName} />
        <PanelDetailRow label="申请理由:" value={apply?.reason} />
        {isOpen && (
          <>
            <PanelDivider />
            <PanelTextArea
              title="备注"
              placeholder="请输入拒绝信息"
              value={reason}
              onChangeText={setReason}
            />
          </>
        )}
        {!isOpen && (
          <CustomText style={styles.result}>{results[apply?.status ?? ""] ?? ""}</CustomText>
        )}
      </KeyboardScrollView>
      {isOpen && (
        <FootButtons>
          <CustomButtonBorder text="拒绝" onPress={refuse} />
          <CustomButton text="同意" onPress={() => apply && approve(apply)} />
        </FootButtons>
      )}
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(14),
    padding: getPixel(20),
    backgroundColor: colors.white,
  },
  name: { flex: 1, fontSize: getPixel(18), fontWeight: "bold", color: colors.title },
  result: {
    padding: getPixel(20),
    textAlign: "center",
    fontSize: getPixel(15),
    color: colors.textSecond,
  },
});
