/*
 * Puts a search field and the company's name, with the number of staff who have no face yet, above
 * the grid of faces. The keyword is the one piece of state here: it goes from the search field to
 * FaceGrid, while the number stays that of the whole company.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Search } from "@/components/chrome";
import { useFreshLoad } from "@/components/loading";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { FaceGrid } from "./FaceGrid";
import groupSettingStore from "./GroupSettingStore";

/** The enrolled faces of everybody in the company. */
export default function GroupStaffsFace() {
  // Also the grid's key: another keyword mounts a new FaceGrid, so no rows or pages of the former
  // search are carried over.
  const [keyword, setKeyword] = useState("");
  // Reads 0 until the answer is there.
  const { data: noFaceUrlNum = 0 } = useFreshLoad(() =>
    groupSettingStore.getCompanyNotEnterFaceUrlNum(),
  );
  return (
    <View style={styles.page}>
      <Search placeholder="搜索员工" value={keyword} onChangeText={setKeyword} />
      <View style={styles.head}>
        <CustomText style={styles.company}>{appStore.company.name}</CustomText>
        <CustomText style={styles.hint}>
          未录入{noFaceUrlNum}人{"  "}（点击人脸照片可删除）
        </CustomText>
      </View>
      <FaceGrid key={keyword} keyword={keyword} />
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
  hint: { fontSize: getPixel(13), color: colors.textSecond },
});
