import { toJS } from "mobx";
import { type FileInfo, toFileInfo, type UploadItem } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import type { MeetingDraft } from "@/core/session/AppStore";
import { formatDate } from "@/core/utils/dates";
import { deepClone } from "@/core/utils/deepClone";
import type { MeetingLog } from "./MeetingRecordStore";

/** One unit that took part, with the names of its people as one text. */
export interface MeetingJoinUnit {
  orgName: string;
  userNames: string;
}

/** Something that is to be followed up after the meeting. */
export interface MeetingMatter {
  matter: string;
  userName: string;
  status: string;
  remark: string;
  attaches: readonly UploadItem[];
}

export interface MeetingFields {
  type: string;
  title: string;
  time: string;
  location: string;
  hostPerson: string;
  logPersonId: string;
  joinPerson: readonly MeetingJoinUnit[];
  content: string;
  matter: readonly MeetingMatter[];
  fileList: readonly UploadItem[];
}

/** The minutes under edit, with the recorder's name, which they don't keep themselves. */
export interface MeetingEdit {
  form: MeetingFields;
  logPersonName: string;
}

const newMeeting = (): MeetingFields => ({
  type: "",
  title: "",
  time: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
  location: "",
  hostPerson: "",
  logPersonId: "",
  joinPerson: [],
  content: "",
  matter: [],
  fileList: [],
});

/** New minutes go on where the last ones were left. */
export function fromDraft({ form, logPersonName }: MeetingDraft, type = ""): MeetingEdit {
  const kept = deepClone(toJS(form)) as Partial<MeetingFields>;
  return { form: { ...newMeeting(), ...kept, type: kept.type || type }, logPersonName };
}

type LoadedMatter = NonNullable<NonNullable<MeetingLog["matter"]>[number]>;

export const matterOf = (matter: LoadedMatter): MeetingMatter => ({
  matter: matter.matter ?? "",
  userName: matter.userName ?? "",
  status: matter.status ?? "",
  remark: matter.remark ?? "",
  attaches: itemsOf(matter.attaches),
});

export const fromRecord = (meeting: MeetingLog): MeetingEdit => ({
  form: {
    type: meeting.type ?? "",
    title: meeting.title ?? "",
    time: meeting.time ?? "",
    location: meeting.location ?? "",
    hostPerson: meeting.hostPerson ?? "",
    logPersonId: meeting.logPerson?.id ?? "",
    joinPerson: itemsOf(meeting.joinPerson).map(({ orgName, userNames }) => ({
      orgName: orgName ?? "",
      userNames: userNames ?? "",
    })),
    content: meeting.content ?? "",
    matter: itemsOf(meeting.matter).map(matterOf),
    fileList: itemsOf(meeting.fileList),
  },
  logPersonName: meeting.logPerson?.name ?? "",
});

/** The minutes as they are sent. */
export const toForm = ({ matter, fileList, joinPerson, ...form }: MeetingFields) => ({
  ...form,
  joinPerson: [...joinPerson],
  matter: matter.map((entry) => ({ ...entry, attaches: toFileInfo(entry.attaches) })),
  fileList: toFileInfo(fileList) as FileInfo[],
});
