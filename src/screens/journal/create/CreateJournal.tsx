/*
 * Collects a period and a part of the project, then has a journal written for them. The type
 * decides the period: a month for monthLog, a month and a week for weekLog, a single date
 * otherwise. The rule decides whether a section or a unit must be chosen too. On submit the
 * choices are checked, run through the send-once store, and the resulting journal is passed to the
 * caller after going back.
 */
import { useRef, useState } from "react";
import { ScrollView } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { PanelDatetime, PanelOption, PanelRadio, PanelSelect } from "@/components/form";
import { loadChoices } from "@/components/record/loadChoices";
import { useSendOnce } from "@/components/record/useSendOnce";
import { CustomPicker, type CustomPickerRef } from "@/components/wheel";
import type { ScreenProps } from "@/core/navigation/navigation";
import { formatDate } from "@/core/utils/dates";
import { type EnumEntry, getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import type { Period } from "../kinds";
import journalCreateStore, { type JournalScope, type WantedJournal } from "./JournalCreateStore";
import { weeksOf } from "./weeksOf";

const rules = [
  { value: "Project", label: "项目" },
  { value: "Section", label: "标段" },
  { value: "Unit", label: "单位工程" },
] as const;

/**
 * Both ends are included and short numbers are padded: numbers(1, 12) runs from "01" to "12".
 */
const numbers = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, at) => String(first + at).padStart(2, "0"));
/**
 * The wheel's two columns. They hold padded strings so that the halves of a "yyyy-MM" month are
 * found among them.
 */
const months = [numbers(1980, 2099), numbers(1, 12)];

/** Has a journal written now, for a day, a week or a month. */
export default function CreateJournal({ navigation, params }: ScreenProps<"CreateJournal">) {
  const { projectId, type, cb } = params;
  const [date, setDate] = useState<string | null>(null);
  const [month, setMonth] = useState(() => formatDate(Date.now(), "yyyy-MM"));
  // Weeks count from 1, so a falsy value can stand for none chosen.
  const [week, setWeek] = useState<number | null>(null);
  const [rule, setRule] = useState<JournalScope["logRuleType"]>("Project");
  const [part, setPart] = useState<EnumEntry | null>(null);
  /** The same journal isn't written twice; another one, after a change, is a new one. */
  const store = useSendOnce<WantedJournal>(async ({ sent, isWhole }) =>
    isWhole ? journalCreateStore.findAlike(type, projectId, sent) : [],
  );
  const wheel = useRef<CustomPickerRef>(null);
  // The empty title for "Project" also hides the row for the part and skips its check on submit.
  const partTitle = rule === "Project" ? "" : getListLabel(rule, rules);
  const choosePart = async () => {
    const datasource = await loadChoices.ask(() =>
      rule === "Section"
        ? journalCreateStore.getConContractSectionList(projectId)
        : journalCreateStore.getProjectBreakdownEngineers(projectId),
    );
    // Without a list there is nothing to choose from, so no page is opened.
    if (!datasource) return;
    navigation.navigate("CommonPage", {
      type: "selectSingleType",
      title: partTitle,
      datasource,
      value: part?.value,
      onPress: (chosen: EnumEntry) => setPart(chosen),
    });
  };
  const isReport = type === "weekLog" || type === "monthLog";

  const submit = async () => {
    if (!isReport && !date) return showToast("请选择时间");
    if (type === "weekLog" && !week) return showToast("请选择周");
    if (partTitle && !part) return showToast(`请选择${partTitle}`);
    // A report has no date, and findAlike takes that as the sign to look through the whole month.
    const period = { date: isReport ? null : date, month, week };
    // Shaped like a listed journal, so that findAlike can compare the two. The part goes in by
    // name here and by id in the scope below.
    const wanted = {
      ...period,
      status: null,
      logRuleType: rule,
      conContract: { sectionName: part?.label ?? null },
      unitEngineer: { name: part?.label },
    };
    const partId = String(part?.value ?? "");
    // Only the id that the rule asks for is filled: a unit with the value 12 gives unitEngineerId
    // "12" and conContractSectionId "".
    const scope = {
      logRuleType: rule,
      conContractSectionId: rule === "Section" ? partId : "",
      unitEngineerId: rule === "Unit" ? partId : "",
    };
    // With an id nothing is created, and the period chosen here is passed on with that id. Without
    // one, the back end's answer is used if there is any.
    const journal = await store.ask(wanted, async (id): Promise<Period & { id: string | null }> => {
      const made = id ? null : await journalCreateStore.create(type, projectId, scope, period);
      return made ?? { ...period, id: id ?? null };
    });
    // Without a journal the form stays open with its choices.
    if (!journal) return;
    navigation.goBack();
    cb(journal);
  };
  useHeaderAction(navigation, "确定", submit);

  const changeMonth = ([year, number]: string[]) => {
    const next = `${year}-${number}`;
    setMonth(next);
    // A week that the new month doesn't have is chosen anew.
    if (week && week > weeksOf(next)) setWeek(null);
  };
  // The state holds the week as a number, so "03" becomes 3 here, and the label reads 第3周 without
  // the zero.
  const weeks = numbers(1, weeksOf(month)).map((number) => ({
    value: Number(number),
    label: `第${Number(number)}周`,
  }));

  return (
    <ScrollView>
      {isReport ? (
        <CustomPicker
          ref={wheel}
          pickerData={months}
          selectedValue={month.split("-")}
          onPickerConfirm={changeMonth}
        >
          <PanelSelect
            title={type === "weekLog" ? "月" : "时间"}
            value={month}
            onPress={() => wheel.current?.pickerShow()}
          />
        </CustomPicker>
      ) : (
        <PanelDatetime
          title="时间"
          mode="date"
          value={date}
          placeholder="请选择时间"
          onSelect={setDate}
        />
      )}
      {type === "weekLog" && (
        <PanelOption
          title="周"
          pageTitle="选择周"
          options={weeks}
          value={week}
          onChoose={setWeek}
        />
      )}
      <PanelRadio
        title="生成方式"
        radioOptions={rules}
        value={rule}
        change={(next) => {
          setRule(next ?? "Project");
          // A section can't stand for a unit or the other way round, so the part goes when the
          // rule changes.
          setPart(null);
        }}
      />
      {partTitle && <PanelSelect title={partTitle} value={part?.label} onPress={choosePart} />}
    </ScrollView>
  );
}
