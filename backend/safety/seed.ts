/*
 * Fills the database with a starting library. Every project gets the same four dangers in two
 * groups, together with matching danger sources, and every company gets three further dangers for
 * each kind of project in use. Projects and companies must already be in the database, because the
 * rows are made by looping over them.
 */
import type { Database } from "../core/database";
import { store } from "../files/store";
import { checkItemsOf } from "./library";
import { withRules } from "./rules";

interface Danger {
  group: string;
  accidents: string[];
  measures: string[];
  items: Record<string, string[]>;
}

/**
 * The keys double as danger names and as the lookup into the rules, so a renamed key would lose
 * its regulations and pictures unless it is renamed there too.
 */
const library: Record<string, Danger> = {
  高处作业: {
    group: "作业安全",
    accidents: ["高处坠落", "物体打击"],
    measures: ["作业前检查安全带、安全网", "临边洞口设专人巡查"],
    items: {
      临边防护: ["临边防护栏杆是否牢固", "防护栏杆高度是否符合要求", "是否挂设密目安全网"],
      洞口防护: ["楼板洞口是否封闭", "电梯井口是否设置防护门"],
      安全带: ["作业人员是否正确佩戴安全带"],
    },
  },
  临时用电: {
    group: "作业安全",
    accidents: ["触电", "火灾"],
    measures: ["电工持证上岗", "每日巡检配电箱并记录"],
    items: {
      配电箱: ["配电箱是否上锁", "漏电保护器是否灵敏可靠", "是否做到一机一闸一漏一箱"],
      电缆敷设: ["电缆是否架空或埋地敷设", "电缆外皮是否破损"],
    },
  },
  消防安全: {
    group: "现场管理",
    accidents: ["火灾", "爆炸"],
    measures: ["动火作业办理审批并设看火人"],
    items: {
      动火作业: ["动火作业是否办理审批", "动火点是否配备灭火器"],
      消防设施: ["消防通道是否畅通", "灭火器是否在有效期内"],
    },
  },
  文明施工: {
    group: "现场管理",
    accidents: ["物体打击"],
    measures: ["材料分类码放"],
    items: {
      场容场貌: ["材料堆放是否整齐", "裸土是否覆盖"],
    },
  },
};

/** What the company has written down beyond that. */
const ofCompany: Record<string, Danger> = {
  脚手架工程: {
    group: "作业安全",
    accidents: ["坍塌", "高处坠落"],
    measures: ["搭设完成后组织验收"],
    items: {
      架体基础: ["立杆基础是否平整坚实", "是否设置扫地杆"],
      连墙件: ["连墙件间距是否符合方案"],
    },
  },
  施工机具: {
    group: "机械设备",
    accidents: ["机械伤害", "触电"],
    measures: ["进场验收合格后使用"],
    items: { 圆盘锯: ["是否设置防护罩", "是否设置保护零线"] },
  },
  塔式起重机: {
    group: "机械设备",
    accidents: ["起重伤害", "倾覆"],
    measures: ["司机、指挥持证上岗"],
    items: { 安全装置: ["力矩限制器是否灵敏", "吊钩保险是否完好"] },
  },
};

const pictures = [1, 2, 3, 4].map((at) => ({
  fileType: "Pic",
  fileName: `案例${at}.png`,
  uri: store.urlOf(`company/cover/default${at}.png`),
}));

export function seedLibrary(db: Database) {
  for (const { id: projectId } of db.of("projects").all()) {
    // Maps group names to ids within one project, so dangers that share a group reuse its row:
    // four dangers here yield two groups. It starts afresh for each project.
    const groups = new Map<string, string>();
    Object.entries(library).forEach(([name, { group, items, ...danger }], at) => {
      const groupId =
        groups.get(group) ?? db.of("dangerGroups").insert({ projectId, name: group }).id;
      groups.set(group, groupId);
      // Ids are built from positions: in project 1 the first danger has the prefix "1-1", its
      // first item "1-1-1" and that item's first point "1-1-1-1".
      const checkItems = withRules(name, checkItemsOf(items, `${projectId}-${at + 1}`), pictures);
      db.of("hiddenDangers").insert({ ...danger, desc: "", projectId, groupId, name, checkItems });
      // The same danger is also entered as a danger source, whose items reuse the ids and names of
      // the check items. The first two sources count as great, and the items of the first alone
      // are "Important".
      db.of("dangerSources").insert({
        projectId,
        isGreat: at < 2,
        dangerItems: checkItems.map((item) => ({
          id: item.id,
          name: item.name,
          possibleAccident: danger.accidents.join("、"),
          dangerLevel: at === 0 ? "Important" : "Normal",
          controlMeasures: ["c.培训与教育", "e.加强现场监督检查"],
          remark: "",
        })),
        remark: "",
        files: [],
        name,
      });
    });
  }
  // A set, because several projects may share a type and each type should get the company's
  // dangers once.
  const kinds = new Set(
    db
      .of("projects")
      .all()
      .map((project) => project.funType),
  );
  for (const { id: companyId } of db.of("companies").all()) {
    for (const projectType of kinds) {
      for (const [name, { group, items, ...danger }] of Object.entries(ofCompany)) {
        // Company and project type are part of the prefix, so the same danger entered for two
        // types does not produce equal item ids.
        const checkItems = checkItemsOf(items, `c${companyId}-${projectType}-${name}`);
        const row = { ...danger, desc: "", groupName: group, companyId, projectType, name };
        db.of("companyDangers").insert({ ...row, checkItems });
      }
    }
  }
}
