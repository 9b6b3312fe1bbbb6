/*
 * Checks the rows that two of the day's lists make of their records. The record calls are replaced
 * by spies that resolve with fixed sheets, so no request is made and the mapping alone is tested.
 * Each read gets null as its status, which these two kinds ignore.
 */
import { dayLists } from "./dayLists";
import records, { type DayAcceptance, type DayProblem } from "./MoreRecords";

const day = { projectId: "1", date: "2026-12-22" };

const acceptance = {
  id: "1",
  unitEngineer: { name: "1#楼" },
  divisionEngineer: "主体结构",
  location: null,
  supervisors: [{ name: "李晓东" }, { name: "周建国" }],
  commitTime: "2026-12-22 09:50:12",
} as DayAcceptance;

test("an acceptance says what was accepted, when and by whom", async () => {
  // Without any part of the place, the title has to fall back to its placeholder text.
  const nowhere = { ...acceptance, unitEngineer: null, divisionEngineer: null };
  jest.spyOn(records, "getProjectLotAcceptSheets").mockResolvedValue([acceptance, nowhere]);
  const [known, unknown] = await dayLists.lotAccept.read(day, null);
  expect(known).toMatchObject({
    title: "1#楼主体结构验收",
    aside: "时间: 2026-12-22 09:50 验收人: 李晓东,周建国",
  });
  expect(unknown?.title).toBe("作业面信息待完善验收");
});

test("a problem's state has one word, however exactly the record tells it", async () => {
  const states = ["Processing", "UnResolve", "Resolved", "UnusualClosed"];
  const problems = states.map((status) => ({ id: status, status, type: "Security" }) as DayProblem);
  jest.spyOn(records, "getProjectProblemSheets").mockResolvedValue(problems);
  const rows = await dayLists.problemSheet.read(day, null);
  expect(rows.map(({ status }) => status)).toEqual(["未解决", "未解决", "已解决", "已关闭"]);
  // The third row is the Resolved one, the single state with a colour other than orange.
  expect(rows[2]?.statusColor).toBe("#35B2FF");
});
