/*
 * Fetches one patrol sheet by its id for the page that shows it. The result goes straight to the
 * caller and isn't kept here, and its type excludes null.
 */
import { BaseStore } from "@/core/data/BaseStore";
import type { ResultOf } from "@/core/data/graphql";
import { GetProjectPatrolDay } from "./patrolDayGql";

export type PatrolDaySheet = NonNullable<
  ResultOf<typeof GetProjectPatrolDay>["getProjectPatrolDay"]
>;

/** What a patrol found at one work face. */
export class PatrolDayDetailStore extends BaseStore {
  getProjectPatrolDay(id: string): Promise<PatrolDaySheet> {
    return this.graphClient.find("巡视记录", GetProjectPatrolDay, { id });
  }
}

export default new PatrolDayDetailStore({ loading: false });
