/*
 * Reads and writes the daily attendance checks of a project's managers over GraphQL. The list for
 * a day gives managers with that day's duty nested in each, or no duty where none is stored; a
 * single duty is then read by its own id, with the remark that the list leaves out. Create and
 * modify pass their forms on unchanged, typed from the mutations themselves. The screens share the
 * one exported instance.
 */
import { BaseStore } from "@/core/data/BaseStore";
import {
  graphql,
  type ItemOf,
  itemsOf,
  type ResultOf,
  type VariablesOf,
} from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

const GetDutyListGql = graphql(`
  query getProjectBuildChiefDutyList($checkDate: String!, $projectId: String!) {
    getProjectBuildChiefDutyList(checkDate: $checkDate, projectId: $projectId) {
      id
      name
      position
      isThree
      buildOrg {
        id
        companyName
      }
      duty {
        id
        checkDate
        isDuty
        verifier {
          id
          name
        }
      }
    }
  }
`);

const GetDutyGql = graphql(`
  query getProjectBuildChiefDuty($id: String!) {
    getProjectBuildChiefDuty(id: $id) {
      id
      checkDate
      chief {
        id
        name
        position
        isThree
        buildOrg {
          id
          companyName
        }
      }
      isDuty
      verifier {
        id
        name
      }
      remark
    }
  }
`);

const CreateDutyGql = graphql(`
  mutation projectQualityBuildChiefDutyCreate($form: BuildChiefDutyForm!) {
    projectQualityBuildChiefDutyCreate(form: $form) {
      id
    }
  }
`);

const ModifyDutyGql = graphql(`
  mutation projectQualityBuildChiefDutyModify($form: BuildChiefDutyEditForm!) {
    projectQualityBuildChiefDutyModify(form: $form) {
      id
    }
  }
`);

export type Duty = NonNullable<ResultOf<typeof GetDutyGql>["getProjectBuildChiefDuty"]>;
/** A manager as the checks show them. */
export type DutyChief = NonNullable<Duty["chief"]>;
export type CheckedChief = ItemOf<ResultOf<typeof GetDutyListGql>["getProjectBuildChiefDutyList"]>;

/** Who of the builders' managers was on site, day by day. */
class BuildChiefDutyStore extends BaseStore {
  /**
   * The project is read from the session at the moment of the call, so a list fetched after a
   * switch of project belongs to the new one.
   */
  async getProjectBuildChiefDutyList(checkDate: string) {
    return itemsOf(
      await this.graphClient.ask(GetDutyListGql, { projectId: appStore.projectId, checkDate }),
    );
  }

  /**
   * Searches the whole list of the day, so it costs a full list query. With chiefId "7", the row {
   * id: "7", duty } contributes its duty, while a row with another id or a null duty yields [] and
   * flatMap drops it. When nothing is stored the result is an empty array, not null.
   */
  async findDuties({ checkDate, chiefId }: { checkDate: string; chiefId: string }) {
    const chiefs = await this.getProjectBuildChiefDutyList(checkDate);
    return chiefs.flatMap(({ id, duty }) => (id === chiefId && duty) || []);
  }

  getProjectBuildChiefDuty(id: string) {
    return this.graphClient.ask(GetDutyGql, { id });
  }

  /**
   * The project is not filled in here, unlike in the list query: the caller puts it into the form.
   */
  projectQualityBuildChiefDutyCreate(form: VariablesOf<typeof CreateDutyGql>["form"]) {
    return this.graphClient.mutateWrap({ mutation: CreateDutyGql, variables: { form } });
  }

  projectQualityBuildChiefDutyModify(form: VariablesOf<typeof ModifyDutyGql>["form"]) {
    return this.graphClient.mutateWrap({ mutation: ModifyDutyGql, variables: { form } });
  }
}

export default new BuildChiefDutyStore({ loading: false });
