/*
 * Checks that the home still counts company work when the project id matches nothing; the fragment
 * yields data only if the asking user owns the company.
 */
import { askAs, testBackend } from "../testing";

const backend = testBackend();

test("who has a company but no project sees what waits in the company", async () => {
  const { data } = await askAs(
    backend,
    "1",
    `{ getAppHomePageData(companyId: "1", projectId: "-") {
      ... on HomeCompanyLeader { myTodoList { companyTodo projectTodo } } } }`,
  );
  const { companyTodo, projectTodo } = data.getAppHomePageData.myTodoList;
  expect([companyTodo > 0, projectTodo]).toEqual([true, 0]);
});
