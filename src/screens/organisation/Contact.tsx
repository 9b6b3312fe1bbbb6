/*
 * Shows the user's companies, projects, teams and friends, with a search over people on top. One
 * load of the user fills the lists, and each entry pushes the screen for its kind. People found by
 * search and friends pressed in the list both go through open, so they reach ContactDetail with
 * the same shape of params.
 */
import { useCallback } from "react";
import { Search } from "@/components/chrome";
import contactBaseStore from "@/components/contacts/ContactBaseStore";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { ContactHome } from "./pickers/ContactHome";
import { type Found, searchEverybody } from "./pickers/searchEverybody";

/** The user's address book: companies, projects, teams and friends. */
export default function Contact({ navigation }: ScreenProps<"Contact">) {
  const { data, frame } = useFreshLoad(() => contactBaseStore.getUser());
  const open = useCallback(
    (found: Found) => navigation.navigate("ContactDetail", found),
    [navigation],
  );
  return (
    <>
      <Search
        placeholder="输入关键词搜索"
        onPress={() =>
          navigation.push("SearchContact", {
            search: searchEverybody((_, found) => ({ onPress: () => open(found) })),
          })
        }
      />
      <TimeLoadingForPage {...frame}>
        <ContactHome
          companies={data?.companies ?? []}
          projects={data?.projects ?? []}
          friends={data?.friends ?? []}
          openCompany={(companyId) => navigation.push("CompanyContact", { companyId, deptId: "0" })}
          openProject={(projectId) => navigation.push("ProjectContact", { projectId })}
          openTeams={() => navigation.push("TeamContact")}
          pressFriend={(user) => open({ pageType: "friend", user })}
        />
      </TimeLoadingForPage>
    </>
  );
}
