/*
 * Turns the store's card records into the column of cards on the home screen. `HomeCards` renders
 * one `HomeCard` for each record, in the store's order, and ends with a button that opens the
 * "EditCard" screen. `HomeCard` picks the component by the record's code and passes on the
 * record's data only if that has the type the component expects.
 */
import { observer } from "mobx-react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import homeStore from "../HomeStore";
import type { CardData, CardRecord, CardType } from "../homeGql";
import {
  ContractAnalysisCard,
  PaymentAnalysisCard,
  QualityIssue,
  SafetyIssue,
  TodayWorkface,
} from "./ChartCards";
import { MineRank } from "./MineRank";
import { MineBrief, ProjectBrief } from "./WorkCards";

/** The card that belongs to a code; nothing for one that this version doesn't know. */
function HomeCard({ code, name: title, card }: CardRecord) {
  // The title may be null in the answer, while the cards require a string.
  const name = title ?? "";
  // Code and data arrive as separate fields, so the type is checked at run time. A null card or
  // one of another type becomes `{}`, which `CardData` allows because its fields are all optional.
  // For example, "QualityProblem" with a `ProjectWork` card shows its figures as zeros.
  const data = <T extends CardType>(type: T) =>
    (card?.__typename === type ? card : {}) as CardData<T>;
  // Codes and data types don't match one to one: the quality and security codes share
  // `ProblemAnalysis`, and the two work codes share `ProjectWork`.
  switch (code) {
    case "MyProjectWork":
      return <MineBrief name={name} card={data("ProjectWork")} />;
    case "TodayProjectWorkStat":
      return <ProjectBrief name={name} card={data("ProjectWork")} />;
    case "MyProjectRank":
      // Gets no data from the record, since `MineRank` reads its ranking from the home store.
      return <MineRank name={name} />;
    case "QualityProblem":
      return <QualityIssue name={name} card={data("ProblemAnalysis")} />;
    case "SecurityProblem":
      return <SafetyIssue name={name} card={data("ProblemAnalysis")} />;
    case "TodayConstructWork":
      return <TodayWorkface name={name} card={data("TodayConstructWork")} />;
    case "PaymentAnalysis":
      return <PaymentAnalysisCard name={name} card={data("PaymentAnalysis")} />;
    case "ContractAnalysis":
      return <ContractAnalysisCard name={name} card={data("ContractAnalysis")} />;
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
  // The code serves as the key, so the list must not hold the same code twice.
  return (
    <>
      {homeStore.homeCards.map((card) => (
        <HomeCard key={card.code} {...card} />
      ))}
      <AddCard onPress={() => navigation.navigate("EditCard")} />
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
