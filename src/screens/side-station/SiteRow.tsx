import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { SiteStatusMap } from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import type { SiteSummary } from "./record/SiteStationRecordStore";

const BLANK = "\u00a0";
const unfinished = ["NotStart", "OnGoing", "WaitCommit", "Rejected"];

interface Props {
  site: SiteSummary;
  /** The member that the user is in the records' project. */
  memberId?: string | null;
  /** The project asks its auditors to sign. */
  signature: boolean;
  /** A dashboard's filter: records are only read. */
  board?: object;
}

/** One record in the list. It opens where the user goes on with it: the form, the audit, or to read. */
export function SiteRow({ site, memberId, signature, board }: Props) {
  const navigation = useNavigation();
  const { status, workSuperviseType: type, startTime, log } = site;
  const id = site.id ?? "";
  const supervisors = itemsOf(site.supervisorList);
  const me = memberId ?? appStore.project.projectMemberId;

  const open = () => {
    const isSupervisor = supervisors.some((person) => person.memberId === me);
    if (status === "WaitAudit" && log?.auditMember?.id === me) {
      const title = `${startTime?.slice(0, 10) ?? ""}旁站记录`;
      const uri = log?.file?.uri ?? "";
      const audit = { type: "auditor", memberId: me, signature } as const;
      navigation.navigate("EditSiteLog", { id, uri, title, ...audit });
    } else if (unfinished.includes(status ?? "") && isSupervisor) {
      navigation.navigate("SiteEdit", { id });
    } else navigation.navigate("SiteDetail", { id, board });
  };

  return (
    <Pressable accessibilityRole="button" style={styles.item} onPress={open}>
      <View style={styles.line}>
        <PanelButtonCell text={type ?? ""} style={styles.type} />
        <CustomText numberOfLines={1} selectable={false} style={styles.title}>
          {[site.unitEngineer?.name, site.location, type].filter(Boolean).join(BLANK)}旁站
        </CustomText>
      </View>
      <View style={styles.line}>
        <CustomText selectable={false} style={styles.note}>
          {startTime}
        </CustomText>
        <CustomText numberOfLines={1} selectable={false} style={[styles.note, styles.free]}>
          旁站人:{supervisors.map(({ name }) => name).join("、")}
        </CustomText>
        <StateText color={getListColor(status, SiteStatusMap)}>
          {getListLabel(status, SiteStatusMap)}
        </StateText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  type: { maxWidth: "40%" },
  title: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  free: { flex: 1 },
});
