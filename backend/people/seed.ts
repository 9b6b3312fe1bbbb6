/*
 * Seeds two companies, their departments and staff, and six projects with positions and members.
 * Accounts come first, because companies, staff and members refer to their ids; seedStaff then
 * builds the first company's departments and returns their ids by path, which place the accounts
 * and projects. Names, mobiles and jobs are drawn from one shared generator, so the order of the
 * calls affects which values a record gets.
 */
import type { Database } from "../core/database";
import { makeName, makeRandom } from "../core/random";
import type { CompanyRow, UserRow } from "./records";

const PASSWORD = process.env.DEMO_PASSWORD ?? "brellin123";

const random = makeRandom(20);
const { pick, upTo } = random;

/**
 * Above the 138 numbers of the accounts, so drawn numbers can't clash with them.
 */
const FIRST_MOBILE = 13900000000;
let mobiles = FIRST_MOBILE;
/**
 * Adds at least 1, so no number comes twice: 13900000000 with a draw of 41 gives 13900000042.
 */
const nextMobile = () => {
  mobiles += 1 + upTo(900);
  return String(mobiles);
};

/** The account of somebody who has signed up; a new one has no profile yet. */
export const newUser = (fields: Pick<UserRow, "mobile"> & Partial<UserRow>) => ({
  name: "",
  password: PASSWORD,
  avatar: "",
  sex: "",
  regionCode: "",
  isActive: false,
  savePics: false,
  deviceId: "",
  signatureUrl: "",
  signatureMode: "Vertical",
  commonApps: [],
  ...fields,
});

/**
 * Spread first into both companies, so that a field named after it wins, as the second one's
 * address does.
 */
const companyDefaults = {
  desc: "房屋建筑、市政公用工程监理",
  address: "上海市浦东新区张杨路 500 号",
  telephone: "021-58880000",
  email: "office@example.com",
  regionCode: "310115",
  logo: "",
  isAuth: true,
  openJoinFlag: false,
};

/** Departments on four levels, with how many people work in each. */
const organisation: [path: string, people: number][] = [
  ["总经理办公室", 6],
  ["总师办", 8],
  ["人力资源部", 7],
  ["财务部", 8],
  ["经营部", 10],
  ["经营部/投标组", 6],
  ["经营部/合约组", 5],
  ["安全质量部", 12],
  ["安全质量部/巡查一组", 6],
  ["安全质量部/巡查二组", 6],
  ["第一监理部", 10],
  ["第一监理部/浦东片区", 12],
  ["第一监理部/浦东片区/张江项目组", 18],
  ["第一监理部/浦东片区/临港项目组", 22],
  ["第一监理部/浦西片区", 10],
  ["第一监理部/浦西片区/徐汇项目组", 16],
  ["第一监理部/浦西片区/静安项目组", 14],
  ["第二监理部", 9],
  ["第二监理部/市政组", 20],
  ["第二监理部/轨道交通组", 24],
  ["第二监理部/轨道交通组/区间一标", 15],
  ["第二监理部/轨道交通组/区间二标", 15],
  ["第三监理部", 9],
  ["第三监理部/燃气工程组", 18],
  ["第三监理部/水务工程组", 16],
  ["苏州分公司", 12],
  ["苏州分公司/工程部", 24],
  ["苏州分公司/综合部", 8],
  ["杭州分公司", 10],
  ["杭州分公司/工程部", 26],
];

const jobs = ["监理员", "专业监理工程师", "总监理工程师代表", "安全监理工程师", "资料员", "见证员"];

function seedStaff(db: Database, company: CompanyRow) {
  // Filled in the order of `organisation`, where a parent has to stand before its departments;
  // otherwise they would land directly below the company.
  const ids = new Map<string, string>();
  for (const [path, people] of organisation) {
    // Without a slash lastIndexOf gives -1, which slice would count from the end; Math.max makes
    // it 0, for no parent. "经营部/投标组" gives "经营部".
    const parent = path.slice(0, Math.max(path.lastIndexOf("/"), 0));
    // A branch counts as a subsidiary only at the top: "苏州分公司" does, "苏州分公司/工程部" doesn't.
    const department = db.of("departments").insert({
      companyId: company.id,
      parentId: ids.get(parent) ?? "0",
      name: path.split("/").at(-1) ?? path,
      managerStaffId: "",
      isIndependent: false,
      isSubsidiary: path.includes("分公司") && parent === "",
    });
    ids.set(path, department.id);
    for (let at = 0; at < people; at += 1) {
      const staff = addStaff(db, company.id, department.id, {
        name: makeName(random),
        mobile: nextMobile(),
        position: at === 0 ? "负责人" : pick(jobs),
      });
      // Known only now: staff need the department's id, so the department is inserted before its
      // head.
      if (at === 0) department.managerStaffId = staff.id;
    }
  }
  return ids;
}

/**
 * Fields are spread last, so a userId among them replaces the default, and staff without one have
 * no account. Draws of 5 and 3 give the entry date 2017-04-15.
 */
function addStaff(
  db: Database,
  companyId: string,
  departmentId: string,
  fields: { name: string; mobile: string; position: string; userId?: string },
) {
  return db.of("staffs").insert({
    userId: "",
    sex: upTo(5) === 0 ? "female" : "male",
    isActive: true,
    isShowMobile: true,
    entryDate: `20${12 + upTo(13)}-0${1 + upTo(9)}-15`,
    companyId,
    departmentId,
    ...fields,
  });
}

/**
 * The order counts: seedPeople goes by the index to choose the company and the accounts that join.
 * Index 5 belongs to the second company.
 */
const sites: [name: string, shortName: string, funType: string, address: string][] = [
  ["张江人工智能岛二期工程", "人工智能岛二期", "Build", "浦东新区川和路 55 弄"],
  ["临港滴水湖站综合交通枢纽", "滴水湖枢纽", "MunicipalPublic", "浦东新区环湖西一路"],
  ["徐汇滨江西岸中心", "西岸中心", "Build", "徐汇区龙腾大道 2350 号"],
  ["轨道交通 21 号线区间工程", "21 号线区间", "Railway", "浦东新区康新公路"],
  ["老旧小区燃气管道改造", "燃气改造", "MunicipalPublic", "静安区共和新路 1700 弄"],
  ["苏州工业园区体育公园", "体育公园", "Build", "苏州工业园区星湖街"],
];

/**
 * Referred to by index when members are entered, so a new post in between would shift the others.
 */
const posts = ["总监理工程师", "总监代表", "专业监理工程师", "监理员", "资料员"];

/** A company in the middle of its work, and the accounts to look at it with. */
export function seedPeople(db: Database) {
  // The counter outlives a call; without this a second seeding would go on from the last number.
  mobiles = FIRST_MOBILE;
  const person = (mobile: string, name: string, fields: Partial<UserRow> = {}) =>
    db.of("users").insert(
      newUser({
        mobile,
        name,
        sex: "male",
        regionCode: "310115",
        isActive: true,
        commonApps: ["P_0500", "P_0600", "P_1700", "P_0300", "C_0200", "C_0500", "C_1100"],
        ...fields,
      }),
    );
  const owner = person("13800000001", "周建国");
  const supervisor = person("13800000002", "李晓东");
  person("13800000003", "陈思远", { commonApps: [] });
  // Left as newUser makes it, without a name and not active, to show an account that has just
  // signed up.
  db.of("users").insert(newUser({ mobile: "13800000004" }));
  // Works in both companies: heads a department in the first and owns the second.
  const both = person("13800000005", "林海燕", { sex: "female" });

  const company = db.of("companies").insert({
    ...companyDefaults,
    name: "申安工程监理有限公司",
    code: "SA2009",
    ownerUserId: owner.id,
  });
  const second = db.of("companies").insert({
    ...companyDefaults,
    name: "远航建设咨询有限公司",
    code: "YH2016",
    address: "苏州市工业园区苏州大道东 265 号",
    ownerUserId: both.id,
  });

  const departments = seedStaff(db, company);
  // An unknown path gives "0", the company itself, so a misspelt one raises no error.
  const at = (path: string) => departments.get(path) ?? "0";
  const join = (companyId: string, departmentId: string, user: UserRow, position: string) =>
    addStaff(db, companyId, departmentId, {
      name: user.name,
      mobile: user.mobile,
      position,
      userId: user.id,
    });
  join(company.id, at("总经理办公室"), owner, "总经理");
  join(company.id, at("第一监理部/浦东片区/张江项目组"), supervisor, "监理员");
  const head = join(company.id, at("安全质量部"), both, "安全监理工程师");
  // Takes the place of the head that seedStaff chose for this department.
  db.of("departments").update(at("安全质量部"), { managerStaffId: head.id });
  const office = db.of("departments").insert({
    companyId: second.id,
    parentId: "0",
    name: "咨询部",
    managerStaffId: "",
    isIndependent: false,
    isSubsidiary: false,
  });
  join(second.id, office.id, both, "总经理");

  // Staff without an account; those with one are entered into the projects separately.
  const crew = db.of("staffs").filter((staff) => staff.companyId === company.id && !staff.userId);
  // Keeps the projects under way whenever this runs: from March of last year to the end of next
  // year.
  const year = new Date().getFullYear();
  sites.forEach(([name, shortName, funType, address], index) => {
    const project = db.of("projects").insert({
      companyId: index === 5 ? second.id : company.id,
      departmentId: index === 5 ? office.id : at("第一监理部/浦东片区/张江项目组"),
      code: `SA-${year - 1}-${String(index + 1).padStart(3, "0")}`,
      status: "ongoing",
      regionCode: "310115",
      location: { longitude: "121.6010", latitude: "31.2045", address, remark: "" },
      planStart: `${year - 1}-03-01`,
      planEnd: `${year + 1}-12-31`,
      name,
      shortName,
      funType,
    });
    // Positions belong to one project, so each gets its own, in the order of `posts` that `enter`
    // relies on.
    const positions = posts.map((post) =>
      db.of("positions").insert({ projectId: project.id, name: post, isSystem: true }),
    );
    const enter = (
      who: { name: string; mobile: string; userId: string },
      post: number,
      manager = false,
    ) =>
      db.of("members").insert({
        projectId: project.id,
        userId: who.userId,
        name: who.name,
        mobile: who.mobile,
        positionId: positions[post]?.id ?? "",
        isActive: true,
        isShowMobile: true,
        dutyFlag: true,
        manager,
      });
    const account = ({ id, name: own, mobile }: UserRow) => ({ userId: id, name: own, mobile });
    // The owner is in the first three projects but manages only the first; the one at index 3 gets
    // no account at all.
    if (index < 3) enter(account(owner), 0, index === 0);
    if (index < 2) enter(account(supervisor), 3);
    // At index 4 an ordinary 专业监理工程师, at index 5 the manager and 总监理工程师.
    if (index > 3) enter(account(both), index === 5 ? 0 : 2, index === 5);
    // The 1 skips post 0, 总监理工程师, which only accounts hold.
    for (let joined = 0; joined < 12; joined += 1) enter(pick(crew), 1 + upTo(4));
  });
}
