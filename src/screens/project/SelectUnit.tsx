/*
 * Lists the standard types for one funType and hands the chosen one to the caller's cb before
 * going back. Nothing is stored here: the mark follows the id passed in the params.
 */
import { FlatList } from "react-native";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { ChoiceRow } from "@/screens/pickers/ChoiceRow";
import unitProjectForm from "./UnitProjectFormStore";

/** Chooses one of the standard types of unit projects. */
export default function SelectUnit({ navigation, params }: ScreenProps<"SelectUnit">) {
  // Build is taken when the caller names no funType. An absent unitEngineerTypeId leaves the types
  // that have an id unmarked.
  const { funType = "Build", unitEngineerTypeId, cb } = params;
  // data is undefined until the answer arrives, and undefined?.length is not 0, so the notice for
  // an empty list does not flash up during loading.
  const { data, frame } = useLoad(() => unitProjectForm.getStandardBreakdownEngineers(funType));
  return (
    <LocalLoading {...frame} empty={data?.length === 0}>
      <FlatList
        data={data}
        keyExtractor={(type) => type.id ?? ""}
        renderItem={({ item: { id, name } }) => (
          <ChoiceRow
            text={name}
            mark="round"
            chosen={id === unitEngineerTypeId}
            onPress={() => {
              // funType goes back along with the choice, so the caller learns of the default too.
              // A null id or name becomes an empty string.
              cb({ unitEngineerTypeId: id ?? "", unitEngineerTypeName: name ?? "", funType });
              navigation.goBack();
            }}
          />
        )}
      />
    </LocalLoading>
  );
}
