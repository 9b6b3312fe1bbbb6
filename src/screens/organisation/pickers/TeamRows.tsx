/*
 * Lists chat groups as rows, for choosing or only for opening. With a choice, rows carry marks and
 * the list redraws when its items change; what a press does is left to the caller.
 */
import { observer } from "mobx-react";
import { FlatList, StyleSheet } from "react-native";
import { type Choice, PlaceRow, SelectAllRow } from "@/components/contacts";
import { EmptyView } from "@/components/loading";
import type { ChosenTeam } from "./pickerParams";

interface Props {
  teams: readonly ChosenTeam[];
  /**
   * Left out where teams are only looked at: the rows then have no mark.
   */
  choice?: Choice<ChosenTeam>;
  /**
   * Takes effect only together with a choice and at least one team.
   */
  withAll?: boolean;
  pressTeam: (team: ChosenTeam) => void;
}

/** The user's chat groups. */
export const TeamRows = observer(({ teams, choice, withAll, pressTeam }: Props) => (
  <FlatList
    data={teams}
    extraData={choice?.items}
    keyExtractor={({ teamId }) => teamId}
    ListHeaderComponent={
      withAll && choice && teams.length > 0 ? (
        <SelectAllRow
          visible={choice.hasAll(teams)}
          onchange={(isOn) => (isOn ? choice.add(teams) : choice.remove(teams))}
        />
      ) : null
    }
    ListEmptyComponent={<EmptyView text="暂无群聊" />}
    contentContainerStyle={teams.length === 0 && styles.whole}
    renderItem={({ item }) => (
      <PlaceRow
        picture={item.avatar ? { uri: item.avatar } : require("@/assets/images/team_avatar.png")}
        name={item.name}
        mark={choice?.markOf(item)}
        onPress={() => pressTeam(item)}
      />
    )}
  />
));

/**
 * Lets the content fill the list's height, which only the empty view needs.
 */
const styles = StyleSheet.create({ whole: { flexGrow: 1 } });
