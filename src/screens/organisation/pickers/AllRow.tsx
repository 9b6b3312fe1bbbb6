import { observer } from "mobx-react";
import { type Chooser, SelectAllRow } from "@/components/contacts";

/** A list that can be chosen at once. */
export interface Whole {
  isChosen(): boolean;
  choose(isOn: boolean): void;
}

export const wholeOf = <T,>(choice: Chooser<T>, list: readonly T[]): Whole => ({
  isChosen: () => choice.hasAll(list),
  choose: (isOn) => (isOn ? choice.add(list) : choice.remove(list)),
});

/** "全选" for one list, or for several together. */
export const AllRow = observer(({ wholes }: { wholes: readonly Whole[] }) => (
  <SelectAllRow
    visible={wholes.every((whole) => whole.isChosen())}
    onchange={(isOn) => {
      for (const whole of wholes) whole.choose(isOn);
    }}
  />
));
