/*
 * Shows the courses of one source or catalogue as cards, two to a row, under a title that opens
 * the catalogue panel. A node picked there goes into both a ref and the state: the ref steers the
 * loading, the state draws the title. Pages arrive as single courses and are regrouped into pairs,
 * so the counts given to the list are converted to rows as well. A card opens the description and
 * marks itself once the course is joined there.
 */
import { useRef, useState } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import { type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { TopBar } from "../TopBar";
import { CourseCatalogTree } from "./CourseCatalogTree";
import { CourseCover } from "./CourseCover";
import courseStore from "./CourseStore";
import { type CatalogNode, companySource } from "./catalog";
import type { LibraryCourse } from "./courseGql";

function CourseCard({ course }: { course: LibraryCourse }) {
  const navigation = useNavigation();
  const { name, coverUrl, isRecommend, catalog } = course;
  // Set by the description page through onJoin, so that the mark appears at once although the
  // loaded course still lacks its selfCourseTaskId.
  const [hasJoined, setJoined] = useState(false);
  // Either source suffices: a joining during this visit, or one the server already knew of when
  // the page was loaded.
  const isOwn = hasJoined || Boolean(course.selfCourseTaskId);
  const open = () =>
    navigation.navigate("CourseDesc", { id: course.id ?? "", onJoin: () => setJoined(true) });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${name}${isOwn ? "，已加入学习" : ""}`}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={open}
    >
      <CourseCover uri={coverUrl} style={styles.cover} />
      {isOwn && (
        <Image
          source={require("@/assets/brl/images/college/recommend.png")}
          style={styles.corner}
        />
      )}
      <CustomText numberOfLines={2} selectable={false} style={styles.name}>
        {name}
      </CustomText>
      <CustomText numberOfLines={1} selectable={false} style={styles.source}>
        {isRecommend ? "推荐资源" : "企业资源"}·{catalog?.name}
      </CustomText>
    </Pressable>
  );
}

/** Two courses side by side make one row. */
const pairsOf = <T,>(items: readonly T[]) =>
  Array.from({ length: Math.ceil(items.length / 2) }, (_, at) => items.slice(2 * at, 2 * at + 2));

/** What there is to learn, of one source or catalogue. */
export function CourseLibraryTab() {
  const [isOpen, setOpen] = useState(false);
  const [node, setNode] = useState(companySource);
  // Mirrors node for loadPage. A refresh begins before the next render, when a loader from the
  // current render would still see the old node in the state.
  const chosen = useRef(node);
  const list = useRef<RefreshListRef>(null);
  // The panel is placed absolutely within the page, so it needs the measured height of the bar to
  // begin right below it.
  const [top, setTop] = useState(0);

  const selectTarget = (next: CatalogNode) => {
    // Must come before the refresh, which loads whatever the ref holds.
    chosen.current = next;
    setNode(next);
    list.current?.onHeaderRefresh();
  };
  const loadPage = async (page: number) => {
    const answer = await courseStore.getCollegeCourses(page, chosen.current);
    // The list works in rows, so courses are halved and rounded up. With 25 courses in pages of
    // 10, total becomes 13 and size 5, which fits the rows of the three pages: 5, 5 and 3. This
    // relies on an even page size; an odd one would leave a half-filled row at the end of each
    // full page. A missing count is taken as 0.
    const half = (count?: number | null) => Math.ceil((count ?? 0) / 2);
    return {
      list: pairsOf(answer.list),
      total: half(answer.total),
      size: half(answer.size),
    };
  };
  // The last row may hold a single course. An empty view then takes the other half, as the card
  // would otherwise stretch over the full width.
  return (
    <View style={styles.page}>
      <View onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.height)}>
        <TopBar>
          <SmallPressable
            aria-expanded={isOpen}
            style={styles.title}
            onPress={() => setOpen(!isOpen)}
          >
            <CustomText numberOfLines={1} selectable={false} style={styles.titleText}>
              {node.name}
            </CustomText>
            <FontIcon name="s_kaoqin_arrow_xia" size={getPixel(14)} color={colors.title} />
          </SmallPressable>
        </TopBar>
      </View>
      <RefreshListViewWrap
        ref={list}
        loadDataList={loadPage}
        renderItem={({ item: pair }) => (
          <View style={styles.row}>
            {pair.map((course) => (
              <CourseCard key={course.id} course={course} />
            ))}
            {pair.length === 1 && <View style={styles.gap} />}
          </View>
        )}
      />
      {isOpen && (
        <CourseCatalogTree top={top} onSelect={selectTarget} close={() => setOpen(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  title: { maxWidth: "100%", flexDirection: "row", alignItems: "center", gap: getPixel(4) },
  titleText: { flexShrink: 1, fontSize: getPixel(17), fontWeight: "600", color: "#000" },
  row: {
    flexDirection: "row",
    gap: getPixel(12),
    paddingTop: getPixel(12),
    paddingHorizontal: getPixel(16),
  },
  gap: { flex: 1 },
  card: {
    flex: 1,
    minWidth: 0,
    overflow: "hidden",
    paddingBottom: getPixel(10),
    borderRadius: getPixel(6),
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.7 },
  cover: { width: "100%", height: getPixel(96) },
  corner: { position: "absolute", left: 0, top: 0, width: getPixel(36), height: getPixel(36) },
  name: {
    minHeight: getPixel(42),
    marginTop: getPixel(8),
    paddingHorizontal: getPixel(10),
    fontSize: getPixel(15),
    lineHeight: getPixel(21),
    color: colors.title,
  },
  source: {
    marginTop: getPixel(4),
    paddingHorizontal: getPixel(10),
    fontSize: getPixel(12),
    color: colors.textSecond,
  },
});
