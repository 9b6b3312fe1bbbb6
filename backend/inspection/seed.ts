/*
 * Fills the inspection tables with sample data, project by project. seedProject collects the
 * project's members, builders and units, then steps from 60 days back to today, storing goods,
 * samples and works on the days it picks, and ends with the designated materials. Projects,
 * members, organisations, breakdown nodes and quality points are only read here, so they have to
 * be stored earlier.
 */
import { randomUUID } from "node:crypto";
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";
import type { GoodsModel } from "./records";

const { pick, upTo } = makeRandom(83);
const DAY = 86_400_000;

interface Goods {
  name: string;
  goodsType: string;
  brandName: string;
  supplier: string;
  unit: string;
  model: string;
  testItem: string;
}

/**
 * Each row holds six fields split by a bar, in the order of the destructuring; a field left out at
 * the end becomes an empty string. The equipment row, for one, gives the unit 台 and the model
 * XL-21.
 */
const goodsOf = (goodsType: string, rows: string[]): Goods[] =>
  rows.map((row) => {
    const [name = "", brandName = "", supplier = "", unit = "", model = "", testItem = ""] =
      row.split("|");
    return { name, goodsType, brandName, supplier, unit, model, testItem };
  });

/**
 * The order counts: samples made by themselves are drawn from the first five entries, so equipment
 * has to stay last. Names must differ, since acceptGoods finds an entry again by its name.
 */
const goods = [
  ...goodsOf("Material", [
    "热轧带肋钢筋|沙钢|上海申钢物资有限公司|吨|HRB400 Φ20|屈服强度、抗拉强度、伸长率",
    "普通硅酸盐水泥|海螺|华东水泥销售有限公司|吨|P.O 42.5|安定性、凝结时间、强度",
    "SBS改性沥青防水卷材|科顺|浦东建材供应中心|卷|4mm|不透水性、耐热度",
    "加气混凝土砌块|伊通|浦东建材供应中心|立方米|600×200×200|抗压强度、干密度",
  ]),
  ...goodsOf("Component", ["预制叠合板|城建构件|长三角预制构件有限公司|块|DHB-60|结构性能"]),
  ...goodsOf("Equipment", ["配电箱|正泰|江南机电设备有限公司|台|XL-21|绝缘电阻"]),
];

const agencies = ["上海市建设工程检测中心", "浦东建材质量检测站", "同济检测技术有限公司"];
const places = ["三层 1-6轴", "五层 A-D轴", "地下室底板 2区", "屋面", "核心筒六层"];
const works: [type: string, content: string][] = [
  ["检验批", "钢筋"],
  ["检验批", "模板"],
  ["检验批", "混凝土"],
  ["分项工程", "填充墙砌体"],
  ["分项工程", "卷材防水层"],
];
const designated = [
  { name: "外墙真石漆", brands: ["立邦", "三棵树", "亚士"] },
  { name: "铝合金窗型材", brands: ["凤铝", "坚美"] },
  { name: "电线电缆", brands: ["远东", "上上", "起帆"] },
];

function seedProject(db: Database, projectId: string) {
  const inProject = (row: { projectId: string }) => row.projectId === projectId;
  const members = db.of("members").filter(inProject);
  const builders = db.of("projectOrgs").filter((org) => inProject(org) && org.type === "CON");
  const units = db.of("breakdown").filter((node) => inProject(node) && node.breakType === "Unit");

  const common = (time: number, authorId: string) => ({
    buildOrgId: pick(builders).id,
    remark: "",
    isCommit: true,
    createTime: localTime(time),
    commitTime: localTime(time),
    shareKey: randomUUID(),
    projectId,
    authorId,
  });

  const inspect = (time: number, of: Goods, models: GoodsModel[], sourceId: string) => {
    const witness = pick(members).id;
    // A sample younger than five days is open and gets no finishTime or testNo. One taken four
    // days back is open; one taken ten days back has finished four days after sampling, which is
    // already past.
    const isOpen = Date.now() - time < 5 * DAY;
    const status = isOpen ? "Ongoing" : pick(["Pass", "Pass", "Pass", "NotPass"]);
    db.of("inspects").insert({
      ...common(time, witness),
      inspectType: pick(["Witness", "Witness", "Parallel"]),
      targetType: of.goodsType === "Component" ? "Component" : "Material",
      inspectObject: { name: of.name, brandName: of.brandName, unit: of.unit, models },
      witnessItem: of.testItem,
      witnessUserId: witness,
      otherWitness: "",
      sampleTime: localTime(time),
      submissionTime: localTime(time + 3_600_000),
      finishTime: isOpen ? "" : localTime(time + 4 * DAY),
      sampleInfo: "随机抽取，现场封样",
      testNo: isOpen ? "" : `JC-${localTime(time).slice(0, 10).replaceAll("-", "")}`,
      testAgency: pick(agencies),
      testFiles: [],
      fileList: [],
      isComplete: true,
      sourceId,
      status,
    });
  };

  const acceptGoods = (time: number) => {
    // testItem and model are taken out because the stored goods have no such fields; the model
    // goes into models instead.
    const { testItem: _, model, ...of } = pick(goods);
    const person = pick(members).id;
    const models = [{ name: model, quantity: 10 + upTo(90), unit: of.unit }];
    const isTested = of.goodsType !== "Equipment" && upTo(2) === 0;
    // Goods with a sample under test wait for its result, the others for the sample.
    const waiting = isTested ? "SubmitInspect" : "WaitInspect";
    const sheet = db.of("siteAccepts").insert({
      ...common(time, person),
      goods: { ...of, location: pick(places), deliveryNumber: `SH${1000 + upTo(9000)}`, models },
      enterTime: localTime(time).slice(0, 16),
      enterStatus: pick(["Approve", "Approve", "Approve", "Reject", waiting]),
      acceptPersonIds: [person],
      otherAcceptPerson: "",
      isInspection: true,
      isWitness: isTested,
      isParallel: false,
      files: [],
      attaches: [],
    });
    // Rests on the status drawn during the insert, so it is set once the sheet exists.
    sheet.isInspection = sheet.enterStatus !== "WaitInspect";
    // inspect needs the testItem that was taken out above, so the whole entry is looked up again.
    const known = goods.find(({ name }) => name === of.name);
    if (isTested && known) inspect(time, known, models, sheet.id);
  };

  const acceptWorks = (time: number) => {
    const person = pick(members).id;
    const [type, content] = pick(works);
    // The content 钢筋 matches points whose pointId ends in /钢筋; without a match the sheet has no
    // check items.
    const points = db
      .of("qualityPoints")
      .filter((point) => inProject(point) && point.pointId.endsWith(`/${content}`));
    db.of("lotAccepts").insert({
      ...common(time, person),
      unitEngineerId: pick(units).id,
      location: pick(places),
      divisionEngineer: content,
      isHidden: content === "钢筋",
      supervisorIds: [person],
      otherAcceptPerson: "",
      checkItems: points.map(({ name, isMaster }) => ({ name, isMaster, isPass: true, desc: "" })),
      isPass: upTo(6) > 0,
      acceptTime: localTime(time).slice(0, 16),
      files: [],
      type,
      content,
    });
  };

  for (let back = 60; back >= 0; back -= 1) {
    const time = new Date().setHours(8 + upTo(3), 10 * upTo(6), 0, 0) - back * DAY;
    if (back % 2 === 0) acceptGoods(time);
    // Over the 61 days this makes 31 acceptances of goods, and 21 rounds of a separate sample with
    // an acceptance of works. Day 6 gets both, day 5 neither.
    if (back % 3 === 0) {
      const of = pick(goods.slice(0, 5));
      inspect(time, of, [{ name: of.model, quantity: 1 + upTo(3) }], "");
      acceptWorks(time);
    }
  }
  for (const material of designated) {
    db.of("designateMaterials").insert({ ...material, remark: "", projectId });
  }
}

/** What was inspected and accepted in the last weeks. */
export function seedInspections(db: Database) {
  for (const { id } of db.of("projects").all()) seedProject(db, id);
}
