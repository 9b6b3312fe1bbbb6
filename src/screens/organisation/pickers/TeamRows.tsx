import { observer } from "mobx-react";
import { FlatList } from "react-native";
import { type Choice, PlaceRow, SelectAllRow } from "@/components/contacts";
import type { ChosenTeam } from "./pickerParams";

interface Props {
  teams: readonly ChosenTeam[];
  choice?: Choice<ChosenTeam>;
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
