import { useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Search } from "@/components/chrome";
import { type FilterTab, FiltrateModal, type FiltrateRef } from "@/components/filter";
import { type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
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
  const bar = useRef<FiltrateRef>(null);
  const list = useRef<RefreshListRef>(null);
  const { data: types, frame } = useLoad(() => certificateStore.getCertiType());
  const filters: FilterTab[] = [
    {
      key: "name",
      name: "证书名称",
      type: "single",
      value: "",
      data: types?.map(({ name }) => ({ value: name ?? "", label: name ?? "" })),
    },
    {
      key: "dept",
      name: "所属部门",
      type: "custom",
      icon: "s_bumen",
      press: () => chooseDepartment(),
    },
  ];
  const tabs = useRef<readonly FilterTab[]>(filters);
  const staffName = useRef("");
  const chosen = (key: string) => String(tabs.current.find((tab) => tab.key === key)?.value ?? "");
  const refresh = () => list.current?.onHeaderRefresh();

  const search = (text: string) => {
    staffName.current = text;
    refresh();
  };
  const apply = (next: readonly FilterTab[]) => {
    tabs.current = next;
    refresh();
  };
  const chooseDepartment = () => {
    const id = chosen("dept");
    navigation.push("RadioCompanyContact", {
      type: "dept",
      deptValue: id ? [{ id }] : [],
      confirm: ([department]) => {
        const value = department?.id ?? "";
        bar.current?.confirmCustomValue("dept", value);
        apply(tabs.current.map((tab) => (tab.key === "dept" ? { ...tab, value } : tab)));
      },
    });
  };
  const loadPage = async (page = 0) => {
    try {
      return await certificateStore.getCertList(page, {
        staffName: staffName.current,
        deptId: chosen("dept"),
        name: chosen("name"),
      });
    } catch (failure) {
      dealSysError(failure);
    }
  };
  return (
    <View style={styles.page}>
      <Search placeholder="姓名" onChangeText={search} onClear={() => search("")} />
      <View style={styles.page}>
        <FiltrateModal
          ref={bar}
          dataSource={filters}
          submit={apply}
          isFailed={frame.failed}
          onRetry={frame.reload}
        />
        <RefreshListViewWrap
          ref={list}
          loadDataList={loadPage}
          emptyText="暂无资质证书"
          renderItem={({ item }) => (
            <CertificateRow
              certificate={item}
              onPress={() => navigation.navigate("CertificateDetail", { id: item.id ?? "" })}
            />
          )}
        />
      </View>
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
