/*
 * Answers questions about the certificates of a company's people, to those who work in that
 * company. The queries check the company first and then filter the rows; the types add what
 * depends on the day or on other tables, such as whether a certificate is still valid. Nothing is
 * changed here.
 */
import type { AreaPart } from "../core/area";
import { pageOf } from "../core/collection";
import { today } from "../core/days";
import { notFound } from "../core/errors";
import { store } from "../files/store";
import { departmentLine } from "../people/departmentLine";
import type { UserRow } from "../people/records";
import { mustWorkIn } from "../people/rights";
import type { CertificateRow } from "./records";

export const certificatePart: AreaPart = {
  query: {
    getPersonalCertificates: ({ query }, context) => {
      const { companyId, name, staffName, deptId, pageable } = query;
      mustWorkIn(companyId, context);
      const { db } = context;
      // An inner holder is looked up in the staff, so the name is the current one; others carry
      // theirs in the row.
      const holder = (row: CertificateRow) =>
        row.attrType === "Inner" ? (db.of("staffs").get(row.staffId)?.name ?? "") : row.staffName;
      // The certificate's name has to match exactly, the holder's only in part. A department is
      // found anywhere in the line of the row's own department.
      const found = db
        .of("personalCertificates")
        .filter((row) => row.companyId === companyId)
        .filter((row) => !name || row.name === name)
        .filter((row) => !deptId || departmentLine(db, row.departmentId).includes(deptId))
        .filter((row) => !staffName || holder(row).includes(staffName));
      return pageOf(found, pageable);
    },
    getPersonalCertificate: ({ id }, context) => {
      const row = context.db.of("personalCertificates").get(id);
      if (!row) throw notFound("资质证书");
      // The company is known only from the row, so the row is fetched before the right is checked.
      mustWorkIn(row.companyId, context);
      return row;
    },
    getCompanyCertTypes: ({ companyId, catalog }, context) => {
      mustWorkIn(companyId, context);
      return context.db
        .of("companyCertTypes")
        .filter((type) => type.companyId === companyId && (!catalog || type.catalog === catalog));
    },
  },

  types: {
    CertificateHolderUser: {
      avatar: ({ avatar }: UserRow, _, { origin }) => store.addressOf(avatar, origin),
    },
    PersonalCertificate: {
      // Compares dates as text, which needs the same year-first form on both sides. The last day
      // still counts, and no end means no limit.
      isEffective: ({ validDateEnd }: CertificateRow) => !validDateEnd || validDateEnd >= today(),
      // Both ends count: a use from 2024-05-01 to 2024-05-03 is current on three days.
      usingNum: ({ uses }: CertificateRow) =>
        uses.filter(({ startDate, endDate }) => startDate <= today() && today() <= endDate).length,
      // Swaps the department's id for its row, or null when that is gone.
      useInfoList: ({ uses }: CertificateRow, _, { db }) =>
        uses.map(({ departmentId, ...use }) => ({
          ...use,
          department: db.of("departments").get(departmentId) ?? null,
        })),
    },
  },
};
