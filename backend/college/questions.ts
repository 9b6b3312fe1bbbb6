/*
 * Holds the question bank that seedExams inserts, with small builders that give each question type
 * its own answer field. Exams pick questions by their place in the bank, so inserting or moving an
 * entry changes the papers; new ones belong at the end.
 */
import type { QuestionRow } from "./records";

/**
 * chosen is a const declared further down; this works because the builders are first called in
 * questionBank, after it has been set.
 */
const single = (name: string, contents: string[], answer: string, answerAnalysis: string) =>
  chosen("SingleChoice", name, contents, answer, answerAnalysis);
const multi = (name: string, contents: string[], answer: string, answerAnalysis: string) =>
  chosen("MultiChoice", name, contents, answer, answerAnalysis);

/**
 * Keys come from the place of each content, so six choices are the limit; a seventh would get an
 * empty key. The answer string is split into single keys: "ABC" becomes A, B and C.
 */
const chosen = (
  type: "SingleChoice" | "MultiChoice",
  name: string,
  contents: string[],
  answer: string,
  answerAnalysis: string,
) => ({
  type,
  name,
  choices: contents.map((content, at) => ({ key: "ABCDEF".charAt(at), content })),
  choiceAnswers: [...answer],
  answerAnalysis,
});

/**
 * choices is required in QuestionRow, hence the empty list for a question without any.
 */
const judgment = (name: string, judgeAnswer: boolean, answerAnalysis: string) => ({
  type: "Judgment" as const,
  choices: [],
  name,
  judgeAnswer,
  answerAnalysis,
});

/**
 * Each %##% in the name is a gap, and blankAnswers follows the order of the gaps: the curing
 * question has two, answered by 7 and then 14.
 */
const blank = (name: string, blankAnswers: string[], answerAnalysis: string) => ({
  type: "Blank" as const,
  choices: [],
  name,
  blankAnswers,
  answerAnalysis,
});

/** What a supervisor should know, in the order in which papers take it. */
export const questionBank: Omit<QuestionRow, "id">[] = [
  single(
    "旁站人员发现施工单位有违反强制性标准的行为时，首先应当",
    ["责令其立即整改", "继续旁站，事后记录", "自行修改施工方案", "离开现场"],
    "A",
    "旁站人员有权责令施工单位立即整改；危及工程质量的，应及时向总监理工程师报告。",
  ),
  single(
    "同一配合比的混凝土连续浇筑时，试件的取样间隔一般不超过",
    ["50 立方米", "100 立方米", "200 立方米", "500 立方米"],
    "B",
    "每拌制 100 盘且不超过 100 立方米的同配合比混凝土，取样不少于一次。",
  ),
  single(
    "基坑开挖深度达到多少时，专项施工方案须组织专家论证",
    ["3 米", "4 米", "5 米", "6 米"],
    "C",
    "开挖深度 5 米及以上的基坑属于超过一定规模的危险性较大的分部分项工程。",
  ),
  multi(
    "下列哪些属于脚手架验收时应检查的内容",
    ["基础和排水", "连墙件", "立杆间距", "监理人员考勤"],
    "ABC",
    "基础、连墙件和杆件间距都关系到架体稳定。",
  ),
  multi(
    "见证取样时，见证人员应当",
    ["全程在场", "确认封样标识", "填写见证记录", "委托他人代签"],
    "ABC",
    "见证记录须由见证人员本人签字。",
  ),
  judgment(
    "专项施工方案未经审批，施工单位可以边施工边报审",
    false,
    "方案经施工单位技术负责人和总监理工程师审批后方可实施。",
  ),
  judgment(
    "隐蔽工程在隐蔽前，施工单位应自检合格并通知监理单位验收",
    true,
    "未经验收合格，不得进入下道工序。",
  ),
  judgment("监理日志可以在月底统一补写", false, "日志应当天填写，内容真实、完整。"),
  blank(
    "普通混凝土的保湿养护时间一般不少于%##%天，抗渗混凝土不少于%##%天。",
    ["7", "14"],
    "见混凝土结构工程施工规范关于养护的规定。",
  ),
  blank("临边防护栏杆的上杆高度应为%##%米。", ["1.2"], "上杆离地 1.2 米，下杆离地 0.5 至 0.6 米。"),
  {
    type: "ShortAnswer",
    choices: [],
    name: "简述混凝土浇筑旁站时应重点检查的内容。",
    shortAnswer:
      "施工人员到岗和持证情况；配合比和坍落度；浇筑顺序和振捣；试块留置；异常情况及处理。",
    answerAnalysis: "答出其中四项即可得满分。",
  },
];
