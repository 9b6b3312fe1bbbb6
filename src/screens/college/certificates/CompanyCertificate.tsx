import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Search } from "@/components/chrome";
import { chosenIn, departmentTab, singleTab } from "@/components/filter/filterTabs";
import { FilteredList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import certificateStore, { type CertificateSummary, isInner } from "./CertificateStore";
import { HolderBadge } from "./HolderBadge";

interface RowProps {
  certificate: CertificateSummary;
  onPress: () => void;
}

const CertificateRow = ({ certificate, onPress }: RowProps) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    <View style={styles.head}>
      <HolderBadge isInner={isInner(certificate)} />
      <CustomText numberOfLines={1} selectable={false} style={styles.name}>
        {isInner(certificate) ? certificate.staff?.name : certificate.staffName}: {certificate.name}
      </CustomText>
    </View>
    <CustomText numberOfLines={1} selectable={false} style={styles.department}>
      资质管理部门: {certificate.department?.name}
    </CustomText>
  </Pressable>
);

/** The certificates of a company's people, by holder, certificate and department. */
export default function CompanyCertificate({ navigation }: ScreenProps<"CompanyCertificate">) {
  const [staffName, setStaffName] = useState("");
  return (
    <View style={styles.page}>
      <Search placeholder="姓名" value={staffName} onChangeText={setStaffName} />
      <FilteredList
        search={staffName}
        filters={[singleTab("证书名称", "name"), departmentTab(navigation)]}
        loadChoices={async () => {
          const types = await certificateStore.getCertiType();
          return { name: types.map(({ name }) => ({ value: name ?? "", label: name ?? "" })) };
        }}
        loadPage={(page, tabs) =>
          certificateStore.getCertList(page, {
            staffName,
            deptId: chosenIn(tabs, "dept"),
            name: chosenIn(tabs, "name"),
          })
        }
        emptyText="暂无资质证书"
        renderItem={({ item }) => (
          <CertificateRow
            certificate={item}
            onPress={() => navigation.navigate("CertificateDetail", { id: item.id ?? "" })}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  head: { flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  name: { flex: 1, fontSize: getPixel(16), color: colors.title },
  department: { fontSize: getPixel(13), color: colors.textSecond },
});
