/*
 * Lists people of any record type that has a name, an activity flag and an optional user with an
 * avatar. The caller supplies the choice and handles the presses, so nothing is chosen here except
 * through the row for all.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { FlatList } from "react-native";
import { type Choosable, type Chooser, PersonRow, SelectAllRow } from "@/components/contacts";

interface Person extends Choosable {
  isActive: boolean | null;
  user: { avatar: string | null } | null;
}

interface Props<T extends Person> {
  people: readonly T[];
  /** Marks the rows; without it the list is for reading. */
  choice?: Chooser<T>;
  /** Offers all of them at once. */
  withAll?: boolean;
  header?: ReactNode;
  onPress: (person: T) => void;
}

/**
 * Stays generic so that onPress and choice get the caller's own record type, which the cast on the
 * export preserves. The header shows even above an empty list, but the row for all needs withAll,
 * a choice and at least one person.
 */
function Rows<T extends Person>({ people, choice, withAll, header, onPress }: Props<T>) {
  return (
    <FlatList
      data={people}
      extraData={choice?.items}
      keyExtractor={({ id }) => id ?? ""}
      ListHeaderComponent={
        <>
          {header}
          {withAll && choice && people.length > 0 && (
            <SelectAllRow
              visible={choice.hasAll(people)}
              onchange={(isOn) => (isOn ? choice.add(people) : choice.remove(people))}
            />
          )}
        </>
      }
      renderItem={({ item }) => (
        <PersonRow
          name={item.name}
          avatar={item.user?.avatar}
          isActive={item.isActive}
          mark={choice?.markOf(item)}
          onPress={() => onPress(item)}
        />
      )}
    />
  );
}

/** People one below the other. */
export const PeopleList = observer(Rows) as typeof Rows;
