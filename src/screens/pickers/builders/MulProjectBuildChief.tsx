import { observer } from "mobx-react";
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Search, useHeaderAction } from "@/components/chrome";
import { Choice, SelectionConfirmBar } from "@/components/contacts";
import contactBaseStore, { type BuildChief } from "@/components/contacts/ContactBaseStore";
import { LocalLoading } from "@/components/loading";
import { postOf } from "@/components/record/crew";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { ChoiceRow } from "../ChoiceRow";
import { usePeople } from "./usePeople";

const GAP = "\u00a0".repeat(4);

const textOf = (person: BuildChief) => `${person.name}${GAP}${postOf(person)}`;

/** Chooses several of the people who run the site for the builders. */
function MulProjectBuildChief({ navigation, params }: ScreenProps<"MulProjectBuildChief">) {
  const { projectId = appStore.projectId, confirm } = params;
  const [choice] = useState(() => new Choice<BuildChief>({ title: "管理人员" }));
  const { people, name, setName, showAll, reload, ...state } = usePeople(async () => {
    const answer = await contactBaseStore.getProjectBuildChiefList({ projectId, name: "" });
    return itemsOf(answer.getProjectBuildChiefList);
  });

  useHeaderAction(navigation, "添加人员", () =>
    navigation.push("CreateBuildManagerPerson", { projectId, isShort: true, cb: showAll }),
  );
  const finish = () => {
    confirm?.(choice.copy());
    navigation.goBack();
  };
  return (
    <>
      <Search
        placeholder="请输入姓名"
        value={name}
        onChangeText={setName}
        onClear={() => setName("")}
      />
      <View style={styles.list}>
        <LocalLoading {...state} reload={reload}>
          <FlatList
            data={people}
            extraData={choice.items}
            keyboardShouldPersistTaps="handled"
            keyExtractor={(person) => person.id ?? ""}
            renderItem={({ item }) => (
              <ChoiceRow
                text={textOf(item)}
                mark="round"
                chosen={choice.has(item)}
                onPress={() => choice.toggle(item)}
              />
            )}
          />
        </LocalLoading>
      </View>
      <SelectionConfirmBar
        text={`已选择: ${choice.items.length}人`}
        pressText={() => navigation.push("ContactSelected", { choices: [choice], confirm: finish })}
        confirm={finish}
      />
    </>
  );
}

export default observer(MulProjectBuildChief);

const styles = StyleSheet.create({
  list: { flex: 1 },
});
