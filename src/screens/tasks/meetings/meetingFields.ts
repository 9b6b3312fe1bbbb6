import { toJS } from "mobx";
import { toWholeInfo, type UploadItem } from "@/components/media/uploadItem";
import type { Attempt } from "@/components/record/sendOnce";
import { type ItemOf, itemsOf } from "@/core/data/graphql";
import type { MeetingDraft } from "@/core/session/AppStore";
import { formatDate } from "@/core/utils/dates";
import { deepClone } from "@/core/utils/deepClone";
import type { MeetingForm, MeetingLog } from "./MeetingRecordStore";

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
  /** The minutes themselves keep only the id. */
  logPersonName: string;
  joinPerson: readonly MeetingJoinUnit[];
  content: string;
  matter: readonly MeetingMatter[];
  fileList: readonly UploadItem[];
}

const newMeeting = (): MeetingFields => ({
  type: "",
  title: "",
  time: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
  location: "",
  hostPerson: "",
  logPersonId: "",
  logPersonName: "",
  joinPerson: [],
  content: "",
  matter: [],
  fileList: [],
});

type KeptMeeting = Partial<MeetingFields> & { projectId?: string };

export const toDraft = (
  { logPersonName, ...form }: MeetingFields,
  projectId: string,
): MeetingDraft => ({
  form: { ...form, projectId },
  logPersonName,
});

/** New minutes go on where the last ones were left; in another project somebody else records. */
export function fromDraft(draft: MeetingDraft, projectId: string, type = ""): MeetingFields {
  const { projectId: home, ...kept } = deepClone(toJS(draft.form)) as KeptMeeting;
  const { logPersonName } = draft;
  const form = { ...newMeeting(), ...kept, logPersonName, type: kept.type || type };
  return home === projectId ? form : { ...form, logPersonId: "", logPersonName: "" };
}

/** What was last tried with the draft; in another project it becomes other minutes. */
export function attemptOf(draft: MeetingDraft, projectId: string) {
  const attempt = toJS(draft.attempt) as Attempt<MeetingForm> | undefined;
  return attempt?.sent.projectId === projectId ? attempt : null;
}

/** The people of a unit after others were picked; names that were typed stay. */
export function withPeople(names: string, before: readonly string[], after: readonly string[]) {
  const isGone = (name: string) => before.includes(name) && !after.includes(name);
  const kept = names
    .split(/[,，、]/)
    .map((name) => name.trim())
    .filter((name) => name && !isGone(name));
  return [...kept, ...after.filter((name) => !kept.includes(name))].join(",");
}

type LoadedMatter = ItemOf<MeetingLog["matter"]>;

export const matterOf = (matter: LoadedMatter): MeetingMatter => ({
  matter: matter.matter ?? "",
  userName: matter.userName ?? "",
  status: matter.status ?? "",
  remark: matter.remark ?? "",
  attaches: itemsOf(matter.attaches),
});

export const fromRecord = (meeting: MeetingLog): MeetingFields => ({
  type: meeting.type ?? "",
  title: meeting.title ?? "",
  time: meeting.time ?? "",
  location: meeting.location ?? "",
  hostPerson: meeting.hostPerson ?? "",
  logPersonId: meeting.logPerson?.id ?? "",
  logPersonName: meeting.logPerson?.name ?? "",
  joinPerson: itemsOf(meeting.joinPerson).map(({ orgName, userNames }) => ({
    orgName: orgName ?? "",
    userNames: userNames ?? "",
  })),
  content: meeting.content ?? "",
  matter: itemsOf(meeting.matter).map(matterOf),
  fileList: itemsOf(meeting.fileList),
});

/** The minutes as they are sent. */
export const toForm = ({
  matter,
  fileList,
  joinPerson,
  logPersonName: _,
  ...form
}: MeetingFields) => ({
  ...form,
  joinPerson: [...joinPerson],
  matter: matter.map((entry) => ({ ...entry, attaches: toWholeInfo(entry.attaches) })),
  fileList: toWholeInfo(fileList),
});
