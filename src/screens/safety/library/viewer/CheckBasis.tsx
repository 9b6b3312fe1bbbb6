/*
 * Presents one check item under three tabs: the basis it rests on, the regulations behind its
 * check points, and example pictures. One load feeds all of them, so changing tabs sends no new
 * request from here. The three views are derived from that answer on each render and the tab
 * number picks one. From the regulations a link leads on to ViewReferenceRules with the ids needed
 * to find the text.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import { type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import libraryStore from "../DangerSourceLibraryStore";
import type { GetHiddenDangerCheckBasisGql } from "../libraryGql";
import { CaseGallery } from "./CaseGallery";
import { asRule } from "./problemOfPoint";
import { Sections } from "./Sections";

/**
 * Taken from the query's own result, so the type follows when the query's fields change.
 * NonNullable drops the null that the answer may hold.
 */
type CheckItem = NonNullable<
  ResultOf<typeof GetHiddenDangerCheckBasisGql>["getHiddenDangerCheckItem"]
>;

/** What a check item is judged by: its basis, the regulations, and pictures of what goes wrong. */
export default function CheckBasis({ params }: ScreenProps<"CheckBasis">) {
  const [tab, setTab] = useState(0);
  const { itemId } = params;
  const { data, frame } = useLoad(() => libraryStore.getHiddenDangerCheckBasis(itemId));
  const contents = itemsOf(data?.checkBasis?.allContents);
  const points = itemsOf(data?.checkPoints);
  // Gathers the pictures of all points into one list: points with 2, 0 and 1 pictures give three
  // in a row. The file type is added here because the gallery takes upload items and only the
  // address is copied from the answer.
  const pictures = points.flatMap(({ pics }) =>
    itemsOf(pics).map(({ uri }) => ({ uri, fileType: "Pic" })),
  );
  // The order must match the labels given to Tabs below, since the tab number is the index.
  // Emptiness is judged for the chosen tab alone, so an item without pictures can still show its
  // basis.
  const shown = [
    { isEmpty: contents.length === 0, view: <Sections contents={contents} /> },
    { isEmpty: points.length === 0, view: <Regulations itemId={itemId} points={points} /> },
    { isEmpty: pictures.length === 0, view: <CaseGallery pictures={pictures} /> },
  ][tab];
  // The scroll view is keyed by the tab, so each change of tab mounts a new one that starts at the
  // top and doesn't keep the last tab's scroll position.
  return (
    <View style={styles.page}>
      <Tabs tab={["检查依据", "参考法规", "案例图库"]} onPress={setTab} />
      <LocalLoading {...frame} empty={shown?.isEmpty}>
        <ScrollView key={tab} contentContainerStyle={styles.content}>
          {shown?.view}
        </ScrollView>
      </LocalLoading>
    </View>
  );
}

interface RegulationsProps {
  /**
   * Not shown; it goes along to ViewReferenceRules, which looks a regulation up by item, point and
   * regulation together.
   */
  itemId: string;
  points: readonly ItemOf<CheckItem["checkPoints"]>[];
}

/** Each check point as the rule that it asks after, and where that is written. */
function Regulations({ itemId, points }: RegulationsProps) {
  const navigation = useNavigation();
  // The number is the point's place in the list, from 1. A point named "是否挂设安全网" reads here as
  // "应挂设安全网". Without a standard the link is just the regulation's title, with no empty brackets
  // before it.
  return points.map((point, index) => (
    <View key={point.id} style={styles.point}>
      <CustomText style={styles.rule}>
        ({index + 1}){"  "}
        {asRule(point.name ?? "")}
      </CustomText>
      {itemsOf(point.referRegulations).map(({ id, title, standard }) => (
        <PressableText
          key={id}
          accessibilityRole="link"
          room={0}
          textStyle={styles.link}
          onPress={() =>
            navigation.navigate("ViewReferenceRules", {
              childId: id ?? "",
              checkId: point.id ?? "",
              itemId,
            })
          }
        >
          {standard && `《${standard.name}》（${standard.code}）`}
          {title}
        </PressableText>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: getPixel(30) },
  point: {
    marginHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  rule: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.title },
  link: {
    paddingTop: getPixel(10),
    fontSize: getPixel(14),
    lineHeight: getPixel(20),
    color: colors.accent,
  },
});
