/*
 * Lets the user choose people, and teams where the caller asks for them, from companies, projects
 * and friends. The start screen creates one picking, and each place opened from it is the same
 * route pushed again with that picking inside its place. Whatever the source, a person is turned
 * into an account and goes into the picking's users, while teams have a choice of their own. With
 * a single choice a press hands over at once; otherwise a bar at the bottom shows what is chosen.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { CustomBreadCrumb, Search } from "@/components/chrome";
import { choosingThrough, SelectAllRow } from "@/components/contacts";
import contactBaseStore from "@/components/contacts/ContactBaseStore";
import type { Account } from "@/components/contacts/contactGql";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import SessionStore, { isOpenTo } from "@/messaging/core/SessionStore";
import { CompanyLevel, ROOT_CRUMB } from "./CompanyLevel";
import { ContactHome } from "./ContactHome";
import { foundMember } from "./found";
import type { ContactPlaceParams } from "./levelParams";
import { PeopleList } from "./PeopleList";
import { accountOf, ContactPicking } from "./Picking";
import { PickingBar } from "./PickingBar";
import type { ChosenTeam, ContactParams } from "./pickerParams";
import { searchEverybody } from "./searchEverybody";
import { TeamRows } from "./TeamRows";

/**
 * The place is absent on the start screen, hence NonNullable.
 */
type Place = NonNullable<ContactPlaceParams["place"]>;
/**
 * Narrows the union by its kind, so that each place component gets exactly the fields of its own
 * kind.
 */
type PlaceOf<K extends Place["kind"]> = Extract<Place, { kind: K }>;

/**
 * Takes accounts only: friends fit as they are, while project members have to go through accountOf
 * first.
 */
const pressUser = (picking: ContactPicking, user: Account) => picking.press(picking.users, user);

const SearchBar = ({
  search,
  picking,
}: {
  search: ReturnType<typeof searchEverybody>;
  picking: ContactPicking;
}) => {
  // The search screen gets the picking only when several may be chosen. With a single choice,
  // pressing a result is already enough to hand it over.
  const navigation = useNavigation();
  return (
    <Search
      placeholder="输入关键词搜索"
      onPress={() =>
        navigation.push("SearchContact", {
          search,
          picking: picking.isSingle ? undefined : picking,
        })
      }
    />
  );
};

interface LevelProps {
  picking: ContactPicking;
  /** Opens the same picker at another place. */
  push: (place: Place) => void;
}

function TopLevel({ picking, push }: LevelProps) {
  // The friends are made known to the choice before the data is returned, so before their rows are
  // drawn.
  const { data, frame } = useLoad(async () => {
    const user = await contactBaseStore.getUser();
    picking.users.know(user.friends);
    return user;
  });
  // Empty until the load has finished, and also when the user has no friends on record.
  const friends = data?.friends ?? [];
  // A company is opened at department "0" rather than without one, because CompanyLevel lists a
  // level's own people only when it has a deptId. Its trail starts afresh with one crumb, so the
  // crumbs never count the start screen.
  return (
    <>
      <SearchBar
        picking={picking}
        search={searchEverybody((user) => ({
          markOf: () => picking.users.markOf(user),
          onPress: () => pressUser(picking, user),
        }))}
      />
      <TimeLoadingForPage {...frame}>
        <ContactHome
          companies={data?.companies ?? []}
          projects={data?.projects ?? []}
          friends={friends}
          choice={picking.users}
          beforeFriends={!picking.isSingle && <AllFriends picking={picking} friends={friends} />}
          openCompany={(companyId) =>
            push({ picking, kind: "company", companyId, deptId: "0", crumbs: [ROOT_CRUMB] })
          }
          openProject={(projectId) => push({ picking, kind: "project", projectId })}
          openTeams={picking.withTeams ? () => push({ picking, kind: "teams" }) : undefined}
          pressFriend={(friend) => pressUser(picking, friend)}
        />
      </TimeLoadingForPage>
      {!picking.isSingle && <PickingBar picking={picking} />}
    </>
  );
}

/**
 * An observer of its own, because TopLevel isn't one: the reading of the choice happens here, and
 * this row redraws when the choice changes.
 */
const AllFriends = observer(
  ({ picking: { users }, friends }: { picking: ContactPicking; friends: readonly Account[] }) => (
    <SelectAllRow
      visible={users.hasAll(friends)}
      onchange={(isOn) => (isOn ? users.add(friends) : users.remove(friends))}
    />
  ),
);

/**
 * Passes the picking as ofCompany, which turns staff into accounts and has no choice of
 * departments, so pressing a department opens it. The next place is a copy of this one with
 * another deptId and a longer trail; the company and the picking stay the same.
 */
const CompanyPlace = ({
  place,
  params,
  push,
}: {
  place: PlaceOf<"company">;
  params: ContactParams;
  push: LevelProps["push"];
}) => (
  <CompanyLevel
    companyId={place.companyId}
    deptId={place.deptId}
    crumbs={place.crumbs}
    disabledNextIds={params.disabledNextIds}
    picking={place.picking.ofCompany}
    openDepartment={({ id, name }) =>
      push({ ...place, deptId: id ?? "", crumbs: [...place.crumbs, name ?? ""] })
    }
  />
);

/**
 * Shows a project's members as one flat list, without levels below. Choice and marks work on
 * accounts, so members pass through accountOf wherever they meet the picking.
 */
const ProjectPlace = observer(({ place }: { place: PlaceOf<"project"> }) => {
  const { picking, projectId } = place;
  const { data, frame } = useLoad(() => contactBaseStore.getProject({ projectId }));
  const search = async (name: string) => {
    const members = await contactBaseStore.searchProjectStaffs(name, projectId);
    const people = members.map((member) =>
      foundMember(member, {
        // Mark and press must use the same conversion, or a chosen member would show no mark.
        // Member 7 without an account, for example, is known to the choice as staff-7 in both.
        markOf: () => picking.users.markOf(accountOf(member)),
        onPress: () => pressUser(picking, accountOf(member)),
      }),
    );
    return [{ people }];
  };
  // Only a loaded project without members shows the empty text. While loading, the length is
  // undefined, not 0, and the list gets an empty array.
  return (
    <>
      <SearchBar picking={picking} search={search} />
      <TimeLoadingForPage {...frame}>
        {data?.members.length === 0 ? (
          <EmptyView text="暂无项目成员" />
        ) : (
          <PeopleList
            people={data?.members ?? []}
            choice={choosingThrough(picking.users, accountOf)}
            withAll={!picking.isSingle}
            header={<CustomBreadCrumb breadData={[{ name: data?.name ?? "" }]} />}
            onPress={(member) => pressUser(picking, accountOf(member))}
          />
        )}
      </TimeLoadingForPage>
      {!picking.isSingle && <PickingBar picking={picking} />}
    </>
  );
});

/** The teams that the user can open, as records that can be chosen by their ids. */
export const ownTeams = (): ChosenTeam[] =>
  SessionStore.teamList
    .filter(isOpenTo)
    .map(({ teamId, name, avatar }) => ({ id: teamId, teamId, name, avatar }));

/**
 * The teams come straight from the session's list at each draw, so there is no load and no loading
 * frame here.
 */
const TeamsPlace = observer(({ place: { picking } }: { place: PlaceOf<"teams"> }) => (
  <>
    <TeamRows
      teams={ownTeams()}
      choice={picking.teams}
      withAll={!picking.isSingle}
      pressTeam={(team) => picking.press(picking.teams, team)}
    />
    {!picking.isSingle && <PickingBar picking={picking} />}
  </>
));

interface PickerProps {
  params: ContactParams & ContactPlaceParams;
  isSingle: boolean;
  push: (params: ContactParams & ContactPlaceParams) => void;
}

/**
 * Shows the start screen when there is no place, and otherwise the one component that fits the
 * place's kind.
 */
function ContactPicker({ params, isSingle, push }: PickerProps) {
  const { place } = params;
  const handOver = useHandOver(useNavigation());
  // Kept in state so that redraws don't create another picking. A screen with a place uses the
  // picking it was handed, which is how a choice made in a company is still there among the
  // friends.
  const [picking] = useState(
    () => place?.picking ?? new ContactPicking(params, handOver, isSingle),
  );
  // Spreads the params, so the caller's confirm and disabledNextIds reach the next screen; only
  // the place is replaced.
  const open = (next: Place) => push({ ...params, place: next });
  return (
    <>
      {!place && <TopLevel picking={picking} push={open} />}
      {place?.kind === "company" && <CompanyPlace place={place} params={params} push={open} />}
      {place?.kind === "project" && <ProjectPlace place={place} />}
      {place?.kind === "teams" && <TeamsPlace place={place} />}
    </>
  );
}

/** Chooses one person, or one team, of all whom the user may reach. */
export const RadioContact = ({ navigation, params }: ScreenProps<"RadioContact">) => (
  <ContactPicker params={params} isSingle push={(next) => navigation.push("RadioContact", next)} />
);

/** Chooses several people and teams. */
export const MulContact = ({ navigation, params }: ScreenProps<"MulContact">) => (
  <ContactPicker
    params={params}
    isSingle={false}
    push={(next) => navigation.push("MulContact", next)}
  />
);
