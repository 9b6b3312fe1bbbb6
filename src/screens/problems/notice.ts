/*
 * Words one or several problems as the reason and content of a supervision notice and opens the
 * document form with them filled in. writeNotice first looks up the project's document types,
 * finds the one for supervision notices, and fits the texts into that type's own properties. If
 * the project lacks the type, the user gets a toast and stays on the page.
 */
import { DealTypeNewMap, ProblemSeverityMap, ProblemTypeMap } from "@/components/maps";
import { toFileInfo } from "@/components/media/uploadItem";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { formatDate } from "@/core/utils/dates";
import { getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import problemStore, { type ListedProblem, type ProblemSheet } from "./ProblemStore";

/** Why a notice about one problem is written, and what is in it. */
function noticeOfOne(problem: ListedProblem) {
  const { unitEngineer, location, severity, type, buildOrg } = problem;
  // A field without a value gives a falsy entry, which the flatMap below drops together with its
  // line break.
  const lines = [
    problem.desc && `问题描述: \n${problem.desc}`,
    problem.dealType && `措施类型: ${getListLabel(problem.dealType, DealTypeNewMap) ?? ""}`,
    problem.dealDesc && `措施描述: ${problem.dealDesc}`,
    problem.limitTime && `期限整改: ${problem.limitTime}`,
    buildOrg?.id && `施工单位: ${buildOrg.companyName}`,
    problem.conUser && `施工方负责人: ${problem.conUser}`,
  ];
  // The parts are joined without a separator, and a blank holds the place of a missing one:
  // without a unit, "三层" gives " 三层发现…".
  return {
    reason: [
      unitEngineer?.name || " ",
      location || " ",
      "发现",
      getListLabel(severity, ProblemSeverityMap) || " ",
      "的",
      getListLabel(type, ProblemTypeMap) || " ",
    ].join(""),
    content: lines.flatMap((line) => (line ? [`${line}\n`] : [])).join(""),
  };
}

/** The notice that several problems amount to. */
export function noticeOfMany(problems: readonly ListedProblem[]) {
  const reasons = problems.map(({ unitEngineer, location, severity, type }) => {
    // Without a severity the whole phrase goes, not just the label.
    const degree = severity ? `发现${getListLabel(severity, ProblemSeverityMap) ?? ""}的` : "";
    const label = getListLabel(type, ProblemTypeMap) ?? "";
    return [unitEngineer?.name || " ", location || " ", degree, label].join(" ");
  });
  // Unlike the notice of one problem, each block keeps all its lines, with empty values where
  // nothing is known, so the blocks line up. The blank first and last entries set them apart.
  const contents = problems.map((problem) =>
    [
      "",
      `问题描述:${problem.desc ?? ""} `,
      `措施类型: ${getListLabel(problem.dealType, DealTypeNewMap) ?? ""}`,
      `措施描述: ${problem.dealDesc || "未填写"}`,
      `限期整改: ${problem.limitTime ?? ""}`,
      `施工单位: ${problem.buildOrg?.companyName ?? ""}`,
      `施工方负责人: ${problem.conUser ?? ""}`,
      " ".repeat(15),
    ].join("\n"),
  );
  return { reason: reasons.join(" ;"), content: contents.join("\n") };
}

type Notice = ReturnType<typeof noticeOfOne>;

/** Opens a supervision notice that is filled in already. */
export async function writeNotice(
  navigation: Navigation,
  projectId: string,
  { reason, content }: Notice,
  more: object = {},
) {
  try {
    const types = await problemStore.getProjectPostDocumentTypeList(projectId);
    // Matched by its exact name, so a type under another name counts as not configured.
    const type = types.find(({ name }) => name === "监理通知单");
    if (!type) {
      showToast("该项目未配置监理通知单类型发文");
      return;
    }
    // Keyed by the names of the type's properties, through which the texts find their places.
    const texts: Record<string, string> = { 事由: reason, 内容: content };
    // Properties with other names keep their default. An empty text still beats the default,
    // because `??` gives way only to null and undefined.
    const extPropValues = (type.extPropList ?? []).map((property) => ({
      extId: property?.id,
      value: texts[property?.name ?? ""] ?? property?.defaultValue,
    }));
    const { docAutoCode: code, id: postTypeId } = type;
    // `more` comes last so that it can replace the empty files and add fields such as postTime.
    const form = { code, postTypeId, extPropValues, projectId, files: [], ...more };
    navigation.navigate("CreatePostDoc", { form });
  } catch (failure) {
    // Failures end here; the caller's promise doesn't reject with them.
    dealSysError(failure);
  }
}

/**
 * Takes the project from the problem itself, not from the app's current choice, and adds the time
 * of writing and the problem's pictures.
 */
export const writeNoticeOfOne = (navigation: Navigation, problem: ProblemSheet) =>
  writeNotice(navigation, problem.project?.id ?? "", noticeOfOne(problem), {
    postTime: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
    files: toFileInfo(itemsOf(problem.pics)),
  });
