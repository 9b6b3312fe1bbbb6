/*
 * Asks the server for certificates: a page of the current company's under some conditions, the
 * names they can be filtered by, and a single one in full. The types of the rows and of the detail
 * are derived from the queries, so a field has to be added to its query before a screen can read
 * it. List and detail share isInner and holderOf, which keeps the split between staff and
 * outsiders the same in both.
 */
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

/**
 * Both staffName and the staff's name are asked for, because attrType decides row by row which of
 * them is shown.
 */
const GetCertListGql = graphql(`
  query getCertList($query: PersonalCertQuery!) {
    getPersonalCertificates(query: $query) {
      page {
        totalElements
        pageSize
      }
      items {
        id
        name
        attrType
        staffName
        department {
          name
        }
        staff {
          name
        }
      }
    }
  }
`);

const GetCertiTypeListGql = graphql(`
  query getCertiType($companyId: String!) {
    getCompanyCertTypes(companyId: $companyId) {
      id
      name
    }
  }
`);

const getCerDetailGql = graphql(`
  query getCerDetail($id: String!) {
    getPersonalCertificate(id: $id) {
      id
      name
      code
      attrType
      professions
      staffName
      mobile
      sex
      education
      professional
      birthDate
      companyName
      staff {
        name
        user {
          avatar
        }
      }
      department {
        name
      }
      issueOrg
      issueDate
      validDateStart
      validDateEnd
      useInfoList {
        id
        useReason
        department {
          name
        }
        startDate
        endDate
        remark
      }
      remark
      files {
        fileType
        fileName
        uri
        size
      }
    }
  }
`);

/**
 * Takes the type of a single row out of the answer: first the null of the whole answer is removed,
 * then ItemOf reaches into its items.
 */
export type CertificateSummary = ItemOf<
  NonNullable<ResultOf<typeof GetCertListGql>["getPersonalCertificates"]>["items"]
>;
export type Certificate = NonNullable<ResultOf<typeof getCerDetailGql>["getPersonalCertificate"]>;

/**
 * These keys are spread into the query as they stand, so renaming one here changes what the server
 * is asked.
 */
interface Conditions {
  staffName: string;
  deptId: string;
  /** The certificate's own. */
  name: string;
}

/** A company's staff hold some certificates, people from outside others. */
export const isInner = ({ attrType }: Pick<Certificate, "attrType">) => attrType === "Inner";

/** The mark of a certificate's holder. */
export const holderOf = (
  certificate: Pick<Certificate, "attrType">,
): { text: string; color?: string } =>
  isInner(certificate) ? { text: "内部" } : { text: "外部", color: "#FFB309" };

/** The qualifications that the current company can point to. */
class CertificateStore extends BaseStore {
  /**
   * The company is read at the time of the call, so pages loaded after a change of company belong
   * to the new one. The page number is passed on as it comes, with 10 rows to a page.
   */
  async getCertList(page: number, conditions: Conditions) {
    return pagedAnswer(
      await this.graphClient.ask(GetCertListGql, {
        query: {
          pageable: { page, size: 10 },
          companyId: appStore.companyId,
          isManager: false,
          ...conditions,
        },
      }),
    );
  }

  async getCertiType() {
    return itemsOf(
      await this.graphClient.ask(GetCertiTypeListGql, { companyId: appStore.companyId }),
    );
  }

  /**
   * Goes by the id alone; unlike the two requests above, it doesn't send the current company.
   */
  getPersonalCertificate(id: string) {
    return this.graphClient.ask(getCerDetailGql, { id });
  }
}

export default new CertificateStore({ loading: false });
