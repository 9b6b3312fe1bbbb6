/*
 * Shows one study task as a scrolling page of courses, each with its lessons and the progress made
 * in them. Courses and results come in the same answer, loaded by the id in the route, and
 * progressOf joins the two while the rows are drawn. A tap on a lesson opens its course at that
 * lesson, along with the task's id and a callback that brings this page up to date.
 */
import { Fragment } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelCaption, PanelDivider } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { LessonRow } from "../courses/LessonRow";
import studyTaskStore, { type StudyTaskDetail } from "./StudyTaskStore";

/** Lessons are known by their file names, across all courses of a task. */
const progressOf = (task: StudyTaskDetail | null | undefined, fileName: string | null) =>
  itemsOf(task?.result?.results)
    .flatMap(({ wareResults }) => itemsOf(wareResults))
    .find(({ courseWare }) => courseWare === fileName)?.progress ?? 0;

/** The courses of one study task, with how far each lesson has been studied. */
export default function StudyDetail({ navigation, params: { id } }: ScreenProps<"StudyDetail">) {
  // The courses don't carry any progress themselves: for a lesson, progressOf goes through the
  // results of all courses and takes the first entry with the same file name. A lesson without
  // such an entry shows 0.
  const { data, reload, frame } = useLoad(() => studyTaskStore.getCollegeRequiredStudyTask(id));
  // Travels to CourseDetail in the route, so that a lesson counted there shows up here and,
  // through the event, wherever refreshList is listened for.
  const cb = () => {
    reload();
    emit("refreshList");
  };
  // The index handed on is the lesson's place within its own course, counted from 0 again for each
  // one: the second lesson of the third course is passed as 1.
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        {itemsOf(data?.task?.courses).map((course) => (
          <Fragment key={course.id}>
            <PanelDivider />
            <View style={styles.head}>
              <CustomText style={styles.name}>{course.name}</CustomText>
              {course.remark ? (
                <CustomText style={styles.remark}>{course.remark}</CustomText>
              ) : null}
            </View>
            <PanelCaption title="课件列表" />
            {itemsOf(course.courseWares).map((lesson, index) => (
              <LessonRow
                key={lesson.uri}
                lesson={lesson}
                progress={progressOf(data, lesson.fileName)}
                onPress={() =>
                  navigation.navigate("CourseDetail", {
                    id: course.id ?? "",
                    type: "study",
                    taskId: id,
                    index,
                    cb,
                  })
                }
              />
            ))}
          </Fragment>
        ))}
      </ScrollView>
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  head: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  remark: {
    marginTop: getPixel(6),
    fontSize: getPixel(14),
    lineHeight: getPixel(22),
    color: colors.textSecond,
  },
});
