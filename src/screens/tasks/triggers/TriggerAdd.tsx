/*
 * A form for a task trigger that repeats on a cycle, used both for a new one and for an existing
 * one. The page component loads the trigger, or skips the request when there is no id, and
 * fieldsOf turns the result into plain form values. TriggerForm is mounted only once those values
 * exist, so its form state starts from a complete set. From there edits go through change, and
 * publish checks the values, reshapes them for the mutation, sends them and leaves the page.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { PressableText } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import {
  PanelButton,
  PanelButtonCell,
  PanelOption,
  PanelRadio,
  PanelSlot,
  PanelTextArea,
  PanelTitle,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { CycleTypeMap } from "@/components/maps";
import { FormScroll, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { type TaskMember, TaskMembers, toMember } from "../plaza/TaskMembers";
import { TaskTypeRow } from "../plaza/TaskTypeRow";
import { visibilities } from "../plaza/visibilities";
import triggerStore, { type TaskTrigger } from "./TriggerStore";
import { daysOfMonth, startOf, type TriggerTime, weekdays } from "./triggerTime";

/**
 * Holds the chosen people as whole members, because the form has to show them; publish reduces
 * them to ids.
 */
interface TriggerFields {
  title: string;
  remark: string;
  taskTypeKey: string;
  cycleType: string;
  triggerTime: TriggerTime;
  executor?: TaskMember;
  participants: readonly TaskMember[];
  isParticipantVisible: boolean;
}

/**
 * Fills the gaps so that no text field starts undefined. Without a trigger the form is blank apart
 * from the time, which is the current one: at 09:30 it begins as { time: "09:30" } with no week or
 * day. An executor without an id counts as none chosen.
 */
const fieldsOf = (trigger?: TaskTrigger | null): TriggerFields => ({
  title: trigger?.title ?? "",
  remark: trigger?.remark ?? "",
  taskTypeKey: trigger?.projectTaskType?.typeFlag ?? "",
  cycleType: trigger?.cycleType ?? "",
  triggerTime: trigger?.triggerTime ?? { time: formatDate(new Date(), "hh:mm") },
  executor: trigger?.executor?.id ? toMember(trigger.executor) : undefined,
  participants: itemsOf(trigger?.participant).map(toMember),
  isParticipantVisible: trigger?.isParticipantVisible ?? false,
});

/** Sets up a task that comes back, or changes it. */
export default function TriggerAdd({ navigation, params: { id } }: ScreenProps<"TriggerAdd">) {
  const { data, frame } = useLoad(async () =>
    fieldsOf(id ? await triggerStore.getTriggerDetail(id) : null),
  );
  useTitle(id ? "修改触发器" : "新增触发器");
  return (
    <TimeLoadingForPage {...frame}>
      {data && <TriggerForm navigation={navigation} id={id} initial={data} />}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  id?: string;
  initial: TriggerFields;
}

function TriggerForm({ navigation, id, initial }: Props) {
  const [form, change] = useForm(navigation, initial);
  const text = textsOf(form, change);
  // Fetches the trigger list anew and looks for an entry like the sent form by title and cycle
  // type. Both names exist on the form and in the list query; remark and trigger time are not in
  // that query, so they could not be compared here.
  const store = useSendOnce<TriggerFields>(async ({ sent }) =>
    alike(await triggerStore.getTriggerList(), sent, ["title", "cycleType"]),
  );
  // Worked out once, when the form mounts, from the current month: in April the list runs from 1
  // to 30.
  const [monthDays] = useState(() => daysOfMonth(new Date()));
  const wheel = useRef<DatetimeWheelRef>(null);

  const { cycleType, triggerTime } = form;
  const { time } = triggerTime;
  // Any cycle other than Week and Month finds no list here, and the undefined result hides the day
  // button below.
  const days = { Week: weekdays, Month: monthDays }[cycleType];
  const day = cycleType === "Week" ? triggerTime.week : triggerTime.day;

  const chooseDay = () =>
    navigation.navigate("CommonPage", {
      title: "触发时间",
      type: "selectSingleType",
      value: day,
      datasource: days ?? [],
      // The type of the value tells which list was open: month days carry numbers, weekdays carry
      // strings. Building a new object instead of spreading the old one keeps week and day from
      // being set together: 15 gives { time, day: 15 }, "Friday" gives { time, week: "Friday" }.
      onPress: ({ value }: { value: string | number }) =>
        change({
          triggerTime: typeof value === "number" ? { time, day: value } : { time, week: value },
        }),
    });

  const publish = async () => {
    // The people are taken out because the mutation wants their ids, and the cycle because only a
    // creation sends it; the other fields go as they are.
    const { executor, participants, cycleType: cycle, ...fields } = form;
    // Each pair is a failing condition with its message. Title and remark are trimmed for the
    // check alone, so spaces count as empty while the sent text keeps its own.
    const isComplete = passes([
      [!cycle, "请选择周期类型"],
      [!time, "请选择任务触发时间"],
      [!form.title.trim(), "请填写任务名称"],
      [!form.remark.trim(), "请填写任务描述"],
      [!form.taskTypeKey, "请选择任务类型"],
    ]);
    if (!isComplete) return;
    const trigger = {
      ...fields,
      executorId: executor?.id,
      participantIds: participants.map((member) => member.id),
    };
    // An id means the trigger already exists and is modified; without one it is created.
    const send = (stored?: string): Promise<object> =>
      stored
        ? triggerStore.modifyTrigger({ ...trigger, id: stored })
        : triggerStore.createTrigger({ ...trigger, cycleType: cycle });
    // A falsy result keeps the page open, with the entered values still in the form.
    if (!(await store(form, send, id))) return;
    navigation.goBack();
  };

  // The cycle is locked once a trigger has an id, in line with publish leaving it out of an edit.
  // Choosing another cycle also resets the day through startOf but keeps the time, so a weekday
  // cannot linger in a monthly trigger. The wheel's choice is cut to its last five characters, the
  // length of "09:30", and replaces only the time.
  return (
    <>
      <FormScroll>
        <PanelOption
          title="周期类型"
          pageTitle="选择触发周期"
          required
          disabled={Boolean(id)}
          options={CycleTypeMap}
          value={cycleType}
          onChoose={(chosen) =>
            change({ cycleType: chosen, triggerTime: startOf(chosen, triggerTime) })
          }
        />
        <PanelSlot title="触发时间" required>
          <View style={styles.time}>
            {days && (
              <PanelButtonCell height={26} text={getListLabel(day, days)} onPress={chooseDay} />
            )}
            <PressableText
              accessibilityLabel={`选择时间，${time}`}
              room={getPixel(7)}
              textStyle={styles.clock}
              onPress={() => wheel.current?.show()}
            >
              {time}
            </PressableText>
          </View>
        </PanelSlot>
        <PanelTextArea title="任务名称" required placeholder="请输入" {...text("title")} />
        <PanelTextArea title="任务描述" required placeholder="请输入" {...text("remark")} />
        <PanelTitle text="请选择正确的任务类型和紧急程度，可以更灵活的完成任务" />
        <TaskTypeRow
          title="请选择任务类型"
          read={() => triggerStore.getTypes()}
          value={form.taskTypeKey}
          onChange={(taskTypeKey) => change({ taskTypeKey })}
        />
        <TaskMembers
          projectId={appStore.projectId}
          executor={form.executor}
          participants={form.participants}
          participantTitle="其他参与人"
          onChange={change}
        />
        <PanelRadio
          title="可见范围"
          required
          radioOptions={visibilities}
          value={form.isParticipantVisible}
          change={(isParticipantVisible) => change({ isParticipantVisible })}
        />
      </FormScroll>
      <PanelButton btnText="发布" onSubmit={publish} />
      <DatetimeWheel
        ref={wheel}
        mode="time"
        title="选择时间"
        value={time}
        lowerLimit="00:00"
        upperLimit="23:59"
        onSelect={(chosen) => change({ triggerTime: { ...triggerTime, time: chosen.slice(-5) } })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  time: { flexDirection: "row", alignItems: "center", gap: getPixel(14) },
  clock: { fontSize: getPixel(15), lineHeight: getPixel(36), color: colors.accent },
});
