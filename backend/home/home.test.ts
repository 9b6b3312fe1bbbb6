import { startBackend } from "../server";
import { askAs, type Backend } from "../testing";

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend({ port: 0 });
});
afterAll(() => backend.close());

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
