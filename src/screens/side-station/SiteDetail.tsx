/*
 * Shows one stored side-station record for reading and puts what the user may do with it into the
 * header menu. The record and the user's scope in its project are loaded as one value, because the
 * rights behind the menu entries need both; while that value is missing, the menu is given null.
 * The body runs from the general fields through pictures, crew and check points to problems and
 * remark, and leaves out the picture or problem section when it would be empty. Each check point
 * becomes one paragraph, with verdicts coloured by their answer.
 */
import { Fragment } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { NoteText, PanelDetailProblems, PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelCaption, PanelDivider, PanelSection, ProjectWeather } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { CrewDetail } from "@/components/record/CrewDetail";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { type ProjectScope, readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { generateName } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import {
  type CheckContent,
  contentsOf,
  contentText,
  type SitePoint,
  stages,
} from "./checks/checkContent";
import siteStore, { type Site } from "./record/SiteStationRecordStore";
import { shareSite } from "./record/shareSite";
import { weatherText } from "./record/siteFields";
import { siteRights } from "./record/siteRights";

/** What the user may do with a record that is only read here. */
function actionsOf(
  { site, scope }: { site: Site; scope: ProjectScope },
  navigation: Navigation,
  isBoard: boolean,
  remove: () => void,
) {
  const { status, log } = site;
  const id = site.id ?? "";
  const { mayEdit, mayDelete } = siteRights(site, scope);
  // The entry for reading the sheet exists just when this is a non-empty address, so the empty
  // fallback in `read` serves the types alone.
  const sheet = log?.file?.previewUri;

  // The callback steps back with this page's navigation, so that a deletion reported by the form
  // doesn't leave the user on the page of a record that is gone.
  const edit = () => navigation.navigate("SiteEdit", { id, onDeleted: () => navigation.goBack() });
  // The title takes the first ten characters of the start time: "2024-05-06 08:30" gives
  // "2024-05-06旁站记录", and a record without a start time gets the bare word.
  const read = () =>
    navigation.push("EditSiteLog", {
      title: `${site.startTime?.slice(0, 10) ?? ""}旁站记录`,
      isPreview: true,
      uri: sheet ?? "",
      id,
    });
  // A missing status becomes "", which isn't in the list, so such a record can't be shared.
  const mayShare = ["WaitAudit", "Rejected", "Published"].includes(status ?? "");
  // Spreading `false`, `undefined` or "" adds no key, so an entry is there only if its condition
  // holds, and the entries keep this order. A record in "OnGoing" that may be edited but not
  // deleted, and has no sheet, yields 编辑 alone.
  return {
    ...(mayShare && { 分享给微信好友: () => void shareSite(site) }),
    ...(mayDelete && { 删除: remove }),
    ...(mayEdit && { 编辑: edit }),
    ...(!isBoard && sheet && { 旁站记录: read }),
  };
}

/** A side-station record to be read. */
export default function SiteDetail({ navigation, params }: ScreenProps<"SiteDetail">) {
  const { id, board } = params;
  const { data, frame } = useFreshLoad(async () => {
    // The scope has to wait for the record, whose project id it needs. A record that isn't found
    // ends the load here without asking for a scope, and the empty result is what makes the page
    // say that the record was deleted.
    const site = await siteStore.getProjectWorkSupervise(id);
    return site && { site, scope: await readProjectScope(site.project?.id) };
  }, id);
  // Compared with `undefined` instead of tested for content, so even an empty filter object counts
  // as coming from a dashboard, which hides the sheet entry.
  const isBoard = board !== undefined;

  const remove = useDeletion(() => siteStore.projectWorkSuperviseDelete(id));
  useHeaderMenu(navigation, data ? actionsOf(data, navigation, isBoard, remove) : null);

  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <ScrollView>
          <Details site={data.site} />
        </ScrollView>
      ) : (
        <DeletedView text="该旁站记录已删除" />
      )}
    </TimeLoadingForPage>
  );
}

function Details({ site }: { site: Site }) {
  const supervisors = itemsOf(site.supervisor).map(({ name }) => name ?? "");
  const files = itemsOf(site.attaches);
  const problems = itemsOf(site.problems);
  // Must stay in the order of `stages`, since the points are looked up by the stage's index: 0 for
  // preparation, 1 for the process. Reordering one list alone would print points under the wrong
  // stage.
  const points = [itemsOf(site.readyCheckPoints), itemsOf(site.processCheckPoints)];
  return (
    <>
      <ProjectWeather
        id={site.project?.id}
        date={site.startTime}
        weather={weatherText(site.weather ?? {})}
      />
      <PanelDivider />
      <PanelDetailRow label="旁站类型" value={site.workSuperviseType} />
      <PanelDetailRow label="单位工程" value={site.unitEngineer?.name} />
      <PanelDetailRow label="工程部位" value={site.location} />
      <PanelDetailRow label="分部分项" value={site.operation} />
      <PanelDetailRow label="施工单位" value={site.buildOrg?.companyName} />
      <PanelDetailRow label="监理人员" value={generateName(supervisors, 99)} />
      <PanelDetailRow label="开始时间" value={site.startTime} />
      <PanelDetailRow label="结束时间" value={site.endTime} />
      {files.length > 0 && (
        <PanelSection title="现场图片">
          <PanelImageList files={files} />
        </PanelSection>
      )}
      <PanelDivider />
      <PanelCaption title="人员及机械" />
      <CrewDetail crew={site} />
      <PanelDivider />
      <PanelCaption title="施工情况" />
      <View style={styles.points}>
        {stages.flatMap(({ label }, stage) =>
          (points[stage] ?? []).map((point, index) => (
            <PointText key={`${label}${String(index)}`} label={label} point={point} />
          )),
        )}
        {points.flat().length === 0 && <CustomText style={styles.nothing}>暂无内容</CustomText>}
      </View>
      {problems.length > 0 && (
        <PanelSection title="发现问题">
          <PanelDetailProblems list={problems} />
        </PanelSection>
      )}
      <NoteText title="备注" text={site.remark} />
      <PanelDivider />
    </>
  );
}

/**
 * A no-break space, so that a verdict or remark isn't parted from the text before it at a line
 * end.
 */
const BLANK = "\u00a0";

/**
 * Compares strictly to keep three cases apart: null and undefined mean that nobody has answered
 * yet, which must not read as a failure.
 */
function resultOf({ isPass }: CheckContent) {
  if (isPass === true) return { text: "符合", color: colors.green };
  return isPass === false
    ? { text: "不符合", color: colors.red }
    : { text: "未检查", color: colors.note };
}

/** A point with its answers. */
const PointText = ({ label, point }: { label: string; point: SitePoint }) => (
  <CustomText selectable style={styles.point}>
    【{label}】
    {contentsOf(point).map((content, index) => {
      const { text, color } = resultOf(content);
      // A text with blanks also gets `isPass: true` once it is filled, so without this test a mere
      // measurement would be marked "符合". A question of the type's own that failed with the remark
      // "漏浆" ends in "(不符合) 备注: 漏浆".
      const isQuestion = content.contentType === "Check";
      return (
        <Fragment key={String(index)}>
          {index > 0 && ","}
          {contentText(content)}
          {isQuestion && !point.isCustom && (
            <CustomText style={[styles.result, { color }]}>{`${BLANK}(${text})`}</CustomText>
          )}
          {isQuestion && content.desc ? `${BLANK}备注: ${content.desc}` : ""}
        </Fragment>
      );
    })}
  </CustomText>
);

const styles = StyleSheet.create({
  points: {
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
  point: { fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.title },
  result: { fontWeight: "600" },
  nothing: { paddingVertical: getPixel(12), textAlign: "center", color: colors.textSecond },
});
