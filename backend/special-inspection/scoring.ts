/*
 * Turns judgements into scores and levels, and several people's judgements into one. freshTree
 * gives a tree with nothing judged, judge lays sent judgements over it, mergeResults folds the
 * trees of several records together, and countResults and levelOf read the outcome. Nodes are
 * matched by id and contents by position, so all trees compared must stem from the same template.
 * The functions build new objects and leave their arguments unchanged.
 */
import type { CheckRecordRow, ItemContent, ItemNode, Result, ScoreLevel } from "./records";

const contentsOf = (results: ItemNode[]) => results.flatMap(({ contents }) => contents ?? []);

/** What a record's judgements come to. What wasn't checked neither earns nor costs anything. */
export function countResults(results: ItemNode[]) {
  const contents = contentsOf(results);
  // "NotCheck" and a missing result both drop out here, before any points are added up.
  const judged = contents.filter(({ resultType }) => resultType === "Pass" || isFailed(resultType));
  const failed = judged.filter(({ resultType }) => isFailed(resultType));
  const total = (list: ItemContent[], of: (content: ItemContent) => number) =>
    list.reduce((sum, content) => sum + of(content), 0);
  const shouldScore = total(judged, ({ originPoints }) => originPoints);
  // Points left on a passed content are ignored, as only failed ones are deducted.
  const score = shouldScore - total(failed, ({ points }) => points);
  // Ten contents worth 10 each, two unchecked and one failed with 5 points off, give shouldScore
  // 80 and score 75. 75 / 80 * 1000 is 937.5, rounded to 938, so the percentage is 93.8. Without
  // anything judged it is 0, which avoids dividing by zero.
  return {
    contentsNum: contents.length,
    actualContentsNum: judged.length,
    notCheckNum: contents.length - judged.length,
    passNum: judged.length - failed.length,
    notPassNum: failed.length,
    shouldScore,
    score,
    percentageScore: shouldScore ? Math.round((score / shouldScore) * 1000) / 10 : 0,
  };
}

const isFailed = (result?: Result | null) => result === "NotPass";

/** A level begins at its least score; the last one holds the full score too. */
export const levelOf = (score: number, levels: ScoreLevel[]) =>
  levels.find(({ min, max }) => score >= min && (score < max || (max === 100 && score <= max)))
    ?.name ?? "";

/** The judgements that came in, on the tree that the record has: nothing else of it changes. */
export const judge = (tree: ItemNode[], judged: Partial<ItemNode>[]): ItemNode[] =>
  tree.map((node) => {
    // Going through the record's own nodes means that a sent node with an unknown id is ignored,
    // and one that wasn't sent keeps its judgements.
    const given = judged.find(({ id }) => id === node.id)?.contents ?? [];
    return {
      ...node,
      contents: node.contents.map((content, at) => {
        // A sent content replaces all four values together, so leaving out desc clears it.
        const { resultType, points, desc, pictures } = given[at] ?? content;
        // Keeps the deduction between 0 and the content's worth: for a content worth 5, 9 becomes
        // 5, and -2 or null becomes 0.
        const deduction = Math.min(Math.max(points ?? 0, 0), content.originPoints);
        return { ...content, resultType, points: deduction, desc, pictures: pictures ?? [] };
      }),
    };
  });

/**
 * Ranks results for merging: a failure beats a pass, and a pass beats no check.
 */
const weight = (result?: Result | null) => (isFailed(result) ? 2 : result === "Pass" ? 1 : 0);

function worse(a: ItemContent, b: ItemContent): ItemContent {
  const [first, second] = weight(b.resultType) > weight(a.resultType) ? [b, a] : [a, b];
  const isShared = weight(a.resultType) === weight(b.resultType);
  // With different results the stronger one is taken whole, and the other's remark and pictures
  // are dropped.
  if (!isShared) return first;
  // Equal results are combined: the same remark appears once, and deductions of 2 and 3 give 3,
  // not 5, so one fault isn't charged twice.
  const descs = [...new Set([a.desc, b.desc].filter(Boolean))];
  return {
    ...first,
    points: Math.max(first.points, second.points),
    desc: descs.join("；"),
    pictures: [...(a.pictures ?? []), ...(b.pictures ?? [])],
  };
}

/** Several people's judgements as one: what anybody has failed is failed. */
export function mergeResults(tree: ItemNode[], records: Pick<CheckRecordRow, "results">[]) {
  // The given tree is the starting point, so any judgement already in it takes part in the merge.
  // Without records it comes back as it is.
  return records.reduce(
    (merged, { results }) =>
      merged.map((node) => {
        const other = results.find(({ id }) => id === node.id);
        const contents = node.contents.map((content, at) => {
          const found = other?.contents[at];
          return found ? worse(content, found) : content;
        });
        return { ...node, contents };
      }),
    tree,
  );
}

/** A template's tree before anything is judged. */
export const freshTree = (items: ItemNode[]): ItemNode[] =>
  items.map((node) => ({
    ...node,
    contents: node.contents.map(({ content, originPoints }) => ({
      content,
      originPoints,
      points: 0,
      pictures: [],
    })),
  }));
