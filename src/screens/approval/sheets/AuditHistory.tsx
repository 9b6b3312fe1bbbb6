/*
 * Draws the course of an approval sheet from top to bottom: first the entries of its log, in the
 * order in which they arrive, then whoever has to decide at the current step. AuditHistory works
 * out each entry's role and whether the connecting line goes on below it, and Log draws the entry
 * with its comment, signature and files. DueApprovers adds the open step, or nothing when nobody
 * is due. It all follows from the sheet passed in, and no state is kept.
 */
import { Image, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { PanelImageList } from "@/components/detail";
import { Avatar } from "@/components/list";
import { isMedia, PanelFileRow } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { formatFileSize } from "@/core/utils/numbers";
import { Person } from "../Person";
import type { AuditLog, FlowSheet } from "./flowSheetGql";

/** Who has decided what, and who has to decide now. */
export function AuditHistory({ sheet }: { sheet: FlowSheet }) {
  const { staffName, status } = sheet;
  const logs = itemsOf(sheet.auditLogs);
  // While the sheet is being approved, even the newest entry keeps its line, because the open step
  // follows it: with three entries, all three have one. Once the status is another, the entry at
  // index 2 ends the line. The first entry is labelled as the applicant's only if its name matches
  // the sheet's. The index is part of the key since two entries may bear the same time.
  return (
    <View style={styles.logs}>
      {logs.map((log, index) => (
        <Log
          key={`${log.auditTime}${String(index)}`}
          log={log}
          role={index === 0 && log.auditorName === staffName ? "申请人" : "审批人"}
          isLast={status !== "Approving" && index === logs.length - 1}
        />
      ))}
      <DueApprovers sheet={sheet} />
    </View>
  );
}

/**
 * A status without an entry here, or none at all, is shown as the start of the application.
 */
const decisions: Record<string, string> = {
  Approved: "(已同意)",
  Canceled: "(已撤销)",
  Rejected: "(已拒绝)",
  ReApply: "(重新申请)",
  Transfer: "(转办)",
};

function Log({ log, role, isLast }: { log: AuditLog; role: string; isLast: boolean }) {
  const files = itemsOf(log.attaches);
  // Files are split in two: media go into one image list, and the rest get a row each.
  const media = files.filter(isMedia);
  // Only these two statuses get the red cross; a transfer or a new application has the green tick,
  // as an approval does.
  const isNo = log.status === "Rejected" || log.status === "Canceled";
  // The time is cut to 16 characters, which drops the seconds from a text with a full date and
  // time. A file row has its date replaced by the formatted size, so the size appears in that
  // place.
  return (
    <View style={styles.log}>
      <View style={styles.side}>
        <Avatar uri={log.auditorAvatar} name={log.auditorName} size={36} />
        <View style={[styles.tick, isNo && styles.cross]}>
          <FontIcon name={isNo ? "close" : "duigou"} size={getPixel(11)} color={colors.white} />
        </View>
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
        {media.length > 0 && <PanelImageList files={media} containerStyle={styles.files} />}
        {files
          .filter((file) => !isMedia(file))
          .map((file) => (
            <PanelFileRow
              key={file.uri}
              file={{ ...file, date: formatFileSize(file.size) }}
              containerStyle={styles.files}
            />
          ))}
      </View>
    </View>
  );
}

/** Who has to decide now. */
function DueApprovers({ sheet: { currentNode } }: { sheet: FlowSheet }) {
  const due = itemsOf(currentNode?.todoPersons);
  // Taking the first person out serves both as the test for an empty list and as the source of the
  // avatar.
  const [first] = due;
  if (!first) return null;
  const rule = currentNode?.auditType === "And" ? "会签" : "或签";
  // One person is shown by name. Several are summed up and then listed below: three people under
  // "And" read "3人会签(审批中)".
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

/**
 * The join line fills the height left under the avatar, and its negative bottom margin of 14 spans
 * the next entry's top padding, so the line has no gap; the two numbers must change together. A
 * sideways signature is laid out as 56 by 100 and turned by 90 degrees, which makes it fill the
 * 100 by 56 box of hand. The cross style sets only the background and has to come after tick to
 * override it.
 */
const styles = StyleSheet.create({
  logs: { paddingHorizontal: getPixel(20), backgroundColor: colors.white },
  log: { flexDirection: "row", gap: getPixel(12), paddingTop: getPixel(14) },
  side: { alignItems: "center" },
  join: { flex: 1, width: 1, marginBottom: getPixel(-14), backgroundColor: "#E3E3E3" },
  said: { flex: 1, minWidth: 0, gap: getPixel(3), paddingBottom: getPixel(14) },
  line: { flexDirection: "row", alignItems: "baseline", justifyContent: "space-between" },
  role: { fontSize: getPixel(13), color: colors.textSecond },
  time: { fontSize: getPixel(12), color: colors.textSecond },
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
  tick: {
    position: "absolute",
    top: getPixel(22),
    right: getPixel(-3),
    width: getPixel(16),
    height: getPixel(16),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: getPixel(8),
    backgroundColor: colors.green,
  },
  cross: { backgroundColor: colors.red },
});
