/*
 * Reads and changes the attendance settings on the back end, those of the signed-in user and those
 * of the company. Pages call the one shared instance and never pass an id: staff and company ids
 * are read from the app store at the time of each call. Reads put a usable value in place of an
 * empty answer. The store keeps no copy, so after a change a page has to load again or remember
 * the change itself.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

const GetStaffCardConfig = graphql(`
  query getConfig($staffId: String!) {
    getStaffCardConfig(staffId: $staffId) {
      startNotice
      startMinute
      endNotice
      endMinute
      faceUrl
      deviceId
      deviceName
    }
  }
`);

/**
 * Answers with the reminder fields only; the face and phone have to be read with the query above.
 */
export const CompanyStaffCardConfigModify = graphql(`
  mutation modify($form: StaffCardConfigForm!) {
    companyStaffCardConfigModify(form: $form) {
      startNotice
      startMinute
      endNotice
      endMinute
    }
  }
`);

const CompanyStaffDeviceDelete = graphql(`
  mutation companyStaffDeviceDelete($staffId: String!) {
    companyStaffDeviceDelete(staffId: $staffId) {
      id
    }
  }
`);

const GetCompanyAttendanceConfig = graphql(`
  query getCompanyAttendanceConfig($companyId: String!) {
    getCompanyAttendanceConfig(companyId: $companyId) {
      phoneNum
    }
  }
`);

const CompanyAttendanceConfigModify = graphql(`
  mutation companyAttendanceConfigModify($companyId: String!, $phoneNum: Int) {
    companyAttendanceConfigModify(companyId: $companyId, phoneNum: $phoneNum) {
      phoneNum
    }
  }
`);

/**
 * Derived from the query, so a field added there can be used by the pages without a type of its
 * own.
 */
export type StaffCardConfig = NonNullable<
  ResultOf<typeof GetStaffCardConfig>["getStaffCardConfig"]
>;

/** From how many phones a staff member may punch. */
export const NO_LIMIT = -1;

/** What the user has set for their own punches, and the company for everybody's. */
export class AttendanceSettingStore extends BaseStore {
  async getStaffCardConfig(): Promise<Partial<StaffCardConfig>> {
    // No config yet becomes an empty object, on which every field reads as undefined.
    return (await this.graphClient.ask(GetStaffCardConfig, { staffId: appStore.staffId })) ?? {};
  }

  /** Changes these fields alone. */
  companyStaffCardConfigModify(fields: Partial<StaffCardConfig>) {
    // The staff id comes after the spread, so a value among the fields can't replace it.
    return this.graphClient.mutateWrap({
      mutation: CompanyStaffCardConfigModify,
      variables: { form: { ...fields, staffId: appStore.staffId } },
    });
  }

  companyStaffDeviceDelete() {
    return this.graphClient.mutateWrap({
      mutation: CompanyStaffDeviceDelete,
      variables: { staffId: appStore.staffId },
    });
  }

  async getCompanyAttendanceConfig() {
    const getCompanyAttendanceConfig = await this.graphClient.ask(GetCompanyAttendanceConfig, {
      companyId: appStore.companyId,
    });
    // A missing config and a null phoneNum both mean no limit. A 0 would be kept.
    return getCompanyAttendanceConfig?.phoneNum ?? NO_LIMIT;
  }

  /**
   * No limit is sent as NO_LIMIT, that is -1, and not as null.
   */
  companyAttendanceConfigModify(phoneNum: number) {
    return this.graphClient.mutateWrap({
      mutation: CompanyAttendanceConfigModify,
      variables: { companyId: appStore.companyId, phoneNum },
    });
  }
}

export default new AttendanceSettingStore();
