/*
 * Draws one row for a checker's record, turning the status into a label and a color through the
 * same list. The first checker gives the name, and tapping is left to the caller.
 */
import { CompanyInspectRecordStatus } from "@/components/maps";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { StateRow } from "../../shared/StateRow";

interface Props {
  /**
   * Names just the two fields the row reads, so records from differently shaped queries fit.
   */
  record: {
    checkers: readonly ({ name: string | null } | null)[] | null;
    status: string | null;
  };
  onPress: () => void;
}

/** A checker of a task, with where their record stands. */
export const CheckerRow = ({ record: { checkers, status }, onPress }: Props) => (
  <StateRow
    name={checkers?.[0]?.name}
    state={getListLabel(status, CompanyInspectRecordStatus)}
    color={getListColor(status, CompanyInspectRecordStatus)}
    onPress={onPress}
  />
);
