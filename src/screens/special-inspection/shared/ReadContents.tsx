/*
 * Lists the contents of one item with the result of each, without any way to change them. The list
 * comes straight from the navigation parameters, so there is no state here. A press opens the
 * content page with the type "detail" and no callback, so that page shows its reading view.
 */
import { FlatList, Pressable, StyleSheet } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { readResultMap } from "./results";
import type { ItemContent } from "./tree";
import { type ContentsParams, companyPages, projectPages, type TreePages } from "./treePages";

/**
 * `pages` decides which content page a row leads to, so the same list serves both the project and
 * the company screens.
 */
interface Props {
  navigation: Navigation;
  params: ContentsParams;
  pages: TreePages;
}

/** The contents of one item, and what was found; only to be read. */
const ReadContents = ({ navigation, params, pages }: Props) => (
  <FlatList
    style={styles.page}
    data={params.item}
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item }) => (
      <ContentRow
        content={item}
        onPress={() => navigation.navigate(pages.content, { current: item, type: "detail" })}
      />
    )}
  />
);

/**
 * These two screens just bind the list to their own set of pages; the navigation and the
 * parameters are passed through as they come.
 */
type ProjectProps = ScreenProps<"ProjectSICheckInfoDetail">;
type CompanyProps = ScreenProps<"SIManageCheckInfoDetail">;
export const ProjectReadContents = (props: ProjectProps) => (
  <ReadContents {...props} pages={projectPages} />
);
export const CompanyReadContents = (props: CompanyProps) => (
  <ReadContents {...props} pages={companyPages} />
);

/**
 * One content with its result. Label and colour are both looked up in `readResultMap` by the same
 * result, so they belong together.
 */
function ContentRow({ content, onPress }: { content: ItemContent; onPress: () => void }) {
  const { resultType, points } = content;
  // A deduction is shown for "NotPass" alone: 3 points add " （-3分）", and missing points add "
  // （-0分）". Points that a content with another result may carry are not shown.
  const deduction = resultType === "NotPass" ? ` （-${points || 0}分）` : "";
  // A result without a label becomes an empty text; without the fallback the row would read
  // "undefined".
  const result = `${getListLabel(resultType, readResultMap) ?? ""}${deduction}`;
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
      <CustomText selectable={false} style={styles.text}>
        {content.content}
      </CustomText>
      <StateText color={getListColor(resultType, readResultMap)}>{result}</StateText>
      <RowArrow />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  text: { flex: 1, fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.title },
});
