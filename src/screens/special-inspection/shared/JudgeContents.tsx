/*
 * Lets the user give each content of one item a result, and hands the list back when "确定" is
 * pressed. A press on a result cell remembers the row and opens the one action sheet that the rows
 * share; the chosen option then goes to `judge`. "NotPass" leads straight on to the content page,
 * where the deduction is filled in, and what is entered there is merged into the same row. Until
 * "确定", the changes stay in the form state of this page.
 */
import { useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { CustomText, SmallPressable } from "@/components/basic";
import { ActionSheet, type ActionSheetRef, useHeaderAction } from "@/components/chrome";
import { PanelButtonCell } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { useForm } from "@/components/record/useForm";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { resultMap } from "./results";
import { type ItemContent, isJudged } from "./tree";
import { companyPages, type JudgeParams, projectPages, type TreePages } from "./treePages";

interface Props {
  navigation: Navigation;
  params: JudgeParams;
  pages: TreePages;
}

/** Judges the contents of one item; "确定" hands them back. */
function JudgeContents({ navigation, params, pages }: Props) {
  const [contents, setContents] = useForm(navigation, params.item);
  const sheet = useRef<ActionSheetRef>(null);
  // The sheet reports just which option was pressed, not for which row. The row's index is
  // therefore stored here before the sheet is shown.
  const [chosen, setChosen] = useState(0);
  // Hands the caller a new array with the judged contents, then closes the page. This is the one
  // place where `params.cb` is called.
  useHeaderAction(navigation, "确定", () => {
    params.cb([...contents]);
    navigation.goBack();
  });

  // Merges some fields into one content and leaves its others as they are. `with` returns a new
  // array, so the old state is not mutated, and it throws a RangeError for an index outside the
  // list. Starting from `now` keeps changes that were made since this render.
  const change = (at: number, fields: ItemContent) =>
    setContents((now) => now.with(at, { ...now[at], ...fields }));
  const openContent = (at: number, current: ItemContent) =>
    navigation.navigate(pages.content, {
      current,
      type: "edit",
      // The content page calls this on its own "确定". The index still points to the same content,
      // because this page never adds, removes or reorders rows.
      cb: (content) => change(at, content),
    });
  // Stores the result first, so it stays even if the user leaves the content page without
  // confirming.
  const judge = (at: number, resultType: string) => {
    change(at, { resultType });
    // `contents` is still the list of this render and does not have the new result yet, so the
    // result is added by hand. Without it, a content going from unjudged to "NotPass" would open
    // without its deduction field.
    if (resultType === "NotPass") openContent(at, { ...contents[at], resultType });
  };
  return (
    <View style={styles.page}>
      <FlatList
        data={contents}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <ContentRow
            content={item}
            onChoose={() => {
              setChosen(index);
              sheet.current?.show();
            }}
            onOpen={() => openContent(index, item)}
          />
        )}
      />
      <ActionSheet
        ref={sheet}
        options={resultMap.map(({ label }) => label)}
        onPress={(index) => {
          // The options are made from `resultMap` in the same order, so the index fits both. An
          // index with no entry there changes nothing.
          const result = resultMap[index];
          if (result) judge(chosen, result.value);
        }}
      />
    </View>
  );
}

/**
 * Both screens share the component above and differ in the pages it navigates to.
 */
type ProjectProps = ScreenProps<"ProjectSICheckInfoEdit">;
type CompanyProps = ScreenProps<"SIManageCheckInfoEdit">;
export const ProjectJudgeContents = (props: ProjectProps) => (
  <JudgeContents {...props} pages={projectPages} />
);
export const CompanyJudgeContents = (props: CompanyProps) => (
  <JudgeContents {...props} pages={companyPages} />
);

interface RowProps {
  content: ItemContent;
  onChoose: () => void;
  onOpen: () => void;
}

function ContentRow({ content, onChoose, onOpen }: RowProps) {
  // A content without a result is treated as "NotCheck", so that the cell has a value to look up
  // in `resultMap`. The way to the details appears once `isJudged` holds, and the deduction with
  // it just for "NotPass": 3 points read "-3分", missing points "-0分".
  const result = content.resultType || "NotCheck";
  return (
    <View style={styles.row}>
      <CustomText style={styles.text}>{content.content}</CustomText>
      <View style={styles.line}>
        <PanelButtonCell
          text={getListLabel(result, resultMap)}
          color={getListColor(result, resultMap)}
          height={28}
          width={72}
          onPress={onChoose}
        />
        {isJudged(content) && (
          <SmallPressable accessibilityLabel="检查详情" style={styles.more} onPress={onOpen}>
            {result === "NotPass" && (
              <CustomText selectable={false} style={styles.points}>
                -{content.points || 0}分
              </CustomText>
            )}
            <RowArrow />
          </SmallPressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: {
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  text: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.title },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  more: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  points: { fontSize: getPixel(14), color: "#F94A56" },
});
