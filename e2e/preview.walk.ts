import { shown } from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "a document is read and forwarded to a colleague's chat": async (app) => {
    const { page, press } = app;
    await app.open();
    await app.signIn({ mobile: "13800000001" });
    await press("企业资料");
    await press("监理工作手册.docx");
    const document = page.frameLocator("iframe").last();
    await document.getByText("第二章 质量控制").waitFor();

    await shown(app, "更多").last().click();
    await press("转发");
    await press("李晓东");
    await app.see("转发成功");
    const tab = page.getByRole("tab", { name: "消息" });
    while (!(await tab.isVisible())) await shown(app, "返回").last().click();
    await tab.click();
    await page.getByText("李晓东").first().click();
    await page.getByText("监理工作手册.docx").last().waitFor();
  },
};

export default walks;
