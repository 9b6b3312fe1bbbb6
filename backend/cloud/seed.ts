/*
 * Fills the boxes of the first company and the first project with sample folders and files. Three
 * nested trees describe the contents, and one recursive function turns them into rows, storing the
 * content of each file on the way. A counter shared by all three trees spreads the creation times.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { wordFile } from "../console/wordFile";
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { keepFile } from "./boxes";
import type { BoxRow } from "./records";

const DAY = 24 * 60 * 60_000;
/**
 * Serves as the content of every sample file that isn't a docx.
 */
const picture = join(__dirname, "../../src/assets/brl/images/storage/pic@3x.png");

/** A folder by its contents, or a file by its text; "!" before a folder's name hides it. */
interface Tree {
  /**
   * A string makes a file, even an empty one; an object makes a folder, even without entries.
   */
  [name: string]: Tree | string;
}

const companyFiles: Tree = {
  规章制度: {
    "监理人员岗位职责.docx": "总监理工程师负责制。\n监理员每日巡视并如实记录。",
    "考勤管理办法.docx": "项目人员每日上下班打卡。",
    "安全生产责任制.docx": "安全监理工作由总监理工程师负责。",
  },
  技术标准: {
    混凝土工程: {
      "混凝土浇筑旁站要点.docx": "核对配合比通知单。\n检查坍落度。\n按规定留置试块。",
    },
    "常用规范清单.docx": "混凝土结构工程施工质量验收规范\n建筑施工安全检查标准",
  },
  "!人事资料": { "员工花名册.docx": "仅供管理人员查阅。" },
  "监理工作手册.docx": "第一章 总则\n第二章 质量控制\n第三章 安全管理",
};

const projectFiles: Tree = {
  监理规划: { "监理规划.docx": "工程概况\n监理工作范围、内容、目标" },
  监理细则: {
    "基坑工程监理细则.docx": "开挖前核查专项施工方案及专家论证意见。",
    "模板工程监理细则.docx": "检查立杆间距、扫地杆和剪刀撑。",
  },
  旁站记录: {},
  "现场平面布置图.png": "",
  "第一次工地会议纪要.docx": "建设单位介绍工程开工准备情况。",
};

const publicFiles: Tree = {
  参建单位通讯录: { "通讯录.docx": "建设单位、施工单位、监理单位联系方式" },
  "安全文明施工要求.docx": "进入现场必须佩戴安全帽。",
};

export function seedBoxes(db: Database) {
  const company = db.of("companies").all()[0];
  const project = db.of("projects").all()[0];
  // Without an owner's company or a project there is no box to fill.
  if (!company || !project) return;
  const creator = db.of("users").get(company.ownerUserId)?.name ?? "";
  // Goes down by one for each item across all trees: the first is 59 days old, and the last of the
  // 22 is 38.
  let age = 60;

  // Inserts a folder before its contents, since those need the id of its row as their parentId.
  const plant = (tree: Tree, box: Partial<BoxRow>, parentId = "0") => {
    for (const [label, inside] of Object.entries(tree)) {
      age -= 1;
      const isFile = typeof inside === "string";
      // The mark is taken off the name here; isPrivate below still reads it from the label.
      const name = label.replace("!", "");
      const ext = isFile ? (name.split(".").at(-1) ?? "") : "";
      // Each line of the text becomes one entry of the list given to wordFile.
      const content = ext === "docx" ? wordFile(String(inside).split("\n")) : readFileSync(picture);
      const row = db.of("boxFiles").insert({
        companyId: "",
        projectId: "",
        isPublicStore: false,
        ...box,
        parentId,
        name,
        isFile,
        isPrivate: label.startsWith("!"),
        isCheck: name.startsWith("第一次"),
        companyCheck: name.startsWith("现场"),
        url: isFile ? keepFile(name, content) : "",
        ext,
        fileType: isFile ? (ext === "png" ? "Pic" : "Other") : "",
        size: isFile ? content.length : 0,
        createTime: localTime(Date.now() - age * DAY),
        creator,
      });
      if (!isFile) plant(inside, box, row.id);
    }
  };
  plant(companyFiles, { companyId: company.id });
  plant(projectFiles, { projectId: project.id });
  // The same project again, but in its public space, which overrides the false set by default.
  plant(publicFiles, { projectId: project.id, isPublicStore: true });
}
