import { AppError } from "@/core/config/ErrorCode";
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
    $managerId: String
    $isIndependent: Boolean
    $deptType: String
    $location: CoordinateForm
  ) {
    departmentEdit(
      companyId: $companyId
      name: $name
      deptId: $deptId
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

  async getDeptById(deptId: string, companyId: string) {
    const answer = await this.graphClient.queryWrap({
      query: GetDeptByIdGql,
      variables: { deptId, companyId },
    });
    const department = answer.getCompanyDepartments?.[0];
    if (!department) throw new AppError("组织不存在或已删除");
    return department;
  }
}

export default new CreateDepartmentStore();
