/*
 * Shows a stored acceptance of works for reading, in one of two layouts. SheetDetail gets the
 * functions that read, delete and share the sheet through the store, and hands the loaded sheet to
 * Details, which draws it. Editing replaces this screen with the form that formOf names for the
 * sheet.
 */
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelDetailProblems, PanelImageList, WideLabelRow } from "@/components/detail";
import { PanelCaption, PanelDivider, PanelSection, ProjectWeather } from "@/components/form";
import { PanelFileRow } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { generateName } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { SheetDetail } from "../SheetDetail";
import lotAcceptStore, { isOlder, type LotAcceptSheet, mayChangeWorks } from "./LotAcceptStore";
import { type CheckPoint, formOf } from "./worksFields";

/**
 * Missing texts become empty strings, so that no "null" gets into the description. The unit 1#楼,
 * location 三层, content 钢筋 and type 检验批 give "部位: 1#楼 三层" and, on the next line, "内容: 钢筋检验批".
 */
const cardOf = ({ unitEngineer, location, content, type, files }: LotAcceptSheet) => ({
  title: "工程验收",
  description: `部位: ${unitEngineer?.name ?? ""} ${location ?? ""}\n内容: ${content ?? ""}${type ?? ""}`,
  files,
});

type Props = ScreenProps<"LotAcceptDetail" | "AcceptLotDetail">;

/** An acceptance of works to be read. `isLot` says it as the form of a lot does. */
function WorksDetail({ navigation, params, isLot = false }: Props & { isLot?: boolean }) {
  // A route may name the sheet by sheetId or by id; sheetId wins when both are given.
  const id = params.sheetId ?? params.id ?? "";
  return (
    <SheetDetail
      id={id}
      read={() => lotAcceptStore.getProjectLotAcceptSheet(id)}
      isReadOnly={Boolean(params.board)}
      mayChange={mayChangeWorks}
      edit={(sheet) => navigation.replace(formOf(sheet), { id })}
      remove={() => lotAcceptStore.deleteLotSheet(id)}
      cardOf={cardOf}
      findAddress={() => lotAcceptStore.shareEngineerAccept(id)}
      goneText="验收已删除"
    >
      {(sheet) => <Details sheet={sheet} isLot={isLot} />}
    </SheetDetail>
  );
}

/**
 * Leaves isLot at false: the time stands above the check points, the attachments above the result,
 * and each point names its own group.
 */
export const LotAcceptDetail = (props: Props) => <WorksDetail {...props} />;
/**
 * With isLot the time and the attachments follow the result, and the points stand below a heading
 * for their group.
 */
export const AcceptLotDetail = (props: Props) => <WorksDetail {...props} isLot />;

/**
 * Builds the time and the attachments as elements first, because the two layouts put the same
 * blocks in different places.
 */
function Details({ sheet, isLot }: { sheet: LotAcceptSheet; isLot: boolean }) {
  const people = itemsOf(sheet.supervisors).map(({ name }) => name ?? "");
  const points = itemsOf(sheet.checkItems);
  // Each point falls in exactly one group, as anything but true counts as a general item. Empty
  // groups are dropped, so no heading stands without points, and a sheet without points shows no
  // section.
  const groups = [
    { name: "主控项", points: points.filter(({ isMaster }) => isMaster === true) },
    { name: "一般项", points: points.filter(({ isMaster }) => isMaster !== true) },
  ].filter((group) => group.points.length > 0);
  // In a text of the form YYYY-MM-DD HH:mm:ss, the first 16 characters end with the minutes.
  const time = <WideLabelRow label="验收时间" value={sheet.acceptTime?.slice(0, 16)} />;
  const problems = itemsOf(sheet.problems);
  const files = itemsOf(sheet.files);
  const pictures = files.filter(({ fileType }) => fileType === "Pic");
  // Is false for a sheet without files, which React draws as nothing. Files that aren't pictures
  // follow the pictures as rows. The test with includes compares references, which works because
  // pictures holds the same objects as files.
  const attachments = files.length > 0 && (
    <PanelSection title="图片及附件">
      {pictures.length > 0 && <PanelImageList files={pictures} />}
      {files
        .filter((file) => !pictures.includes(file))
        .map((file) => (
          <PanelFileRow key={file.uri} file={file} />
        ))}
    </PanelSection>
  );
  // The division has its row only where isOlder holds; all other sheets show type and content
  // there.
  return (
    <>
      <ProjectWeather id={sheet.project?.id} date={sheet.acceptTime} />
      <PanelDivider />
      <WideLabelRow label="单位工程" value={sheet.unitEngineer?.name} />
      <WideLabelRow label="验收部位" value={sheet.location} />
      {isOlder(sheet) ? (
        <WideLabelRow label="分部分项" value={sheet.divisionEngineer} />
      ) : (
        <>
          <WideLabelRow label="验收类型" value={sheet.type} />
          <WideLabelRow label="验收内容" value={sheet.content} />
        </>
      )}
      <WideLabelRow label="施工单位" value={sheet.buildOrg?.companyName} />
      <WideLabelRow label="是否隐蔽工程" value={sheet.isHidden ? "是" : "否"} />
      <WideLabelRow label="验收人（监理）" value={generateName(people, 3)} />
      <WideLabelRow label="验收人（其他）" value={sheet.otherAcceptPerson} />
      {!isLot && time}
      {groups.length > 0 && (
        <PanelSection title="检查项">
          <View style={styles.points}>
            {groups.map(({ name, points: own }) => (
              <Fragment key={name}>
                {isLot && <CustomText style={styles.group}>{name}:</CustomText>}
                {own.map((point, index) => (
                  <PointText
                    key={String(index)}
                    group={isLot ? undefined : name}
                    point={{ ...point, name: point.name ?? "" }}
                  />
                ))}
              </Fragment>
            ))}
          </View>
        </PanelSection>
      )}
      {problems.length > 0 && (
        <>
          <PanelDivider />
          <PanelDetailProblems title="发现问题" list={problems} />
        </>
      )}
      {!isLot && attachments}
      <PanelDivider />
      <PanelCaption title={isLot ? "结果" : "验收结果"} />
      <WideLabelRow
        label={isLot ? "验收结果" : "结论"}
        value={sheet.isPass ? "合格" : "不合格"}
        stateColor={sheet.isPass ? colors.green : colors.red}
      />
      {isLot && time}
      <WideLabelRow label={isLot ? "备注" : "意见"} value={sheet.remark} />
      {isLot && attachments}
    </>
  );
}

/**
 * The test for a boolean comes first, because a null verdict would otherwise be drawn red like a
 * failed one.
 */
function colorOf({ isPass }: CheckPoint) {
  if (typeof isPass !== "boolean") return colors.textHint;
  return isPass ? colors.green : colors.red;
}

/**
 * A verdict that isn't boolean gives 未检查, whatever the two texts are. The joiner goes between the
 * characters: these three become five, and read the same on the screen.
 */
function verdictOf({ isPass }: CheckPoint, isMet: string, isMissed: string) {
  const verdict = isPass ? isMet : isMissed;
  // Joined, so that no line ends in the middle of it.
  return [...(typeof isPass === "boolean" ? verdict : "未检查")].join("\u2060");
}

/** Points of a lot stand below the name of their group, all others name it themselves. */
function PointText({ point, group }: { point: CheckPoint; group?: string }) {
  const color = colorOf(point);
  // Without a group the verdict follows the name after a space, and a remark takes a line of its
  // own.
  if (!group) {
    return (
      <CustomText selectable style={styles.point}>
        {point.name}{" "}
        <CustomText style={[styles.verdict, { color }]}>
          {verdictOf(point, "符合要求", "不符合要求")}
        </CustomText>
        {point.desc ? `\n${point.desc}` : ""}
      </CustomText>
    );
  }
  // With a group all runs on in one line: a failed point 绑扎间距 of 主控项 with the remark 偏大 reads
  // 【主控项】绑扎间距(不通过), 备注: 偏大.
  return (
    <CustomText selectable style={styles.point}>
      【{group}】{point.name}
      <CustomText style={[styles.verdict, { color }]}>
        ({verdictOf(point, "通过", "不通过")})
      </CustomText>
      {point.desc ? `, 备注: ${point.desc}` : ""}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  verdict: { fontWeight: "600" },
  points: {
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
  group: { fontSize: getPixel(15), fontWeight: "bold", color: colors.title },
  point: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.title },
});
