import { useEffect, useRef, useState } from "react";
import { useNavigation } from "@/core/navigation/context";
import { deepClone } from "@/core/utils/deepClone";
import { FoundProblems } from "./FoundProblems";
import {
  type ProblemForm,
  type ProblemRecord,
  type ProblemRules,
  toProblemForm,
  toProblemRecord,
} from "./problemForms";

interface Props extends ProblemRules {
  title: string;
  /** Another list than the last one takes its place; the one handed to `update` is no other. */
  list?: readonly ProblemRecord[] | null;
  /** What the record is saved with, and what shows it; called after every change. */
  update: (forms: ProblemForm[], records: ProblemRecord[]) => void;
  /** The kind of record that the problems belong to. */
  sourceType?: string;
  /** With `initField`, fills in new problems. */
  customField?: boolean;
  initField?: () => object;
}

interface Lists {
  forms: ProblemForm[];
  records: ProblemRecord[];
}

const none: ProblemRecord[] = [];
const listsOf = (records: readonly ProblemRecord[]): Lists => ({
  records: records as ProblemRecord[],
  forms: records.map(toProblemForm),
});

/** The problems found with a record. Each is edited in the problem form, which hands it back. */
export function PanelProblems({ title, list, update, sourceType = "", ...props }: Props) {
  const { requireBuildOrg = true, requireImage = false, customField, initField } = props;
  const navigation = useNavigation();
  const given = list ?? none;
  const [lists, setLists] = useState(() => listsOf(given));
  const taken = useRef(given);
  const tell = useRef(update);
  tell.current = update;

  if (given !== taken.current) {
    taken.current = given;
    if (given !== lists.records) setLists(listsOf(given));
  }
  useEffect(() => tell.current(lists.forms, lists.records), [lists]);

  const rules = { requireBuildOrg, requireImage };
  const accept = (handed: ProblemForm, index?: number) =>
    setLists(({ forms, records }) => {
      const form = { ...deepClone(handed), sourceType };
      const record = toProblemRecord(handed, rules);
      return index === undefined
        ? { forms: [...forms, form], records: [...records, record] }
        : { forms: forms.with(index, form), records: records.with(index, record) };
    });
  const remove = (index: number) =>
    setLists(({ forms, records }) => ({
      forms: forms.filter((_, at) => at !== index),
      records: records.filter((_, at) => at !== index),
    }));

  const shared = { ...rules, cb: accept, sourceType };
  const add = () =>
    navigation.navigate("IssueCreateAndEdit", { ...shared, ...(customField && initField?.()) });
  const edit = (index: number) => {
    const record = lists.records[index];
    const danger = record?.dangerousEngineer;
    navigation.navigate("IssueCreateAndEdit", {
      ...shared,
      title: "编辑问题",
      form: lists.forms[index],
      problemIndex: index,
      buildOrgName: record?.buildOrg?.companyName,
      unitEngineerName: record?.unitEngineer?.name,
      engineerName: danger?.name,
      discoverPersonName: record?.discoverPerson?.name,
      hiddenDanger: danger?.id ? danger : { name: record?.hiddenTypeName },
    });
  };
  const cards = lists.forms.map((form, index) => ({
    ...form,
    isComplete: lists.records[index]?.isComplete,
  }));
  return (
    <FoundProblems
      title={title}
      problems={cards}
      onAdd={add}
      onEdit={(_, index) => edit(index)}
      onDelete={remove}
    />
  );
}
