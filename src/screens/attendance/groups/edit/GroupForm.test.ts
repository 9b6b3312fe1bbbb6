/*
 * Checks, without rendering anything, that GroupForm reports its gaps in a fixed order and that
 * switching the kind of group clears the chosen staff while places stay.
 */
import { GroupForm } from "./GroupForm";

const place = { longitude: 121.5, latitude: 31.2, address: "川和路 55 弄" };
const person = { id: "7", name: "李晓东" };

/**
 * Gives the text of the first check whose flag is true, or undefined once no check fails.
 */
const missing = (group: GroupForm) => group.checks().find(([isMissing]) => isMissing)?.[1];

test("a group says what it lacks, one thing after the other", () => {
  const group = new GroupForm();
  group.set({ name: "  " });
  expect(missing(group)).toBe("请输入考勤组名称");
  group.set({ name: "滨江组" });
  expect(missing(group)).toBe("请选择参与考勤人员或部门");
  group.set({ staffs: [person] });
  expect(missing(group)).toBe("请选择考勤地点");
  group.addPlace(place);
  expect(missing(group)).toBeUndefined();
  group.setGroupObject("Project");
  expect(missing(group)).toBe("请选择参与考勤项目");
});

test("people chosen from the company don't stay when a project takes part, places do", () => {
  const group = new GroupForm();
  group.addPlace(place);
  // Same address with a new remark, so addPlace drops it and one place is left.
  group.addPlace({ ...place, remark: "东门" });
  group.set({ staffs: [person], excludeStaffs: [person], departments: [person] });
  group.setGroupObject("Project");
  expect(group.form).toMatchObject({
    coordinates: [place],
    departments: [person],
    staffs: [],
    excludeStaffs: [],
  });
});
