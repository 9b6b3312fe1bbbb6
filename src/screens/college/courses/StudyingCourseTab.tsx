/*
 * Lists the courses being studied, page by page, and opens one when pressed. It draws on the same
 * query as the history tab, told apart by the isHistory flag, so a course moved there no longer
 * belongs here.
 */
import { StyleSheet, View } from "react-native";
import { PictureRow, RefreshListViewWrap } from "@/components/list";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { TopBar, TopTitle } from "../TopBar";
import { CourseCover } from "./CourseCover";
import courseStore from "./CourseStore";
import { useOwnCourse } from "./useOwnCourse";

/** What the user is studying. */
export function StudyingCourseTab() {
  // Takes the id of the course, not that of the list entry around it; the entry may come without a
  // course, hence the optional access.
  const openCourse = useOwnCourse();
  return (
    <View style={styles.page}>
      <TopBar>
        <TopTitle text="课程学习" />
      </TopBar>
      <RefreshListViewWrap
        loadDataList={(page) => courseStore.getCollegeSelfCourses(page, false)}
        emptyText="正在学习列表为空"
        renderItem={({ item: { course } }) => (
          <PictureRow
            picture={<CourseCover uri={course?.coverUrl} style={styles.cover} />}
            title={course?.name}
            onPress={() => openCourse(course?.id)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  cover: { width: getPixel(80), height: getPixel(48), borderRadius: getPixel(4) },
});
