/*
 * Builds the cards of a user's home. codesOf picks the card codes, cardListOf looks them up in
 * cards and calls their data functions with the selection, and cardChoicesOf puts the user's own
 * codes before the remaining ones. The figures come from the counting functions of counts and
 * contracts; an entry here ties a code to a name, a GraphQL type and such a call.
 */
import { contractMonths, paymentTotals } from "../contracts/analysis";
import { seesContracts } from "../contracts/rights";
import type { Database } from "../core/database";
import { problemAnalysis, workFaces, workOfToday } from "./counts";

interface Selection {
  db: Database;
  companyId: string;
  projectId: string;
  userId: string;
}

interface Card {
  name: string;
  type: string;
  data: (selection: Selection) => object | null;
}

/** Every card that a home can show, by code. */
export const cards: Record<string, Card> = {
  MyProjectWork: {
    name: "我的今日工作",
    type: "ProjectWork",
    data: ({ db, projectId, userId }) => ({
      isPersonal: true,
      items: workOfToday(db, projectId, userId),
    }),
  },
  TodayProjectWorkStat: {
    name: "项目今日工作",
    type: "ProjectWork",
    data: ({ db, projectId }) => ({ isPersonal: false, items: workOfToday(db, projectId) }),
  },
  // The app reads the ranking itself.
  MyProjectRank: { name: "项目积分排名", type: "MyProjectRank", data: () => null },
  QualityProblem: {
    name: "质量问题",
    type: "ProblemAnalysis",
    data: ({ db, projectId }) => problemAnalysis(db, projectId, "Quality"),
  },
  SecurityProblem: {
    name: "安全问题",
    type: "ProblemAnalysis",
    data: ({ db, projectId }) => problemAnalysis(db, projectId, "Security"),
  },
  TodayConstructWork: {
    name: "今日施工面",
    type: "TodayConstructWork",
    data: ({ db, projectId }) => workFaces(db, projectId),
  },
  PaymentAnalysis: {
    name: "回款分析",
    type: "PaymentAnalysis",
    // Without the right to see contracts the result is an empty object, not null, so cardListOf
    // still sends a card with its __typename but without totals.
    data: (selection) =>
      seesContracts(selection.companyId, selection)
        ? paymentTotals(selection.db, selection.companyId)
        : {},
  },
  ContractAnalysis: {
    name: "合同分析",
    type: "ContractAnalysis",
    data: (selection) => ({
      items: seesContracts(selection.companyId, selection)
        ? contractMonths(selection.db, selection.companyId)
        : [],
    }),
  },
};

const chosenAtFirst = ["MyProjectWork", "TodayProjectWorkStat", "MyProjectRank", "SecurityProblem"];

/**
 * A saved empty list stays empty, since ?? falls back to the first choice only when there is no
 * record or no codes in it.
 */
const codesOf = (db: Database, userId: string) =>
  db.of("homeCards").get(userId)?.codes ?? chosenAtFirst;

export const cardListOf = (selection: Selection) =>
  codesOf(selection.db, selection.userId).flatMap((code) => {
    const card = cards[code];
    if (!card) return [];
    const data = card.data(selection);
    // A null from data stays null, while an object gets the __typename that tells GraphQL its
    // type.
    return { code, name: card.name, card: data && { __typename: card.type, ...data } };
  });

/** All cards: first those on the user's home, in their order. */
export function cardChoicesOf(db: Database, userId: string) {
  const own = codesOf(db, userId);
  const rest = Object.keys(cards).filter((code) => !own.includes(code));
  // For a user with the four first codes, these take orderSeq 0 to 3 and QualityProblem follows at
  // 4 with isMyCard false.
  return [...own, ...rest].map((code, orderSeq) => ({
    code,
    name: cards[code]?.name,
    orderSeq,
    isMyCard: orderSeq < own.length,
  }));
}
