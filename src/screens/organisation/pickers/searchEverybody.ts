/*
 * Builds a search function for the search screen that looks in three places at once and answers
 * with one titled section for each. The caller supplies rowOf, which decides the mark and the
 * press for every row; it gets the account, the same shape for all three, and the full record with
 * its kind. Empty sections are returned as they are, since the search screen drops them.
 */
import contactBaseStore from "@/components/contacts/ContactBaseStore";
import type { Account, Friend, Member, Staff } from "@/components/contacts/contactGql";
import { foundMember, foundStaff } from "./found";
import type { SearchContactParams } from "./levelParams";
import { accountOf } from "./Picking";
import type { FoundPerson } from "./pickerParams";

/** How somebody was found, with the record that says more. */
export type Found =
  | { pageType: "company"; user: Staff }
  | { pageType: "project"; user: Member }
  | { pageType: "friend"; user: Friend };

/**
 * The part of a row that rowOf decides.
 */
type Rest = Pick<FoundPerson, "markOf" | "onPress">;

/** Searches staff, project members and friends alike. */
export const searchEverybody =
  (rowOf: (account: Account, found: Found) => Rest): SearchContactParams["search"] =>
  async (name) => {
    // One call brings all three lists, so if it fails there is no partial answer: the rejection
    // passes on to the search screen.
    const { staffs, members, friends } = await contactBaseStore.searchContacts(name);
    return [
      {
        title: "企业成员",
        people: staffs.map((user) =>
          foundStaff(user, rowOf(accountOf(user), { pageType: "company", user })),
        ),
      },
      {
        title: "项目成员",
        people: members.map((user) => ({
          ...foundMember(user, rowOf(accountOf(user), { pageType: "project", user })),
          note: user.project?.name,
        })),
      },
      {
        title: "我的好友",
        people: friends.map((user) => ({
          key: user.id ?? "",
          name: user.name,
          avatar: user.avatar,
          isActive: user.isActive,
          ...rowOf(user, { pageType: "friend", user }),
        })),
      },
    ];
  };
