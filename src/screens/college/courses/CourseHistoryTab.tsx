/*
 * Lists the courses put aside, with a search, and lets each be opened, returned to the study list
 * or deleted. One action sheet serves all rows: a row's button notes its entry in a ref and then
 * shows the sheet, and the action chosen there reads the ref.
 */
import { useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { ActionSheet, type ActionSheetRef } from "@/components/chrome";
import { askToDelete } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { SearchedList } from "../SearchedList";
import { TopBar, TopTitle } from "../TopBar";
import courseStore from "./CourseStore";
import type { SelfCourse } from "./courseGql";
import { useOwnCourse } from "./useOwnCourse";

/** The courses that the user has put aside. */
export function CourseHistoryTab() {
  const write = useWrite({ isShown: true });
  const openCourse = useOwnCourse();
  const sheet = useRef<ActionSheetRef>(null);
  // Holds the id of the user's own entry. A ref is enough since nothing drawn depends on it, and
  // the actions see the latest value without a new render.
  const chosen = useRef("");

  // The order must match the sheet's options: 0 returns the course to the study list, 1 deletes
  // it. 取消 is 2 and has no action, so the lookup gives undefined and nothing is called. Deleting
  // goes through askToDelete first, and the write runs only from its callback.
  const actions = [
    () => void write(() => courseStore.collegeSelfCourseMove(chosen.current, false)),
    () => askToDelete(() => void write(() => courseStore.collegeSelfCourseDelete(chosen.current))),
  ];
  // Two ids are at work: the course's own id opens it, while the id of the entry is what moving
  // and deleting need.
  const row = ({ id, course }: SelfCourse) => (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        style={styles.course}
        onPress={() => openCourse(course?.id)}
      >
        <CustomText numberOfLines={1} selectable={false} style={styles.name}>
          {course?.name}
        </CustomText>
      </Pressable>
      <IconButton
        name="more"
        label={`更多${course?.name}`}
        room={{ top: getPixel(14), right: getPixel(16), bottom: getPixel(14) }}
        size={getPixel(18)}
        color={colors.textHint}
        onPress={() => {
          // Has to be set before the sheet is shown, or an action could hit the entry chosen
          // earlier.
          chosen.current = id ?? "";
          sheet.current?.show();
        }}
      />
    </View>
  );
  return (
    <View style={styles.page}>
      <TopBar>
        <TopTitle text="历史记录" />
      </TopBar>
      <SearchedList
        loadPage={(page, keyword) => courseStore.getCollegeSelfCourses(page, true, keyword)}
        emptyText="暂无历史记录"
        renderItem={({ item }) => row(item)}
      />
      <ActionSheet
        ref={sheet}
        options={["加入学习列表", "删除", "取消"]}
        cancelIndex={2}
        onPress={(index) => actions[index]?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: {
    height: getPixel(55),
    flexDirection: "row",
    alignItems: "center",
    paddingRight: getPixel(16),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  course: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    justifyContent: "center",
    paddingLeft: getPixel(16),
  },
  name: { fontSize: getPixel(16), color: colors.title },
});
