import { observer } from "mobx-react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import type { CardData } from "../homeGql";
import { Card, NO_PROJECT } from "./Card";
import { type Figure, figuresOf, ownFiguresOf } from "./workFigures";

interface Props {
  name: string;
  card: CardData<"ProjectWork">;
}

/** Each figure leads to the records that it counts. */
function Figures({ list, board }: { list: Figure[]; board: object }) {
  const navigation = useNavigation();
  return (
    <View style={styles.figures}>
      {list.map(({ label, count, color, route }) => (
        <Pressable
          key={label}
          accessibilityRole="button"
          style={({ pressed }) => [styles.figure, pressed && styles.pressed]}
          onPress={() => navigation.navigate(route, { board })}
        >
          <CustomText style={[styles.count, { color }]}>{count}</CustomText>
          <CustomText style={styles.label}>{label}</CustomText>
        </Pressable>
      ))}
    </View>
  );
}

/** What the user has recorded today. */
export const MineBrief = observer(({ name, card }: Props) => {
  const list = ownFiguresOf(card);
  const board = { range: "Today", memberId: appStore.project.projectMemberId };
  return (
    <Card name={name} tip={list.length === 0 && "暂未进行项目工作"}>
      <Figures list={list} board={board} />
    </Card>
  );
});

/** What the whole project has recorded today. */
export const ProjectBrief = observer(({ name, card }: Props) => {
  const today = formatDate(Date.now(), "yyyy-MM-dd");
  return (
    <Card name={name} tip={!appStore.projectId && NO_PROJECT}>
      <Figures list={figuresOf(card)} board={{ date: `${today},${today}`, range: "Today" }} />
    </Card>
  );
});

const styles = StyleSheet.create({
  figures: { flexDirection: "row", flexWrap: "wrap", paddingVertical: getPixel(8) },
  figure: { width: "25%", alignItems: "center", paddingVertical: getPixel(10) },
  pressed: { opacity: 0.6 },
  count: { fontSize: getPixel(22), fontWeight: "bold" },
  label: { marginTop: getPixel(4), fontSize: getPixel(13) },
});
