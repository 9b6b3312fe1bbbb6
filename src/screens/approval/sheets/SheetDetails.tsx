import { Image, ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelCaption, PanelDivider } from "@/components/form";
import { Avatar } from "@/components/list";
import { PanelFileRow } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { uniqueArray } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { Explanation } from "../Explanation";
import { Person } from "../Person";
import type { AuditLog, FlowSheet } from "./flowSheetGql";
import { addressesOf } from "./pictures";
import { statusOf } from "./sheetStatus";
import { durationUnit, entriesOf, listOf, type SheetEntry, valueText } from "./sheetText";

type Departments = readonly { id: string | null; name: string | null }[];

interface Props {
  sheet: FlowSheet;
  depts: Departments;
}

/** How the sheet stands; one that is open says for whom it waits. */
function stateText({ status, currentNode }: FlowSheet) {
  const due = itemsOf(currentNode?.todoPersons).map(({ name }) => name);
  if (status !== "Approving" || due.length === 0) return statusOf(status).label;
  return `等待${due.join("、")}审批中`;
}

/** A submitted sheet to be read. */
export function SheetDetails({ sheet, depts }: Props) {
  const navigation = useNavigation();
  const { id, staffName, staffAvatar, status, sheetNumber } = sheet;
  const unit = durationUnit(sheet);
  const logs = itemsOf(sheet.auditLogs);
  const copies = uniqueArray(itemsOf(sheet.copyPersons), "staffId");
  const isOpen = status === "Approving";
  return (
    <>
      <View style={styles.head}>
        <Avatar uri={staffAvatar} name={staffName} size={46} />
        <View style={styles.texts}>
          <CustomText style={styles.name}>{staffName}</CustomText>
          <CustomText style={[styles.state, { color: statusOf(status).color }]}>
            {stateText(sheet)}
          </CustomText>
        </View>
      </View>
      <PanelDivider />
      <View style={styles.values}>
        <PanelDetailRow layout="col" label="审批编号" value={sheetNumber} />
        {entriesOf(sheet).map((entry) => (
          <Entry key={entry.title} entry={entry} unit={unit} depts={depts} />
        ))}
      </View>
      <PanelDivider />
      <PanelCaption
        title="审批流程"
        add={isOpen}
        addText="查看流程"
        onPress={() => navigation.navigate("ScanAllFlow", { sheetId: id ?? "" })}
      />
      <View style={styles.logs}>
        {logs.map((log, index) => (
          <Log
            key={`${log.auditTime}${String(index)}`}
            log={log}
            role={index === 0 && log.auditorName === staffName ? "申请人" : "审批人"}
            isLast={!isOpen && index === logs.length - 1}
          />
        ))}
        <DueApprovers sheet={sheet} />
      </View>
      {copies.length > 0 && (
        <>
          <PanelDivider />
          <PanelCaption title="抄送人" />
          <ScrollView horizontal style={styles.copies} showsHorizontalScrollIndicator={false}>
            {copies.map((person) => (
              <Person key={person.staffId} avatar={person.staffAvatar} name={person.staffName} />
            ))}
          </ScrollView>
        </>
      )}
      <PanelDivider />
    </>
  );
}

function Entry({ entry, unit, depts }: { entry: SheetEntry; unit: string; depts: Departments }) {
  const { inputType, title, value } = entry;
  if (inputType === "ExplainText") {
    return entry.explainSheetShow ? (
      <Explanation title={title} address={entry.explainAddress} />
    ) : null;
  }
  if (inputType === "Picture") {
    const files = addressesOf(value).map((uri) => ({ uri, fileType: "Pic" }));
    return (
      <>
        <PanelDetailRow layout="col" label={title ?? ""} />
        {files.length > 0 && <PanelImageList files={files} />}
      </>
    );
  }
  if (inputType === "File") {
    const files = listOf(value) as { name?: string; uri?: string; fileType?: string }[];
    return (
      <>
        <PanelDetailRow layout="col" label={title ?? ""} />
        {files.map(({ name, uri, fileType }) => (
          <PanelFileRow key={uri} file={{ fileName: name, uri, fileType }} />
        ))}
      </>
    );
  }
  const label = title === "时长" && unit ? `时长 (${unit})` : (title ?? "");
  return <PanelDetailRow layout="col" label={label} value={valueText(entry, depts, ",")} />;
}

const decisions: Record<string, string> = {
  Approved: "(已同意)",
  Canceled: "(已撤销)",
  Rejected: "(已拒绝)",
  ReApply: "(重新申请)",
  Transfer: "(转办)",
};

function Log({ log, role, isLast }: { log: AuditLog; role: string; isLast: boolean }) {
  const files = itemsOf(log.attaches);
  return (
    <View style={styles.log}>
      <View style={styles.side}>
        <Avatar uri={log.auditorAvatar} name={log.auditorName} size={36} />
        {!isLast && <View style={styles.join} />}
      </View>
      <View style={styles.said}>
        <View style={styles.line}>
          <CustomText style={styles.role}>{role}</CustomText>
          <CustomText style={styles.time}>{log.auditTime?.slice(0, 16)}</CustomText>
        </View>
        <CustomText style={styles.auditor}>
          {log.auditorName}
          {decisions[log.status ?? ""] ?? "(发起申请)"}
        </CustomText>
        {log.comment ? (
          <CustomText selectable style={styles.comment}>
            {log.comment}
          </CustomText>
        ) : null}
        {log.signatureUrl ? (
          <View style={styles.signature}>
            <CustomText style={styles.role}>签名: </CustomText>
            <View style={styles.hand}>
              <Image
                accessibilityLabel="签名"
                source={{ uri: log.signatureUrl }}
                style={log.signatureMode === "Horizontal" ? styles.sideways : styles.upright}
              />
            </View>
          </View>
        ) : null}
        {files.length > 0 && <PanelImageList files={files} containerStyle={styles.files} />}
      </View>
    </View>
  );
}

/** Who has to decide now. */
function DueApprovers({ sheet: { currentNode } }: { sheet: FlowSheet }) {
  const due = itemsOf(currentNode?.todoPersons);
  const [first] = due;
  if (!first) return null;
  const rule = currentNode?.auditType === "And" ? "会签" : "或签";
  const isAlone = due.length === 1;
  return (
    <View style={styles.log}>
      <Avatar uri={first.user?.avatar} name={isAlone ? first.name : "审批"} size={36} />
      <View style={styles.said}>
        <CustomText style={styles.role}>审批人</CustomText>
        <CustomText style={styles.auditor}>
          {isAlone ? `${first.name ?? ""}(审批中)` : `${due.length}人${rule}(审批中)`}
        </CustomText>
        {!isAlone && (
          <View style={styles.people}>
            {due.map(({ id, name, user }) => (
              <Person key={id} avatar={user?.avatar} name={name} />
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(16),
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  name: { fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  state: { fontSize: getPixel(14) },
  values: { paddingVertical: getPixel(8), backgroundColor: colors.white },
  logs: { paddingHorizontal: getPixel(20), backgroundColor: colors.white },
  log: { flexDirection: "row", gap: getPixel(12), paddingTop: getPixel(14) },
  side: { alignItems: "center" },
  join: { flex: 1, width: 1, marginBottom: getPixel(-14), backgroundColor: "#E3E3E3" },
  said: { flex: 1, minWidth: 0, gap: getPixel(3), paddingBottom: getPixel(14) },
  line: { flexDirection: "row", justifyContent: "space-between" },
  role: { fontSize: getPixel(13), color: colors.textHint },
  time: { fontSize: getPixel(12), color: colors.textHint },
  auditor: { fontSize: getPixel(15), lineHeight: getPixel(21), color: colors.title },
  comment: {
    marginTop: getPixel(4),
    padding: getPixel(10),
    fontSize: getPixel(14),
    lineHeight: getPixel(20),
    borderRadius: getPixel(4),
    color: colors.textSecond,
    backgroundColor: colors.page,
  },
  signature: { flexDirection: "row", alignItems: "center", marginTop: getPixel(4) },
  hand: {
    width: getPixel(100),
    height: getPixel(56),
    alignItems: "center",
    justifyContent: "center",
  },
  upright: { width: "100%", height: "100%", resizeMode: "contain" },
  sideways: {
    width: getPixel(56),
    height: getPixel(100),
    resizeMode: "contain",
    transform: [{ rotate: "-90deg" }],
  },
  files: { marginHorizontal: getPixel(-20) },
  people: { flexDirection: "row", flexWrap: "wrap", marginTop: getPixel(8), rowGap: getPixel(8) },
  copies: {
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
});
