/*
 * Edits a crew that the parent holds. Each edit hands `change` a function that takes the crew as
 * it is by then and returns just the fields that differ, so an edit made while a picker is open
 * isn't overwritten. Managers come from a picker page and are told apart by id, while workers and
 * machines are plain rows addressed by their index. Counts pass through `shownCount` on the way to
 * a field and through `countOf` on the way back.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, IconButton, RemoveButton } from "@/components/basic";
import { PanelInput, PanelNothing, PanelSlot, PanelSubInputItem } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { useTyped } from "@/components/form/useTyped";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { withNew } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { AddLine } from "./AddLine";
import { type BuildChief, type CountRow, type Crew, countOf, postOf, shownCount } from "./crew";
import pStore from "./PStore";
import { Suggested } from "./Suggested";

interface Props {
  crew: Crew;
  /** Works on what is there by then: pickers come back late. */
  change: (change: (crew: Crew) => Partial<Crew>) => void;
  projectId: string;
  /** Marks the two numbers of people. */
  required?: boolean;
}

/** Who is at work on site, and with what machines. */
export function CrewRows({ crew, change, projectId, required }: Props) {
  const navigation = useNavigation();
  // Opens the picker over the form. Its answer may come much later, so `confirm` merges into the
  // `conManager` it is handed then, not into the one of this render.
  const chooseManagers = () =>
    navigation.push("MulProjectBuildChief", {
      projectId,
      confirm: (chosen: readonly BuildChief[]) => {
        // An empty choice leaves the managers as they are and only says that one is needed. Taking
        // a manager out is done with the row's own button.
        if (chosen.length === 0) showToast("必须选择一位成员");
        else change(({ conManager }) => ({ conManager: withNew(conManager, chosen, "id") }));
      },
    });
  // The same three edits for either list of name and count. The computed key makes the result a
  // partial crew with that one list in it, so the other list stays untouched.
  const rowsOf = (list: "workPerson" | "conMaterial") => ({
    // The blank row goes to the end, which keeps the indexes of the rows before it valid.
    add: () => change((now) => ({ [list]: [...now[list], { name: "", count: 0 }] })),
    // Later rows move up by one: removing index 1 of three leaves the old third row at index 1.
    remove: (index: number) =>
      change((now) => ({ [list]: now[list].filter((_, at) => at !== index) })),
    // Merges the given fields into one row: `{ count: 3 }` on `{ name: "", count: 0 }` keeps the
    // empty name. An index that matches no row changes nothing.
    set: (index: number, fields: Partial<CountRow>) =>
      change((now) => ({
        [list]: now[list].map((row, at) => (at === index ? { ...row, ...fields } : row)),
      })),
  });
  const workers = rowsOf("workPerson");
  const machines = rowsOf("conMaterial");

  return (
    <>
      <PeopleRow
        title="管理人员"
        required={required}
        count={crew.manageMan}
        onChange={(manageMan) => change(() => ({ manageMan }))}
      />
      {crew.conManager.map((manager) => (
        <ManagerLine
          key={manager.id}
          manager={manager}
          onDelete={() =>
            change(({ conManager }) => ({
              conManager: conManager.filter(({ id }) => id !== manager.id),
            }))
          }
        />
      ))}
      <AddLine text="明细" onPress={chooseManagers} />
      <PeopleRow
        title="作业人员"
        required={required}
        count={crew.builderMan}
        onChange={(builderMan) => change(() => ({ builderMan }))}
      />
      {crew.workPerson.map((row, index) => (
        <PanelSubInputItem
          // biome-ignore lint/suspicious/noArrayIndexKey: rows have no id
          key={index}
          text={row.name}
          placeholder="作业种类"
          inputNumPlaceholder="数量"
          num={shownCount(row.count)}
          onPress={(name = "") => workers.set(index, { name })}
          inputNum={(text) => workers.set(index, { count: countOf(text) })}
          onDelete={() => workers.remove(index)}
        />
      ))}
      <AddLine text="明细" onPress={workers.add} />
      <PanelSlot title="施工机械">
        <IconButton
          name="tianjia"
          label="添加施工机械"
          size={getPixel(20)}
          color={colors.accent}
          onPress={machines.add}
        />
      </PanelSlot>
      {crew.conMaterial.length === 0 && <PanelNothing />}
      {crew.conMaterial.map((row, index) => (
        <Suggested
          // biome-ignore lint/suspicious/noArrayIndexKey: rows have no id
          key={index}
          text={row.name}
          onChange={(name) => machines.set(index, { name })}
          search={(text) => pStore.getProjectBuildMachineTypes(text, projectId)}
        >
          {({ onChangeText, ...events }) => (
            <PanelSubInputItem
              {...events}
              text={row.name}
              placeholder="机械类别"
              inputNumPlaceholder="数量"
              num={shownCount(row.count)}
              onPress={onChangeText}
              inputNum={(text) => machines.set(index, { count: countOf(text) })}
              onDelete={() => machines.remove(index)}
            />
          )}
        </Suggested>
      ))}
    </>
  );
}

interface PeopleProps {
  title: string;
  required?: boolean;
  count: number | null;
  onChange: (count: number | null) => void;
}

/**
 * A number of people as an editable text. `useTyped` stands between the stored number and the
 * field; what is typed goes through `countOf` before it reaches the crew, so the crew never holds
 * raw text.
 */
const PeopleRow = ({ count, onChange, ...row }: PeopleProps) => {
  const typed = useTyped(shownCount(count), (text) => onChange(countOf(text)));
  return <PanelInput {...row} {...typed} placeholder="数量" numeric />;
};

/**
 * A chosen manager can be removed here but not edited; name and post come from the picked entry.
 */
const ManagerLine = ({ manager, onDelete }: { manager: BuildChief; onDelete: () => void }) => (
  <View style={[rowStyles.frame, rowStyles.line, styles.manager]}>
    <RemoveButton label="移除" onPress={onDelete} />
    <CustomText style={rowStyles.text}>{manager.name}</CustomText>
    <CustomText numberOfLines={1} style={rowStyles.value}>
      {postOf(manager)}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  manager: { gap: getPixel(10) },
});
