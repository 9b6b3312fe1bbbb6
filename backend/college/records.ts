/** A lesson, or another file under its key or address. */
export interface FileRow {
  fileType: string;
  fileName: string;
  ext: string;
  uri: string;
}

interface CatalogRow {
  id: string;
  /** "" for what is recommended to every company. */
  companyId: string;
  /** "0" at the top. */
  parentId: string;
  name: string;
}

export interface CourseRow {
  id: string;
  companyId: string;
  catalogId: string;
  name: string;
  remark: string;
  coverUrl: string;
  createdBy: string;
  isPublish: boolean;
  /**
   * The order counts: the seeded progress takes lessons from the front.
   */
  courseWares: FileRow[];
}

export interface SelfCourseRow {
  id: string;
  staffId: string;
  courseId: string;
  isHistory: boolean;
  createTime: string;
}

export interface StudyTaskRow {
  id: string;
  name: string;
  createdBy: string;
  /**
   * Start and end are compared as text with the current time, so both need zero-padded parts
   * running from year to second.
   */
  startTime: string;
  endTime: string;
  courseIds: string[];
}

export interface StudiedRow {
  id: string;
  staffId: string;
  taskId: string;
  /**
   * courseWare holds the fileName of a lesson, so a renamed file no longer matches its progress,
   * and file names must differ within a course.
   */
  studied: { courseId: string; courseWare: string; progress: number }[];
}

type QuestionType = "SingleChoice" | "MultiChoice" | "Judgment" | "Blank" | "ShortAnswer";

export interface QuestionRow {
  id: string;
  type: QuestionType;
  name: string;
  choices: { key: string; content: string }[];
  /**
   * Which of the four answer fields is filled depends on type; both kinds of choice question use
   * choiceAnswers.
   */
  judgeAnswer?: boolean;
  choiceAnswers?: string[];
  /**
   * One text per gap, in the order of the gaps.
   */
  blankAnswers?: string[];
  shortAnswer?: string;
  answerAnalysis: string;
}

export interface ExamRow {
  id: string;
  name: string;
  remark: string;
  createdBy: string;
  startTime: string;
  endTime: string;
  totalScore: number;
  passScore: number;
  duration: number;
  /**
   * number links a question to the AnswerRow with the same number, while questionId leads to its
   * text and right answer.
   */
  questions: { number: number; questionId: string; score: number }[];
}

export interface AnswerRow {
  number: number;
  questionType: string;
  result: string;
  /**
   * This and the two flags below are set by mark. A half-right answer has isMarked true and
   * isRight false.
   */
  score?: number;
  isMarked?: boolean;
  isRight?: boolean;
}

/**
 * mark yields "Marking", "Pass" or "NotPass"; a seeded paper that nobody has written is at
 * "NotFinish".
 */
export type ExamStatus = "NotFinish" | "Marking" | "Pass" | "NotPass" | "Absent";

/** One staff member's exam. */
export interface RequiredExamRow {
  id: string;
  staffId: string;
  taskId: string;
  /**
   * Seeded with the exam's minutes, or with 0 for a paper already written.
   */
  duration: number;
  /** "" until it is entered. */
  startedAt: string;
  status: ExamStatus;
  score: number;
  answers: AnswerRow[];
}

interface CertTypeRow {
  id: string;
  companyId: string;
  name: string;
  catalog: string;
}

export interface CertificateRow {
  id: string;
  companyId: string;
  name: string;
  code: string;
  attrType: "Inner" | "Outer";
  /**
   * Seeded as "" for an "Outer" holder, whose name, mobile and other personal details stand in the
   * row itself.
   */
  staffId: string;
  departmentId: string;
  professions: string[];
  staffName: string;
  mobile: string;
  sex: string;
  education: string;
  professional: string;
  birthDate: string;
  companyName: string;
  issueOrg: string;
  issueDate: string;
  validDateStart: string;
  /**
   * Seeded as "" for certificates without professions.
   */
  validDateEnd: string;
  remark: string;
  files: FileRow[];
  uses: {
    id: string;
    useReason: string;
    departmentId: string;
    startDate: string;
    endDate: string;
    remark: string;
  }[];
}

/**
 * Declaration merging adds these tables to Records, which ties each table name to its row type.
 */
declare module "../core/database" {
  interface Records {
    collegeCatalogs: CatalogRow;
    collegeCourses: CourseRow;
    selfCourses: SelfCourseRow;
    studyTasks: StudyTaskRow;
    requiredStudyTasks: StudiedRow;
    collegeQuestions: QuestionRow;
    examTasks: ExamRow;
    requiredExams: RequiredExamRow;
    companyCertTypes: CertTypeRow;
    personalCertificates: CertificateRow;
  }
}
