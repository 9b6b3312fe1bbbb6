import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { RefreshListViewWrap } from "@/components/list";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { TopBar, TopTitle } from "../TopBar";
import { CourseCover } from "./CourseCover";
import courseStore from "./CourseStore";
import { useOwnCourse } from "./useOwnCourse";

/** What the user is studying. */
export function StudyingCourseTab() {
  const openCourse = useOwnCourse();
  const loadPage = async (page = 0) => {
    try {
      return await courseStore.getCollegeSelfCourses(page, false);
    } catch (failure) {
      dealSysError(failure);
    }
  };
  return (
    <View style={styles.page}>
      <TopBar>
        <TopTitle text="课程学习" />
      </TopBar>
      <RefreshListViewWrap
        loadDataList={loadPage}
        emptyText="正在学习列表为空"
        renderItem={({ item: { course } }) => (
          <Pressable
            accessibilityRole="button"
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => openCourse(course?.id)}
          >
            <CourseCover uri={course?.coverUrl} style={styles.cover} />
            <CustomText numberOfLines={1} selectable={false} style={styles.name}>
              {course?.name}
            </CustomText>
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(12),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  cover: { width: getPixel(80), height: getPixel(48), borderRadius: getPixel(4) },
  name: { flex: 1, fontSize: getPixel(16), color: colors.title },
});
