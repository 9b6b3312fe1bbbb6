/*
 * Checks that a project is chosen against a freshly read list: one that has dropped out of the
 * answer is refused, and the session keeps the project it had.
 */
import graphClient from "@/core/data/GraphqlClient";
import appStore from "@/core/session/AppStore";
import { ToggleStore } from "./ToggleStore";

const projects = ["甲", "乙", "丙"].map((name, at) => ({
  id: String(at + 1),
  name,
  myMember: { id: `m${at + 1}`, name: "李工", manager: false, myProjectApps: [] },
}));

test("a project that the user has left meanwhile isn't entered, nor another in its place", async () => {
  const read = jest.spyOn(graphClient, "queryWrap");
  const answer = (memberProjects: object[]) =>
    read.mockResolvedValue({ getUser: { myCompanies: [], memberProjects } });
  const store = new ToggleStore();
  answer(projects);
  await store.setProject("1");
  expect(appStore.project).toMatchObject({ projectId: "1", projectMemberId: "m1" });

  // Without project 2, "丙" moves up to index 1, so a choice made by position would enter the wrong
  // project.
  answer(projects.filter(({ id }) => id !== "2"));
  await expect(store.setProject("2")).rejects.toMatchObject({ message: "您已不在该项目中" });
  expect(appStore.projectId).toBe("1");
  expect(store.userProjectList.map(({ name }) => name)).toEqual(["甲", "丙"]);
});
