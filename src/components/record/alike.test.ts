/*
 * Checks which stored records count as saying the same as a sent one.
 */
import { alike } from "./alike";

/**
 * The last two write the same minute and the same blanks differently, so a sent "09:30" without a
 * code finds both.
 */
const stored = [
  { id: "1", code: "HK-1", amount: 5, remark: null, date: "2026-05-04 00:00:00" },
  { id: "2", code: "", amount: 5, remark: null, date: "2026-05-04 09:30:27" },
  { id: "3", code: null, amount: 5, remark: "", date: "2026/05/04 09:30" },
];

test.each([
  [{ code: "HK-1", amount: 5, date: "2026-05-04" }, ["1"]],
  [{ amount: 5, remark: undefined, date: "2026-05-04 09:30" }, ["2", "3"]],
  [{ code: "HK-1", amount: 6, date: "2026-05-04" }, []],
  [{ code: "HK-1", amount: 5, remark: "补", date: "2026-05-04" }, []],
])("%j looks like %j", (sent, ids) => {
  const found = alike(stored, sent, ["code", "amount", "remark", "date"]);
  expect(found.map(({ id }) => id)).toEqual(ids);
});
