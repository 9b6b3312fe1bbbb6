/*
 * Loads the people of one project and lists them, either to choose from or just to look at. The
 * choosing screens end in one shared Picker, which takes a ProjectPicking and a read function,
 * loads, passes the answer to the choice and draws the rows. That picking is the shared state: the
 * rows, the bar and, for members, the search screen work on the same object, so somebody pressed
 * in the search is pressed in the list as well. The viewing screen has no picking, and a press
 * there opens the person's details.
 */
import { observer } from "mobx-react";
import { type ReactNode, useState } from "react";
import { CustomBreadCrumb, Search, useTitle } from "@/components/chrome";
import type { Choosable } from "@/components/contacts";
import contactBaseStore from "@/components/contacts/ContactBaseStore";
import type { Member, ProjectStaff } from "@/components/contacts/contactGql";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { wholeOf } from "./AllRow";
import { foundMember } from "./found";
import { PeopleList } from "./PeopleList";
import { ProjectPicking } from "./Picking";
import { PickingBar } from "./PickingBar";
import type { ProjectContactParams, ProjectStaffsParams } from "./pickerParams";

/**
 * The least a row needs here, whatever record it comes from: Member and ProjectStaff are both used
 * as T.
 */
type Person = Choosable & Pick<Member, "isActive"> & { user: { avatar: string | null } | null };

interface PickerProps<T extends Person> {
  picking: ProjectPicking<T>;
  /**
   * The name becomes the breadcrumb above the list, and people are both the rows and what the
   * choice is given.
   */
  read: () => Promise<{ name: string; people: T[] }>;
  /**
   * Called with the loaded people, so that what it draws, such as the search, can limit itself to
   * them.
   */
  header?: (people: readonly T[]) => ReactNode;
}

function Picker<T extends Person>({ picking, read, header }: PickerProps<T>) {
  const { data, frame } = useLoad(async () => {
    const answer = await read();
    // Runs before the answer is handed back, so the choice already knows the loaded people when
    // the rows are drawn from them.
    picking.people.keepTo(answer.people);
    return answer;
  });
  // Stays empty until there is an answer, so the header must cope with an empty list.
  const people = data?.people ?? [];
  return (
    <TimeLoadingForPage {...frame}>
      {header?.(people)}
      {people.length === 0 ? (
        <EmptyView text="暂无项目成员" />
      ) : (
        <PeopleList
          people={people}
          choice={picking.people}
          withAll={!picking.isSingle}
          header={<CustomBreadCrumb breadData={[{ name: data?.name ?? "" }]} />}
          onPress={(person) => picking.press(picking.people, person)}
        />
      )}
      {!picking.isSingle && <PickingBar picking={picking} />}
    </TimeLoadingForPage>
  );
}

/**
 * Observing redraws the list when the choice changes; the cast keeps the type parameter, so T
 * still follows from the picking that is passed.
 */
const ProjectPicker = observer(Picker) as typeof Picker;

function MemberPicker({ params, isSingle }: { params: ProjectContactParams; isSingle: boolean }) {
  const navigation = useNavigation();
  const { projectId, appCode } = params;
  const handOver = useHandOver(navigation);
  // The initialiser runs once per mounted screen. A picking built on each render would forget what
  // was pressed, and for the same reason later changes to params don't reach it.
  const [picking] = useState(
    () =>
      new ProjectPicking<Member>({
        chosen: params.memberValue,
        locked: params.constMemberIds,
        isSingle,
        handOver,
        confirm: params.confirm,
      }),
  );
  /** Only those whom the picker itself offers: the search doesn't know of the application. */
  const search = (offered: readonly Member[]) => async (name: string) => {
    // Searches the whole project by name; appCode is not part of the question, so it is applied to
    // the answer below.
    const found = await contactBaseStore.searchProjectStaffs(name, projectId);
    const ids = new Set(offered.map(({ id }) => id));
    // If the picker offers A and B and the search finds B and C, an appCode leaves only B; without
    // one, both B and C stay.
    const members = found.filter(({ id }) => !appCode || ids.has(id));
    const people = members.map((member) =>
      foundMember(member, {
        // A function, not a value: the search row calls it while rendering and so follows later
        // changes of the choice. A mark computed here would stay as it was when the search ran.
        markOf: () => picking.people.markOf(member),
        onPress: () => picking.press(picking.people, member),
      }),
    );
    // One section without a title. The row for choosing all covers just the members found, and a
    // picker of one gets none.
    return [{ people, all: isSingle ? undefined : wholeOf(picking.people, members) }];
  };
  return (
    <ProjectPicker
      picking={picking}
      read={async () => {
        // Here appCode does go into the query, so the list itself is narrowed before it reaches
        // the picker.
        const { name, members } = await contactBaseStore.getProject({ projectId, appCode });
        return { name, people: members };
      }}
      header={(offered) => (
        <Search
          placeholder="输入关键词搜索"
          onPress={() =>
            navigation.push("SearchContact", {
              search: search(offered),
              picking: isSingle ? undefined : picking,
            })
          }
        />
      )}
    />
  );
}

function StaffPicker({ params, isSingle }: { params: ProjectStaffsParams; isSingle: boolean }) {
  const { projectId, companyId } = params;
  const handOver = useHandOver(useNavigation());
  const [picking] = useState(
    () =>
      new ProjectPicking<ProjectStaff>({
        chosen: params.staffValue,
        locked: params.constStaffIds,
        isSingle,
        handOver,
        confirm: params.confirm,
      }),
  );
  // No header is passed, so this picker has no search; the rest of the page is the same as for
  // members.
  return (
    <ProjectPicker
      picking={picking}
      read={async () => {
        const { name, staffs } = await contactBaseStore.getProjectStaffs({ projectId, companyId });
        return { name, people: staffs };
      }}
    />
  );
}

/** Chooses one member of a project. */
export const RadioProjectContact = ({ params }: ScreenProps<"RadioProjectContact">) => (
  <MemberPicker params={params} isSingle />
);

/** Chooses several members of a project. */
export const MulProjectContact = ({ params }: ScreenProps<"MulProjectContact">) => (
  <MemberPicker params={params} isSingle={false} />
);

/** Chooses one of the company's people who work on a project. */
export const RadioProjectStaffs = ({ params }: ScreenProps<"RadioProjectStaffs">) => (
  <StaffPicker params={params} isSingle />
);

/** Chooses several of the company's people who work on a project. */
export const MulProjectStaffs = ({ params }: ScreenProps<"MulProjectStaffs">) => (
  <StaffPicker params={params} isSingle={false} />
);

/** The members of a project, to look at. */
export function ProjectContact({ navigation, params }: ScreenProps<"ProjectContact">) {
  const { projectId, appCode } = params;
  const { data, frame } = useLoad(() => contactBaseStore.getProject({ projectId, appCode }));
  const name = data?.name;
  // The name is undefined until the project has loaded, so the title is set again once it arrives.
  useTitle(name);

  // Shared by the list and the search results, so a person opens the same way from both.
  const open = (user: Member) =>
    navigation.navigate("ContactDetail", { user, pageType: "project" });
  const search = async (text: string) => {
    const found = await contactBaseStore.searchProjectStaffs(text, projectId);
    return [
      { people: found.map((member) => foundMember(member, { onPress: () => open(member) })) },
    ];
  };
  return (
    <TimeLoadingForPage {...frame}>
      {data?.members.length === 0 ? (
        <EmptyView text="暂无项目成员" />
      ) : (
        <>
          <Search
            placeholder="输入关键词搜索"
            onPress={() => navigation.push("SearchContact", { search })}
          />
          <PeopleList
            people={data?.members ?? []}
            header={<CustomBreadCrumb breadData={[{ name: name ?? "" }]} />}
            onPress={open}
          />
        </>
      )}
    </TimeLoadingForPage>
  );
}
