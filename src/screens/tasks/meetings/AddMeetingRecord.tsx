/*
 * Loads existing minutes, or the stored draft for new ones, and runs the form on them. For new
 * minutes each change flows back into the draft in appStore, and the last attempt to send is kept
 * beside it, so that a send whose answer never came can be recognised later. That check comes
 * before the draft is read, because a match resets the draft. Participants and follow-up items are
 * edited on screens of their own, which hand their result back through callbacks.
 */
import { useCallback, useEffect } from "react";
import { useTitle } from "@/components/chrome";
import {
  PanelCaption,
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelSelect,
  PanelTextArea,
  PanelTitle,
  ProjectWeather,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { matterStatusMap } from "@/components/maps";
import { isMedia, mergeAnnex, PanelAnnex, PanelInputImage } from "@/components/media";
import { FormPage, passes, Suggested } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { type FindAlike, sendOnce } from "@/components/record/sendOnce";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore, { type MeetingDraft } from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel, withEntry } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import { EntryRow } from "../EntryRow";
import meetingStore, { type MeetingForm as SentMeeting } from "./MeetingRecordStore";
import {
  attemptOf,
  fromDraft,
  fromRecord,
  type MeetingFields,
  type MeetingJoinUnit,
  type MeetingMatter,
  toDraft,
  toForm,
} from "./meetingFields";

/**
 * Shared by the check on opening and by the send in the form, so both look for earlier minutes in
 * the same way.
 */
const findSent: FindAlike<SentMeeting> = ({ sent }) => meetingStore.findSent(sent);

/**
 * A draft that got through unanswered, just as it is, is none any more: whoever wrote the next
 * meeting's minutes over it would lose those of the last.
 */
async function dropSentDraft(projectId: string) {
  const { storageMeeting } = appStore;
  // Built just as submit builds it, toForm first and then projectId, so that both forms have the
  // same shape.
  const form = { ...toForm(fromDraft(storageMeeting, projectId)), projectId };
  // attemptOf gives null for an attempt made in another project: one sent from project 1 does not
  // count when the page opens in project 2.
  const last = sendOnce(findSent, { begun: attemptOf(storageMeeting, projectId) });
  // A failed lookup counts as nothing found, so the draft stays and the page still opens.
  const lost = await last.findLost(form).catch(() => null);
  if (!lost?.isWhole) return;
  appStore.resetStorageMeeting();
  showToast("上次的会议纪要已提交");
}

/** Writes the minutes of a meeting, or changes them. */
export default function AddMeetingRecord({
  navigation,
  params: { sheetId, meetingType },
}: ScreenProps<"AddMeetingRecord">) {
  const { data, frame } = useLoad(async () => {
    // Read once per load and returned with the fields, so the form keeps this project even if the
    // one in appStore changes while it is open.
    const { projectId } = appStore;
    if (!sheetId) {
      // Has to finish before the draft is read, or fromDraft would still see the draft that is
      // about to be reset.
      await dropSentDraft(projectId);
      // meetingType only fills a gap: a draft that already has a type keeps it, and an empty one
      // takes the type from the params.
      return { projectId, initial: fromDraft(appStore.storageMeeting, projectId, meetingType) };
    }
    const meeting = await meetingStore.getProjectMeetingLog(sheetId);
    // Null leads to the deleted notice below, for minutes that are not found as well as for those
    // flagged as deleted.
    if (!meeting || meeting.isDelete) return null;
    // The project of the record wins over the current one, so the contact picker and the weather
    // match the minutes being edited.
    return { projectId: meeting.project?.id ?? projectId, initial: fromRecord(meeting) };
  });
  useTitle(sheetId ? "编辑会议纪要" : "新建会议纪要");
  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <MeetingForm navigation={navigation} id={sheetId} {...data} />
      ) : (
        <DeletedView text="该记录已被删除" />
      )}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  /**
   * Set when existing minutes are edited. Without it the form works on the draft and creates new
   * minutes.
   */
  id?: string;
  /** The minutes' own project. */
  projectId: string;
  initial: MeetingFields;
}

/**
 * Goes by position because the entries have no id, so of two identical rows only the one pressed
 * is removed.
 */
const without = <T,>(list: readonly T[], index: number) => list.filter((_, at) => at !== index);

/**
 * Each edit goes through change into form, and from there an effect copies it into the draft.
 * Submit sends form through store and clears the draft only once store reports success.
 */
function MeetingForm({ navigation, id, projectId, initial }: Props) {
  // New minutes are kept as a draft.
  const [form, change] = useForm(navigation, initial, { hasDraft: !id });
  const text = textsOf(form, change);
  // Merges a part into the stored draft, so that writing the fields leaves the attempt in place
  // and the other way round. It does nothing for existing minutes, which would otherwise overwrite
  // the draft of new ones.
  const keep = useCallback(
    (change: Partial<MeetingDraft>) => {
      if (!id) appStore.setStorageMeeting({ ...appStore.storageMeeting, ...change });
    },
    [id],
  );
  // New minutes go on from the attempt stored with the draft, and a later attempt is stored there
  // through keep, where it outlives this screen. Editing starts without an earlier attempt.
  const store = useSendOnce(findSent, {
    begun: id ? null : attemptOf(appStore.storageMeeting, projectId),
    onTry: (attempt) => keep({ attempt }),
  });
  useEffect(() => {
    // While form is still the initial object there is nothing to keep, so merely opening the page
    // leaves the stored draft as it was.
    if (form !== initial) keep(toDraft(form, projectId));
  }, [keep, form, initial, projectId]);

  const chooseRecorder = () =>
    navigation.push("RadioProjectContact", {
      projectId,
      memberValue: [{ id: form.logPersonId }],
      confirm: ([member]) => {
        // Id and name change together, since submit checks the id while the row shows the name.
        // Confirming with nobody picked keeps both.
        if (member) change({ logPersonId: member.id ?? "", logPersonName: member.name ?? "" });
      },
    });
  const openUnit = (currentItem?: MeetingJoinUnit, index?: number) =>
    navigation.push("AddMeetingJoinPerson", {
      projectId,
      currentItem,
      // Works on the joinPerson that change hands in, not on the list this render saw. The index
      // is passed on so that an edited unit can be told from a new one, which has none.
      onOk: (unit) =>
        change(({ joinPerson }) => ({ joinPerson: withEntry(joinPerson, unit, index) })),
    });
  const openMatter = (currentItem?: MeetingMatter, index?: number) =>
    navigation.push("AddMeetingMatter", {
      projectId,
      currentItem,
      onOk: (entry) => change(({ matter }) => ({ matter: withEntry(matter, entry, index) })),
    });

  const submit = async () => {
    const isComplete = passes([
      [!form.type.trim(), "请输入会议类型"],
      [!form.title.trim(), "请输入会议主题"],
      [!form.time, "请选择会议时间"],
      [!form.logPersonId, "请选择记录人"],
      [!form.content.trim(), "请输入会议内容"],
    ]);
    if (!isComplete) return;
    const meeting = { ...toForm(form), projectId };
    // Goes by the id that store hands in, not by the id prop, so minutes found to be on the server
    // already can be modified instead of created again. The project goes only with a creation; a
    // modification carries the id.
    const send = (stored?: string): Promise<object> =>
      stored
        ? meetingStore.projectMeetingModify({ ...toForm(form), id: stored })
        : meetingStore.projectMeetingCreate(meeting);
    // When store reports no success, the draft is kept and the form stays open with what was
    // typed.
    if (!(await store(meeting, send, id))) return;
    // Only new minutes clear the draft. Saving an edit must not throw away a draft that is waiting
    // for other minutes.
    if (!id) appStore.resetStorageMeeting();
    showToast(id ? "编辑成功" : "添加成功");
    navigation.goBack();
  };

  // One fileList feeds both the picture panel and the annex panel. The picture panel reports a
  // position in this filtered list, so deletion looks up the file object first: with a document
  // followed by a photo, the photo is 0 here but 1 in fileList.
  const pictures = form.fileList.filter(isMedia);
  return (
    <FormPage btnText="提交" onSubmit={submit}>
      <ProjectWeather id={projectId} date={form.time} />
      <Suggested
        text={form.type}
        onChange={(type) => change({ type })}
        search={(text) => meetingStore.getProjectMeetingTypes(projectId, text || undefined)}
      >
        {(events) => (
          <PanelInput
            title="会议类型"
            required
            placeholder="请输入"
            value={form.type}
            {...events}
          />
        )}
      </Suggested>
      <PanelInput title="会议主题" required placeholder="请输入" {...text("title")} />
      <PanelDatetime
        title="会议时间"
        required
        mode="datetime"
        textColor={colors.accent}
        value={form.time}
        onSelect={(time) => time && change({ time })}
      />
      <PanelInput title="会议地点" placeholder="请输入会议地点" {...text("location")} />
      <PanelTitle text="人员信息" />
      <PanelInput title="主持人" placeholder="请输入主持人" {...text("hostPerson")} />
      <PanelSelect
        title="记录人"
        required
        placeholder="请选择记录人"
        value={form.logPersonName}
        onPress={chooseRecorder}
      />
      <PanelCaption title="参会人" unBold add onPress={() => openUnit()} />
      {form.joinPerson.map((unit, index) => (
        <EntryRow
          key={String(index)}
          title={unit.orgName}
          note={unit.userNames}
          onPress={() => openUnit(unit, index)}
          onDelete={() => change(({ joinPerson }) => ({ joinPerson: without(joinPerson, index) }))}
        />
      ))}
      <PanelDivider />
      <PanelTextArea title="会议内容" required placeholder="请输入" {...text("content")} />
      <PanelCaption title="跟踪事项" unBold add onPress={() => openMatter()} />
      {form.matter.map((entry, index) => (
        <EntryRow
          key={String(index)}
          title={`${index + 1}、${entry.matter}`}
          state={{
            label: getListLabel(entry.status, matterStatusMap),
            color: getListColor(entry.status, matterStatusMap),
          }}
          onPress={() => openMatter(entry, index)}
          onDelete={() => change(({ matter }) => ({ matter: without(matter, index) }))}
        />
      ))}
      <PanelDivider />
      <PanelInputImage
        title="图片"
        hideInput
        imageList={pictures}
        pushPhoto={(photo) => change(({ fileList }) => ({ fileList: [...fileList, photo] }))}
        deletePhoto={(index) =>
          change(({ fileList }) => ({
            fileList: fileList.filter((file) => file !== pictures[index]),
          }))
        }
      />
      <PanelAnnex
        fileList={form.fileList.filter((file) => !isMedia(file))}
        pushFile={(list, removed) =>
          change(({ fileList }) => ({ fileList: mergeAnnex(list, fileList, removed) }))
        }
      />
    </FormPage>
  );
}
