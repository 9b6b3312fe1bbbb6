/*
 * Opens the project's contact pickers and hands the answers back as people whose id and name are
 * strings. Members of a sheet pass through toPeople and picked members through toPerson, so a null
 * becomes an empty string both ways. A person with an empty id is left out of the preselection.
 */
import { useNavigation } from "@/core/navigation/context";
import { showToast } from "@/platform/toast";

export interface Person {
  id: string;
  name: string;
}

interface Member {
  memberId: string | null;
  name: string | null;
}

export const toPeople = (members: readonly Member[]): Person[] =>
  members.map(({ memberId, name }) => ({ id: memberId ?? "", name: name ?? "" }));

const toPerson = ({ id, name }: { id: string | null; name: string | null }): Person => ({
  id: id ?? "",
  name: name ?? "",
});

/** Lets the members of a sheet's project be chosen; at least one has to be. */
export function usePeople(projectId: string) {
  const navigation = useNavigation();
  return {
    chooseWitness: (witness: Person, choose: (witness: Person) => void) =>
      navigation.push("RadioProjectContact", {
        projectId,
        memberValue: witness.id ? [witness] : [],
        // When nobody was picked, choose isn't called, so the caller's witness stays as it was,
        // and the picker gets false back.
        confirm: ([chosen]) => {
          if (chosen) return choose(toPerson(chosen));
          showToast("必须选择一位见证人成员");
          return false;
        },
      }),
    choosePeople: (people: readonly Person[], choose: (people: Person[]) => void) =>
      navigation.push("MulProjectContact", {
        projectId,
        memberValue: people.filter(({ id }) => id !== ""),
        confirm: (members) => {
          if (members.length === 0) showToast("必须选择一位成员");
          else choose(members.map(toPerson));
        },
      }),
  };
}
