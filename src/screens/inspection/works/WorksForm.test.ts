/*
 * Checks what WorksForm does when the store answers late, out of order or not at all. Spies take
 * the place of the store's methods, so the code of the form itself runs against answers made here.
 * Where order matters, a test keeps the resolvers of the promises and answers by hand.
 */
import lotAcceptStore from "./LotAcceptStore";
import { WorksForm } from "./WorksForm";

const works = { id: "12", name: "钢筋" };
const building = (id: string) => ({ id, name: `${id}#楼` });
const newForm = () => new WorksForm({});
/**
 * Id and name live in separate fields of the form, so both are compared.
 */
const placeOf = ({ form }: WorksForm) => [form.unitEngineerId, form.backupName.unitEngineerName];

test("works that are chosen name their building, also when their standards can't be read", async () => {
  jest.spyOn(lotAcceptStore, "getFormInitField").mockRejectedValueOnce({ code: "", message: "" });
  const record = newForm();
  await record.chooseWorks(works, building("1"), "检验批");
  // The place comes from the choice itself, which is set before the standards are asked for.
  expect(placeOf(record)).toEqual(["1", "1#楼"]);
});

test("the same works chosen in another building stay there, whichever answer comes last", async () => {
  // Holds one resolver for each call, in the order of the calls: answers[1] belongs to building 2.
  const answers: ((unit: { id: string; name: string }) => void)[] = [];
  jest
    .spyOn(lotAcceptStore, "getFormInitField")
    .mockImplementation(
      () => new Promise((answer) => answers.push((unit) => answer({ points: [], unit }))),
    );
  const record = newForm();
  const both = ["1", "2"].map((id) => record.chooseWorks(works, building(id), "检验批"));
  answers[1]?.(building("2"));
  // Comes last but belongs to the first choice. If it were taken, the works would move back to
  // building 1.
  answers[0]?.(building("1"));
  await Promise.all(both);
  expect(placeOf(record)).toEqual(["2", "2#楼"]);
});

test("what is checked of chosen works is waited for, and leaves what was added meanwhile", async () => {
  let answer = (_: Awaited<ReturnType<typeof lotAcceptStore.getFormInitField>>) => {};
  const ask = jest.spyOn(lotAcceptStore, "getFormInitField");
  ask.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  const commit = jest.spyOn(lotAcceptStore, "projectLotAcceptCommit").mockResolvedValue("7");
  const record = newForm();
  await record.open();
  // 轴线 is there before the works are chosen, so the standards replace it. 标高 is added while they
  // are on their way, and stays.
  record.set({ checkItems: [{ name: "轴线", isPass: true }], buildOrgId: "3" });
  const chosen = record.chooseWorks(works, building("1"), "检验批");
  record.setPoints((points) => [...points, { name: "标高", isPass: true }]);
  await record.submit(true);
  // The answer is still pending here, which alone must hold the commit back.
  expect(commit).not.toHaveBeenCalled();

  answer({ points: [{ id: "1", name: "绑扎间距", isMaster: true }], unit: null });
  await chosen;
  expect(record.form.checkItems.map(({ name }) => name)).toEqual(["绑扎间距", "标高"]);

  const before = record.form;
  await record.chooseWorks(works, building("1"), "检验批");
  // The same unit, type and content with points present make chooseWorks return before it sets
  // anything, so the form is the very same object.
  expect(record.form).toBe(before);
});

test("a problem keeps its place when its works are changed, though these don't name it", async () => {
  const found = { id: "9", type: "Quality", desc: "露筋", pics: [] };
  const sheet = { id: "7", isCommit: true, problems: [found], checkItems: [] };
  jest.spyOn(lotAcceptStore, "getProjectLotAcceptSheet").mockResolvedValue(sheet as never);
  // Details belong to problems by position, so the one problem needs one entry.
  const details = [{ location: "三层 2轴", unitEngineer: { id: "1", name: "1#楼" } }];
  jest.spyOn(lotAcceptStore, "getProblemDetails").mockResolvedValue(details as never);
  const save = jest.spyOn(lotAcceptStore, "projectLotAcceptSave").mockResolvedValue("7");
  const record = new WorksForm({ id: "7" });
  await record.open();
  await record.submit(false);
  const kept = { id: "9", location: "三层 2轴", unitEngineerId: "1" };
  expect(save.mock.lastCall?.[0].problems).toMatchObject([kept]);
});
