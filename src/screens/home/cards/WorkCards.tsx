/*
 * Shows today's work as figures that can be pressed, once for the user and once for the whole
 * project. Both cards get their figures from `workFigures` and pass them to `Figures` with a
 * function that makes the route's parameters. The same figure thus opens the same screen from
 * either card, with different parameters.
 */
import { observer } from "mobx-react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { getPixel } from "@/core/utils/metrics";
import type { CardData } from "../homeGql";
import { Card, NO_PROJECT } from "./Card";
import { type Figure, figuresOf, ownFiguresOf } from "./workFigures";

interface Props {
  name: string;
  card: CardData<"ProjectWork">;
}

/** Each figure leads to the records that it counts. */
function Figures({ list, paramsOf }: { list: Figure[]; paramsOf: (figure: Figure) => object }) {
  const navigation = useNavigation();
  // Labels serve as keys, which works because each kind in `workFigures` has its own.
  return (
    <View style={styles.figures}>
      {list.map((figure) => (
        <Pressable
          key={figure.label}
          accessibilityRole="button"
          style={({ pressed }) => [styles.figure, pressed && styles.pressed]}
          onPress={() => navigation.navigate(figure.route, paramsOf(figure))}
        >
          <CustomText style={[styles.count, { color: figure.color }]}>{figure.count}</CustomText>
          <CustomText style={styles.label}>{figure.label}</CustomText>
        </Pressable>
      ))}
    </View>
  );
}

/** What the user has recorded today. */
export const MineBrief = observer(({ name, card }: Props) => {
  // Kinds without a count are left out, so an empty list means that there is nothing to show, and
  // the tip depends on that rather than on the project.
  const list = ownFiguresOf(card);
  // The member id is what sets these parameters apart from those of `ProjectBrief`.
  const board = { range: "Today", memberId: appStore.project.projectMemberId };
  // Machines belong to the project, not to whoever entered them.
  const paramsOf = ({ route }: Figure) => (route === "MachineryHome" ? {} : { board });
  return (
    <Card name={name} tip={list.length === 0 && "暂未进行项目工作"}>
      <Figures list={list} paramsOf={paramsOf} />
    </Card>
  );
});

/** What the whole project has recorded today. */
export const ProjectBrief = observer(({ name, card }: Props) => {
  const board = { range: "Today" };
  // `figuresOf` returns every kind even at zero, so its list is never empty and the tip has to ask
  // for the project instead.
  return (
    <Card name={name} tip={!appStore.projectId && NO_PROJECT}>
      <Figures list={figuresOf(card)} paramsOf={() => ({ board })} />
    </Card>
  );
});

/**
 * At 25% each, four figures fit in a row: the project's seven wrap into four and three.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: "row", flexWrap: "wrap", paddingVertical: getPixel(8) },
  figure: { width: "25%", alignItems: "center", paddingVertical: getPixel(10) },
  pressed: { opacity: 0.6 },
  count: { fontSize: getPixel(22), fontWeight: "bold" },
  label: { marginTop: getPixel(4), fontSize: getPixel(13) },
});
