/*
 * The entry page for a project's builders: a row of tiles that lead to further pages, above a list
 * of certificates close to running out. The list goes through the same store call as the
 * certificate search, but with a fixed number of days and no name or builder. Pulling it down
 * loads it again.
 */
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { PanelDetailTiTle } from "@/components/detail";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { RefreshControl } from "@/platform/RefreshControl";
import { CertiFicateItem } from "./CertiFicateItem";
import certificateStore from "./ProjectCertificateStore";

/**
 * In days, passed on as the day condition of the request.
 */
const SOON = 30;

/**
 * The const assertion keeps each route a literal, so navigate can check it against the known
 * pages; satisfies still checks the icon names without widening the type. The route also serves as
 * the tile's key, so no two tiles may share one.
 */
const tiles = [
  { label: "人员信息", icon: "shigongrenyuan_renyuan", color: colors.accent, route: "PersonsInfo" },
  { label: "到岗检查", icon: "shigongzerenren", color: colors.amber, route: "PersonCheck" },
  {
    label: "证书查询",
    icon: "shigongrenyuan_zhengshu",
    color: colors.green,
    route: "BuildCertificate",
  },
] as const satisfies { label: string; icon: GlyphName; color: string; route: string }[];

/** The builders' people on a project, and whose certificates soon run out. */
export default function Builders({ navigation }: ScreenProps<"Builders">) {
  // This page takes no project from its params; it works on the current one.
  const { projectId } = appStore;
  // isExpire is true here and false in the certificate search, so the two lists can differ even
  // for the same number of days.
  const {
    data: certificates,
    reload,
    frame,
  } = useLoad(() => certificateStore.getCertificates(projectId, { day: SOON, isExpire: true }));
  // The list counts as empty only once an answer of length 0 is there; before that certificates is
  // undefined and the empty text isn't asked for. Rows are keyed by position because an item's id
  // is the person's, and one person may hold several certificates.
  return (
    <>
      <View style={styles.tiles}>
        {tiles.map(({ label, icon, color, route }) => (
          <Pressable
            key={route}
            accessibilityRole="button"
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
            onPress={() => navigation.navigate(route)}
          >
            <FontIcon name={icon} size={getPixel(42)} color={color} />
            <CustomText selectable={false} style={styles.label}>
              {label}
            </CustomText>
          </Pressable>
        ))}
      </View>
      <PanelDetailTiTle title="证书过期提醒" />
      <LocalLoading {...frame} empty={certificates?.length === 0} text="暂无人员">
        <FlatList
          data={certificates}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <CertiFicateItem item={item} projectId={projectId} />}
          refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
        />
      </LocalLoading>
    </>
  );
}

const styles = StyleSheet.create({
  tiles: {
    flexDirection: "row",
    marginBottom: getPixel(8),
    paddingVertical: getPixel(16),
    backgroundColor: colors.white,
  },
  tile: { flex: 1, alignItems: "center", gap: getPixel(8) },
  pressed: { opacity: 0.7 },
  label: { fontSize: getPixel(14), color: colors.title },
});
