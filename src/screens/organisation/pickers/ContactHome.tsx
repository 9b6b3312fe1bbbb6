/*
 * Lays out the start of the contacts as one scrolling list, in which the friends are the items and
 * everything above them is the header. It loads nothing and keeps no state: the records come in as
 * props, and each press goes back to the caller. The optional props decide whether teams, marks
 * and a row above the friends appear.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { type Choice, PersonRow, PlaceRow, SectionTitle } from "@/components/contacts";
import type {
  Account,
  ContactCompany,
  ContactProject,
  Friend,
} from "@/components/contacts/contactGql";
import { EmptyView } from "@/components/loading";
import { ProjectStatusMap } from "@/components/maps";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  companies: readonly ContactCompany[];
  projects: readonly ContactProject[];
  friends: readonly Friend[];
  /**
   * Gets an empty string for a company without an id, as openProject does for a project.
   */
  openCompany: (companyId: string) => void;
  openProject: (projectId: string) => void;
  /** Without it no teams are offered. */
  openTeams?: () => void;
  pressFriend: (friend: Friend) => void;
  /** Marks the friends. */
  choice?: Choice<Account>;
  /** Stands above the friends. */
  beforeFriends?: ReactNode;
}

/** Everybody whom the user may reach: companies, projects, teams, then friends. */
export const ContactHome = observer((props: Props) => {
  // The choice is read while drawing, so the observer can follow it and renew the marks.
  const { companies, projects, friends, choice } = props;
  // Being the list's header, this part scrolls along with the friends and stays visible when there
  // are none. The row from beforeFriends is left out then, as there would be nothing for it to act
  // on.
  const top = (
    <>
      {companies.map(({ id, name, logoUrl }) => (
        <PlaceRow
          key={id}
          picture={logoUrl ? { uri: logoUrl } : require("@/assets/images/company.png")}
          name={name}
          onPress={() => props.openCompany(id ?? "")}
        />
      ))}
      {projects.length > 0 && <View style={styles.divider} />}
      {projects.map(({ id, name, status }) => (
        <PlaceRow
          key={id}
          picture={require("@/assets/images/project.png")}
          name={name}
          tag={ProjectStatusMap.find(({ value }) => value === status)}
          onPress={() => props.openProject(id ?? "")}
        />
      ))}
      {props.openTeams && (
        <>
          <View style={styles.divider} />
          <PlaceRow
            picture={require("@/assets/images/team_avatar.png")}
            name="我的群组"
            onPress={props.openTeams}
          />
        </>
      )}
      <SectionTitle text="我的好友" />
      {friends.length > 0 && props.beforeFriends}
    </>
  );
  // FlatList redraws its rows only when its props change, so extraData passes the chosen items on;
  // without it a mark could stay behind after a press. The empty view concerns friends alone,
  // whatever companies or projects are listed above it.
  return (
    <FlatList
      data={friends}
      extraData={choice?.items}
      keyExtractor={({ id }) => id ?? ""}
      ListHeaderComponent={top}
      ListEmptyComponent={
        <View style={styles.empty}>
          <EmptyView />
        </View>
      }
      renderItem={({ item }) => (
        <PersonRow
          name={item.name}
          avatar={item.avatar}
          isActive={item.isActive}
          mark={choice?.markOf(item)}
          onPress={() => props.pressFriend(item)}
        />
      )}
    />
  );
});

const styles = StyleSheet.create({
  divider: { height: getPixel(10) },
  empty: { height: getPixel(260) },
});
