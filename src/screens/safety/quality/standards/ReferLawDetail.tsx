/*
 * Shows the text of one chapter of a standard. The parts that are loaded become a single piece of
 * markup through chapterMarkup, which RichText then draws.
 */
import { ScrollView, StyleSheet } from "react-native";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { RichText } from "@/components/richText/RichText";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { chapterMarkup } from "./chapterMarkup";
import qualityPointStore from "./QualityPointStore";

/** The text of a standard's chapter. */
export default function ReferLawDetail({ params }: ScreenProps<"ReferLawDetail">) {
  // A route without an id asks with an empty one. The id is the key of the load, too.
  const id = params.id ?? "";
  const { data: chapter, frame } = useLoad(
    () => qualityPointStore.getBaseStandardChapterContent(id),
    id,
  );
  // A chapter that is null and one without parts both end in an empty list, and so in the same
  // empty view.
  const parts = itemsOf(chapter?.allContents);
  return (
    <TimeLoadingForPage {...frame}>
      {parts.length > 0 ? (
        <ScrollView
          style={styles.page}
          contentContainerStyle={styles.text}
          showsVerticalScrollIndicator={false}
          bounces={false}
        >
          <RichText html={chapterMarkup(parts)} />
        </ScrollView>
      ) : (
        <EmptyView text="暂无内容" />
      )}
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  text: { paddingHorizontal: getPixel(20), paddingBottom: getPixel(30) },
});
