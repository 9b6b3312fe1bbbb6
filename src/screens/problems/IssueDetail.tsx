/*
 * Loads one problem along with the reader's member id in its project, and shows the description,
 * pictures, facts and traces. The member id decides what can be done: without it the menu offers
 * sharing alone and no trace can be added. A problem that isn't found brings up the deleted
 * notice. Editing, deleting and following up work with the id from the route, while sharing and
 * writing a notice take the loaded problem.
 */
import { ScrollView, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelImageList } from "@/components/detail";
import { PanelCaption, PanelDivider } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { ProblemTypeMap } from "@/components/maps";
import { DeletedNotice } from "@/components/record/DeletedView";
import { shareRecord } from "@/components/record/shareRecord";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { writeNoticeOfOne } from "./notice";
import { ProblemFacts } from "./ProblemFacts";
import problemStore, { type ProblemSheet } from "./ProblemStore";
import { TraceCard } from "./TraceCard";

function share(problem: ProblemSheet) {
  const { unitEngineer, location, desc, discoveryTime } = problem;
  const first = problem.pics?.[0];
  // Missing parts turn into empty text, by `??` in the template and by `join` in the array, so the
  // word null never gets onto the card. The thumbnail depends on the first file: a Pic gives
  // `processedUri`, any other kind `processUri`, and no file an empty string.
  const card = {
    title: getListLabel(problem.type, ProblemTypeMap) ?? "",
    description: [`${unitEngineer?.name ?? ""}${location ?? ""}`, desc, discoveryTime].join("\n"),
    thumbnail: (first?.fileType === "Pic" ? first.processedUri : first?.processUri) ?? "",
  };
  shareRecord(card, () => problemStore.shareProblem(problem.id ?? ""));
}

/** A problem with everything that was done about it. */
export default function IssueDetail({ navigation, params }: ScreenProps<"IssueDetail">) {
  const { board, isDangerous = false, isOverview } = params;
  const id = params.id ?? "";
  const { data, frame } = useFreshLoad(async () => {
    // The problem has to be read first, because the member id is looked up in the project that it
    // names.
    const found = await problemStore.getProjectProblemSheet(id);
    // Null is a valid result here: it leaves `problem` undefined below, which leads to the notice
    // instead of the details.
    if (!found) return null;
    // Who only looks in, as the company's safety officers do, has no member id to write with.
    const { memberId } = await readProjectScope(found.project?.id);
    return { problem: found, memberId };
  }, id);
  const { problem, memberId } = data ?? {};

  const remove = useDeletion(() => problemStore.projectProblemDelete(id), { toast: "删除成功" });
  const edit = () => navigation.navigate("IssueCreateAndEdit", { id, isDangerous });
  // Undefined until the problem is there, so no menu appears while loading. The member's entries
  // are spread in two places to keep the order: notice, share, edit, delete.
  const actions = problem && {
    ...(memberId && { 生成通知单: () => writeNoticeOfOne(navigation, problem) }),
    分享给微信好友: () => share(problem),
    ...(memberId && {
      编辑: edit,
      删除: remove,
    }),
  };
  // Opened from a board, the page has no menu, not even for sharing.
  useHeaderMenu(navigation, actions && !board ? actions : null);

  // The reader becomes the checker of the new trace. The caption offers this only with a member
  // id, and on a board only when `isOverview` is set as well.
  const follow = () =>
    navigation.navigate("IssueCreateResult", { id, type: problem?.type, checkUserId: memberId });
  const traces = itemsOf(problem?.traces);
  const pics = itemsOf(problem?.pics);
  return (
    <TimeLoadingForPage {...frame}>
      {problem ? (
        <ScrollView>
          <CustomText selectable style={styles.desc}>
            {problem.desc}
          </CustomText>
          {pics.length > 0 && <PanelImageList files={pics} />}
          <ProblemFacts problem={problem} isDangerous={isDangerous} />
          <PanelDivider />
          <PanelCaption
            title="问题跟踪"
            add={Boolean(memberId) && (!board || isOverview)}
            onPress={follow}
          />
          {traces.map((trace, at) => (
            <TraceCard key={`${trace.time} ${String(at)}`} trace={trace} />
          ))}
          {traces.length === 0 && <CustomText style={styles.none}>暂无内容</CustomText>}
        </ScrollView>
      ) : (
        <DeletedNotice text="该问题已被删除" />
      )}
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  desc: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    fontSize: getPixel(17),
    lineHeight: getPixel(25),
    color: colors.title,
    backgroundColor: colors.white,
  },
  none: {
    padding: getPixel(24),
    textAlign: "center",
    fontSize: getPixel(14),
    color: colors.textSecond,
    backgroundColor: colors.white,
  },
});
