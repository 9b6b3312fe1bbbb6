/*
 * Searches attendance groups by the text typed into the header and lists the matches with the same
 * GroupItem as the main list. The text is the only state: it feeds the search field, the request
 * and the message for no matches. While it is empty a blank view stands in for the list, so no
 * search is made with an empty name.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { IconButton } from "@/components/basic";
import { SafeAreaHeader, Search } from "@/components/chrome";
import { RefreshListViewWrap } from "@/components/list";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import attendanceGroupStore from "../AttendanceGroupStore";
import { GroupItem } from "./GroupItem";

/** Finds attendance groups by name. */
export default function SearchGroup({ navigation }: ScreenProps<"SearchGroup">) {
  // It also serves as the key of the list below. Each new text therefore mounts a fresh list,
  // which drops the pages and the position of the text before; without the key, results of two
  // searches could share one list.
  const [text, setText] = useState("");
  return (
    <View style={styles.page}>
      <SafeAreaHeader>
        <View style={styles.bar}>
          <IconButton
            name="fanhui"
            label="返回"
            size={getPixel(22)}
            color={colors.icon}
            onPress={() => navigation.goBack()}
          />
          <Search
            autoFocus
            returnKeyType="done"
            returnKeyLabel="确定"
            containerStyle={styles.search}
            value={text}
            onChangeText={setText}
            afterText="取消"
            afterEvent={() => navigation.goBack()}
          />
        </View>
      </SafeAreaHeader>
      {text === "" ? (
        <EmptyView />
      ) : (
        <RefreshListViewWrap
          key={text}
          loadDataList={(page) => attendanceGroupStore.getCompanyAttendanceGroups(page, text)}
          emptyText={`未找到关于“${text}”的考勤组`}
          renderItem={({ item }) => <GroupItem item={item} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  bar: { flexDirection: "row", alignItems: "center", paddingLeft: getPixel(10) },
  search: { flex: 1, paddingLeft: getPixel(8) },
});
