import type { AreaRoutes } from "@/core/navigation/routeEntry";
import type { Answer } from "./exams/answers";
import type { ReviewItem } from "./results/reviewItems";

/** Opened by a notice, the tasks are those of its company. */
type TasksParams = { companyId?: string } | undefined;

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    CompanyCollege: TasksParams;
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
  }
}

export const routes: AreaRoutes<"college"> = {
  CompanyCollege: { screen: () => import("./CompanyCollege"), title: "企业学院" },
  TestTask: { screen: () => import("./exams/TestTask"), title: "考试任务" },
  TestDesc: { screen: () => import("./exams/TestDesc"), title: "试卷说明" },
  TestQuestion: { screen: () => import("./exams/TestQuestion"), header: false },
  ReplyCard: { screen: () => import("./exams/ReplyCard"), title: "答题卡" },
  TestResult: { screen: () => import("./results/TestResult"), title: "考试结果" },
  ResultAnalyze: { screen: () => import("./results/ResultAnalyze"), title: " " },
  ResultCard: { screen: () => import("./results/ResultCard"), title: "答题卡" },
};
