/*
 * Walks through the project's board: a count opens its records with the chosen period kept, the
 * ranking leads to a person's score, and going back to a tab doesn't fetch the board again.
 */
import { goBack, signInTo } from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "the project's board counts its records and opens them; its ranking leads to a person": async (
    app,
  ) => {
    const { page, press, see } = app;
    await signInTo(app, "项目看板", "13800000001");
    await see("工作台帐");
    const period = page.getByText(/^全部 /).first();
    await period.click();
    await press("今日");
    await press("确定");
    await page.getByRole("button", { name: /巡视$/ }).last().click();
    await see("今日");
    await goBack(app);

    await press("查看更多");
    await press("周建国");
    await see("得分项");
    await goBack(app);
    await goBack(app);

    await press("主体结构施工阶段");
    await see("高支模专项方案审查");
    await press("施工");
    await see("危大动态");
    // Gathers request bodies from here on, so the board's first load isn't among them. A request
    // without a body counts as an empty text.
    const read: string[] = [];
    page.on("request", (request) => read.push(request.postData() ?? ""));
    await press("监理");
    await page
      .getByText(/^今日 /)
      .first()
      .waitFor();
    await press("施工");
    await see("危大动态");
    if (read.some((body) => body.includes("Kanban"))) throw new Error("the board was read again");
  },
};

export default walks;
