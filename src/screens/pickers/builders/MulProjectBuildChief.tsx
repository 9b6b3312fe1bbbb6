/*
 * Lists a project's building managers and lets several be ticked before they are handed to
 * `confirm` together. `usePeople` loads and narrows the list, while a `Choice` holds the ticks
 * apart from it, so narrowing by name doesn't lose them. The bar below counts the ticks and opens
 * a screen that works on the same `Choice`.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { useHeaderAction } from "@/components/chrome";
import { Choice, SelectionConfirmBar } from "@/components/contacts";
import contactBaseStore, { type BuildChief } from "@/components/contacts/ContactBaseStore";
import { postOf } from "@/components/record/crew";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { ChoiceRow } from "../ChoiceRow";
import { PeopleSearch, usePeople } from "./PeopleSearch";

/**
 * Non-breaking spaces hold the name and the post together with a visible gap between them.
 */
const GAP = "\u00a0".repeat(4);

const textOf = (person: BuildChief) => `${person.name}${GAP}${postOf(person)}`;

/** Chooses several of the people who run the site for the builders. */
function MulProjectBuildChief({ navigation, params }: ScreenProps<"MulProjectBuildChief">) {
  const { projectId = appStore.projectId, confirm } = params;
  const [choice] = useState(() => new Choice<BuildChief>({ title: "管理人员" }));
  // The empty name asks for the list unfiltered; `usePeople` does the narrowing on the device.
  const found = usePeople(async () => {
    const answer = await contactBaseStore.getProjectBuildChiefList({ projectId, name: "" });
    return itemsOf(answer.getProjectBuildChiefList);
  });

  useHeaderAction(navigation, "添加人员", () =>
    navigation.push("CreateBuildManagerPerson", { projectId, isShort: true, cb: found.showAll }),
  );
  // Hands over a copy rather than the `Choice` itself, before the screen closes.
  const finish = () => {
    confirm?.(choice.copy());
    navigation.goBack();
  };
  return (
    <>
      <PeopleSearch
        found={found}
        extraData={choice.items}
        renderItem={({ item }) => (
          <ChoiceRow
            text={textOf(item)}
            mark="round"
            chosen={choice.has(item)}
            onPress={() => choice.toggle(item)}
          />
        )}
      />
      <SelectionConfirmBar
        text={`已选择: ${choice.items.length}人`}
        pressText={() => navigation.push("ContactSelected", { choices: [choice], confirm: finish })}
        confirm={finish}
      />
    </>
  );
}

export default observer(MulProjectBuildChief);
