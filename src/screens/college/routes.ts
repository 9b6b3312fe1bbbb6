import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { Answer } from "./exams/answers";
import type { ReviewItem } from "./results/reviewItems";

/** Opened by a notice, the tasks are those of its company. */
type TasksParams = { companyId?: string } | undefined;

interface CollegeRoutes {
  CompanyCollege: TasksParams;
  CollegeCourse: undefined;
  CourseDesc: {
    id: string;
    /** Opened by the player: there is no way into it again. */
    from?: "detail";
    /** Runs once the user has joined the course. */
    onJoin?: () => void;
  };
  CourseDetail: {
    id: string;
    /** The place of the lesson shown first. */
    index?: number;
    /** Runs once the course has been moved, or a lesson has been counted for the task. */
    cb?: () => void;
  } & ({ type?: undefined; taskId?: undefined } | { type: "study"; taskId: string });
  StudyTask: TasksParams;
  StudyDetail: { id: string };
  TestTask: TasksParams;
  TestDesc: {
    /** The user's own exam, and the one that the company set. */
    id: string;
    taskId: string;
  };
  TestQuestion: { id: string };
  ReplyCard: {
    questions: readonly Answer[];
    /** Of the question on show. */
    number: number;
    pressItem: (number: number) => void;
  };
  TestResult: { id: string };
  ResultAnalyze: {
    items: readonly ReviewItem[];
    /** The place of the question to begin with. */
    index?: number;
  };
  ResultCard: { questions: readonly ReviewItem[] };
  CompanyCertificate: undefined;
  CertificateDetail: { id: string };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends CollegeRoutes {}
}

export const routes: RouteEntries<keyof CollegeRoutes> = {
  CompanyCollege: { screen: () => import("./CompanyCollege"), title: "企业学院" },
  CollegeCourse: { screen: () => import("./courses/CollegeCourse"), header: false },
  CourseDesc: { screen: () => import("./courses/CourseDesc"), title: "课程说明" },
  CourseDetail: { screen: () => import("./courses/CourseDetail"), header: false },
  StudyTask: { screen: () => import("./study/StudyTask"), title: "学习任务" },
  StudyDetail: { screen: () => import("./study/StudyDetail"), title: "任务详情" },
  TestTask: { screen: () => import("./exams/TestTask"), title: "考试任务" },
  TestDesc: { screen: () => import("./exams/TestDesc"), title: "试卷说明" },
  TestQuestion: { screen: () => import("./exams/TestQuestion"), header: false },
  ReplyCard: { screen: () => import("./exams/ReplyCard"), title: "答题卡" },
  TestResult: { screen: () => import("./results/TestResult"), title: "考试结果" },
  ResultAnalyze: { screen: () => import("./results/ResultAnalyze"), title: " " },
  ResultCard: { screen: () => import("./results/ResultCard"), title: "答题卡" },
  CompanyCertificate: {
    screen: () => import("./certificates/CompanyCertificate"),
    title: "人员资质",
  },
  CertificateDetail: {
    screen: () => import("./certificates/CertificateDetail"),
    title: "资质详情",
  },
};
