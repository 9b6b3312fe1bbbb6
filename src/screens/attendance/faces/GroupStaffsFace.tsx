import { useState } from "react";
import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Search } from "@/components/chrome";
import { EmptyView, RetryView } from "@/components/loading";
import { askFirst, singleRequest } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { RefreshControl } from "@/platform/RefreshControl";
import { FaceTile } from "./FaceTile";
import groupSettingStore, { type FaceStaff } from "./GroupSettingStore";
import { useFaces } from "./useFaces";

const send = singleRequest();

/** The enrolled faces of everybody in the company. */
export default function GroupStaffsFace({ navigation }: ScreenProps<"GroupStaffsFace">) {
  const [text, setText] = useState("");
  const { rows, state, failed, noFaceUrlNum, ...faces } = useFaces();
  const isLoading = state !== "idle" && state !== "end";

  const search = (keyword: string) => {
    setText(keyword);
    faces.search(keyword);
  };
  const remove = async (staffId: string) => {
    if (await send(() => groupSettingStore.companyStaffFaceUrlDelete(staffId))) faces.reload();
  };
  const press = ({ id, faceUrl }: FaceStaff) => {
    const staffId = id ?? "";
    if (faceUrl) {
      const question = "删除后，员工需要重新录入才能进行人脸识别，确定删除吗？";
      askFirst(question, () => remove(staffId), "确定");
      return;
    }
    const cb = () => {
      faces.reload();
      navigation.navigate("GroupStaffsFace");
    };
    navigation.navigate("EnterFace", { staffId, cb });
  };

  return (
    <View style={styles.page}>
      <Search
        placeholder="搜索员工"
        value={text}
        onChangeText={search}
        onClear={() => search("")}
      />
      <View style={styles.head}>
        <CustomText style={styles.company}>{appStore.company.name}</CustomText>
        <CustomText style={styles.hint}>
          未录入{noFaceUrlNum}人{"  "}（点击人脸照片可删除）
        </CustomText>
      </View>
      <FlatList
        numColumns={4}
        data={rows}
        keyExtractor={({ id }, index) => id ?? String(index)}
        renderItem={({ item }) => <FaceTile staff={item} onPress={press} />}
        contentContainerStyle={styles.grid}
        refreshControl={<RefreshControl refreshing={false} onRefresh={faces.reload} />}
        onEndReached={faces.more}
        onEndReachedThreshold={0.1}
        ListEmptyComponent={
          isLoading ? null : failed ? <RetryView onPress={faces.reload} /> : <EmptyView />
        }
        ListFooterComponent={
          <View style={styles.foot}>
            {isLoading && <ActivityIndicator size="small" />}
            {(isLoading || rows.length > 0) && (
              <CustomText
                style={styles.footText}
                onPress={failed && !isLoading ? faces.more : undefined}
              >
                {isLoading ? "加载中" : failed ? "加载失败，点击重试" : "~ 加载完成 ~"}
              </CustomText>
            )}
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  head: {
    gap: getPixel(6),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(10),
  },
  company: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  hint: { fontSize: getPixel(13), color: colors.textHint },
  grid: { flexGrow: 1, paddingHorizontal: getPixel(12) },
  foot: {
    height: getPixel(46),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(8),
  },
  footText: { fontSize: getPixel(13), color: colors.textHint },
});
