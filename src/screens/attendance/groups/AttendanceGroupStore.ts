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
    const isLimited = attendanceAppStore.isGroupManager && !appStore.getAuth("C_0200");
    const { getCompanyAttendanceGroups } = await this.graphClient.queryWrap({
      query: GetCompanyAttendanceGroups,
      variables: {
        companyId: appStore.companyId,
        managerStaffId: isLimited ? appStore.staffId : "",
        pageable: { page, size: PAGE_SIZE, order: "id|desc" },
        name,
      },
    });
    return pagedAnswer(getCompanyAttendanceGroups);
  }

  async getGroupInfo(groupId: string): Promise<GroupFields> {
    const { getCompanyAttendanceGroup: group } = await this.graphClient.queryWrap({
      query: GetCompanyAttendanceGroup,
      variables: { groupId },
    });
    if (!group) throw new AppError("考勤组不存在或已删除");
    return toGroupFields(group);
  }

  /** Resolves with the group's id. */
  async saveOrUpdate({ id, ...form }: GroupFields): Promise<string> {
    const group = toSentGroup(form);
    if (id) {
      await this.graphClient.mutateWrap({
        mutation: UpdateGroupGql,
        variables: { group: { ...group, id } },
      });
      return id;
    }
    const { attendanceGroupCreate } = await this.graphClient.mutateWrap({
      mutation: CreateGroupGql,
      variables: { group: { ...group, companyId: appStore.companyId } },
    });
    return attendanceGroupCreate?.id ?? "";
  }

  deleteGroup(groupId: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteGroupGql, variables: { groupId } });
  }

  /** The names of those who take part in another group than this one. */
  async getStaffsAttendanceGroup(groupId: string | undefined, staffIds: string[]) {
    const { getStaffsAttendanceGroup } = await this.graphClient.queryWrap({
      query: GetStaffsAttendanceGroup,
      variables: { companyId: appStore.companyId, groupId, staffIds },
    });
    return itemsOf(getStaffsAttendanceGroup);
  }

  async getDeptsAttendanceGroup(groupId: string | undefined, deptIds: string[]) {
    const { getDeptsAttendanceGroup } = await this.graphClient.queryWrap({
      query: GetDeptsAttendanceGroup,
      variables: { companyId: appStore.companyId, groupId, deptIds },
    });
    return itemsOf(getDeptsAttendanceGroup);
  }

  async getOrgProjects() {
    const { getCompanyProjects } = await this.graphClient.queryWrap({
      query: GetProjectsGql,
      variables: { companyId: appStore.companyId },
    });
    return itemsOf(getCompanyProjects).map(named);
  }
}

export default new AttendanceGroupStore();
