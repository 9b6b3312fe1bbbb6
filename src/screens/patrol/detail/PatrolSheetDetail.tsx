/*
 * Loads one patrol sheet, decides whether it is that of a dangerous work, and renders it for
 * reading with a header menu to share or edit it. With pageType "viewCheckItem" the same screen
 * shows the check results from its params instead of the sheet. The kind of patrol is worked out
 * once from the loaded sheet and then steers both the layout and the way the edit form is opened.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useHeaderMenu } from "@/components/chrome";
import { NoteText, PanelDetailProblems, PanelDetailRow } from "@/components/detail";
import { PanelCaption, PanelDivider, ProjectWeather } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { DeletedView } from "@/components/record/DeletedView";
import { shareRecord } from "@/components/record/shareRecord";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { isDangerousPatrol } from "../dangerousWork";
import patrolStore, { mayChangePatrol } from "../PatrolStore";
import type { PatrolRecord } from "../patrolGql";
import { CheckResults } from "./CheckResults";
import { firstPicture } from "./firstPicture";
import { DangerPointLines } from "./PointLine";
import { SitePhotos } from "./SitePhotos";
import { WorkFaceCard } from "./WorkFaceCard";

/**
 * A sheet with two problems is described by its range, a line break and "发现了2个问题"; without
 * problems the count is 0. The sharing call is passed as a function, so it is left to shareRecord
 * to run it.
 */
const share = (sheet: PatrolRecord) =>
  shareRecord(
    {
      title: "巡视",
      description: `${sheet.range ?? ""}\n发现了${sheet.problems?.length ?? 0}个问题`,
      thumbnail: firstPicture(sheet),
    },
    () => patrolStore.sharePatrol(sheet.id ?? ""),
  );

/** A submitted patrol to be read; whoever patrolled can change it. */
export default function PatrolSheetDetail({
  navigation,
  params,
}: ScreenProps<"PatrolSheetDetail">) {
  const { sheetId, board, pageType } = params;
  const isList = pageType === "viewCheckItem";
  // Without a sheetId there is nothing to ask for and the result is null, which the page shows as
  // a deleted patrol.
  const { data: sheet, frame } = useFreshLoad(
    async () => (sheetId ? patrolStore.findProjectPatrol(sheetId) : null),
    sheetId,
  );

  // The parameter decides only for a draft; a submitted sheet is judged by its content, whatever
  // it was opened as. Until the sheet is there the value is false.
  const isDangerous = sheet ? isDangerousPatrol(sheet, params.isDangerous) : false;
  const isMine = mayChangePatrol(sheet?.patrolMan?.memberId, sheet?.project?.myMember?.id);
  // Whoever may change the patrol still gets no edit entry when coming from a board or when
  // looking at check results.
  const mayEdit = isMine && !board && !isList;
  const edit = () =>
    navigation.navigate("PatrolSheet", {
      sheetId,
      isDangerous,
      // Goes to the edit form so that a deletion there can also leave this page, which would
      // otherwise show a sheet that is gone.
      onDeleted: () => navigation.goBack(),
    });
  // Stays empty until the sheet has loaded, as both entries need it. Spreading a false mayEdit
  // adds no key, so the edit entry is then absent, not disabled.
  const actions = sheet && {
    分享给微信好友: () => void share(sheet),
    ...(mayEdit && { 编辑: edit }),
  };
  useHeaderMenu(navigation, actions ?? null);

  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on every render.
  if (isList) return <CheckResults dangers={params.dangers ?? []} />;
  return (
    <TimeLoadingForPage {...frame}>
      {sheet ? (
        <ScrollView>
          <Sheet sheet={sheet} isDangerous={isDangerous} />
        </ScrollView>
      ) : (
        <DeletedView text="该巡视已删除" />
      )}
    </TimeLoadingForPage>
  );
}

interface SheetProps {
  sheet: PatrolRecord;
  isDangerous: boolean;
}

/**
 * The two kinds share the weather, times, problems and note. A dangerous work's sheet adds rows
 * about the work and lists its points directly, while an ordinary one gets a card per work face.
 */
function Sheet({ sheet, isDangerous }: SheetProps) {
  const { weather } = sheet;
  const faces = itemsOf(sheet.workFace);
  const problems = itemsOf(sheet.problems);
  const [first] = faces;
  // The first check of the first face is enough, since a submitted sheet counts as a dangerous
  // work's only if it has exactly one of each. The values taken from it are shown only when
  // isDangerous is set.
  const check = first?.safetyCheckPoint?.[0];
  const work = check?.dangerousEngineer;
  const units = itemsOf(work?.unitEngineers).map((unit) => unit.name);
  // Sixteen characters reach down to the minute, as in yyyy-MM-dd hh:mm, so seconds are cut off; a
  // missing time gives "".
  const minute = (time: string | null) => time?.slice(0, 16) ?? "";
  return (
    <>
      <ProjectWeather
        id={sheet.project?.id}
        date={sheet.startDate}
        weather={[weather?.desc, weather?.temperature, weather?.wind].filter(Boolean).join(" ")}
      />
      {isDangerous && (
        <>
          <PanelDetailRow label="危大类型" value={check?.dangerousEngineerType?.name} />
          <PanelDetailRow label="位置" value={`${units.join(",")}${work?.location ?? ""}`} />
          <PanelDetailRow label="施工单位" value={first?.buildOrg?.companyName} />
        </>
      )}
      <PanelDetailRow
        label="巡视时间"
        value={`${minute(sheet.startDate)} 至\n${minute(sheet.endDate)}`}
      />
      <PanelDetailRow label="巡视人" value={sheet.patrolMan?.name} />
      <PanelDivider />
      {isDangerous ? (
        <View style={styles.checks}>
          <SitePhotos photos={sheet.photos} />
          {faces.flatMap((face) =>
            itemsOf(face.safetyCheckPoint).map((safety, index) => (
              <DangerPointLines key={String(index)} points={safety.point} />
            )),
          )}
        </View>
      ) : (
        <>
          <PanelCaption title="检查内容" />
          {faces.map((face, index) => (
            <WorkFaceCard key={String(index)} face={face} />
          ))}
        </>
      )}
      {problems.length > 0 && (
        <>
          <PanelDivider />
          <PanelCaption title="发现问题" />
          <PanelDetailProblems list={problems} />
        </>
      )}
      <NoteText title="备注" text={sheet.desc} />
      <PanelDivider />
    </>
  );
}

const styles = StyleSheet.create({
  checks: { paddingVertical: getPixel(6), backgroundColor: colors.white },
});
