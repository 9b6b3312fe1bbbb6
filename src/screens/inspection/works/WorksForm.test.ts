import lotAcceptStore from "./LotAcceptStore";
import { WorksForm } from "./WorksForm";

const works = { id: "12", name: "钢筋" };
const building = (id: string) => ({ id, name: `${id}#楼` });
const newForm = () => new WorksForm({});
const placeOf = ({ form }: WorksForm) => [form.unitEngineerId, form.backupName.unitEngineerName];

test("works that are chosen name their building, also when their standards can't be read", async () => {
  jest.spyOn(lotAcceptStore, "getFormInitField").mockRejectedValueOnce({ code: "", message: "" });
  const record = newForm();
  await record.chooseWorks(works, building("1"), "检验批");
  expect(placeOf(record)).toEqual(["1", "1#楼"]);
});

test("the same works chosen in another building stay there, whichever answer comes last", async () => {
  const answers: ((unit: { id: string; name: string }) => void)[] = [];
  jest
    .spyOn(lotAcceptStore, "getFormInitField")
    .mockImplementation(
      () => new Promise((answer) => answers.push((unit) => answer({ points: [], unit }))),
    );
  const record = newForm();
  const both = ["1", "2"].map((id) => record.chooseWorks(works, building(id), "检验批"));
  answers[1]?.(building("2"));
  answers[0]?.(building("1"));
  await Promise.all(both);
  expect(placeOf(record)).toEqual(["2", "2#楼"]);
});
