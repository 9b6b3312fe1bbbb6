/*
 * Shows one check point for reading: its name, its method if it has one, and the laws it refers
 * to. The point is loaded by the id from the route, and a null answer leads to the deleted view
 * instead of the page. Laws with a name open the chapter's text on a further screen, while the
 * others show their own words in place.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { DeletedView } from "@/components/record/DeletedView";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { lawTitle } from "../lawTitle";
import qualityPointStore from "./QualityPointStore";

/** A check point with its method and the laws that it rests on. */
export default function CheckCriteria({ navigation, params }: ScreenProps<"CheckCriteria">) {
  const id = params.id ?? "";
  // The id is handed over a second time as the key of the load, so that the data belongs to the id
  // now in the route.
  const { data: point, frame } = useLoad(
    () => qualityPointStore.getProjectQualityInspection(id),
    id,
  );
  // Point is still undefined while the load runs, hence the optional access before the early
  // states are told apart in the markup below.
  const laws = itemsOf(point?.referLaws);
  // The name decides how a law is drawn. One named 第1章 becomes a link that passes on its
  // referLawId, while one with an empty name and the content 设计文件 is printed as plain text. The
  // list is only read here and never reordered by the user, so the position can serve as key.
  return (
    <TimeLoadingForPage {...frame}>
      {point ? (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.block}>
            <CustomText style={styles.name}>{point.name}</CustomText>
            {point.checkMethod ? (
              <>
                <CustomText style={styles.label}>检查方法</CustomText>
                <CustomText style={styles.text}>{point.checkMethod}</CustomText>
              </>
            ) : null}
          </View>
          {laws.length > 0 ? (
            <View style={styles.block}>
              <CustomText style={[styles.label, styles.first]}>参考法规</CustomText>
              {laws.map((law, at) =>
                law.name ? (
                  <PressableText
                    // biome-ignore lint/suspicious/noArrayIndexKey: a chapter may be named twice
                    key={at}
                    accessibilityRole="link"
                    room={0}
                    textStyle={[styles.text, styles.link]}
                    onPress={() => navigation.push("ReferLawDetail", { id: law.referLawId })}
                  >
                    {lawTitle(law)}
                  </PressableText>
                ) : (
                  // biome-ignore lint/suspicious/noArrayIndexKey: as above
                  <CustomText key={at} style={styles.text}>
                    {law.content}
                  </CustomText>
                ),
              )}
            </View>
          ) : (
            <EmptyView text="暂无参考法规" />
          )}
        </ScrollView>
      ) : (
        <DeletedView text="该检查点已删除" />
      )}
    </TimeLoadingForPage>
  );
}

/**
 * In a style array the later entry wins, so first takes away the label's top margin where the
 * label opens its block.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: getPixel(10) },
  block: { padding: getPixel(20), backgroundColor: colors.white },
  name: {
    fontSize: getPixel(17),
    lineHeight: getPixel(26),
    fontWeight: "600",
    color: colors.title,
  },
  label: { marginTop: getPixel(18), fontSize: getPixel(13), color: colors.textSecond },
  first: { marginTop: 0 },
  text: {
    marginTop: getPixel(8),
    fontSize: getPixel(15),
    lineHeight: getPixel(23),
    color: colors.text,
  },
  link: { color: colors.accent },
});
