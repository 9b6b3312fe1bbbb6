/*
 * Writes work reports and reads them back, by their author and by the person they are meant for.
 * The first walk takes a daily report from draft to submitted, signs out and opens it as the
 * receiver, who must not be able to change it. The second writes a report with a document in a
 * frame, plants an extra entry in the stored row and makes sure that an edit elsewhere leaves it
 * alone.
 */
import type { App } from "./app";
import { addPhoto, goBack, messageGone, pressButton, signInTo, write } from "./forms";
import type { Walk } from "./walk";

async function openReports(app: App, mobile: string) {
  await signInTo(app, "工作汇报", mobile);
  // Waits for the page's own text, so that callers can press its entries straight away.
  await app.see("写汇报");
}

const walks: Record<string, Walk> = {
  "a daily report: a draft, submitted, read by whom it is for": async (app) => {
    const { page } = app;
    await openReports(app, "13800000002");
    await app.press("日报");
    // Submitting the empty form must name the missing field before anything is written.
    await app.press("提交");
    await app.see("请输入今日工作");
    await write(app, "今日工作", "检查塔吊限位装置");
    await addPhoto(app);
    await pressButton(app, "保存");
    await app.press("我发出的");
    await app.see("草稿");
    // The pattern needs a date's last character before the report's name, so it passes over labels
    // that consist of the name alone.
    await page
      .getByText(/日 日报/)
      .first()
      .click();
    await app.see("检查塔吊限位装置");
    await app.press("更多");
    await app.press("提交");
    // The draft mark must vanish from the page without reopening the report.
    await page.getByText("草稿").first().waitFor({ state: "hidden" });
    await messageGone(app, "已提交");

    await app.signOut();
    await openReports(app, "13800000001");
    await app.press("我收到的");
    await page
      .getByText(/日 日报/)
      .first()
      .click();
    await app.see("检查塔吊限位装置");
    // The count doesn't wait, which is sound only because the report's text has been seen just
    // before.
    if (await page.getByText("更多").filter({ visible: true }).count()) {
      throw new Error("another's report can be changed");
    }
  },

  "a report's document is written, changed and read, and what nobody touched stays": async (
    app,
  ) => {
    const { page, press, see, backend } = app;
    const reports = backend.db.of("workReports");
    await openReports(app, "13800000001");
    await press("月度总结");
    await write(app, "主题", "十二月总结");
    await press("总结文档");
    const paper = page.frameLocator("iframe").last();
    await app.type(paper.locator("textarea"), "本月完成主体结构");
    // An exact match keeps this from also finding the text that reports the save, which contains
    // the same word.
    await paper.getByText("保存", { exact: true }).click();
    await paper.getByText("已保存").waitFor();
    await goBack(app);
    await pressButton(app, "保存");
    await see("写汇报");
    const report = reports.find(({ sheetData }) =>
      sheetData.some(({ value }) => value === "十二月总结"),
    );
    // An entry of a kind that the walk never enters through the form. It stands for data that the
    // edit form has to carry along untouched.
    const odd = { title: "旧图片", inputType: "Picture", value: "https://example.com/a.jpg" };
    if (!report) throw new Error("The report isn't stored");
    // This relies on find handing out the stored row itself, so that the push changes what the
    // back end serves. It happens before the report is opened, so the app loads the entry with the
    // rest.
    report.sheetData.push(odd);

    await press("我发出的");
    await page
      .getByText(/月度总结/)
      .first()
      .click();
    await press("打开文档");
    await page.frameLocator("iframe").last().getByText("本月完成主体结构").waitFor();
    await goBack(app);
    await press("更多");
    await press("编辑");
    await write(app, "主题", "十二月工作总结");
    await pressButton(app, "保存");
    await see("十二月工作总结");
    const kept = report.sheetData.find(({ title }) => title === odd.title)?.value;
    // Only the subject was edited. A value that is missing or altered here means that saving
    // rewrote the entry instead of keeping it.
    if (kept !== odd.value) throw new Error(`Of an entry that nobody touched is left: ${kept}`);
  },
};

export default walks;
