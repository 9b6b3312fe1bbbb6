/*
 * Two rows that show a task's executor and participants and open a contact screen to choose them,
 * with the present choice passed along. Nothing is kept here: the new choice goes to `onChange`,
 * and the parent has to hand it back as props.
 */
import { PanelSelect } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { generateName } from "@/core/utils/lists";

export interface TaskMember {
  id: string;
  name: string;
}

interface Props {
  projectId: string;
  executor?: TaskMember;
  participants: readonly TaskMember[];
  participantTitle: string;
  /**
   * Holds only the part that was changed, so the parent must merge it into what it has.
   */
  onChange: (members: { executor?: TaskMember; participants?: TaskMember[] }) => void;
}

export const toMember = ({ id, name }: { id: string | null; name: string | null }): TaskMember => ({
  id: id ?? "",
  name: name ?? "",
});

/** Who carries a task out, and who else takes part. */
export function TaskMembers({ projectId, executor, participants, ...props }: Props) {
  const { participantTitle, onChange } = props;
  const navigation = useNavigation();
  const chooseExecutor = () =>
    navigation.push("RadioProjectContact", {
      projectId,
      memberValue: executor ? [executor] : [],
      // Confirming without a member leaves the executor as it was; the participants below follow
      // the same rule for an empty list.
      confirm: ([member]) => {
        if (member) onChange({ executor: toMember(member) });
      },
    });
  const chooseParticipants = () =>
    navigation.push("MulProjectContact", {
      projectId,
      memberValue: participants,
      confirm: (members) => {
        if (members.length > 0) onChange({ participants: members.map(toMember) });
      },
    });
  const names = participants.map(({ name }) => name);
  return (
    <>
      <PanelSelect title="执行人" value={executor?.name} onPress={chooseExecutor} />
      <PanelSelect
        title={participantTitle}
        value={generateName(names, 2)}
        onPress={chooseParticipants}
      />
    </>
  );
}
