import { FlatList, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { Avatar } from "@/components/list";
import { LocalLoading, useLoad } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface ExpiringStaff {
  id: string | null;
  name: string | null;
  user: { avatar: string | null } | null;
  expireDate?: string | null;
}

/** People whose papers run out, with the day. */
export function ExpiringStaffs({ read }: { read: () => Promise<ExpiringStaff[]> }) {
  const { data, frame } = useLoad(read);
  return (
    <LocalLoading {...frame} empty={data?.length === 0}>
      <View style={[rowStyles.frame, rowStyles.line]}>
        <CustomText style={[styles.name, styles.head]}>姓名</CustomText>
        <CustomText style={styles.head}>到期日期</CustomText>
      </View>
      <FlatList
        data={data}
        keyExtractor={(staff) => staff.id ?? ""}
        renderItem={({ item }) => (
          <View style={[rowStyles.frame, styles.row]}>
            <Avatar uri={item.user?.avatar} name={item.name} />
            <CustomText numberOfLines={1} style={[rowStyles.text, styles.name]}>
              {item.name}
            </CustomText>
            <CustomText style={rowStyles.title}>{item.expireDate}</CustomText>
          </View>
        )}
      />
    </LocalLoading>
  );
}

const styles = StyleSheet.create({
  head: { fontSize: getPixel(13), color: colors.textSecond },
  row: {
    minHeight: getPixel(60),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
  },
  name: { flex: 1, minWidth: 0 },
});
