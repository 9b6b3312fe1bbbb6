import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";

/** The caller's member record in a project; others see nothing of it. */
export function memberIn(projectId: string, { db, userId }: Context) {
  const member = db
    .of("members")
    .find((row) => row.projectId === projectId && row.userId === userId);
  if (!member) throw notAllowed();
  return member;
}

export const isWithin = (time: string, startDate?: string, endDate?: string) => {
  const day = time.slice(0, 10);
  return (!startDate || day >= startDate) && (!endDate || day <= endDate);
};
