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

/** Lets the members of a sheet's project be chosen; at least one has to be. */
export function usePeople(projectId: string) {
  const navigation = useNavigation();
  const open = (
    route: "RadioProjectContact" | "MulProjectContact",
    people: readonly Person[],
    needed: string,
    choose: (people: Person[]) => void,
  ) =>
    navigation.push(route, {
      projectId,
      memberValue: people.filter(({ id }) => id !== ""),
      endGoBack: true,
      confirm: (members) => {
        if (members.length === 0) showToast(needed);
        else choose(members.map(({ id, name }) => ({ id: id ?? "", name: name ?? "" })));
      },
    });
  return {
    chooseWitness: (witness: Person, choose: (witness: Person) => void) =>
      open("RadioProjectContact", [witness], "必须选择一位见证人成员", ([chosen]) => {
        if (chosen) choose(chosen);
      }),
    choosePeople: (people: readonly Person[], choose: (people: Person[]) => void) =>
      open("MulProjectContact", people, "必须选择一位成员", choose),
  };
}
