import { selectionOf } from "./selection";

const company = (id: string, name: string, myPose: string) => ({
  id,
  name,
  myPose,
  myStaff: { id: `staff${id}`, name: "李晓东" },
});
const user = {
  myCompanies: [company("1", "申安", "Owner"), company("2", "远航", "Staff")],
  memberProjects: [
    { id: "7", name: "未分配" },
    { id: "8", name: "张江", myMember: { id: "m8", name: "李晓东", manager: true } },
    { id: "9", name: "临港", myMember: { id: "m9", name: "李晓东" } },
  ],
};
const idsOf = (last: { companyId: string; projectId: string }) => {
  const { company, staff, project } = selectionOf(user, last);
  return [company.companyId, company.myPose, staff.id, project.projectId, project.projectMemberId];
};

test.each([
  ["where they were", { companyId: "2", projectId: "9" }, ["2", "Staff", "staff2", "9", "m9"]],
  [
    "in the first ones where they belong there no more",
    { companyId: "5", projectId: "5" },
    ["1", "Owner", "staff1", "8", "m8"],
  ],
])("the user goes on %s", (_name, last, ids) => {
  expect(idsOf(last)).toEqual(ids);
});

test("who belongs nowhere works nowhere", () => {
  const nowhere = { company: {}, staff: { id: "", name: "" }, project: {} };
  expect(selectionOf({}, { companyId: "1", projectId: "8" })).toEqual(nowhere);
});
