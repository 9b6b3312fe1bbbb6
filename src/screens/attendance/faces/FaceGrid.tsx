/*
 * Shows the staff found for one keyword as a grid of four columns that loads further pages as it
 * is scrolled. Rows and paging state come from useFaces, and each FaceTile hands its staff member
 * back to press. There the face's address decides: with one, the user is asked and the face is
 * deleted, without one, the EnterFace screen opens for that person. A first page that fails is
 * retried by a refresh in place of the list, a later one by asking for more from the footer.
 */
import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { useFill } from "@/components/list/useFill";
import { EmptyView, RetryView } from "@/components/loading";
import { askFirst } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { RefreshControl } from "@/platform/RefreshControl";
import { FaceTile } from "./FaceTile";
import groupSettingStore, { type FaceStaff } from "./GroupSettingStore";
import { useFaces } from "./useFaces";

/** The staff that one search finds; a press enrols a face or deletes it. */
export function FaceGrid({ keyword }: { keyword: string }) {
  // Only the delete goes through this; enrolling is left to the EnterFace screen.
  const write = useWrite({ isShown: true });
  const navigation = useNavigation();
  const { rows, isLoading, isComplete, failed, more, refresh } = useFaces(keyword);

  const remove = (staffId: string) =>
    write(() => groupSettingStore.companyStaffFaceUrlDelete(staffId));
  const press = ({ id, faceUrl }: FaceStaff) => {
    const staffId = id ?? "";
    if (faceUrl) {
      const question = "删除后，员工需要重新录入才能进行人脸识别，确定删除吗？";
      askFirst(question, () => remove(staffId), "确定");
      return;
    }
    // EnterFace runs this once the face is stored. It also passes the face's address, which isn't
    // needed here because the event and the way back carry no data.
    const cb = () => {
      emit("refreshList");
      navigation.navigate("GroupStaffsFace");
    };
    navigation.navigate("EnterFace", { staffId, cb });
  };

  // Spread first into the list, so a prop written out below it wins where both set the same one.
  const fill = useFill(more);
  return (
    <FlatList
      {...fill}
      numColumns={4}
      data={rows}
      keyExtractor={({ id }, index) => id ?? String(index)}
      renderItem={({ item }) => <FaceTile staff={item} onPress={press} />}
      contentContainerStyle={[styles.grid, rows.length === 0 && styles.whole]}
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
      onEndReached={more}
      onEndReachedThreshold={0.1}
      ListEmptyComponent={
        isLoading ? null : failed ? <RetryView onPress={refresh} /> : <EmptyView />
      }
      ListFooterComponent={
        rows.length > 0 || isLoading ? (
          <GridEnd isLoading={isLoading} isComplete={isComplete} failed={failed} retry={more} />
        ) : null
      }
    />
  );
}

interface EndProps {
  isLoading: boolean;
  isComplete: boolean;
  failed: boolean;
  retry: () => void;
}

/**
 * The order of the cases matters: loading hides a failure, and a failure hides the end mark. When
 * none of them holds, the row stays blank but keeps its height, so the rows above don't shift.
 */
const GridEnd = ({ isLoading, isComplete, failed, retry }: EndProps) => (
  <View style={styles.end}>
    {isLoading ? (
      <>
        <ActivityIndicator size="small" />
        <CustomText style={styles.endText}>加载中</CustomText>
      </>
    ) : failed ? (
      <PressableText room={0} textStyle={styles.retry} onPress={retry}>
        加载失败，点击重试
      </PressableText>
    ) : (
      isComplete && <CustomText style={styles.endText}>~ 加载完成 ~</CustomText>
    )}
  </View>
);

const styles = StyleSheet.create({
  grid: { paddingHorizontal: getPixel(12) },
  // Only without rows: the list asks for the next page when its length changes.
  whole: { flexGrow: 1 },
  end: {
    height: getPixel(46),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(8),
  },
  endText: { fontSize: getPixel(13), color: colors.textSecond },
  retry: { padding: getPixel(10), fontSize: getPixel(13), color: colors.accent },
});
