/*
 * These walks manage departments, staff and applicants in the browser and compare the outcome with
 * the back end's tables. Expected ids are looked up there by name, since the pages show names
 * only. Some steps act behind the page's back, by a request of another user, a row changed
 * directly or a lost answer, to see whether the app catches up. Rows taken from a table are read
 * again after saving, which works as long as the tables change their rows in place.
 */
import { post } from "../backend/testing";
import { goBack, loseAnswer, pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "a manager adds a department and corrects who works there": async (app) => {
    const { page, backend } = app;
    await signInTo(app, "组织管理", "13800000001");
    await pressButton(app, "添加组织");
    await write(app, "组织名称", "信息中心");
    await pressButton(app, "保存");
    await page.getByText(/^信息中心/).click();
    await app.see("暂无人员和部门信息");

    await goBack(app);
    await page.getByText(/^财务部/).click();
    // The id is kept because the department is renamed below and couldn't be found by "财务部" any
    // more.
    const finance = backend.db.of("departments").find((row) => row.name === "财务部")?.id;
    const staff = backend.db.of("staffs").find((row) => row.departmentId === finance);
    if (!staff) throw new Error("Nobody works in the department");
    await app.press(staff.name);
    await write(app, "职位", "会计");
    await pressButton(app, "保存");
    await app.see("成员审核");
    // staff is the row found before the form was opened, so it shows the new position only because
    // the back end writes into that same object.
    if (staff.position !== "会计") throw new Error("The new position isn't kept");
    // The walk touched neither field. They would be empty if the form sent back only what was
    // typed, or blanks for the rest.
    if (!staff.entryDate || !staff.mobile) throw new Error("Saving lost what the form read");

    await pressButton(app, "编辑");
    await write(app, "组织名称", "财务中心");
    await app.press("部门负责人");
    await shown(app, "申安工程监理有限公司下级").last().click();
    await shown(app, "财务部下级").last().click();
    // The second person of the department; the first is the one whose position was changed above.
    const head = backend.db.of("staffs").filter((row) => row.departmentId === finance)[1];
    await app.press(head?.name ?? "");
    await pressButton(app, "保存");
    await app.see("更新成功");
    const changed = backend.db.of("departments").get(finance);
    // Name and head were changed in one form, so both have to arrive with one save.
    if (changed?.name !== "财务中心" || changed.managerStaffId !== head?.id) {
      throw new Error("The department has another name or head");
    }
  },

  "somebody is taken on in a new department, and moves to another": async (app) => {
    const { page, backend } = app;
    // Both lookups are functions because their answers change: the new department doesn't exist
    // yet, and the employee moves later.
    const department = (name: string) =>
      backend.db.of("departments").find((row) => row.name === name)?.id;
    const placeOf = (name: string) =>
      backend.db.of("staffs").find((row) => row.name === name)?.departmentId;
    await signInTo(app, "组织管理", "13800000001");
    await pressButton(app, "添加组织");
    await write(app, "组织名称", "信息中心");
    await pressButton(app, "保存");
    await page.getByText(/^信息中心/).click();
    await app.see("暂无人员和部门信息");
    await pressButton(app, "添加员工");
    await write(app, "姓名", "欧阳明月");
    await write(app, "手机号码", "13012345678");
    await app.press("入职时间");
    await pressButton(app, "确定");
    await app.press("转正状态");
    await app.press("已转正");
    await app.press("实际转正日期");
    await pressButton(app, "确定");
    // A date is entered for somebody who has passed probation, and only then is the status changed
    // to one without probation. The date chosen before must not be saved along with it.
    await app.press("转正状态");
    await app.press("无需转正");
    await goBack(app);
    await app.see("当前内容未提交，确定离开？");
    // Cancelling stays on the form with its contents, which the save right after depends on.
    await app.press("取消");
    await pressButton(app, "保存");
    await page.getByText("欧阳明月").click();
    if (placeOf("欧阳明月") !== department("信息中心")) throw new Error("They work elsewhere");
    const { promotionDate } = backend.db.of("staffs").find(({ name }) => name === "欧阳明月") as {
      promotionDate?: string;
    };
    if (promotionDate) throw new Error("A probation that there isn't has an end");

    await app.press("部门");
    await shown(app, "申安工程监理有限公司下级").last().click();
    await page
      .getByText(/^财务部/)
      .filter({ visible: true })
      .last()
      .click();
    await app.see("编辑员工");
    await pressButton(app, "保存");
    // Saving leads back to the department they came from, which is empty again because they were
    // its only employee.
    await app.see("暂无人员和部门信息");
    if (placeOf("欧阳明月") !== department("财务部")) throw new Error("They haven't moved");
  },

  "a manager of two companies decides under the one that was applied to": async (app) => {
    const { page, backend } = app;
    await app.signIn({ mobile: "13800000005" });
    // The app stands under the first company, while the application below goes to company "2". The
    // decision has to be made under that one, without the manager switching by hand.
    await app.see("申安工程监理有限公司");
    await app.press("消息");
    // Written as a GraphQL literal, so the keys stand without quotes; only the whole query is then
    // turned into JSON.
    const form = '{ companyId: "2", name: "陈思远", reason: "应聘监理员" }';
    const query = `mutation { companyJoinApplyCreate(form: ${form}) { id } }`;
    // Sent outside the browser with a session begun for user "3", so the manager's page stays open
    // and signed in as it was.
    await post(`${app.url}/graphql`, JSON.stringify({ query }), {
      "content-type": "application/json",
      authorization: `Bearer ${backend.sessions.begin("3").access_token}`,
    });
    await app.press("工作通知");
    await app.press("您有新的加入申请待审核");
    await app.see("远航建设咨询有限公司");
    await app.press("部门");
    await page
      .getByText(/^咨询部/)
      .filter({ visible: true })
      .last()
      .click();
    await write(app, "职位", "监理员");
    await pressButton(app, "确定");
    await app.see("加入部门:");
    const staff = backend.db.of("staffs").filter((row) => row.userId === "3");
    const office = backend.db.of("departments").find((row) => row.name === "咨询部")?.id;
    // The length matters as much as the place: a second row would mean that the applicant was also
    // taken on elsewhere, for instance in the first company.
    if (staff.length !== 1 || staff[0]?.companyId !== "2" || staff[0].departmentId !== office) {
      throw new Error("The applicant isn't where they were put");
    }
  },

  "an applicant is taken on": async (app) => {
    const { page, backend } = app;
    const staffOf = (department: string) => {
      const id = backend.db.of("departments").find((row) => row.name === department)?.id;
      return backend.db.of("staffs").filter((row) => row.departmentId === id).length;
    };
    // Counted beforehand, so that the check doesn't depend on how many people the demonstration
    // puts there.
    const before = staffOf("财务部");
    await signInTo(app, "组织管理", "13800000001");
    await app.press("成员审核");
    await page.getByText("待审核").first().click();
    await app.press("部门");
    await page
      .getByText(/^财务部/)
      .filter({ visible: true })
      .last()
      .click();
    await pressButton(app, "确定");
    // Waits until the form has gone, and the decision with it, before the table is counted.
    await page.getByText("审核结果", { exact: true }).waitFor({ state: "detached" });
    if (staffOf("财务部") !== before + 1) throw new Error("Nobody new is in the department");
  },

  "of two colleagues who decide, the second sees what the first has decided": async (app) => {
    const { page, backend } = app;
    await signInTo(app, "组织管理", "13800000001");
    await app.press("成员审核");
    await page.getByText("待审核").first().click();
    await app.press("拒绝");
    await write(app, "审核意见", "资料不全");
    // Plays the first colleague: the applications are approved while this user's form is already
    // open and filled in. The refusal sent next therefore comes too late.
    for (const apply of backend.db.of("joinApplies").all()) apply.status = "Approved";
    await pressButton(app, "确定");
    await app.see("该申请已处理");
    await app.see("审核结果:");
    // With the decision shown there is nothing left to confirm, so the button has to go instead of
    // inviting a second try.
    await page.getByText("确定", { exact: true }).waitFor({ state: "detached" });
  },

  "who was deleted isn't listed any more, though nobody answered": async (app) => {
    const { page, backend } = app;
    const department = backend.db.of("departments").find(({ name }) => name === "财务部");
    const staff = backend.db.of("staffs").find((row) => row.departmentId === department?.id);
    await signInTo(app, "组织管理", "13800000001");
    await page.getByText(/^财务部/).click();
    await app.press(staff?.name ?? "");
    // The presses are handed over as a function so that they happen while the answer to
    // staffDelete is being lost. The app gets no success to act upon, and the list must still be
    // right when the user returns to it.
    await loseAnswer(app, "staffDelete", async () => {
      await app.press("删除");
      await app.press("确认");
    });
    await goBack(app);
    await app.see("添加员工");
    await page
      .getByText(staff?.name ?? "", { exact: true })
      .filter({ visible: true })
      .waitFor({ state: "detached" });
  },

  "a friend who is removed leaves the address book": async (app) => {
    const { page } = app;
    await app.signIn({ mobile: "13800000001" });
    await app.press("消息");
    await shown(app, "通讯录").last().click();
    await app.press("林海燕");
    await shown(app, "更多").last().click();
    await app.press("删除好友");
    await app.press("确认");
    await app.see("删除成功");
    // Back on the list of friends, only visible entries count; a page left underneath may still
    // hold the name.
    await app.see("我的好友");
    await page
      .getByText("林海燕", { exact: true })
      .filter({ visible: true })
      .waitFor({ state: "detached" });
  },
};

export default walks;
