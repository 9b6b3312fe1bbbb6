/*
 * Checks how taskQuery turns a view into query fields: the filters count for everybody's tasks and
 * are ignored in the user's own views.
 */
import { taskFilters, taskQuery } from "./taskFilter";

/**
 * Status and period are both filled in, so a view that wrongly took over a filter would show it.
 */
const tabs = taskFilters("Finish").map((tab) =>
  tab.key === "date" ? { ...tab, value: "2024-03-01,2024-03-07" } : tab,
);

test("everybody's tasks follow the filters", () => {
  expect(taskQuery({ tabs }, "7")).toMatchObject({
    queryType: "All",
    status: "Finish",
    startTime: "2024-03-01",
    endTime: "2024-03-07",
  });
  expect(taskQuery({ tabs: taskFilters() }, "7")).toMatchObject({
    startTime: "",
    endTime: "",
  });
});

// Only the listed fields are compared. View 0 expects status "" although the tabs say "Finish".
test.each([
  [0, { mineId: "7", executorId: "", publisherId: "", status: "" }],
  [1, { mineId: "", executorId: "7", status: "NotStart|Perform" }],
  [2, { executorId: "7", status: "Finish" }],
  [3, { publisherId: "7", executorId: "", status: "" }],
])("the user's own view %i looks past the filters", (own, asked) => {
  const query = taskQuery({ own, tabs, isTodo: true }, "7");
  expect(query).toMatchObject({ queryType: "Mine", startTime: "", ...asked });
});
