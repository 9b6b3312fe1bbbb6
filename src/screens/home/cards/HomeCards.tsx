import { observer } from "mobx-react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import homeStore from "../HomeStore";
import type { CardRecord } from "../homeGql";
import {
  ContractAnalysisCard,
  PaymentAnalysisCard,
  QualityIssue,
  SafetyIssue,
  TodayWorkface,
} from "./ChartCards";
import { MineRank } from "./MineRank";
import { MineBrief, ProjectBrief } from "./WorkCards";

/** A card as its data says; nothing for one that this version doesn't know. */
function HomeCard({ code, name: title, card }: CardRecord) {
  const name = title ?? "";
  switch (card?.__typename) {
    case "ProjectWork":
      return code === "MyProjectWork" ? (
        <MineBrief name={name} card={card} />
      ) : (
        <ProjectBrief name={name} card={card} />
      );
    case "MyProjectRank":
      return <MineRank name={name} />;
    case "ProblemAnalysis":
      return code === "QualityProblem" ? (
        <QualityIssue name={name} card={card} />
      ) : (
        <SafetyIssue name={name} card={card} />
      );
    case "TodayConstructWork":
      return <TodayWorkface name={name} card={card} />;
    case "PaymentAnalysis":
      return <PaymentAnalysisCard name={name} card={card} />;
    case "ContractAnalysis":
      return <ContractAnalysisCard name={name} card={card} />;
    default:
      return null;
  }
}

const AddCard = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.add} onPress={onPress}>
    <View style={styles.round}>
      <FontIcon name="chaosong" size={getPixel(20)} color={colors.white} />
    </View>
    <CustomText style={styles.addText}>添加</CustomText>
  </Pressable>
);

/** The cards that the user has chosen, in their order, and the way to others. */
export const HomeCards = observer(() => {
  const navigation = useNavigation();
  const cb = () => homeStore.getMineCardList().catch(() => {});
  return (
    <>
      {homeStore.homeCards.map((card) => (
        <HomeCard key={card.code} {...card} />
      ))}
      <AddCard onPress={() => navigation.navigate("EditCard", { cb })} />
    </>
  );
});

const styles = StyleSheet.create({
  add: { alignItems: "center", paddingVertical: getPixel(22) },
  round: {
    width: getPixel(40),
    height: getPixel(40),
    borderRadius: getPixel(20),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.accent,
  },
  addText: { marginTop: getPixel(8), fontSize: getPixel(14), color: colors.accent },
});
