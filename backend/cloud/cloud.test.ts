/*
 * Checks the rules of the boxes through queries, as two users of one backend. Rows are looked up
 * by their seeded names, so renaming something in the seed breaks these tests. The last test
 * really moves a folder, and the backend is shared.
 */
import { askAs, testBackend } from "../testing";

const backend = testBackend();

const OWNER = "1";
const SUPERVISOR = "2";

const ask = (userId: string, query: string) => askAs(backend, userId, query);

/**
 * Reads the table directly, past all rights, and fails with the name when the seed lacks it.
 */
const named = (name: string) => {
  const item = backend.db.of("boxFiles").find((row) => row.name === name);
  if (!item) throw new Error(`no ${name}`);
  return item;
};

const find = (name: string) => `{
  getCompanyStorageFiles(companyId: "${named("人事资料").companyId}", name: "${name}") { items { name } }
}`;

test("what lies in a hidden folder is found by managers alone", async () => {
  const found = async (userId: string) =>
    (await ask(userId, find("花名册"))).data.getCompanyStorageFiles.items.length;
  // The file itself isn't private, only the folder around it.
  expect([await found(OWNER), await found(SUPERVISOR)]).toEqual([1, 0]);
});

test("a folder can't be moved into what it holds, nor by those who don't manage it", async () => {
  const [outer, inner] = [named("技术标准"), named("混凝土工程")];
  const move = `mutation { companyStorageFileMove(id: "${outer.id}", toParentId: "${inner.id}") { id } }`;
  expect((await ask(OWNER, move)).errors[0].extensions.code).toBe("INTO_ITSELF");
  // The rights are checked before the ring, hence the other code.
  expect((await ask(SUPERVISOR, move)).errors[0].extensions.code).toBe("NO_PERMISSION");
  expect(outer.parentId).toBe("0");
});

test("a folder moved to the other space takes along what it holds", async () => {
  const [folder, target] = [named("参建单位通讯录"), named("监理规划")];
  await ask(
    OWNER,
    `mutation { projectBoxFileMove(id: "${folder.id}", toParentId: "${target.id}") { id } }`,
  );
  // The file wasn't moved itself; its flag changed with its folder's.
  expect(named("通讯录.docx").isPublicStore).toBe(false);
});
