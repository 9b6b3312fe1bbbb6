/*
 * Fills the certificate tables for each company. It stores one scan image, inserts the company's
 * certificate types, then picks holders among its staff and gives each a certificate of a random
 * type. Variety comes mostly from remainders of the holder's position, so a change in the staff
 * order changes who gets what. Companies and staffs have to be in the database beforehand.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Database } from "../core/database";
import { inDays } from "../core/days";
import { makeName, makeRandom } from "../core/random";
import { store } from "../files/store";

const random = makeRandom(26);
const { pick, upTo } = random;

const types: [name: string, issueOrg: string, professions: string[]][] = [
  ["注册监理工程师", "住房和城乡建设部", ["房屋建筑工程", "市政公用工程"]],
  ["一级注册建造师", "住房和城乡建设部", ["建筑工程"]],
  ["一级注册造价工程师", "住房和城乡建设部", ["土木建筑工程"]],
  ["注册安全工程师", "应急管理部", ["建筑施工安全"]],
  ["监理员培训合格证", "上海市建设工程咨询行业协会", []],
  ["见证员证书", "上海市建设工程检测行业协会", []],
];

/**
 * A holder gets the first at % 3 of these. The first use runs from 40 days ago to 30 days ahead,
 * the second from 80 to 10 days ago, which is why that one is remarked as returned.
 */
const uses = ["投标使用", "项目备案", "资质年检"];

/** Certificates of a company's people, some run out, and a few of people from outside. */
export function seedCertificates(db: Database) {
  store.put(
    "college/media/证书扫描件.png",
    readFileSync(join(__dirname, "../../src/assets/brl/images/storage/pic@3x.png")),
  );
  // The uri must be built from the same key as the put above. Certificates share this one stored
  // image.
  const scan = {
    fileType: "Pic",
    fileName: "证书扫描件.png",
    ext: "png",
    uri: store.urlOf("college/media/证书扫描件.png"),
  };
  for (const { id: companyId, name: own } of db.of("companies").all()) {
    for (const [name, , professions] of types) {
      // Having professions is what makes a type "Register"; validDateEnd below follows the same
      // test.
      const catalog = professions.length > 0 ? "Register" : "Post";
      db.of("companyCertTypes").insert({ companyId, name, catalog });
    }
    const staffs = db.of("staffs").filter((staff) => staff.companyId === companyId);
    // Everyone with an account holds a certificate, and of the others those at places 0, 11, 22
    // and so on in the company's staff.
    const holders = staffs.filter(({ userId }, at) => userId !== "" || at % 11 === 0);
    for (const [at, staff] of holders.entries()) {
      // Holders 6, 13, 20 and so on are outsiders: staffId stays empty and personal details are
      // made up, but the department is still that of the staff member in whose place they stand.
      const isInner = at % 7 !== 6;
      const [name, issueOrg, professions] = pick(types);
      // Days relative to today. With 300 drawn, the issue lies 500 days back and a three-year
      // validity ends 595 days ahead.
      const issued = -200 - upTo(800);
      db.of("personalCertificates").insert({
        companyId,
        name,
        code: `沪${31000000 + upTo(900000)}`,
        attrType: isInner ? "Inner" : "Outer",
        staffId: isInner ? staff.id : "",
        departmentId: staff.departmentId,
        professions,
        staffName: isInner ? "" : makeName(random),
        mobile: isInner ? "" : String(13600000000 + upTo(90000000)),
        sex: isInner ? "" : pick(["male", "female"]),
        education: isInner ? "" : pick(["Level_3", "Level_4", "Level_5"]),
        professional: isInner ? "" : pick(["High", "Middle"]),
        birthDate: isInner ? "" : `19${70 + upTo(25)}-0${1 + upTo(9)}-12`,
        companyName: isInner ? "" : own.replace(/工程监理|建设咨询/, "项目管理"),
        issueOrg,
        issueDate: inDays(issued),
        validDateStart: inDays(issued),
        validDateEnd: professions.length > 0 ? inDays(issued + 3 * 365) : "",
        remark: at % 5 === 0 ? "原件存放于人力资源部" : "",
        files: at % 4 === 3 ? [] : [scan],
        uses: uses.slice(0, at % 3).map((useReason, place) => ({
          id: String(place + 1),
          departmentId: staff.departmentId,
          startDate: inDays(-40 * (place + 1)),
          endDate: inDays(30 - 40 * place),
          remark: place === 1 ? "用完已归还" : "",
          useReason,
        })),
      });
    }
  }
}
