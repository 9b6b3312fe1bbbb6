/*
 * Shows one common defect: its text on top, and below it either the measures or the sample
 * pictures, as the tabs say. The defect is loaded by the id from the route, and an answer of null
 * is told to the user as a deleted defect. Both contents are built at each render but only the
 * chosen one is mounted, so its scroll position is lost on a change of tab.
 */
import { useState } from "react";
import { FlatList, Image, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { openPreview } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import defectStore from "./CommonQualityProblemStore";

/** What is done against a common defect, and what it looks like. */
export default function CommonProblemDetail({
  navigation,
  params: { id },
}: ScreenProps<"CommonProblemDetail">) {
  // The position in the tab labels below: 0 is the measures. Whoever reorders the labels must
  // change the test beside them too.
  const [tab, setTab] = useState(0);
  const { data: defect, frame } = useLoad(() => defectStore.getProjectCommonQualityProblem(id), id);
  const files = itemsOf(defect?.files);
  // An empty description counts as none, just like null, and brings the empty view.
  const measures = defect?.dealDesc ? (
    <ScrollView contentContainerStyle={styles.text}>
      <CustomText style={styles.measures}>{defect.dealDesc}</CustomText>
    </ScrollView>
  ) : (
    <EmptyView text="暂无措施描述" />
  );
  // The list scrolls by itself, so it isn't put in a ScrollView as the measures are. Its keys are
  // positions, as the query selects no id for a file. The tiles show the scaled picture, while a
  // tap hands all the files and the one tapped to the preview.
  const pictures =
    files.length > 0 ? (
      <FlatList
        data={files}
        numColumns={2}
        keyExtractor={(_, at) => String(at)}
        contentContainerStyle={styles.pictures}
        columnWrapperStyle={styles.line}
        renderItem={({ item, index }) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={item.fileName || `案例图片${index + 1}`}
            style={styles.picture}
            onPress={() => openPreview(navigation, files, item)}
          >
            <Image
              source={{ uri: item.processedUri ?? undefined }}
              resizeMode="cover"
              style={styles.image}
            />
          </Pressable>
        )}
      />
    ) : (
      <EmptyView text="暂无案例图片" />
    );
  return (
    <View style={styles.page}>
      <TimeLoadingForPage {...frame}>
        <CustomText style={styles.info}>{defect ? defect.info : "该质量通病已删除"}</CustomText>
        <Tabs tab={["防护措施", "案例图片"]} onPress={setTab} />
        {tab === 0 ? measures : pictures}
      </TimeLoadingForPage>
    </View>
  );
}

/**
 * Shared by the rows and the two columns, so that the grid is spaced evenly both ways.
 */
const GAP = getPixel(15);

/**
 * Two pictures of 47% leave 6% of the line for the gap, and they shrink where the gap needs more.
 * The 103 of the image height recurs in the resize argument of the defect query, so the two belong
 * together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  info: {
    paddingHorizontal: getPixel(20),
    paddingTop: getPixel(16),
    paddingBottom: getPixel(6),
    fontSize: getPixel(16),
    lineHeight: getPixel(24),
    fontWeight: "600",
    color: colors.title,
  },
  text: { paddingHorizontal: getPixel(20), paddingVertical: getPixel(16) },
  measures: { fontSize: getPixel(15), lineHeight: getPixel(25), color: colors.text },
  pictures: { padding: getPixel(20), gap: GAP },
  line: { gap: GAP },
  // An odd one at the end stays as wide as the others.
  picture: { flexBasis: "47%", flexGrow: 0, flexShrink: 1 },
  image: { width: "100%", height: getPixel(103), borderRadius: getPixel(4) },
});
