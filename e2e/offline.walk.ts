import type { Walk } from "./walk";

/** Applications that are a menu or a page of the web: they open without the back end. */
const alwaysThere = [
  "企业学院",
  "规范库",
  "基础数据",
  "项目设置",
  "客户管理",
  "投标管理",
  "经营报表",
];

/** Opens every application of a group without the back end, and again once it is back. */
const recovers =
  (group: string): Walk =>
  async ({ page, signIn, press, see }) => {
    let isDown = false;
    await page.route("**/graphql", (route) => (isDown ? route.abort() : route.continue()));
    await signIn({ mobile: "13800000001" });
    await press("全部应用");
    await see(group);
    const text = (await page.locator("body").innerText()).split("\n");
    const names = text.slice(text.indexOf(group)).filter((line) => /\p{Script=Han}{2}/u.test(line));
    const end = names.indexOf("收起", 2);
    const applications = names.slice(2, end < 0 ? undefined : end - 1);
    if (applications.length === 0) throw new Error(`nothing under ${group}`);

    const again = page.getByText("重新加载", { exact: true }).filter({ visible: true });
    for (const name of applications.filter((each) => !alwaysThere.includes(each))) {
      isDown = true;
      await press(name);
      await again.first().waitFor();
      isDown = false;
      await again.first().click();
      await again.waitFor({ state: "hidden" });
      await page.getByLabel("返回").filter({ visible: true }).last().click();
      await see("设置常用应用");
    }
  };

const groups = ["日常办公", "企业管理", "现场管理", "质量安全", "项目协同", "项目资料"];

const walks: Record<string, Walk> = Object.fromEntries(
  groups.map((group) => [`without a back end, then with one again: ${group}`, recovers(group)]),
);

export default walks;
