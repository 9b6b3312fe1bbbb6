import { StyleSheet, View } from "react-native";
import { Backdrop, CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { planText } from "./phaseWork";
import type { PhaseWork } from "./SectionWorkStore";

const stages: Record<string, string> = { NotStarted: "0%", OnGoing: "50%" };

/** A work package's plan, above its documents. */
export const PackageCard = ({ work }: { work: PhaseWork }) => (
  <Backdrop source={require("@/assets/images/section_bg.png")} style={styles.card}>
    <View style={styles.texts}>
      <CustomText style={styles.text}>计划时间: {planText(work)}</CustomText>
      <CustomText style={styles.text}>负责人:{work.principalMember?.name || "无"}</CustomText>
    </View>
    {work.status ? (
      <View style={styles.stage}>
        <CustomText style={styles.stageText}>{stages[work.status] ?? "100%"}</CustomText>
      </View>
    ) : null}
  </Backdrop>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    margin: getPixel(15),
    padding: getPixel(20),
  },
  texts: { flex: 1, gap: getPixel(8) },
  text: { fontSize: getPixel(14), color: colors.white },
  stage: {
    width: getPixel(56),
    height: getPixel(56),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: getPixel(3),
    borderColor: colors.white,
    borderRadius: getPixel(28),
  },
  stageText: { fontSize: getPixel(14), color: colors.white },
});
