/*
 * Builds the course libraries and the study records that go with them. The media files are stored
 * first, then the library shared by all companies, then for each company its catalogs, courses,
 * study tasks and self-chosen courses. Lessons become Word files in the store, and the rows keep
 * only their addresses. Tasks and extra media refer to courses by their place in companyCourses,
 * so that list's order is part of the data.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { wordFile } from "../console/wordFile";
import type { Database } from "../core/database";
import { inDays } from "../core/days";
import { store } from "../files/store";
import type { CourseRow, FileRow } from "./records";

/**
 * Gives the same date and time layout as the study tasks are compared in, so the time must be
 * zero-padded.
 */
const timeIn = (days: number, time: string) => `${inDays(days)} ${time}`;

type Lesson = [name: string, text: string];
/**
 * catalog is the last name of a catalog path, not the whole path; whatever follows the remark is a
 * lesson.
 */
type Sketch = [name: string, catalog: string, remark: string, ...lessons: Lesson[]];

/**
 * Paths from the top down. Catalogs are looked up by bare name, so one name must not stand for two
 * different catalogs within a list.
 */
const companyCatalogs = [
  "质量控制/混凝土工程",
  "质量控制/钢筋工程",
  "质量控制/防水工程",
  "安全监理/危大工程",
  "安全监理/临时用电",
  "岗位培训/新员工入职",
  "岗位培训/资料管理",
];

/**
 * New courses go at the end: tasks, the extra picture and video, and the self-chosen courses count
 * places from 0.
 */
const companyCourses: Sketch[] = [
  [
    "混凝土浇筑旁站要点",
    "混凝土工程",
    "从浇筑前的检查到养护，旁站人员每一步看什么、记什么。",
    ["浇筑前检查", "核对配合比通知单和开盘鉴定。\n检查模板、支架、钢筋隐蔽验收手续。"],
    [
      "坍落度与试块",
      "每车目测，每工作班至少抽查两次坍落度。\n同一配合比每 100 立方米留置一组试块。",
    ],
    ["养护要求", "终凝后及时覆盖保湿。\n一般不少于 7 天，抗渗混凝土不少于 14 天。"],
  ],
  [
    "钢筋隐蔽工程验收",
    "钢筋工程",
    "隐蔽前最后一次看清钢筋的机会：规格、间距、连接和保护层。",
    ["验收程序", "施工单位自检合格后报验。\n监理人员现场实测，并留存影像资料。"],
    ["常见问题", "箍筋加密区长度不足。\n直螺纹接头外露丝扣过多。\n垫块缺失，保护层不够。"],
  ],
  [
    "地下室防水质量控制",
    "防水工程",
    "渗漏多出在节点。本课程讲清后浇带、穿墙管和阴阳角的做法。",
    ["材料进场", "核对产品合格证和检测报告，见证取样复验。"],
    ["节点做法", "阴阳角做圆弧并加铺附加层。\n穿墙管设止水环。"],
  ],
  [
    "深基坑监理实务",
    "危大工程",
    "从专项方案审查到监测数据研判。",
    ["专项方案审查", "开挖深度 5 米及以上须组织专家论证。\n论证意见逐条落实后方可施工。"],
    ["监测与预警", "每日查看监测日报。\n达到报警值立即停止开挖并报告总监。"],
  ],
  [
    "高大模板支撑体系检查",
    "危大工程",
    "搭设高度 8 米及以上的支模架怎么查。",
    ["搭设过程检查", "检查立杆间距、扫地杆、剪刀撑和顶托外露长度。"],
    ["验收挂牌", "验收合格并挂牌后才能浇筑。"],
  ],
  [
    "施工现场临时用电",
    "临时用电",
    "三级配电、两级保护，一机一闸一漏一箱。",
    ["配电箱检查", "箱体接地可靠，漏电保护器动作有效。"],
    ["电工持证", "核查特种作业操作证并在有效期内。"],
  ],
  [
    "监理新员工第一课",
    "新员工入职",
    "进场前必看：劳动防护、现场纪律和一天的工作。",
    ["现场安全须知", "正确佩戴安全帽，高处作业系安全带。\n不进入未防护的洞口和临边区域。"],
    ["监理员的一天", "班前看计划，班中勤巡视，班后写日志。"],
  ],
  [
    "监理日志怎么写",
    "资料管理",
    "写清时间、部位、情况和处理结果。",
    ["日志内容", "天气、施工进展、巡视旁站情况、存在问题及处理。"],
    ["好与不好的例子", "“现场正常”不是记录。\n写明检查部位、实测数据和结论。"],
  ],
  [
    "见证取样规范",
    "资料管理",
    "取样、封样、送检全过程留痕。",
    ["取样流程", "见证人员全程在场，封样后共同送检。"],
  ],
  [
    "大体积混凝土温控",
    "混凝土工程",
    "里表温差不超过 25 ℃。",
    ["测温布点", "沿浇筑体厚度布置表层、中心和底层测点。"],
  ],
  [
    "直螺纹连接现场检验",
    "钢筋工程",
    "力矩扳手怎么用，接头怎么抽。",
    ["拧紧力矩", "按直径核对最小拧紧力矩，抽检 10%。"],
  ],
  [
    "起重吊装安全监理",
    "危大工程",
    "吊装令、警戒区和信号指挥。",
    ["吊装前条件核查", "核查机械合格证、司机和信号工证书。"],
  ],
];

const recommendedCatalogs = ["法规标准/国家标准", "法规标准/部门规章", "职业发展"];

const recommendedCourses: Sketch[] = [
  [
    "建设工程监理规范解读",
    "国家标准",
    "逐章讲解监理工作的程序和用表。",
    ["总则与术语", "明确监理工作的依据和范围。"],
    ["监理用表", "A 类、B 类、C 类表式的使用。"],
  ],
  [
    "危大工程管理规定解读",
    "部门规章",
    "前期保障、专项方案、现场管理和监督。",
    ["适用范围", "附件一、附件二所列分部分项工程。"],
  ],
  [
    "注册监理工程师备考指引",
    "职业发展",
    "四门科目怎样安排复习。",
    ["科目与题型", "基本理论、合同管理、目标控制、案例分析。"],
  ],
  [
    "混凝土结构验收规范要点",
    "国家标准",
    "检验批怎么划、主控项目怎么验。",
    ["主控项目", "强度、连接、保护层厚度。"],
  ],
];

/**
 * Companies have equally named courses, so the same key is written again for each of them; that
 * does no harm as long as the key's content is the same.
 */
const lessonFile = (course: string, [name, text]: Lesson): FileRow => {
  const fileName = `${name}.docx`;
  const key = `college/${course}/${fileName}`;
  // The lesson's name goes first, followed by each line of its text as an entry of its own.
  store.put(key, wordFile([name, ...text.split("\n")]));
  return { fileType: "Other", fileName, ext: "docx", uri: store.urlOf(key) };
};

/**
 * Only describes a file; the bytes under this key are put by seedCourses. The name already
 * includes the extension.
 */
const media = (name: string, ext: string, fileType: string): FileRow => ({
  fileType,
  fileName: name,
  ext,
  uri: store.urlOf(`college/media/${name}`),
});

/**
 * Inserts each catalog of the paths once and returns the ids by name, which plantCourses uses to
 * place its courses.
 */
function plantCatalogs(db: Database, companyId: string, paths: string[]) {
  const ids = new Map<string, string>();
  for (const path of paths) {
    // Each path starts again at the top, and every step down makes the catalog just found the
    // parent of the next.
    let parentId = "0";
    for (const name of path.split("/")) {
      // The insert runs only for a name not met before, so the three paths under 质量控制 share a
      // single parent row.
      const id = ids.get(name) ?? db.of("collegeCatalogs").insert({ companyId, parentId, name }).id;
      ids.set(name, id);
      parentId = id;
    }
  }
  return ids;
}

function plantCourses(db: Database, companyId: string, catalogs: string[], sketches: Sketch[]) {
  const ids = plantCatalogs(db, companyId, catalogs);
  // The rows come back in the order of the sketches, which lets callers address a course by its
  // place.
  return sketches.map(([name, catalog, remark, ...lessons], at) =>
    db.of("collegeCourses").insert({
      companyId,
      catalogId: ids.get(catalog) ?? "",
      name,
      remark,
      // One in three keeps the app's own cover.
      coverUrl: at % 3 === 0 ? "" : store.urlOf(`college/cover/${covers[at % 3]}`),
      createdBy: "培训中心",
      isPublish: true,
      courseWares: lessons.map((lesson) => lessonFile(name, lesson)),
    }),
  );
}

/**
 * The first entry only fills place 0, where plantCourses uses no cover, so that at % 3 can index
 * the list directly. Being read inside functions alone, the const may stand below them.
 */
const covers = ["", "test_desc@2x.jpg", "test_result@2x.jpg"];

/** What each of these has to learn: the courses by their place in the library, and how far they are. */
const tasks: [name: string, from: number, to: number, courses: number[], studied: number][] = [
  ["混凝土专项学习", -6, 24, [0, 9], 1],
  ["安全生产月必修课", -12, 18, [3, 4, 5], 0],
  ["新员工入职学习", -20, 10, [6], 3],
  ["去年继续教育", -400, -380, [7], 2],
];

function plantTasks(db: Database, courses: CourseRow[], staffIds: string[]) {
  for (const [name, from, to, places, studied] of tasks) {
    // A place without a course is dropped, not inserted as a gap.
    const chosen = places.flatMap((place) => courses[place] ?? []);
    const task = db.of("studyTasks").insert({
      name,
      createdBy: "培训中心",
      startTime: timeIn(from, "00:00:00"),
      endTime: timeIn(to, "23:59:59"),
      courseIds: chosen.map(({ id }) => id),
    });
    // Lists the lessons of all chosen courses in order, each as if finished; how many of them a
    // person gets is cut below.
    const lessons = chosen.flatMap(({ id: courseId, courseWares }) =>
      courseWares.map(({ fileName }) => ({ courseId, courseWare: fileName, progress: 100 })),
    );
    for (const staffId of staffIds) {
      // Copying gives each person entries of their own, because saving a result changes progress
      // in place. For 混凝土专项学习 the list has five files, four from course 0 and one from course 9,
      // and one of them is done.
      const done = lessons.slice(0, studied).map((lesson) => ({ ...lesson }));
      db.of("requiredStudyTasks").insert({ staffId, taskId: task.id, studied: done });
    }
  }
}

/** A library of a company's own, one for all companies, and what some are to study. */
export function seedCourses(db: Database) {
  const images = join(__dirname, "../../src/assets/brl/images");
  // slice(1) skips the filler, which names no file.
  for (const cover of covers.slice(1)) {
    store.put(`college/cover/${cover}`, readFileSync(join(images, "college", cover)));
  }
  store.put("college/media/标准做法示例.png", readFileSync(join(images, "home/default3@2x.png")));
  store.put("college/media/安全须知.mp4", readFileSync(join(__dirname, "safety.mp4")));

  // The empty companyId marks the library recommended to every company.
  plantCourses(db, "", recommendedCatalogs, recommendedCourses);
  for (const { id: companyId } of db.of("companies").all()) {
    const courses = plantCourses(db, companyId, companyCatalogs, companyCourses);
    // Both files must be added before plantTasks, which reads the lessons from courseWares. With
    // the video, course 6 has three files, just what the onboarding task counts as studied.
    courses[0]?.courseWares.push(media("标准做法示例.png", "png", "Pic"));
    courses[6]?.courseWares.unshift(media("安全须知.mp4", "mp4", "Video"));
    // Only people with an account get tasks and courses of their own.
    const staffIds = db
      .of("staffs")
      .filter((staff) => staff.companyId === companyId && staff.userId !== "")
      .map(({ id }) => id);
    plantTasks(db, courses, staffIds);
    for (const staffId of staffIds) {
      for (const [at, { id: courseId }] of courses.slice(0, 3).entries()) {
        // The first three courses are dated 9, 8 and 7 days ago, and the third counts as history.
        const createTime = timeIn(-9 + at, "10:20:00");
        db.of("selfCourses").insert({ staffId, courseId, isHistory: at === 2, createTime });
      }
    }
  }
}
