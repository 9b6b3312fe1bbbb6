/*
 * Edits one unit of a meeting as a form and gives it back through the onOk of the route's params.
 * The unit and its people are picked on pushed screens whose callbacks write into the form, while
 * the names remain free text that can also be typed.
 */
import { PanelCaption, PanelSelect, PanelTextArea } from "@/components/form";
import { EditorPage, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import meetingStore from "./MeetingRecordStore";
import { type MeetingJoinUnit, withPeople } from "./meetingFields";
import type { Attendee } from "./SelMeetingJoinPerson";

/**
 * The people are needed only while the form is open and are not part of what is handed back.
 */
interface Form extends MeetingJoinUnit {
  /** Those of them who were chosen here. */
  people: readonly Attendee[];
}

/**
 * A missing name becomes "", so the list keeps its length.
 */
const namesOf = (people: readonly Attendee[]) => people.map(({ name }) => name ?? "");

/** One unit that took part in a meeting, and who came for it. */
export default function AddMeetingJoinPerson({
  navigation,
  params,
}: ScreenProps<"AddMeetingJoinPerson">) {
  // An item without an orgName counts as new, and its userNames are not taken over either. The
  // people start empty even for an existing item.
  const { projectId, currentItem, onOk } = params;
  const [{ people, ...unit }, change] = useForm<Form>(navigation, {
    ...(currentItem?.orgName ? currentItem : { orgName: "", userNames: "" }),
    people: [],
  });

  const chooseUnit = async () => {
    const project = await meetingStore
      .getProject(projectId)
      .catch((failure) => void dealSysError(failure));
    // A failed request was already reported and arrives here as undefined, so no list opens.
    if (!project) return;
    navigation.push("SingleSelect", {
      title: "类型",
      datasource: project.organizations,
      onPress: (item: { label?: string | null }) => change({ orgName: item.label ?? "" }),
    });
  };
  const choosePeople = () =>
    navigation.push("SelMeetingJoinPerson", {
      projectId,
      sel: people,
      // The old choice goes along with the new one, and both fields change together, so the next
      // choice is compared with the names last merged in.
      onOk: (chosen) =>
        change({
          people: chosen,
          userNames: withPeople(unit.userNames, namesOf(people), namesOf(chosen)),
        }),
    });
  const submit = () => {
    const isComplete = passes([
      [!unit.orgName, "参会单位有误"],
      [!unit.userNames.trim(), "跟踪事项有误"],
    ]);
    if (!isComplete) return;
    // Only the unit goes out; the people were split off above.
    onOk(unit);
    navigation.goBack();
  };

  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelSelect
        title="参会单位"
        required
        placeholder="请选择参会单位"
        value={unit.orgName}
        onPress={chooseUnit}
      />
      <PanelCaption title="人员明细" unBold add onPress={choosePeople} />
      <PanelTextArea
        placeholder="不详"
        value={unit.userNames}
        onChangeText={(userNames) => change({ userNames })}
      />
    </EditorPage>
  );
}
