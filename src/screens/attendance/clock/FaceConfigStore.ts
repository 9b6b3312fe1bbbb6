/*
 * Sends face enrolment and face comparison to the back end, and names the comparison's possible
 * answers. The screens share the one store exported at the end, and get each answer back directly
 * as a promise.
 */
import type { EnumMap } from "@/components/maps/EnumMap";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type VariablesOf } from "@/core/data/graphql";

/** What a face comparison may answer; only the first lets somebody punch. */
export const FaceBodyResultType = [
  { value: "Normal", label: "正常" },
  { value: "MultipleFaces", label: "存在多个人脸" },
  { value: "Throttling", label: "请求受限，请稍后再试" },
  { value: "NotTheSamePerson", label: "不是同一个人" },
  { value: "NoFace", label: "没有检测到人脸或包含人脸概率不足80%" },
  { value: "SystemError", label: "系统出错" },
  { value: "SystemIsBusy", label: "对比失败" },
] as const satisfies EnumMap;

/**
 * `faceUrl` has to stay in the selection: `EnterFace` hands it to its caller.
 */
export const CompanyStaffCardConfigModify = graphql(`
  mutation modify($form: StaffCardConfigForm!) {
    companyStaffCardConfigModify(form: $form) {
      startNotice
      startMinute
      endNotice
      endMinute
      faceUrl
    }
  }
`);

export const CompareFace = graphql(`
  query compareFace($staffId: String!, $uri: String!) {
    compareFace(staffId: $staffId, uri: $uri)
  }
`);

/**
 * Taken from the mutation itself, so that a change of its form shows up in the callers' types.
 */
type Form = VariablesOf<typeof CompanyStaffCardConfigModify>["form"];

/** The faces that the company's staff are recognised by. */
export class AttendanceSettingStore extends BaseStore {
  modifyStaffCardConfig(form: Form) {
    return this.graphClient.mutateWrap({
      mutation: CompanyStaffCardConfigModify,
      variables: { form },
    });
  }

  /**
   * A face that doesn't match is an answer, not a failure: the promise resolves with a value such
   * as "NoFace", and the caller has to compare it with "Normal".
   */
  compareFace(staffId: string, uri: string) {
    return this.graphClient.queryWrap({ query: CompareFace, variables: { staffId, uri } });
  }
}

export default new AttendanceSettingStore({ loading: false });
