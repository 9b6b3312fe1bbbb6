/*
 * Draws the settings for journals that are generated automatically: the rule, the statuses to
 * include and the default claimers. The rule steers the rest, since it decides which statuses can
 * be chosen and whether there is one claimer or one for each section. Edits go up through
 * `change`, and the choices themselves are made on the shared "CommonPage", which answers by
 * callback.
 */
import { PanelDivider, PanelRadio, PanelSelect, PanelTitle } from "@/components/form";
import { askFirst } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import type { SettingRowsProps } from "./logSetting";
import { type Person, rules, statesOf } from "./logSetting";

/** What journals the back end writes by itself, and who claims them. */
export function CreationRows({
  setting,
  change,
  members,
  hasUnits,
}: SettingRowsProps & { hasUnits: boolean }) {
  const navigation = useNavigation();
  const { logRule, claimer, sectionClaimers } = setting;
  const statusList = setting.statusList ?? [];
  const states = statesOf(logRule);
  // Stored statuses that the present rule doesn't offer are left out of the row and of the picker.
  // They remain in `statusList` until a new choice replaces the list, because changing the rule
  // writes `logRule` alone.
  const chosenStates = states.filter(({ value }) => statusList.includes(value));

  // A missing unit or section only raises a question, and confirming it still sets the rule. Until
  // then the radio stays on the old rule, as it shows `logRule`. Sections without a name don't
  // count, so a list holding only nameless ones asks as well.
  const changeRule = (rule: string) => {
    const set = () => change({ logRule: rule });
    if (rule === "Unit" && !hasUnits) {
      askFirst("项目暂未设置单位工程，是否保持设置？", set, "确定");
    } else if (rule === "Section" && !sectionClaimers.some(({ name }) => name)) {
      askFirst("项目暂未设置标段，是否保持设置？", set, "确定");
    } else set();
  };
  const chooseStates = () =>
    navigation.navigate("CommonPage", {
      title: "包含状态",
      type: "selectMultiType",
      datasource: states,
      value: chosenStates,
      // The new list replaces the old one whole, and the values are made strings as `statusList`
      // expects.
      onPress: (chosen) => change({ statusList: chosen.map(({ value }) => String(value)) }),
    });
  /** Choosing the same member again takes them away. */
  const chooseClaimer = (now: Person | null, set: (claimer: Person | null) => void) =>
    navigation.navigate("CommonPage", {
      title: "项目成员",
      type: "selectSingleType",
      label: "name",
      idField: "id",
      value: now?.id,
      datasource: members,
      // Only id and name are taken from the member, so the duty flag doesn't get into the setting.
      onPress: ({ id, name }: Person) => set(id === now?.id ? null : { id, name }),
    });

  // Only "Project" has a single claimer; under any other rule, or none, there is a row for each
  // section. An edit finds its section by object identity and copies just that one, leaving the
  // other sections as they were.
  return (
    <>
      <PanelRadio
        title="生成方式"
        radioLayout="col"
        radioOptions={rules}
        value={logRule}
        change={(rule) => changeRule(rule ?? "")}
      />
      <PanelSelect
        title="包含状态"
        value={chosenStates.map(({ label }) => label).join("，")}
        onPress={chooseStates}
      />
      {logRule === "Project" ? (
        <PanelSelect
          title="默认领取人"
          value={claimer?.name}
          onPress={() => chooseClaimer(claimer, (person) => change({ claimer: person }))}
        />
      ) : (
        <>
          <PanelTitle text="默认领取人" />
          {sectionClaimers.map((section) => (
            <PanelSelect
              key={section.sectionId}
              title={section.name}
              value={section.claimer?.name}
              onPress={() =>
                chooseClaimer(section.claimer, (person) =>
                  change({
                    sectionClaimers: sectionClaimers.map((other) =>
                      other === section ? { ...section, claimer: person } : other,
                    ),
                  }),
                )
              }
            />
          ))}
          <PanelDivider />
        </>
      )}
    </>
  );
}
