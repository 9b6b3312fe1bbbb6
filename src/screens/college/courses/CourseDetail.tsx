/*
 * Plays the lessons of one course and lets the user switch between them from the title. With a
 * taskId, each lesson opened is reported as studied and the corner leads to the description;
 * without one, the corner holds a menu that can also move the course between the user's two lists.
 * The load brings the lessons together with the state that decides the menu, and the index picks
 * the lesson to show. Callers learn of reports and moves through cb.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton, SmallPressable } from "@/components/basic";
import { ActionSheet, type ActionSheetRef, HeaderRightMore } from "@/components/chrome";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { TopBar } from "../TopBar";
import courseStore from "./CourseStore";
import { LessonView } from "./LessonView";

/** Plays a course lesson by lesson: for oneself, or for a task that counts what was opened. */
export default function CourseDetail({ navigation, params }: ScreenProps<"CourseDetail">) {
  const write = useWrite();
  const { id, taskId, cb } = params;
  // Counts from 0. If it lies beyond the loaded lessons, lesson is undefined and LessonView shows
  // its empty text.
  const [index, setIndex] = useState(params.index ?? 0);
  const sheet = useRef<ActionSheetRef>(null);

  // Does nothing outside a task or for a lesson without a file name, because the file name is what
  // identifies the lesson in the report.
  const saveStudied = async (courseWare?: string | null) => {
    if (!taskId || !courseWare) return;
    await courseStore.saveStudied(taskId, id, courseWare).catch(dealSysError);
    // After a failure, too: it may have got through.
    cb?.();
  };
  // The own entry's id comes with the course, so the second question has to wait for the first.
  const { data, frame } = useLoad(async () => {
    const course = await courseStore.getCourse(id);
    const lessons = itemsOf(course?.courseWares);
    const own = course?.selfCourseTaskId;
    // Has three outcomes: true for put aside, false for being studied, and undefined if there is
    // no own entry or a task is being done. Undefined offers neither move in the menu.
    const isPutAside = own && !taskId ? await courseStore.isPutAside(own) : undefined;
    // The first lesson is shown without a choice by the user, so it is reported here. The report
    // isn't awaited, which lets the lesson appear without waiting for it.
    void saveStudied(lessons[index]?.fileName);
    return { lessons, own, isPutAside };
  });
  const lessons = data?.lessons ?? [];
  const lesson = lessons[index];

  const describe = () => navigation.push("CourseDesc", { id, from: "detail" });
  // Takes the id of the user's own entry, not that of the course, and calls cb only if the write
  // went through.
  const move = async (isHistory: boolean) => {
    const { own } = data ?? {};
    if (own && (await write(() => courseStore.collegeSelfCourseMove(own, isHistory)))) cb?.();
  };
  // Keeping label and action in one pair makes the two arrays given to the menu line up. For a
  // course put aside, position 1 is 加入学习列表 in the one and move(false) in the other.
  const actions: [label: string, run: () => void][] = [["课程说明", describe]];
  if (data?.isPutAside === true) actions.push(["加入学习列表", () => void move(false)]);
  if (data?.isPutAside === false) actions.push(["移出课程", () => void move(true)]);

  const right = taskId ? (
    <IconButton
      name="weidaxiangqing"
      label="课程说明"
      size={getPixel(20)}
      color={colors.accent}
      onPress={describe}
    />
  ) : (
    <HeaderRightMore
      actionOptions={actions.map(([label]) => label)}
      actionEvents={actions.map(([, run]) => run)}
    />
  );
  const choose = (next: number) => {
    // The sheet's last option is 取消, at the position after the last lesson. With 3 lessons the
    // options run from 0 to 3, and 3 ends here.
    if (next >= lessons.length) return;
    setIndex(next);
    void saveStudied(lessons[next]?.fileName);
  };
  return (
    <View style={styles.page}>
      <TopBar right={data && right}>
        {lesson && (
          <SmallPressable
            accessibilityLabel={`${lesson.fileName}，选择课件`}
            style={styles.title}
            onPress={() => sheet.current?.show()}
          >
            <CustomText numberOfLines={1} selectable={false} style={styles.titleText}>
              {lesson.fileName}
            </CustomText>
            <FontIcon name="s_kaoqin_arrow_xia" size={getPixel(14)} color={colors.title} />
          </SmallPressable>
        )}
      </TopBar>
      <TimeLoadingForPage {...frame}>
        <LessonView lesson={lesson} />
      </TimeLoadingForPage>
      <ActionSheet
        ref={sheet}
        options={[
          ...lessons.map(({ fileName, uri }, at) => (
            <View key={uri} style={styles.option}>
              {at === index && (
                <FontIcon name="arrow-right-filling" size={getPixel(12)} color={colors.green} />
              )}
              <CustomText
                numberOfLines={1}
                selectable={false}
                style={[styles.optionText, at === index && styles.shown]}
              >
                {fileName}
              </CustomText>
            </View>
          )),
          "取消",
        ]}
        cancelIndex={lessons.length}
        onPress={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  title: { maxWidth: "100%", flexDirection: "row", alignItems: "center", gap: getPixel(4) },
  titleText: { flexShrink: 1, fontSize: getPixel(17), fontWeight: "600", color: "#000" },
  option: {
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    paddingHorizontal: getPixel(20),
  },
  optionText: { flexShrink: 1, fontSize: getPixel(17), color: colors.text },
  shown: { color: colors.green },
});
