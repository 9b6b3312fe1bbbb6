import { useEffect } from "react";
import { useNavigation } from "@/core/navigation/context";
import { emit } from "@/core/utils/events";
import type { RecordForm } from "./RecordForm";
import { useKeptPage } from "./useKeptPage";
import { useLeaveCheck } from "./useLeaveCheck";

interface Options {
  /** It was stored before, and is shown once it has been read. */
  isStored?: boolean;
  /** It belongs to the record that it is handed back to. */
  isPart?: boolean;
  open?: () => void;
}

/**
 * What the page of any record does for it: opens it, keeps on the device what is changed, and asks
 * before that is lost.
 */
export function useRecord(
  // The page never looks into the form itself.
  record: Omit<RecordForm<{ id?: string }>, "set">,
  { isStored = false, isPart = false, open = record.open }: Options = {},
) {
  const navigation = useNavigation();
  const { form, unsent, isChanged } = record;
  const page = useKeptPage(navigation, {
    form,
    unsent,
    isOfCompany: record.isOfCompany,
    id: isPart ? undefined : form.id,
    hasArrived: (last) => record.hasArrived(last),
    begin: (last) => {
      if (last) record.resume(last);
      if (!isStored) open();
    },
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a record is opened once
  useEffect(() => {
    record.keeper = page;
    if (isStored) open();
  }, [record, page]);
  useLeaveCheck(navigation, isChanged, () => {
    if (record.isUnsure) emit("refreshList");
  });
}
