import { PanelSelect } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { generateName } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import type { Person } from "./people";

interface RowProps {
  title: string;
  required?: boolean;
  projectId: string;
}

const named = ({ id, name }: { id: string | null; name: string | null }): Person => ({
  id: id ?? "",
  name: name ?? "",
});

interface MemberProps extends RowProps {
  person: Person;
  /** Said when nobody was chosen. */
  neededText?: string;
  change: (person: Person) => void;
}

/** The member of a project who did something. */
export function MemberRow({ projectId, person, change, ...props }: MemberProps) {
  const { neededText = "必须选择一位成员", ...row } = props;
  const navigation = useNavigation();
  const choose = () =>
    navigation.push("RadioProjectContact", {
      projectId,
      memberValue: person.id ? [person] : [],
      confirm: ([chosen]) => {
        if (chosen) return change(named(chosen));
        showToast(neededText);
        return false;
      },
    });
  return <PanelSelect {...row} value={person.name} onPress={choose} />;
}

interface MembersProps extends RowProps {
  people: readonly Person[];
  /** How many names stand in the row. */
  shown?: number;
  /** Those who can't be taken out. */
  constMemberIds?: readonly string[];
  change: (people: Person[]) => void;
}

/** The members of a project who did something together; one of them stays. */
export function MembersRow({ projectId, people, shown = 2, change, ...props }: MembersProps) {
  const { constMemberIds, ...row } = props;
  const navigation = useNavigation();
  const choose = () =>
    navigation.push("MulProjectContact", {
      projectId,
      constMemberIds,
      memberValue: people.filter(({ id }) => id !== ""),
      confirm: (members) => {
        if (members.length > 0) change(members.map(named));
        else showToast("必须选择一位成员");
      },
    });
  const names = people.map(({ name }) => name);
  return <PanelSelect {...row} value={generateName(names, shown)} onPress={choose} />;
}
