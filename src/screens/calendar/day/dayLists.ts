/*
 * Tells for each kind of day record how its rows are read, how one is opened and how a new one is
 * begun. A read asks the shared records module for the day and turns the answer into DayRecord
 * rows, so whatever shows them need not know the kind. The open and add functions just navigate.
 * Kinds that differ by a type, a label or a route come from small factories, and the others are
 * written out in the table. No result is kept here, and a failing request rejects the promise that
 * read returned.
 */
import { MachineStatusMap, ProblemTypeMap } from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import type { DayKind } from "../dayKinds";
import type { ProjectDay } from "../EngineerCalendarStore";
import type { MenuOption } from "./CalendarActionMenu";
import records, {
  type DayAcceptance,
  type DayMachine,
  type DayProblem,
  type PatrolDay,
} from "./MoreRecords";
import { crewText, dangerText, machinesText, patrolGroup, placeText } from "./patrolRows";

/** A record as its row shows it. */
export interface DayRecord {
  /**
   * Goes back to the open function of the same kind; a record without an id gives "".
   */
  id: string;
  /** Stands above the first record of a group. */
  group?: string;
  title: string;
  /** Beside the title: what tells this record from others of the same title. */
  about?: string;
  note?: string;
  /** Beside the note, shortened where it doesn't fit. */
  aside?: string;
  status?: string;
  /**
   * Undefined for a machine status that has no colour in the table below.
   */
  statusColor?: string;
  /** What kind of record it is, in the colours of the kind. */
  badge?: { text: string; color: string; backgroundColor: string };
  /** How many of all are still there. */
  amount?: { left: number; all: number };
}

/** One of several forms that a new record may be begun with. */
interface NewRecord extends MenuOption {
  /**
   * Gets the navigation when the option is chosen, not when it is built, which lets the options be
   * constants of the module.
   */
  open: (navigation: Navigation) => void;
}

/**
 * What a kind must provide. Every read takes the day and a status, but buildMachine is the one
 * kind that uses the status.
 */
interface DayList {
  /** A machine's status limits the list of machines. */
  read: (day: ProjectDay, status: string | null) => Promise<DayRecord[]>;
  open: (navigation: Navigation, id: string) => void;
  /**
   * A function leads straight to a single form. An array holds the forms to choose from, as for
   * inspections and meetings.
   */
  add: ((navigation: Navigation) => void) | readonly NewRecord[];
}

/**
 * Keyed by the raw status of the record, not by the label that MachineStatusMap gives it.
 */
const statusColors: Record<string, string> = {
  OnSpot: colors.green,
  PartExit: colors.deepOrange,
  AllExit: colors.textHint,
};

/** Up to the minute. */
const when = (time: string | null | undefined) => time?.slice(0, 16) ?? "";

/**
 * Empty parts are dropped before joining, so a machine with a model but no brand gets no leading
 * space. Missing quantities count as 0, and what is left on site comes from unOutQuantity.
 */
const machineRow = (machine: DayMachine): DayRecord => ({
  id: machine.id ?? "",
  title: [machine.brand, machine.model].filter(Boolean).join(" "),
  amount: { left: machine.unOutQuantity ?? 0, all: machine.quantity ?? 0 },
  note: `时间：${when(machine.enterTime)}`,
  aside: `登记人：${machine.recorder?.name ?? ""}`,
  status: getListLabel(machine.status, MachineStatusMap),
  statusColor: statusColors[machine.status ?? ""],
});

/**
 * Serves as the fallback for problem types and, through typeof, as the shape of the table's
 * entries.
 */
const orange = { color: "#FE943E", backgroundColor: "#FFF3EA" };
/**
 * A type without an entry, such as Security, is shown in orange.
 */
const problemColors: Record<string, typeof orange> = {
  Quality: { color: colors.icon, backgroundColor: "#E4F5FF" },
  Personnel: { color: "#FF6565", backgroundColor: "#FFEAE4" },
  Environmental: { color: "#31CDA5", backgroundColor: "#D8FFF5" },
  Program: { color: "#385FFF", backgroundColor: "#E4E8FF" },
};

/** However exactly the record tells its state. */
const problemStates: Record<string, string> = {
  UnResolve: "未解决",
  Processing: "未解决",
  Resolved: "已解决",
  Closed: "已关闭",
  UnusualClosed: "已关闭",
};

const problemBadge = ({ type }: DayProblem) => {
  const text = getListLabel(type, ProblemTypeMap);
  // Where the lookup finds no label there is no badge at all, rather than a coloured box without
  // text.
  return text ? { text, ...(problemColors[type ?? ""] ?? orange) } : undefined;
};

/**
 * The note keeps the time of day: "2026-12-22 09:50:12" cut from 11 to 16 gives "09:50". A state
 * that problemStates doesn't list leaves the status undefined, while the colour is orange for
 * anything but Resolved.
 */
const problemRow = (problem: DayProblem): DayRecord => ({
  id: problem.id ?? "",
  title: problem.desc ?? "",
  // Its day is the one that was picked.
  note: problem.discoveryTime?.slice(11, 16),
  badge: problemBadge(problem),
  aside: [problem.unitEngineer?.name, problem.location].filter(Boolean).join(" "),
  status: problemStates[problem.status ?? ""],
  statusColor: problem.status === "Resolved" ? colors.accent : "#FE943E",
});

/** Names the place as exactly as the sheet knows it. */
const acceptanceTitle = ({ unitEngineer, divisionEngineer, location }: DayAcceptance) =>
  `${[unitEngineer?.name, divisionEngineer, location].join("") || "作业面信息待完善"}验收`;

/** When it was and who did it, in one line that ends where the row does. */
const whenAndWho = (time: string | null, label: string, names = "") =>
  `时间: ${when(time)} ${label}: ${names}`;

/**
 * Shared with dangerSource, whose rows are patrols too, so their ids lead to the same page.
 */
const openPatrol: DayList["open"] = (navigation, sheetId) =>
  navigation.push("ProjectPatrolDay", { sheetId });
const addPatrol = (navigation: Navigation) => navigation.navigate("PatrolSheet");

/** Patrols seen for one thing that they looked at, by unit project. */
const patrolList = (look: (patrol: PatrolDay) => string): DayList => ({
  // Groups the patrols by unit project, then flattens them again, so that the heading is set on
  // the first row of a group and undefined on the rest. Patrols of units A, B, A come out as A, A,
  // B, with headings on the first and third rows. A unit without a name gives "" as its heading.
  read: async (day) =>
    patrolGroup(await records.getProjectPatrolDayList(day)).flatMap((group) =>
      group.map((patrol, at) => ({
        id: patrol.id ?? "",
        group: at === 0 ? (patrol.unitEngineer?.name ?? "") : undefined,
        title: `${patrol.location ?? ""} ${patrol.job ?? ""}`,
        aside: look(patrol),
      })),
    ),
  open: openPatrol,
  add: addPatrol,
});

/**
 * Borrows its parameter type from itemsOf, so it takes whatever list itemsOf takes as long as the
 * items have a name. An empty list gives "", which leaves the label before it standing alone.
 */
const namesOf = (people: Parameters<typeof itemsOf<{ name: string | null }>>[0]) =>
  itemsOf(people)
    .map(({ name }) => name)
    .join(",");

/**
 * The acceptType both limits what is read and tells the creation form what is being accepted. The
 * title is used for that form's page and not for the rows.
 */
const goodsList = (acceptType: string, title: string): DayList => ({
  read: async (day) =>
    (await records.getProjectSiteAcceptSheets(day, acceptType)).map((sheet) => ({
      id: sheet.id ?? "",
      title: `${sheet.goods?.name ?? ""} + 进场`,
      aside: whenAndWho(sheet.enterTime, "巡视人", namesOf(sheet.acceptPersons)),
    })),
  open: (navigation, sheetId) => navigation.navigate("MaterialsRecordDetail", { sheetId }),
  add: (navigation) => navigation.push("AcceptMaterialCreate", { acceptType, title }),
});

/**
 * The type selects the sheets and goes along to the detail page, the label is the wording in rows
 * and menu, and the form is the route for new sheets. Keep the three in step, since the compiler
 * would accept "Witness" together with the parallel form.
 */
const inspectionList = (
  type: "Witness" | "Parallel",
  label: string,
  form: "ExamineWitnessCreate" | "ExamineParallelCreate",
): DayList => ({
  read: async (day) =>
    (await records.getProjectInspectSheets(day, type)).map((sheet) => ({
      id: sheet.id ?? "",
      title: `${label} + 检验`,
      aside: whenAndWho(sheet.sampleTime, "验收人", sheet.witnessUser?.name ?? ""),
      about: sheet.inspectObject?.name ?? "",
    })),
  open: (navigation, id) => navigation.push("ExamineDetail", { id, type }),
  add: [
    {
      text: `材料${label}`,
      icon: "s_jianyancailiao",
      color: "#4191FF",
      // Both options open the same form and differ only in the targetType they pass.
      open: (navigation) => navigation.navigate(form, { targetType: "Material" }),
    },
    {
      text: `试件${label}`,
      icon: "s_jianyanzhijian",
      color: "#4191FF",
      open: (navigation) => navigation.navigate(form, { targetType: "Piece" }),
    },
  ],
});

/**
 * One flag decides which documents are read, which date is shown and which titles and form are
 * used. A received document is dated by receiveDate, an issued one by postDate.
 */
const documentList = (isReceive: boolean): DayList => ({
  read: async (day) =>
    (await records.getProjectDocuments(day, isReceive)).map((document) => ({
      id: document.id ?? "",
      title: document.name ?? "",
      note: isReceive
        ? `收文时间: ${when(document.receiveDate)}`
        : `发文时间: ${when(document.postDate)}`,
    })),
  open: (navigation, id) =>
    navigation.push("ProjectDocDetail", { id, title: isReceive ? "收文详情" : "发文详情" }),
  add: (navigation) =>
    isReceive
      ? navigation.navigate("AddProjectReceiveDoc", { title: "创建收文" })
      : navigation.navigate("AddProjectPostDoc", { title: "创建发文" }),
});

/**
 * The text is both the option's label and the meetingType that the form is opened with, so
 * rewording the menu changes what the form receives.
 */
const meeting = (text: string, icon: MenuOption["icon"], color: string): NewRecord => ({
  text,
  icon,
  color,
  open: (navigation) => navigation.push("AddMeetingRecord", { meetingType: text }),
});

/** How each kind of record is listed, opened and added. */
export const dayLists: Record<DayKind, DayList> = {
  builder: patrolList(crewText),
  buildDeviceUse: patrolList(machinesText),
  dangerSource: {
    // Stays in the order the records come in, without groups. The unit project is therefore part
    // of the title, through placeText.
    read: async (day) =>
      (await records.getProjectPatrolDayList(day)).map((patrol) => ({
        id: patrol.id ?? "",
        title: placeText(patrol),
        note: when(patrol.patrolDate),
        aside: dangerText(patrol),
      })),
    open: openPatrol,
    add: addPatrol,
  },
  siteAccept: goodsList("Material", "材料进场"),
  equipment: goodsList("Equipment", "安装设备进场"),
  component: goodsList("Component", "构配件进场"),
  witness: inspectionList("Witness", "见证检验", "ExamineWitnessCreate"),
  parallel: inspectionList("Parallel", "平行检验", "ExamineParallelCreate"),
  lotAccept: {
    read: async (day) =>
      (await records.getProjectLotAcceptSheets(day)).map((sheet) => ({
        id: sheet.id ?? "",
        title: acceptanceTitle(sheet),
        aside: whenAndWho(sheet.commitTime, "验收人", namesOf(sheet.supervisors)),
      })),
    open: (navigation, sheetId) => navigation.push("AcceptLotDetail", { sheetId }),
    add: (navigation) => navigation.navigate("AcceptLotCreate"),
  },
  buildMachine: {
    // Passes on the status picked for the list; null comes from callers that have picked none.
    read: async (day, status) =>
      (await records.getProjectBuildMachinesList(day, status)).map(machineRow),
    open: (navigation, id) => navigation.push("MachineryDetail", { id }),
    add: (navigation) => navigation.push("AddAndEditMachinery"),
  },
  problemSheet: {
    read: async (day) => (await records.getProjectProblemSheets(day)).map(problemRow),
    open: (navigation, id) => navigation.navigate("IssueDetail", { id }),
    add: (navigation) => navigation.navigate("IssueCreateAndEdit"),
  },
  meetingLog: {
    read: async (day) =>
      (await records.getProjectMeetingLogList(day)).map((meeting) => ({
        id: meeting.id ?? "",
        title: meeting.title ?? "",
        note: when(meeting.time),
        aside: `主持人: ${meeting.hostPerson ?? ""}`,
        status: meeting.type ?? "",
      })),
    open: (navigation, sheetId) => navigation.push("MeetingRecordDetail", { sheetId }),
    add: [
      meeting("内部会议", "neibuhuiyi", "#17C194"),
      meeting("监理例会", "lihui", "#4191FF"),
      {
        text: "其他类型",
        icon: "qita",
        color: "#FB9B37",
        // Passes no meetingType, unlike the two options above, so the form gets no type from the
        // menu.
        open: (navigation) => navigation.push("AddMeetingRecord"),
      },
    ],
  },
  postDoc: documentList(false),
  receiveDoc: documentList(true),
  importantMatters: {
    read: async (day) =>
      (await records.getProjectImportMatters(day)).map((matter) => ({
        id: matter.id ?? "",
        title: matter.title ?? "",
        note: `时间: ${when(matter.date)}`,
      })),
    open: (navigation, id) => navigation.push("ImportMettersDetail", { id, title: "重要记事详情" }),
    add: (navigation) => navigation.push("AddImportMeeters", { title: "新建重要记事" }),
  },
};
