/*
 * Reads, saves and deletes attendance groups, and looks up what their form needs: projects, and
 * the staff or departments that already belong to another group. A group passes through
 * toGroupFields on its way in and toSentGroup on its way out, so screens work with GroupFields and
 * not with the wire's shape.
 */
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { pagedAnswer } from "@/components/list";
import { AppError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { type GroupFields, named, toGroupFields, toSentGroup } from "./groupFields";
import {
  CreateGroupGql,
  DeleteGroupGql,
  GetCompanyAttendanceGroup,
  GetCompanyAttendanceGroups,
  GetDeptsAttendanceGroup,
  GetProjectsGql,
  GetStaffsAttendanceGroup,
  UpdateGroupGql,
} from "./groupGql";

const PAGE_SIZE = 10;

/** The attendance groups of the current company. */
export class AttendanceGroupStore extends BaseStore {
  /** Who manages groups but not the application sees only their own. */
  async getCompanyAttendanceGroups(page = 0, name = "") {
    // Both rights are read at each call, so isGroupManager has to be known before the first page
    // is asked for.
    const isLimited = attendanceAppStore.isGroupManager && !appStore.getAuth("C_0200");
    return pagedAnswer(
      await this.graphClient.ask(GetCompanyAttendanceGroups, {
        companyId: appStore.companyId,
        managerStaffId: isLimited ? appStore.staffId : "",
        pageable: { page, size: PAGE_SIZE, order: "id|desc" },
        name,
      }),
    );
  }

  async getGroupInfo(groupId: string): Promise<GroupFields> {
    // A null group becomes an error with a message of its own, so callers never get an empty form
    // in place of a deleted group.
    const group = await this.graphClient.ask(GetCompanyAttendanceGroup, { groupId });
    if (!group) throw new AppError("考勤组不存在或已删除");
    return toGroupFields(group);
  }

  /** Resolves with the group's id. */
  async saveOrUpdate({ id, ...form }: GroupFields): Promise<string> {
    // The id is split off first, because it alone tells a change from a creation.
    const group = toSentGroup(form);
    if (id) {
      await this.graphClient.mutateWrap({
        mutation: UpdateGroupGql,
        variables: { group: { ...group, id } },
      });
      return id;
    }
    // Only a new group is sent with the company; a change names the group by its id.
    const attendanceGroupCreate = await this.graphClient.tell(CreateGroupGql, {
      group: { ...group, companyId: appStore.companyId },
    });
    // An answer without an id still resolves, with an empty string.
    return attendanceGroupCreate?.id ?? "";
  }

  deleteGroup(groupId: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteGroupGql, variables: { groupId } });
  }

  /** The names of those who take part in another group than this one. */
  async getStaffsAttendanceGroup(groupId: string | undefined, staffIds: string[]) {
    return itemsOf(
      await this.graphClient.ask(GetStaffsAttendanceGroup, {
        companyId: appStore.companyId,
        groupId,
        staffIds,
      }),
    );
  }

  /**
   * Like the staff lookup above, but for whole departments; a group that isn't stored yet has no
   * id to pass.
   */
  async getDeptsAttendanceGroup(groupId: string | undefined, deptIds: string[]) {
    return itemsOf(
      await this.graphClient.ask(GetDeptsAttendanceGroup, {
        companyId: appStore.companyId,
        groupId,
        deptIds,
      }),
    );
  }

  async getOrgProjects() {
    return itemsOf(
      await this.graphClient.ask(GetProjectsGql, { companyId: appStore.companyId }),
    ).map(named);
  }
}

export default new AttendanceGroupStore();
