/*
 * Edits the visibility part of an application's setting on a form of its own, seeded from the
 * route's `app`. Two radio rows change the form, one directly and one by way of the contact
 * picker, and the header action writes the whole setting, not the visibility fields alone.
 */
import { ScrollView, StyleSheet } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { CheckRadio } from "@/components/list/CheckRadio";
import { useForm } from "@/components/record/useForm";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { chosenOf } from "./chosenOf";
import { useSaveSetting } from "./useSaveSetting";

/** Who sees an application: everybody, or those chosen. */
export default function SetAppVisible({ navigation, params }: ScreenProps<"SetAppVisible">) {
  const [setting, change] = useForm(navigation, params.app, { isOfCompany: true });
  const save = useSaveSetting(navigation);
  // `onSave` runs after a successful write and before the page goes back, so the page below has
  // been given the saved setting by the time it shows again.
  useHeaderAction(navigation, "保存", () => save(setting, () => params.onSave(setting)));

  const choose = () =>
    navigation.push("MixCompanyContact", {
      staffValue: chosenOf(itemsOf(setting.staffs)),
      deptValue: chosenOf(itemsOf(setting.departments)),
      // The flag turns false here and not on the press, so leaving the picker without confirming
      // keeps the earlier setting.
      confirm: (people, groups) =>
        change({ allVisibleFlag: false, staffs: chosenOf(people), departments: chosenOf(groups) }),
    });
  // A null flag counts as restricted, so exactly one of the two circles is checked.
  const isForAll = setting.allVisibleFlag === true;
  return (
    <ScrollView>
      <CheckRadio
        type="circle"
        title="全员可见"
        checked={isForAll}
        containerStyle={styles.row}
        onPress={() => change({ allVisibleFlag: true })}
      />
      <CheckRadio
        type="circle"
        title="部分人员可见"
        checked={!isForAll}
        containerStyle={styles.row}
        onPress={choose}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: colors.line, backgroundColor: colors.white },
});
