/*
 * Opens company documents in their viewers and checks that they really load: an office document in
 * a frame, a picture, a PDF, a video and a file that can't be played. The small PDF and film are
 * built in memory, and upload puts them into the document list through the file chooser. Further
 * walks forward a document to a chat and edit one on the console's page, then open it again to
 * find the result.
 */
import { inflateRawSync } from "node:zlib";
import type { App } from "./app";
import { goBack, photo, shown } from "./forms";
import type { Walk } from "./walk";

/**
 * A single empty page of 200 by 200 units. The walk checks only that the request for it succeeds,
 * not what is drawn.
 */
const pdf = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 200 200]>>endobj
trailer<</Root 1 0 R>>`;

/** Half a second of two colours. */
const film = inflateRawSync(
  Buffer.from(
    [
      "jVJBaBNBFH2zixXEkBVT6MHiViP2YGzVKupBg1FIsUKr2JMetplss3Ynu+xMllQEo4LoRcSLIGLppfeeindB8eJV",
      "qPd6UAyoPUTbkd3Nkm1SxYHPn//n//f/f/MBZE0x71rcYYCCQFvcOWVx57jvjp5h7tgxQFlhjuMDqDO/QgmiszbV",
      "xzpa/Rx5lRwIEMeEZ4vRa+fxz6MASlp4xhyAipgL66u99ZOoSq4H5X960NoCssCoZQA4wujf5q2NxrWuvwkvuQq1",
      "vRjPt2g5iT9t0bJTNKrULgcx5ByzqiaAjM8qtKudQzR6G6Re2Uy0m6p5th7HbnAxYwf9csFLiWSNC8ETdoYLfrtr",
      "do2LkpOwl7ngNFFoMfj5hL2VKw0aikAoYcSu6cmCXnCoVZ3d/gcHpAzyXIO7CcTMjPBEV2TGd0uFqNw9kooue0uO",
      "7VVLdh0EKZAGgGHml+sAdOGFevtGgUfMcQIGNWZWkgO6wjNC9kXgVxCySqLsjDCp6N4O4dWqBOoOAIE8VUL3nn4A",
      "B4H0CIATQOpatEDp1chW19oLtcyoIe6PP7gwiSbW+05n9w2cBfQ8Du+c3y83m46Ucv0k8BD5Z81FvYHdLqDcXPh1",
      "57E6ldoYvDHy3b/0/MDk+8tDhP9cWpHy20cp5aauhSkvh8cbUF3gyrs2xFAHQntyy3rxanbp6+svbz9cbPW3xNXW",
      "j/xdKT9ZUsrfR/UIIltEDAFggplesP9jwvQM0iHufC/JymqCfBKR7cXbNfEH",
    ].join(""),
    "base64",
  ),
);

async function upload(app: App, name: string, content: string | Buffer) {
  await shown(app, "添加").click();
  const chooser = app.page.waitForEvent("filechooser");
  await shown(app, "上传文件").click();
  // Everything goes up under the same generic type, so only the name and the bytes tell one kind
  // of file from another. Buffer.from takes the text of the PDF as well as the film's buffer.
  await (await chooser).setFiles({
    name,
    mimeType: "application/octet-stream",
    buffer: Buffer.from(content),
  });
  // Returns only when the name shows in the list, so that the next upload or press finds the list
  // up to date.
  await shown(app, name).waitFor();
}

const walks: Record<string, Walk> = {
  "a document is read and forwarded to a colleague's chat": async (app) => {
    const { page, press } = app;
    await app.signIn({ mobile: "13800000001" });
    await press("企业资料");
    await press("监理工作手册.docx");
    // Viewers are frames, and an earlier one may still be in the page, so the last is taken. Its
    // content is reached through the frame, since page locators don't look inside.
    const document = page.frameLocator("iframe").last();
    await document.getByText("第二章 质量控制").waitFor();

    await shown(app, "更多").last().click();
    await press("转发");
    await press("李晓东");
    await app.see("转发成功");
    const tab = page.getByRole("tab", { name: "消息" });
    // The number of pages piled up after forwarding isn't fixed here, so the walk goes back until
    // the tab bar is visible.
    while (!(await tab.isVisible())) await goBack(app);
    await tab.click();
    await press("[文件消息]监理工作手册.docx");
    await app.see("监理工作手册.docx");
  },

  "a picture is saved; a PDF, a video and a broken file are opened": async (app) => {
    const { page } = app;
    await app.signIn({ mobile: "13800000001" });
    await app.press("企业资料");
    await upload(app, "现场.png", photo.buffer);
    await upload(app, "剖面图.pdf", pdf);
    await upload(app, "浇筑.mp4", film);
    // Plain text under a video's name: the list accepts it, and only opening it must fail.
    await upload(app, "损坏.mp4", "no video");

    await app.press("现场.png");
    // Holding the button down for 900 ms makes this a long press, which brings up the choice to
    // save. The plain click further down ends the viewing, so that the file list can be pressed
    // again.
    await page.getByLabel(/^图片1/).click({ delay: 900 });
    // The download is awaited from before the press, since it may begin at once.
    const saved = page.waitForEvent("download");
    await app.press("保存图片");
    await saved;
    await app.see("保存成功");
    await page.getByLabel(/^图片1/).click();

    // The listener is set before the PDF is opened, for the same reason as the download's, and
    // matches by the ending in the address. ok() is true for a status from 200 to 299.
    const answer = page.waitForResponse((reply) => reply.url().includes(".pdf"));
    await app.press("剖面图.pdf");
    if (!(await answer).ok()) throw new Error("The PDF isn't there");
    await goBack(app);

    await app.press("浇筑.mp4");
    // A video element alone proves nothing, so the walk waits until the playing time has moved
    // past 0. While there is no element the expression gives 0 and the wait goes on.
    await page.waitForFunction(() => (document.querySelector("video")?.currentTime ?? 0) > 0);
    await goBack(app);
    await app.press("损坏.mp4");
    await app.see("预览失败");
  },

  "a document is changed on the console's page, and shown as changed": async (app) => {
    const { page } = app;
    await app.signIn({ mobile: "13800000001" });
    await app.press("企业资料");
    await app.press("监理工作手册.docx");
    await shown(app, "更多").last().click();
    await app.press("在线编辑");
    const office = page.frameLocator("iframe").last();
    await app.type(office.getByRole("textbox"), "第四章 进度控制");
    await office.getByRole("button").click();
    // The frame must report the save before the walk leaves, or the page could be closed with the
    // text unsaved.
    await office.getByText("已保存").waitFor();
    await goBack(app);
    await app.press("监理工作手册.docx");
    // The document is opened afresh, so the new chapter has to come from what was stored and not
    // from the editor's frame.
    await page.frameLocator("iframe").last().getByText("第四章 进度控制").waitFor();
  },
};

export default walks;
