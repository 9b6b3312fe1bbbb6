import { colors } from "@/core/utils/colors";

interface Plan {
  planStartDate?: string | null;
  planEndDate?: string | null;
}

/** "2026-01-01 至 2026-02-01"; a single date stands alone. */
export const planText = ({ planStartDate, planEndDate }: Plan) =>
  [planStartDate, planEndDate].filter(Boolean).join(" 至 ");

interface Progress {
  isWorkPackage: boolean | null;
  status: string | null;
  progress: number | null;
}

const labels: Record<string, { text: string; color: string } | undefined> = {
  NotStarted: { text: "未开始", color: colors.amber },
  Completed: { text: "已完成", color: colors.accent },
};

/** How far a phase is, as its row shows it: a bar, a word, or nothing. */
export function progressOf({ isWorkPackage, status, progress }: Progress) {
  const percent = progress ?? 0;
  if (isWorkPackage ? status === "OnGoing" : percent > 0) return { percent };
  return isWorkPackage ? (labels[status ?? ""] ?? null) : null;
}

const tints: Record<string, string | undefined> = {
  Completed: "#35B2FF1A",
  OnGoing: "#2BC69D1A",
};

export const tintOf = (status: string | null) => tints[status ?? ""] ?? "#FFB00C1A";
