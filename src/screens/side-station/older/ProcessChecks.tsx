/*
 * Edits a list of spot checks and hands the whole list to the callback in the params on submit.
 * Entries are added through NewProcessCheck, changed in place and removed by position. All of
 * these go through setChecks with a function of the current list, so the list in the form is the
 * single source until submit.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, RemoveButton } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { conformsOrNot, PanelButton, PanelRadio } from "@/components/form";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** One thing that the supervisor has measured or looked at. */
export interface ProcessCheckEntry {
  /**
   * NewProcessCheck fills the first three fields; checkItemDesc is only shown here, and only when
   * it has text.
   */
  name: string;
  isPass?: boolean | null;
  desc?: string | null;
  /** What the item is about. */
  checkItemDesc?: string | null;
}

/** The supervisor's own spot checks, handed back as a list. */
export default function ProcessChecks({ navigation, params }: ScreenProps<"ProcessChecks">) {
  const [checks, setChecks] = useForm<readonly ProcessCheckEntry[]>(
    navigation,
    params.processChecks ?? [],
  );
  // The callback runs later, from another screen. It takes the list as it is by then, since one
  // captured at navigation time could lack newer edits.
  useHeaderAction(navigation, "新增", () =>
    navigation.navigate("NewProcessCheck", { cb: (check) => setChecks((now) => [...now, check]) }),
  );
  // Copies the entry at `index` with the new fields and leaves the others untouched: with index 1
  // of three, entries 0 and 2 stay the same objects.
  const change = (index: number, fields: Partial<ProcessCheckEntry>) =>
    setChecks((now) => now.map((check, at) => (at === index ? { ...check, ...fields } : check)));
  const submit = () => {
    // Runs before goBack, so the caller has the list when it is shown again. An empty list is
    // handed back too.
    params.cb?.(checks);
    navigation.goBack();
  };
  // Entries carry no id, so position is both key and address: removing entry 0 makes the former
  // entry 1 the new 0.
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled">
        {checks.map((check, index) => (
          <View key={String(index)} style={styles.entry}>
            <RemoveButton
              label="移除"
              onPress={() => setChecks((now) => now.filter((_, at) => at !== index))}
            />
            <View style={styles.rows}>
              <PanelRadio
                title={check.name}
                radioOptions={conformsOrNot}
                value={check.isPass}
                change={(isPass) => change(index, { isPass })}
                placeholder="请输入数据信息"
                inputValue={check.desc}
                inputChange={(desc) => change(index, { desc })}
              />
              {check.checkItemDesc ? (
                <CustomText style={styles.about}>{check.checkItemDesc}</CustomText>
              ) : null}
            </View>
          </View>
        ))}
      </ScrollView>
      <PanelButton btnText="提交" onSubmit={submit} />
    </>
  );
}

const styles = StyleSheet.create({
  entry: {
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: getPixel(16),
    backgroundColor: colors.white,
  },
  rows: { flex: 1 },
  about: {
    paddingHorizontal: getPixel(20),
    paddingBottom: getPixel(10),
    fontSize: getPixel(13),
    color: colors.textSecond,
  },
});
