/*
 * Shows a course's picture, text and lessons, with one button that joins the course if need be and
 * then opens the player. Whether the user has joined is read from the loaded course, so every
 * change is followed by a reload. The library passes onJoin to hear of a new joining, and the
 * player gets a callback that leads back here.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelButton, PanelCaption, PanelDivider } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CourseCover } from "./CourseCover";
import courseStore from "./CourseStore";
import { LessonRow } from "./LessonRow";

/** What a course is about, and the way into it. */
export default function CourseDesc({ navigation, params }: ScreenProps<"CourseDesc">) {
  const { id, from, onJoin } = params;
  const { data: course, reload, frame } = useLoad(() => courseStore.getCourse(id));
  // The id of the user's own entry for this course doubles as the sign of having joined.
  const isJoined = Boolean(course?.selfCourseTaskId);

  // Looks for an entry that is already there by asking for the course again, since the one on the
  // screen may be older. The answer is a list of one id, or an empty list if the course hasn't
  // been joined.
  const store = useSendOnce<string>(async () => {
    const own = (await courseStore.getCourse(id))?.selfCourseTaskId;
    return own ? [{ id: own }] : [];
  });

  // Joining and opening happen in one press: after a successful joining the code runs on to the
  // player. If the store step yields nothing, it stops before onJoin, and the player stays closed.
  const toStudy = async () => {
    if (!isJoined) {
      if (!(await store(id, () => courseStore.collegeSelfCourseCreate([id])))) return;
      onJoin?.();
      reload();
    }
    // The player is opened without a taskId here, so it calls this only after the course was moved
    // between the lists.
    const cb = () => {
      reload();
      navigation.navigate("CourseDesc", params);
    };
    navigation.navigate("CourseDetail", { id, cb });
  };
  return (
    <TimeLoadingForPage {...frame}>
      <View style={styles.page}>
        <ScrollView style={styles.page}>
          <View style={styles.head}>
            <CourseCover uri={course?.coverUrl} style={styles.cover} />
            <CustomText style={styles.name}>{course?.name}</CustomText>
            <CustomText style={styles.remark}>{course?.remark}</CustomText>
          </View>
          <PanelDivider />
          <PanelCaption title="课件列表" />
          {itemsOf(course?.courseWares).map((lesson) => (
            <LessonRow key={lesson.uri} lesson={lesson} />
          ))}
        </ScrollView>
        {from !== "detail" && (
          <PanelButton btnText={isJoined ? "开始学习" : "加入学习"} onSubmit={toStudy} />
        )}
      </View>
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  head: { paddingHorizontal: getPixel(12.5), paddingVertical: getPixel(12) },
  cover: { width: getPixel(350), height: getPixel(159), borderRadius: getPixel(6) },
  name: {
    marginTop: getPixel(14),
    marginHorizontal: getPixel(7.5),
    fontSize: getPixel(18),
    fontWeight: "bold",
    color: colors.title,
  },
  remark: {
    marginTop: getPixel(8),
    marginHorizontal: getPixel(7.5),
    fontSize: getPixel(15),
    lineHeight: getPixel(24),
    color: colors.textSecond,
  },
});
