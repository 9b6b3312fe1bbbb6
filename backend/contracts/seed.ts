/*
 * Fills in contracts for each company, with instalments, payments, agreements and bids, and gives
 * the existing projects tabs, scale and cost. `seedContracts` stores one Word document, then hands
 * each company to `addContracts` as a `House`, which carries its rows and the shared random
 * generator. Every contract goes through `addPayments`, and some through `addBid`. Projects,
 * companies, departments and staff have to be there first, since this code only walks through
 * them. Dates are counted from the current moment, so how much is already paid depends on when the
 * seed runs.
 */
import { wordFile } from "../console/wordFile";
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeName, makeRandom } from "../core/random";
import { store } from "../files/store";
import type { CompanyRow, DepartmentRow, StaffRow } from "../people/records";
import type { BidRow, ContractRow } from "./records";

const DAY = 86_400_000;
/**
 * `from` is in milliseconds; negative `days` lead back before it.
 */
const day = (from: number, days: number) => localTime(from + days * DAY).slice(0, 10);

const customers = [
  "浦江城市建设投资有限公司",
  "临港新片区开发建设集团",
  "申通轨道交通建设指挥部",
  "徐汇滨江开发投资公司",
  "静安燃气管网有限公司",
  "苏州工业园区市政公用局",
  "华东医疗中心基建处",
  "东海大学基本建设处",
];

/**
 * Name and kind are picked as a pair, so that a railway job never gets the kind of a building.
 */
const works: [name: string, funType: string][] = [
  ["张江人工智能岛二期工程", "Build"],
  ["临港滴水湖站综合交通枢纽", "MunicipalPublic"],
  ["徐汇滨江西岸中心", "Build"],
  ["轨道交通 21 号线区间工程", "Railway"],
  ["老旧小区燃气管道改造", "MunicipalPublic"],
  ["东海大学图书馆新建工程", "Build"],
  ["华东医疗中心急诊综合楼", "Build"],
  ["滨江大道雨污分流工程", "MunicipalPublic"],
  ["川杨河防汛墙加固工程", "WaterConservancyHydropower"],
  ["唐镇保障性租赁住房", "Build"],
  ["沪芦高速匝道改建工程", "Highway"],
  ["外高桥 220 千伏变电站", "ElectricPower"],
];

/**
 * Repeats act as weights: "Supervise" holds three of the seven places.
 */
const types = ["Supervise", "Supervise", "Supervise", "Consult", "Cost", "Agency", "Agent"];
const ways = ["Wire", "Network", "Check"];
const stages = ["预付款", "主体结构封顶款", "竣工验收款"];

interface House {
  db: Database;
  company: CompanyRow;
  departments: DepartmentRow[];
  staffs: StaffRow[];
  /** Every contract has the same text behind it. */
  uri: string;
  random: ReturnType<typeof makeRandom>;
}

/**
 * Has no id; callers whose attachment needs one add it.
 */
const fileOf = ({ uri }: House, fileName: string) => ({
  fileType: "Other",
  ext: "docx",
  size: 18_432,
  fileName,
  uri,
});

function addPayments({ db, company, staffs }: House, contract: ContractRow, signed: number) {
  const total = contract.moneyAmount ?? 0;
  const who = staffs.find((staff) => staff.userId === company.ownerUserId)?.name ?? "";
  // One share for each of `stages`, in the same order. A total of 360,000 gives 108,000, 144,000
  // and 108,000. Each is rounded by itself, so the sum can be a yuan off the total.
  const shares = [0.3, 0.4, 0.3].map((share) => Math.round(total * share));
  for (const [at, name] of stages.entries()) {
    const contractAmount = shares[at] ?? 0;
    // Instalments fall due 30, 180 and 330 days after signing.
    const contractDate = day(signed, 30 + at * 150);
    const plan = db
      .of("contractPlans")
      .insert({ contractId: contract.id, name, contractAmount, contractDate });
    // Money comes in ten days after it is due, and a payment that would still lie ahead is left
    // out while its plan stays. A contract signed 204 days ago has payments for days 40 and 190,
    // but none for day 340.
    if (signed + (40 + at * 150) * DAY > Date.now()) continue;
    // The second instalment is only half paid, 72,000 of 144,000 say, and only the first is
    // invoiced.
    db.of("contractReturns").insert({
      contractId: contract.id,
      contractPlanId: plan.id,
      code: `HK-${contract.id.padStart(3, "0")}-${at + 1}`,
      moneyAmount: at === 1 ? Math.round(contractAmount / 2) : contractAmount,
      returnDate: day(signed, 40 + at * 150),
      type: ways[at % ways.length],
      status: at === 0 ? "Invoiced" : "NoInvoiced",
      invoiceAmount: at === 0 ? contractAmount : null,
      createdByName: who,
      lastUpdatedByName: who,
      attaches: [],
    });
  }
}

function addBid(house: House, contract: ContractRow, signed: number): BidRow {
  const { db, company, departments, staffs, random } = house;
  const name = contract.customerName ?? "";
  // The bid runs its course before signing: published 60 days ahead, opened 32 and won 25. It
  // takes the contract's customer, project and amount so that the two agree; the customer's name
  // doubles as the employer's id.
  return db.of("bids").insert({
    companyId: company.id,
    employer: { id: name, name },
    projectName: contract.projectName ?? "",
    regionCode: company.regionCode,
    projectAddress: "项目现场办公室",
    chargeDepartmentId: random.pick(departments).id,
    chargeStaffId: random.pick(staffs).id,
    agency: "上海信诚招标代理有限公司",
    bidType: "Public",
    publicDate: day(signed, -60),
    openDate: day(signed, -32),
    openAddress: "上海市建设工程交易中心三楼开标厅",
    winDate: day(signed, -25),
    deposit: 50_000,
    depositStatus: "Recovered",
    resultType: "Won",
    winMoney: contract.moneyAmount ?? 0,
    winCompany: company.name,
    remark: "",
    files: [fileOf(house, "投标文件.docx")],
  });
}

/** The oldest first, so that the newest has the highest number. */
function addContracts(house: House, count: number) {
  const { db, company, departments, staffs, random } = house;
  for (let at = 0; at < count; at += 1) {
    // Contracts lie 17 days apart. With 38 of them the first was signed 646 days ago and the last
    // 17.
    const signed = Date.now() - (count - at) * 17 * DAY;
    const [projectName, funType] = random.pick(works);
    const type = random.pick(types);
    const isSupervised = type === "Supervise";
    const investment = 3000 + random.upTo(90) * 500;
    const rate = (12 + random.upTo(15)) / 10;
    // The first third is finished. Of 38 contracts, 0 to 12 are over except the cancelled 4, 35 to
    // 37 are just signed and the rest are ongoing. Of 4, the first two are finished and the other
    // two signed, because `isOver` is asked before the last three are.
    const isOver = at < count / 3;
    const contract = db.of("contracts").insert({
      companyId: company.id,
      code: `${company.code}-HT-${String(at + 1).padStart(3, "0")}`,
      status: at === 4 ? "Cancel" : isOver ? "Finish" : at > count - 4 ? "Sign" : "Ongoing",
      signDeptId: random.pick(departments).id,
      recoveryId: staffs[at % staffs.length]?.id,
      customerName: random.pick(customers),
      tags: at % 3 === 0 ? ["重点项目", "政府投资"] : [],
      moneyAmount: Math.round(investment * rate * 100),
      projectAmount: investment,
      rate,
      supName: isSupervised ? makeName(random) : "",
      signStaffName: makeName(random),
      signDate: day(signed, 0),
      startDate: day(signed, 10),
      endDate: day(signed, 550),
      remark: "",
      attaches: [
        {
          ...fileOf(house, "合同正文.docx"),
          id: `main-${company.id}-${at}`,
          creator: makeName(random),
          createTime: localTime(signed),
        },
      ],
      projectName,
      funType,
      type,
    });
    addPayments(house, contract, signed);
    // `insert` returned the stored row, so setting `bidId` now still reaches the record.
    if (at % 2 === 1) contract.bidId = addBid(house, contract, signed).id;
    // Contracts 1, 5, 9 and so on get an agreement once 200 days have passed: seven of 38, and
    // none of 4, where number 1 is only 51 days old. Anything added below this line would be
    // skipped for the others, too.
    if (at % 4 !== 1 || signed + 200 * DAY > Date.now()) continue;
    db.of("contractAgreements").insert({
      contractId: contract.id,
      name: "服务期延长补充协议",
      code: `${contract.code}-B1`,
      signStaffName: contract.signStaffName,
      signDeptId: contract.signDeptId,
      signDate: day(signed, 200),
      remark: "因工期调整，监理服务期顺延六个月，费用按原费率结算。",
      attaches: [{ ...fileOf(house, "补充协议.docx"), id: `more-${company.id}-${at}` }],
    });
  }
}

const tabs = ["市重点工程", "白玉兰奖", "绿色建筑"];

export function seedContracts(db: Database) {
  // One generator serves all companies, so an extra draw anywhere shifts the values that follow.
  const random = makeRandom(91);
  const uri = "contracts/contract.docx";
  store.put(
    uri,
    wordFile(["建设工程委托合同", "一、工程概况", "二、服务范围与期限", "三、酬金与支付"]),
  );
  // `all` copies the list but not the rows, so these assignments change the stored projects. They
  // get no tab, one or two in turn.
  for (const [at, project] of db.of("projects").all().entries()) {
    project.tabs = tabs.slice(0, at % 3);
    project.scale = `建筑面积 ${3 + at} 万平方米`;
    project.totalCost = `${2 + at} 亿元`;
  }
  for (const [at, company] of db.of("companies").all().entries()) {
    const departments = db.of("departments").filter((row) => row.companyId === company.id);
    const staffs = db.of("staffs").filter((row) => row.companyId === company.id);
    // The first company gets enough contracts to fill several pages; the others get a handful.
    addContracts({ db, company, departments, staffs, uri, random }, at === 0 ? 38 : 4);
  }
}
