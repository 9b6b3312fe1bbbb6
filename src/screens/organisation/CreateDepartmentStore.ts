import { isUnclear } from "@/components/record/sendOnce";
import { AppError, toSystemError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type VariablesOf } from "@/core/data/graphql";

const DepartmentCreateGql = graphql(`
  mutation departmentCreate(
    $companyId: String!
    $name: String!
    $parentId: String
    $managerId: String
    $isIndependent: Boolean
    $deptType: String
    $location: CoordinateForm
  ) {
    departmentCreate(
      companyId: $companyId
      name: $name
      parentId: $parentId
      managerId: $managerId
      isIndependent: $isIndependent
      deptType: $deptType
      location: $location
    ) {
      id
    }
  }
`);

const DepartmentEditGql = graphql(`
  mutation departmentEdit(
    $companyId: String!
    $name: String
    $deptId: String!
    $parentId: String!
    $isIndependent: Boolean
    $deptType: String
    $location: CoordinateForm
  ) {
    departmentEdit(
      companyId: $companyId
      name: $name
      deptId: $deptId
      parentId: $parentId
      isIndependent: $isIndependent
      deptType: $deptType
      location: $location
    ) {
      id
    }
  }
`);

const ManagerEditGql = graphql(`
  mutation departmentEdit(
    $companyId: String!
    $deptId: String!
    $parentId: String!
    $managerId: String
  ) {
    departmentEdit(
      companyId: $companyId
      deptId: $deptId
      parentId: $parentId
      managerId: $managerId
    ) {
      id
    }
  }
`);

const GetDeptByIdGql = graphql(`
  query getDeptById($deptId: String!, $companyId: String!) {
    getCompanyDepartments(deptId: $deptId, companyId: $companyId) {
      id
      name
      parentId
      manager {
        id
        name
      }
      parent {
        id
        name
      }
      deptType
      location {
        longitude
        latitude
        address
        remark
      }
      isIndependent
    }
  }
`);

/** Reads and changes one department of a company. */
export class CreateDepartmentStore extends BaseStore {
  departmentCreate(variables: VariablesOf<typeof DepartmentCreateGql>) {
    return this.graphClient.mutateWrap({ mutation: DepartmentCreateGql, variables });
  }

  departmentEdit(variables: VariablesOf<typeof DepartmentEditGql>) {
    return this.graphClient.mutateWrap({ mutation: DepartmentEditGql, variables });
  }

  /** Not every back end lets a department's head be changed: its refusal says that it is about them. */
  async managerEdit(at: Omit<VariablesOf<typeof ManagerEditGql>, "managerId">, managerId: string) {
    const variables = { ...at, managerId };
    try {
      return await this.graphClient.mutateWrap({ mutation: ManagerEditGql, variables });
    } catch (failure) {
      if (isUnclear(failure)) throw failure;
      const { code, message } = toSystemError(failure);
      throw new AppError(`部门负责人未更改：${message}`, code);
    }
  }

  async getDeptById(deptId: string, companyId: string) {
    const answer = await this.graphClient.ask(GetDeptByIdGql, { deptId, companyId });
    const department = answer?.[0];
    if (!department) throw new AppError("组织不存在或已删除");
    return department;
  }
}

export default new CreateDepartmentStore();
