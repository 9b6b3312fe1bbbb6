/*
 * Follows the builders' people and their certificates from registration to checks on a patrol, and
 * managers' attendance as well. The walks prepare some rows directly in the back end's tables, act
 * on the screen, and compare the tables afterwards. Certificates are the delicate part: several
 * may share a name or have none, and an edit must reach the right one without losing its other
 * fields.
 */
import { notify } from "../backend/messaging/notify";
import { goBack, pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "a crane driver is registered with a certificate, found by it and checked on a patrol": async (
    app,
  ) => {
    const { page, press, see, backend } = app;
    await signInTo(app, "施工人员", "13800000001");
    await press("人员信息");
    await press("特种作业人员");
    await shown(app, "添加").last().click();
    await write(app, "姓名", "高师傅");
    await press("施工单位");
    await press("上海建安第五工程有限公司");
    await press("添加");
    await press("证书类型");
    await press("特种设备证书");
    await write(app, "作业种类", "塔吊司机");
    await write(app, "证书编号", "沪T-1");
    await write(app, "证书名称", "塔吊操作证");
    await press("确定");
    await see("塔吊操作证");
    await pressButton(app, "提交");
    await see("塔吊司机");
    // Looks the person up when called, as the row exists only after the form was sent.
    const worker = () => backend.db.of("specialPersons").find(({ name }) => name === "高师傅");
    // A person who wasn't stored gives undefined, which isn't 1 either, so this covers both
    // failures.
    if (worker()?.certificates.length !== 1) throw new Error("The certificate isn't stored");

    // Three screens were opened on the way here, and 巡视 is pressed on the one below them.
    for (let level = 0; level < 3; level += 1) await goBack(app);
    await press("巡视");
    await press("单作业面");
    await page.getByRole("switch", { name: "证书检查" }).click();
    await press("人员");
    await app.type(page.getByPlaceholder("请输入姓名"), "高师傅");
    await press("高师傅");
    await press("未带");
    await pressButton(app, "完成");
    await see("(塔吊操作证)");
    await page.getByText("(塔吊操作证)").click();
    await see("检查结果");
    await press("正常");
    await pressButton(app, "完成");
    await see("(塔吊操作证)");
  },

  "certificates of one name, and one without any, each keep their own": async (app) => {
    const { page, press, see, backend } = app;
    const chief = backend.db.of("buildChiefs").find((row) => row.projectId === "1");
    if (!chief) throw new Error("There is no manager");
    const remark = "原件在公司";
    // The certificates made here share their date and remark, and by default their name, so it is
    // the code that tells them apart.
    const certificate = (certificateCode: string, certificateName = "注册建造师") => ({
      certificateName,
      certificateCode,
      certificateDate: "2030-01-01",
      remark,
    });
    // The only one that has run out; its date is the one that must move.
    const old = { ...certificate("沪A-2"), certificateDate: "2025-01-01" };
    chief.certificates = [certificate("沪A-1"), old, certificate("沪A-3", "")];
    await signInTo(app, "巡视", "13800000001");
    await press("单作业面");
    await page.getByRole("switch", { name: "证书检查" }).click();
    await press("人员");
    // Two certificates bear this name, so the label needs the code to choose between them.
    await press("注册建造师 沪A-2");
    await shown(app, "修改有效期").click();
    await press("确定");
    await see("修改成功");
    await pressButton(app, "完成");
    await page.getByText("(注册建造师)").click();
    await see("检查结果");
    // The patrol shows the certificate by its name alone, which fits two of them. Changing a date
    // from here could hit the wrong one, so the button may not be offered.
    if (await shown(app, "修改有效期").count()) throw new Error("Whose date would that be?");
    for (let level = 0; level < 2; level += 1) await goBack(app);
    await press("确认");
    await goBack(app);

    await press("施工人员");
    await press("人员信息");
    await press(chief.name);
    await press("更多");
    await press("编辑");
    // A certificate without a name is listed under its code.
    await press("沪A-3");
    await write(app, "证书名称", "安全员证");
    await press("确定");
    await write(app, "岗位", "施工员");
    await pressButton(app, "提交");
    await see("安全员证");
    // Reads the row found at the start, so it counts on the back end changing that object and not
    // putting another in its place.
    const [first, second, third] = chief.certificates;
    if (first?.certificateDate !== "2030-01-01" || second?.certificateDate === "2025-01-01") {
      throw new Error("Not the second certificate's date was moved");
    }
    if (third?.certificateDate !== "2030-01-01" || third.remark !== remark) {
      throw new Error("The certificate without a name lost what it had");
    }
    for (let level = 0; level < 2; level += 1) await goBack(app);
    await press("到岗检查");
    // Waits for the second match, so at least two places must name this post: the edited one
    // doesn't stand alone.
    await page.getByText("施工员").nth(1).waitFor();
  },

  "a manager's presence is recorded for the day, and corrected": async (app) => {
    const { page, press, see, backend } = app;
    await signInTo(app, "施工人员", "13800000001");
    await press("到岗检查");
    await press("未检查");
    await press("出勤");
    await press("确定");
    await see("核查人: 周建国");
    // The day already has a check, so this opens the recorded one, where 修改 leads to the
    // correction.
    await press("出勤");
    await press("修改");
    await press("缺勤");
    await press("确定");
    await see("检查详情");
    await page.getByText("缺勤").last().waitFor();
    const duties = backend.db.of("chiefDuties").all();
    // The correction must overwrite the day's check: a second row fails, and so does one that
    // still says present.
    if (duties.length !== 1 || duties[0]?.isDuty !== false)
      throw new Error("Not one check, changed");
  },

  "a notice leads to another project's certificates, whose holder stays with its builders": async (
    app,
  ) => {
    const { press, see, backend } = app;
    const { db } = backend;
    const mobile = "13800000005";
    await app.signIn({ mobile });
    const userId = db.of("users").find((user) => user.mobile === mobile)?.id ?? "";
    // The second membership in the table's order, to get a project other than the user's first.
    const projectId = db.of("members").filter((member) => member.userId === userId)[1]?.projectId;
    const chief = db.of("buildChiefs").find((row) => row.projectId === projectId);
    if (!chief) throw new Error("There is no second project with a manager");
    // Puts the notice straight into the back end; `keyId` carries the project whose certificates
    // it should open.
    notify(db, userId, { type: "SpecialPerson", title: "证书即将过期", keyId: projectId });
    await press("消息");
    await press("工作通知");
    await press("证书查询");
    await press(`${chief.name} 一级建造师注册证书`);
    await press("更多");
    await press("编辑");
    await press("施工单位");
    await press("中远市政工程有限公司");
    await pressButton(app, "提交");
    await see("施工项目经理 · 中远市政工程有限公司");
    // Follows the manager's builder to its project. The name on the screen doesn't tell which
    // project the chosen builder belongs to, but this row does.
    if (db.of("projectOrgs").get(chief.buildOrgId)?.projectId !== projectId) {
      throw new Error("The manager went to a builder of the current project");
    }
  },
};

export default walks;
