/*
 * Edits one application's setting as a local form that starts from the route's `app`. The switch
 * and the manager picker only call `change`; the header action sends the current `setting` through
 * `useSaveSetting`, which leaves the page if the write succeeds. The visibility page saves by
 * itself and passes its result back through `onSave`.
 */
import { ScrollView } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { PanelSelect, PanelSwitch } from "@/components/form";
import { useForm } from "@/components/record/useForm";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { chosenOf } from "./chosenOf";
import { useSaveSetting } from "./useSaveSetting";

/** Whether an organisation uses an application, who sees it and who manages it. */
export default function SetAppAuth({ navigation, params }: ScreenProps<"SetAppAuth">) {
  // `change` is given just the fields that differ, while `open` is given a whole setting, the one
  // the visibility page has already saved.
  const [setting, change, open] = useForm(navigation, params.app, { isOfCompany: true });
  const { application } = setting;
  const save = useSaveSetting(navigation);
  useHeaderAction(navigation, "保存", () => save(setting));

  const staffs = itemsOf(setting.manageStaffs);
  const departments = itemsOf(setting.manageDepartments);
  // Two people and one department read as "2位成员，1个部门"; with neither, the value is left empty
  // instead of showing two zeros.
  const isManaged = staffs.length + departments.length > 0;
  const chooseManagers = () =>
    navigation.push("MixCompanyContact", {
      staffValue: chosenOf(staffs),
      deptValue: chosenOf(departments),
      // Both lists are replaced together, and `chosenOf` trims each entry to `id` and `name`, with
      // an empty string for a missing one.
      confirm: (people, groups) =>
        change({ manageStaffs: chosenOf(people), manageDepartments: chosenOf(groups) }),
    });
  // `forceEnabled` swaps the switch for a disabled row. `manageType` decides the last row:
  // "ManageAndWork" opens the picker, "Manage" shows a fixed text, and other values show none.
  return (
    <ScrollView>
      {application?.forceEnabled ? (
        <PanelSelect title="启用状态" value="已启用" disabled />
      ) : (
        <PanelSwitch
          label="启用状态"
          value={setting.enable}
          onPress={(enable) => change({ enable })}
        />
      )}
      <PanelSelect
        title="可见权限"
        value={setting.allVisibleFlag ? "全员可见" : "部分人员可见"}
        onPress={() =>
          navigation.push("SetAppVisible", { app: setting, onSave: (saved) => open(saved, true) })
        }
      />
      {application?.manageType === "ManageAndWork" && (
        <PanelSelect
          title="管理权限"
          value={isManaged ? `${staffs.length}位成员，${departments.length}个部门` : ""}
          onPress={chooseManagers}
        />
      )}
      {application?.manageType === "Manage" && (
        <PanelSelect title="管理权限" value="可见人员即可管理" disabled />
      )}
    </ScrollView>
  );
}
