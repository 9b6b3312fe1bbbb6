/*
 * Provides the handlers that open the screens for choosing departments, staff, excluded people,
 * the project and managers, and that write the answer into the form. For a new group, departments
 * and staff are first checked against other groups, and the user is asked before anyone is moved.
 * For an existing company group, the member handlers open a list screen instead. Server questions
 * go through one shared request, and a missing answer leaves the form untouched.
 */
import { useRequest } from "@/components/record";
import type { Navigation } from "@/core/navigation/navigation";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";
import attendanceGroupStore from "../AttendanceGroupStore";
import { idsOf, type Named, named } from "../groupFields";
import type { GroupListType } from "../params/groupParams";
import { askToMove } from "./askToMove";
import type { GroupForm } from "./GroupForm";

/**
 * How the form's people are chosen. A new group goes straight to the pickers; one that exists opens
 * the list of whom it has.
 */
export function useMemberPickers(group: GroupForm, navigation: Navigation) {
  const request = useRequest();
  const { companyId } = appStore;

  // Hands over the members held now and writes the returned ones back under the same field. The
  // type names the list for the other screen and can differ from the field: "staffIds" goes with
  // "staffs".
  const openList = (type: GroupListType, field: "departments" | "staffs" | "excludeStaffs") =>
    navigation.navigate("AttendanceGroupParams", {
      type,
      groupId: group.form.id,
      members: group.form[field],
      cb: (members) => group.set({ [field]: members }),
    });

  /** Only the departments whose attendance the user looks after are offered. */
  const pickStaffs = async (value: readonly Named[], choose: (staffs: Named[]) => void) => {
    // Without an answer the picker stays closed, since there would be no departments to limit it
    // to.
    const managed = await request.ask(() => CommonFetch.getManagerDeptIds("C_0200"));
    if (!managed) return;
    navigation.push("MulCompanyContact", {
      type: "staff",
      companyId,
      manageDeptIds: managed.ids.filter((id) => id !== null),
      staffValue: value,
      confirm: (staffs) => {
        choose(staffs.map(named));
      },
    });
  };

  const selectDepts = () => {
    const { id, departments: held } = group.form;
    if (id) return openList("departments", "departments");
    // An empty answer means nobody has to move, so the choice is taken at once. Undefined matches
    // neither branch, and the form keeps its earlier departments.
    const choose = async (departments: Named[]) => {
      const names = await request.ask(() =>
        attendanceGroupStore.getDeptsAttendanceGroup(id, idsOf(departments)),
      );
      const take = () => group.set({ departments });
      if (names?.length === 0) take();
      else if (names) {
        // Saying no empties the departments, whereas in selectStaffs it keeps the staff held
        // before.
        askToMove(names, "等部门", { yes: take, no: () => group.set({ departments: [] }) });
      }
    };
    navigation.push("MulCompanyContact", {
      type: "dept",
      companyId,
      deptValue: held,
      checkDisableNext: true,
      confirm: (departments) => {
        choose(departments.map(named));
      },
    });
  };

  const selectStaffs = () => {
    const { id, staffs: held } = group.form;
    if (id) return openList("staffIds", "staffs");
    pickStaffs(held, async (staffs) => {
      const names = await request.ask(() =>
        attendanceGroupStore.getStaffsAttendanceGroup(id, idsOf(staffs)),
      );
      const take = () => group.set({ staffs });
      if (names?.length === 0) take();
      else if (names) askToMove(names, "等成员", { yes: take });
    });
  };

  // For a project group the people come from that project, so it has to be chosen first. This path
  // is the same for new and existing groups.
  const selectExcludeStaffs = () => {
    const { id, groupObject, project, excludeStaffs: held } = group.form;
    if (groupObject === "Company") {
      if (id) openList("excludeStaffIds", "excludeStaffs");
      else pickStaffs(held, (excludeStaffs) => group.set({ excludeStaffs }));
    } else if (project) {
      navigation.push("MulProjectStaffs", {
        projectId: project.id,
        companyId,
        staffValue: held,
        confirm: (members) => group.set({ excludeStaffs: members.map(named) }),
      });
    } else showToast("请选择参与考勤项目");
  };

  const selectProject = async () => {
    const projects = await request.ask(() => attendanceGroupStore.getOrgProjects());
    if (projects?.length === 0) showToast("请添加项目");
    // Stops for an empty list, after its toast, and also for a missing answer, for which no toast
    // is shown here.
    if (!projects?.length) return;
    navigation.navigate("CommonPage", {
      title: "选择项目",
      type: "selectSingleType",
      label: "name",
      idField: "id",
      value: group.form.project?.id,
      datasource: projects,
      onPress: (project: Named) => group.set({ project }),
    });
  };

  // Managers are neither limited to managed departments nor checked against other groups.
  const selectManagers = () =>
    navigation.push("MulCompanyContact", {
      type: "staff",
      companyId,
      staffValue: group.form.managers,
      confirm: (managers) => group.set({ managers: managers.map(named) }),
    });

  return { selectDepts, selectStaffs, selectExcludeStaffs, selectProject, selectManagers };
}
