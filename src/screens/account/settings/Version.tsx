/*
 * Lists the app's versions page by page and opens the notes of the one pressed in a web view. The
 * list component asks for pages through loadPage and draws each item as a pressable row, so this
 * screen holds no data itself.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { RefreshListViewWrap } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import accountStore from "./AccountStore";

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const loadPage = (page: number) => accountStore.getVersionUpdates(page);

/** What each version has brought, the newest first. */
export default function Version({ navigation }: ScreenProps<"Version">) {
  // The link is handed on as it came, null included.
  const open = (title: string, link: string | null) =>
    navigation.navigate("CommonPage", { type: "webview", title, link });
  // A version named 2.1 has a row ending in "2.1更新内容". Without a name the row leaves the gap out,
  // and the page opens with an empty title.
  return (
    <RefreshListViewWrap
      loadDataList={loadPage}
      emptyText="当前版本更新列表无数据"
      renderItem={({ item: { name, date, address } }) => (
        <Pressable
          accessibilityRole="button"
          style={[rowStyles.frame, styles.row]}
          onPress={() => open(name ?? "", address)}
        >
          <View style={styles.texts}>
            <CustomText selectable={false} style={styles.name}>
              Brellin（专业版）{name}更新内容
            </CustomText>
            <CustomText selectable={false} style={styles.date}>
              {formatDate(date, "yyyy年MM月dd日")}
            </CustomText>
          </View>
          <RowArrow />
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: getPixel(12) },
  texts: { flex: 1, gap: getPixel(6) },
  name: { fontSize: getPixel(15), color: colors.title },
  date: { fontSize: getPixel(13), color: colors.textSecond },
});
