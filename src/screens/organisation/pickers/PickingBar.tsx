import { observer } from "mobx-react";
import { SelectionConfirmBar } from "@/components/contacts";
import { useNavigation } from "@/core/navigation/context";
import type { SearchContactParams } from "./levelParams";

type Props = { picking: NonNullable<SearchContactParams["picking"]> };

/** How much is chosen, the way to the list of it, and "确定". */
export const PickingBar = observer(({ picking }: Props) => {
  const navigation = useNavigation();
  const { choices, confirm } = picking;
  return (
    <SelectionConfirmBar
      text={picking.summary()}
      pressText={() => navigation.push("ContactSelected", { choices, confirm })}
      confirm={confirm}
    />
  );
});
