import { AppError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import type { ItemOf, ResultOf, VariablesOf } from "@/core/data/graphql";
import {
  CompanyContractAttachDelete,
  CompanyContractAttachModifyName,
  CompanyContractAttachUpload,
  DeleteCompanyContractGql,
  GetCompanyBid,
  GetContractDetailGql,
} from "./contractGql";

export type Contract = NonNullable<ResultOf<typeof GetContractDetailGql>["getCompanyContract"]>;
export type ContractFile = ItemOf<Contract["attaches"]>;
export type NewFile = VariablesOf<typeof CompanyContractAttachUpload>["attaches"][number];

/** One contract with its files and the tender that it came from. */
class ContractDetailStore extends BaseStore {
  async getContractDetail(id: string) {
    const variables = { id };
    const answer = await this.graphClient.queryWrap({ query: GetContractDetailGql, variables });
    if (!answer.getCompanyContract) throw new AppError("合同不存在或已删除");
    return answer.getCompanyContract;
  }

  deleteCompanyContract(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteCompanyContractGql, variables: { id } });
  }

  companyContractAttachUpload(id: string, file: NewFile) {
    const variables = { id, attaches: [file] };
    return this.graphClient.mutateWrap({ mutation: CompanyContractAttachUpload, variables });
  }

  companyContractAttachModifyName(id: string, attachId: string, name: string) {
    const variables = { id, attachId, name };
    return this.graphClient.mutateWrap({ mutation: CompanyContractAttachModifyName, variables });
  }

  companyContractAttachDelete(id: string, attachId: string) {
    const variables = { id, attachId };
    return this.graphClient.mutateWrap({ mutation: CompanyContractAttachDelete, variables });
  }

  async getCompanyBid(id: string) {
    const answer = await this.graphClient.queryWrap({ query: GetCompanyBid, variables: { id } });
    if (!answer.getCompanyBid) throw new AppError("投标信息不存在或已删除");
    return answer.getCompanyBid;
  }
}

export default new ContractDetailStore({ loading: false });
