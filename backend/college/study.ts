/*
 * Serves the study tasks a person is required to do and records how far they get. A StudiedRow
 * links a person to a task, the task leads to its courses, and progress is worked out from their
 * lessons on every request instead of being stored. Lists and counts check the staffId asked for,
 * while access by id goes through requiredOf, so each query and mutation here refuses other
 * people's studies.
 */
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { notFound } from "../core/errors";
import { localTime } from "../core/localTime";
import type { StudiedRow, StudyTaskRow } from "./records";
import { mustBeOwn } from "./staff";

/**
 * Looks the row up before checking the owner, because the staffId to check is in the row itself.
 * An unknown id therefore ends in notFound.
 */
function requiredOf(id: string, context: Context): StudiedRow {
  const row = context.db.of("requiredStudyTasks").get(id);
  if (!row) throw notFound("学习任务");
  mustBeOwn(row.staffId, context);
  return row;
}

const taskOf = (db: Database, { taskId }: StudiedRow) => db.of("studyTasks").get(taskId);

const coursesOf = (db: Database, task?: StudyTaskRow) =>
  db.of("collegeCourses").getAll(task?.courseIds);

/** How much of all the lessons has been studied, in percent. */
function progressOf(db: Database, row: StudiedRow) {
  // Starts from the lessons the courses have now: one without an entry counts as 0, and an entry
  // whose lesson is gone counts for nothing.
  const lessons = coursesOf(db, taskOf(db, row)).flatMap((course) =>
    course.courseWares.map(
      ({ fileName }) =>
        row.studied.find(
          ({ courseId, courseWare }) => courseId === course.id && courseWare === fileName,
        )?.progress ?? 0,
    ),
  );
  const sum = lessons.reduce((total, progress) => total + progress, 0);
  // Rounding down keeps an unfinished task below 100: lessons at 100 and 99 give 99. A task
  // without lessons stays at 0 and so is never complete.
  return lessons.length === 0 ? 0 : Math.floor(sum / lessons.length);
}

/**
 * Compares times as text, with both ends included; a missing task is not ongoing.
 */
const isOngoing = (task?: StudyTaskRow) => {
  const now = localTime(Date.now());
  return task !== undefined && task.startTime <= now && now <= task.endTime;
};

const ongoingOf = (staffId: string, { db }: Context) =>
  db
    .of("requiredStudyTasks")
    .filter((row) => row.staffId === staffId && isOngoing(taskOf(db, row)));

export const studyPart: AreaPart = {
  query: {
    getCollegeRequiredStudyTasks: (query, context) => {
      const { staffId, status, isCompleted, name, startDate, endDate, pageable } = query;
      mustBeOwn(staffId, context);
      const { db } = context;
      // A status other than "OnGoing" filters nothing, and isCompleted counts only when it is a
      // boolean, so that false can ask for the unfinished ones.
      const found = db
        .of("requiredStudyTasks")
        .filter((row) => row.staffId === staffId)
        .filter((row) => status !== "OnGoing" || isOngoing(taskOf(db, row)))
        .filter((row) => {
          // The dates ask for overlap: a task from the 5th to the 20th is found for the 18th to
          // the 25th. A row whose task is gone drops out.
          const task = taskOf(db, row);
          return (
            task !== undefined &&
            (!name || task.name.includes(name)) &&
            (!startDate || task.endTime.slice(0, 10) >= startDate) &&
            (!endDate || task.startTime.slice(0, 10) <= endDate)
          );
        })
        .filter(
          (row) =>
            typeof isCompleted !== "boolean" || (progressOf(db, row) === 100) === isCompleted,
        );
      return pageOf(found, pageable);
    },
    getCollegeRequiredStudyTaskOngoingNum: ({ staffId }, context) => {
      mustBeOwn(staffId, context);
      // The counts cover only tasks running now, so uncompletedNum leaves out those that ended
      // unfinished.
      const all = ongoingOf(staffId, context);
      const completed = all.filter((row) => progressOf(context.db, row) === 100);
      return {
        allNum: all.length,
        completedNum: completed.length,
        uncompletedNum: all.length - completed.length,
      };
    },
    getCollegeRequiredStudyTask: ({ id }, context) => requiredOf(id, context),
  },

  mutation: {
    collegeRequiredStudyTaskResultSave: ({ id, courseId, results }, context) => {
      const row = requiredOf(id, context);
      for (const { courseWare = "", progress = 0 } of results ?? []) {
        const known = row.studied.find(
          (entry) => entry.courseId === courseId && entry.courseWare === courseWare,
        );
        // Progress never falls: after 60, a report of 40 leaves 60, so opening a lesson again
        // loses nothing. The entry is changed in place in the row.
        if (known) known.progress = Math.max(known.progress, progress);
        else row.studied.push({ courseId, courseWare, progress });
      }
      return row;
    },
  },

  types: {
    CollegeStudyTask: {
      courses: (task: StudyTaskRow, _, { db }) => coursesOf(db, task),
    },
    CollegeRequiredStudyTask: {
      task: (row: StudiedRow, _, { db }) => taskOf(db, row),
      // results lists only courses with an entry, in the order they were first studied, whereas
      // progress also counts the lessons not begun.
      result: (row: StudiedRow, _, { db }) => {
        const progress = progressOf(db, row);
        return {
          progress,
          status: progress === 100 ? "Finish" : "NotFinish",
          results: [...new Set(row.studied.map(({ courseId }) => courseId))].map((courseId) => ({
            courseId,
            wareResults: row.studied
              .filter((entry) => entry.courseId === courseId)
              .map((entry) => ({ ...entry, isTest: false, isFinish: entry.progress === 100 })),
          })),
        };
      },
    },
  },
};
