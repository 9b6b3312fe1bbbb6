/*
 * Checks that a closing script tag in chart data stays data.
 */
import { chartPage, deliver } from "./chartPage";

test("a name in the data can't end the script around it", () => {
  const evil = '</script><script>alert("x")</script>';
  const page = chartPage("", { title: { text: evil } });
  expect(page).not.toContain(evil);
  expect(page).not.toContain("<script>alert");
  // Cuts off `receive(` and `); true;`, eight characters each.
  expect(JSON.parse(deliver({ types: "CLEAR", payload: evil }).slice(8, -8))).toMatchObject({
    payload: evil,
  });
});
