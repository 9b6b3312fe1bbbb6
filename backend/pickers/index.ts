/*
 * Provides what the app's selection lists offer: units, a company's projects and organisations,
 * and goods texts. It also takes the app's confirmation of a web console sign-in and records it in
 * consoleSignIns, a collection declared here. The lists are worked out anew for each query from
 * constants or from the database.
 */
import { defineArea, type Server } from "../core/area";
import { notAllowed } from "../core/errors";
import { readJson, sendJson } from "../core/http";
import type { DepartmentRow } from "../people/records";
import { memberOf } from "../people/rights";
import { searchGoods } from "./goods";

/** A sign-in of the web console that a user has confirmed with the app. */
interface ConsoleSignInRow {
  id: string;
  userId: string;
}

declare module "../core/database" {
  interface Records {
    consoleSignIns: ConsoleSignInRow;
  }
}

const units: Record<string, string[]> = {
  重量: ["千克", "吨", "克"],
  长度: ["米", "厘米", "毫米", "千米"],
  面积: ["平方米", "平方厘米"],
  体积: ["立方米", "升"],
  计数: ["个", "套", "台", "箱", "组", "根", "块", "卷", "樘"],
};

export default defineArea({
  after: ["people"],

  http: ({ db, sessions }: Server) => ({
    "/api/qr/grant": async (request, response) => {
      // The scheme is cut off so that the bare token can be looked up in the sessions.
      const token = request.headers.authorization?.replace(/^Bearer /, "") ?? "";
      const { id, userId } = await readJson<ConsoleSignInRow>(request);
      // The body says whom to sign in, so it must agree with the token's own user before anything
      // is stored.
      if (sessions.userOf(token) !== userId) throw notAllowed();
      db.of("consoleSignIns").insert({ id, userId });
      sendJson(response, 200, {});
    },
  }),

  query: {
    getStandardUnit: () =>
      Object.entries(units).flatMap(([groupName, names]) =>
        names.map((name, at) => ({ orderSeq: at + 1, name, groupName })),
      ),
    getCompanyProjects: ({ companyId, name, isMy }, context) =>
      context.db
        .of("projects")
        .filter(({ sysStatus }) => sysStatus !== "Recycled")
        .filter((project) => project.companyId === companyId)
        .filter((project) => !name || project.name.includes(name))
        .filter(({ id }) => !isMy || memberOf(id, context)),
    getCompanyStaffOrgs: ({ companyId, isHaveChild }, { db }) => {
      const company = db.of("companies").get(companyId);
      const departments = db.of("departments").filter((dept) => dept.companyId === companyId);
      const affiliationOf = ({ id, name }: DepartmentRow, level: number) => ({
        orgId: id,
        orgName: name,
        level,
      });
      // The company itself stands first, under the fixed id "0" and at level 0.
      const own = { orgId: "0", orgName: company?.name, level: 0 };
      // Ordinary departments are left out; only independent ones and subsidiaries count as
      // organisations, all at level 1 whatever their depth.
      const below = departments.filter((dept) => dept.isIndependent || dept.isSubsidiary);
      return isHaveChild ? [own, ...below.map((dept) => affiliationOf(dept, 1))] : [own];
    },
    searchOften: searchGoods,
    searchByKey: searchGoods,
  },
});
