/*
 * Sets up attendance groups and checks whom they take in: one that takes a person over from
 * another group and is deleted again, one for a project that leaves a person out, and one seen by
 * somebody with limited rights. The walks go back and forth between 设置, where groups are changed,
 * and 打卡, where the group in force is shown.
 */
import { goBack, pressButton, shown, write } from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "a group with a shift of its own takes somebody over, and is deleted again": async (app) => {
    const { page, press, see, backend } = app;
    // Looked up at each call, because the group doesn't exist until the rules are saved.
    const group = () => backend.db.of("attendanceGroups").find(({ name }) => name === "滨江组");
    await app.signIn({ mobile: "13800000001" });
    await press("考勤");
    await see("考勤组：本部考勤组");
    await press("设置");
    await shown(app, "添加").click();
    await write(app, "考勤组名称", "滨江组");

    await press("参与考勤人员");
    await shown(app, "申安工程监理有限公司下级").click();
    await shown(app, "总经理办公室下级").click();
    await press("周建国");
    await press("确定");
    // A person belongs to one group at a time, so joining this one needs consent to leave the
    // other.
    await see("周建国已在其他考勤组中考勤，是否改到此考勤组中考勤");
    await press("是");

    await press("考勤日期");
    await press("设置班次");
    await press("新增考勤班次");
    await write(app, "班次名称", "半日班");
    await press("一天2次上下班");
    await press("确定");
    await see("操作成功");
    await page.getByText("半日班").click();
    // Pressing a day that is on turns it off, which leaves Monday to Thursday.
    await shown(app, "每周五").click();
    await press("确定");
    await see("每周一、周二、周三、周四");

    await press("新增考勤地点");
    // The address has to be found before the place is confirmed.
    await page
      .getByText(/^上海市/)
      .filter({ visible: true })
      .first()
      .waitFor();
    await press("确定");
    await pressButton(app, "保存规则信息");
    await press("是");
    await page.getByText("周一、周二、周三、周四:09:00 ~ 12:00、13:00 ~ 18:00").waitFor();
    // Exactly one member; a group that wasn't stored gives undefined and fails as well.
    if (group()?.staffIds.length !== 1) throw new Error("Nobody is in the group");

    await press("打卡");
    await see("考勤组：滨江组");
    await press("设置");
    await shown(app, "删除滨江组").click();
    await press("是");
    await shown(app, "删除滨江组").waitFor({ state: "hidden" });
    // With the group gone, the person must be back in the one they came from.
    await press("打卡");
    await see("考勤组：本部考勤组");
  },

  "a project's group leaves somebody out": async (app) => {
    const { page, press, see } = app;
    await app.signIn({ mobile: "13800000001" });
    await press("考勤");
    await press("设置");
    await shown(app, "添加").click();
    await write(app, "考勤组名称", "工地组");
    await press("项目成员");
    await press("参与考勤项目");
    await page.getByText("张江人工智能岛二期工程").filter({ visible: true }).click();
    await press("无需考勤的人员");
    await press("李晓东");
    await press("确定");
    await press("新增考勤地点");
    await page
      .getByText(/^上海市/)
      .filter({ visible: true })
      .first()
      .waitFor();
    await press("确定");
    await pressButton(app, "保存规则信息");
    await press("是");
    await press("工地组");
    await see("编辑考勤组");
    // The group is opened again from the list, so the person left out must have been stored; one
    // name gives a count of 1.
    await see("李晓东等1人");
  },

  "who manages a group without the company changes only what was left to them": async (app) => {
    const { page, press, see } = app;
    await app.signIn({ mobile: "13800000005" });
    await press("考勤");
    await press("设置");
    await press("考勤组设置");
    await press("现场监理组");
    // This group opens for viewing, the next one for editing: the same account has different
    // rights in each.
    await see("查看考勤组");
    await goBack(app);
    await press("本部考勤组");
    await see("编辑考勤组");
    await page.getByRole("switch", { name: "打卡必须拍照" }).click();
    // Leaving with a changed switch must ask first. Cancelling keeps the change, so it can still
    // be saved.
    await goBack(app);
    await see("当前内容未提交，确定离开？");
    await press("取消");
    await pressButton(app, "保存规则信息");
    await press("是");
    await press("本部考勤组");
    // Opening the group anew shows the stored state, so checked proves that the switch was saved.
    await page.getByRole("switch", { name: "打卡必须拍照", checked: true }).waitFor();
  },
};

export default walks;
