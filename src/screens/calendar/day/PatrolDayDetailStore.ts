import { AppError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import type { ResultOf } from "@/core/data/graphql";
import { GetProjectPatrolDay } from "./patrolDayGql";

export type PatrolDaySheet = NonNullable<
  ResultOf<typeof GetProjectPatrolDay>["getProjectPatrolDay"]
>;

/** What a patrol found at one work face. */
export class PatrolDayDetailStore extends BaseStore {
  async getProjectPatrolDay(id: string): Promise<PatrolDaySheet> {
    const answer = await this.graphClient.ask(GetProjectPatrolDay, { id });
    if (!answer) throw new AppError("巡视记录不存在或已删除");
    return answer;
  }
}

export default new PatrolDayDetailStore({ loading: false });
