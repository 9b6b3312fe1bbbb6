/*
 * Checks that `pageOf` sorts by several keys and cuts pages that count from 0.
 */
import { pageOf } from "./collection";

/**
 * As plain text "10" would come before "9"; the rows show that ids sort by their number.
 */
const rows = [
  { id: "9", day: "2024-05-02", amount: 1.5 },
  { id: "10", day: "2024-05-02", amount: -3 },
  { id: "2", day: "2024-05-01", amount: 1.25 },
];

test.each([
  ["id|desc", ["10", "9", "2"]],
  ["day|asc,id|desc", ["2", "10", "9"]],
  ["amount|asc", ["10", "2", "9"]],
  ["", ["9", "10", "2"]],
])("orders by %j", (order, ids) => {
  expect(pageOf(rows, { order }).items.map((row) => row.id)).toEqual(ids);
});

test("counts pages from 0 and everything there is", () => {
  expect(pageOf(rows, { page: 1, size: 2, order: "id|asc" })).toEqual({
    page: { totalElements: 3, totalPages: 2, pageNumber: 1, pageSize: 2 },
    items: [rows[1]],
  });
  // A page past the end is empty, not an error.
  expect(pageOf(rows, { page: 2, size: 2 }).items).toEqual([]);
});
