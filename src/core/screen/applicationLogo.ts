/*
 * Maps application codes to the label, glyph and colour of a tile and, for most of them, to a
 * press handler that works on the caller's navigation object. Handlers read the session store when
 * they run, so a company or project switched after this module has loaded is the one that opens.
 * Three of them share a web view route and two pass the current project through one helper; the
 * others navigate by route name, with parameters of their own where the route is given any.
 */
import { bidsUrl, customersUrl, reportsUrl } from "@/core/config/sites";
import type { Navigation } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import type { GlyphName } from "@/core/utils/glyphs";

/** How an application looks, and where it leads; some lead nowhere. */
interface ApplicationEntry {
  /**
   * Text to show, not a key: 安全管理 stands under both P_1000 and P_2000, and 质量管理 under P_0900 and
   * P_2100, so an entry can only be told apart by its code.
   */
  label: string;
  /**
   * Not unique either: C_0300 and C_0800 share `workXiangmuguanli`. A name outside `GlyphName`
   * fails to compile.
   */
  iconName: GlyphName;
  /**
   * Either a shared value from `colors` or a literal such as "#17C16D"; a change to `colors`
   * doesn't reach the literals.
   */
  color: string;
  /**
   * Absent on entries such as C_0600, so it has to be tested before it is called.
   */
  press?: (navigation: Navigation) => void;
}

/**
 * The title is handed over apart from the entry's label: renaming 客户管理 means changing the string
 * in both places.
 */
const openHelp = (navigation: Navigation, title: string, link: string) =>
  navigation.navigate("CommonPage", { type: "webview", title, link });

/**
 * A function, so that the store is read at each press; a constant would freeze the id and name
 * that the store held when this module loaded.
 */
const currentProject = () => ({
  projectId: appStore.projectId,
  projectName: appStore.project.name,
});

/** Every application that the back end may grant, by its code. */
export const applicationLogo: Record<string, ApplicationEntry | undefined> = {
  C_0100: {
    label: "组织管理",
    iconName: "s_yingyongtubiao26",
    color: colors.deepOrange,
    // The department is put together here, not fetched: a fixed id with the current company's
    // name, which is undefined while the store holds an empty company.
    press: (navigation) =>
      navigation.navigate("OrganizationManagement", {
        department: { id: "0", name: appStore.company.name },
      }),
  },
  C_0200: {
    label: "考勤",
    iconName: "workKaoqin",
    color: colors.icon,
    press: (navigation) => navigation.navigate("Clock"),
  },
  C_0300: {
    label: "项目管理",
    iconName: "workXiangmuguanli",
    color: colors.deepOrange,
    press: (navigation) => navigation.navigate("ProjectManagement"),
  },
  C_0400: {
    label: "企业发文",
    iconName: "workShoufawen",
    color: "#17C16D",
    press: (navigation) => navigation.navigate("Announcement"),
  },
  C_0500: {
    label: "审批",
    iconName: "workShenpi",
    color: "#FFA02E",
    press: (navigation) => navigation.navigate("CompanyAudit"),
  },
  C_0600: { label: "知识管理", iconName: "workZhishiziliao", color: "#3B8BFF" },
  C_0700: {
    label: "绩效考核",
    iconName: "workJixiaokaohe",
    color: colors.deepOrange,
    press: (navigation) => navigation.navigate("CompanyPerformanceExamine"),
  },
  C_0800: { label: "招投标管理", iconName: "workXiangmuguanli", color: colors.icon },
  C_0900: {
    label: "合同管理",
    iconName: "s_yingyongtubiao2",
    color: colors.red,
    press: (navigation) => navigation.navigate("ProjectContract"),
  },
  C_1000: { label: "决策分析", iconName: "s_yingyongtubiao37", color: "#FD913A" },
  C_1100: {
    label: "企业资料",
    iconName: "workYunPan",
    color: colors.amber,
    // The id comes through a getter that turns a missing one into "", while the name is read
    // straight from the company and may be undefined.
    press: (navigation) =>
      navigation.navigate("CloudStorageCompany", {
        companyId: appStore.companyId,
        name: appStore.company.name,
      }),
  },
  C_1200: {
    label: "客户管理",
    iconName: "s_yingyongtubiao_jingyingguanli",
    color: colors.red,
    // The address is configuration, shared through `sites`; only the title is written here.
    press: (navigation) => openHelp(navigation, "客户管理", customersUrl),
  },
  C_1300: {
    label: "投标管理",
    iconName: "s_yingyongtubiao_yonghuguanli",
    color: colors.red,
    press: (navigation) => openHelp(navigation, "投标管理", bidsUrl),
  },
  C_1400: {
    label: "经营报表",
    iconName: "s_yingyongtubiao_toubiao",
    color: colors.red,
    press: (navigation) => openHelp(navigation, "经营报表", reportsUrl),
  },
  C_1500: {
    label: "企业学院",
    iconName: "s_yingyongtubiao_qiyexueyuan",
    color: colors.amber,
    press: (navigation) => navigation.navigate("CompanyCollege"),
  },
  C_1600: {
    label: "企业设置",
    iconName: "s_yingyongtubiao_quanxian",
    color: colors.amber,
    press: (navigation) => navigation.navigate("AuthManage"),
  },
  C_1900: {
    label: "工作汇报",
    iconName: "gongzuohuibao",
    color: "#17C16D",
    press: (navigation) => navigation.navigate("Report"),
  },
  C_2000: {
    label: "资质证书",
    iconName: "qiyezizhi",
    color: colors.amber,
    press: (navigation) => navigation.navigate("CompanyCertificate"),
  },
  C_2100: {
    label: "工程检查评分",
    iconName: "zhuanxiangjiancha",
    color: colors.amber,
    // Not the route of P_3000, which opens `ProjectSpecialInspection`.
    press: (navigation) => navigation.navigate("SpecialInspection"),
  },
  P_0100: {
    label: "项目设置",
    iconName: "xiangmuxinxi",
    color: colors.deepOrange,
    // The parameters have the same shape as those of P_1300, so a change to `currentProject`
    // reaches both `ProjectSetting` and `CloudStorageProject`.
    press: (navigation) => navigation.navigate("ProjectSetting", currentProject()),
  },
  P_0200: {
    label: "项目计划",
    iconName: "s_yingyongtubiao_xiangmujihua",
    color: colors.deepOrange,
    // `currentProject` doesn't fit here: this route takes the user's member id in place of the
    // project's name. That id is undefined once `reset` has left the project as an empty object.
    press: (navigation) =>
      navigation.navigate("BuildPlan", {
        projectId: appStore.projectId,
        myMemberId: appStore.project.projectMemberId,
      }),
  },
  P_0300: {
    label: "任务广场",
    iconName: "workRenwuguangchang",
    color: colors.accent,
    press: (navigation) => navigation.navigate("TaskPlaza"),
  },
  P_0500: {
    label: "巡视",
    iconName: "workXunshi",
    color: colors.accent,
    press: (navigation) => navigation.navigate("Patrol"),
  },
  P_0600: {
    label: "旁站",
    iconName: "workPangzhan",
    color: colors.accent,
    press: (navigation) => navigation.navigate("SiteStation"),
  },
  P_0700: {
    label: "进场验收",
    iconName: "jinchangyanshou",
    color: colors.green,
    press: (navigation) => navigation.navigate("AllAcceptSheets"),
  },
  P_0800: {
    label: "检验",
    iconName: "workJianyan",
    color: "#40A4FF",
    press: (navigation) => navigation.navigate("ExamineTaskList"),
  },
  P_0900: { label: "质量管理", iconName: "workZhiliangguanli", color: "#FCB72B" },
  P_1000: { label: "安全管理", iconName: "s_anquanguanli", color: colors.red },
  P_1100: {
    label: "项目日志",
    iconName: "workXiangmurizhi",
    color: "#17C16D",
    press: (navigation) => navigation.navigate("Journal"),
  },
  P_1200: {
    label: "会议纪要",
    iconName: "workHuiyi",
    color: "#17C194",
    press: (navigation) => navigation.navigate("Meeting"),
  },
  P_1300: {
    label: "项目资料柜",
    iconName: "workZiliaoguanli",
    color: colors.red,
    press: (navigation) => navigation.navigate("CloudStorageProject", currentProject()),
  },
  P_1400: {
    label: "基础数据",
    iconName: "s_yingyongtubiao31",
    color: colors.deepOrange,
    // Only the id goes along, which is "" when no project is chosen.
    press: (navigation) => navigation.navigate("BaseData", { projectId: appStore.projectId }),
  },
  P_1500: {
    label: "项目看板",
    iconName: "workXiangmutongji",
    color: colors.green,
    press: (navigation) => navigation.navigate("ProjectBulletinBoard"),
  },
  P_1600: {
    label: "机械进退场",
    iconName: "s_yingyongtubiao30",
    color: colors.accent,
    press: (navigation) => navigation.navigate("MachineryHome"),
  },
  P_1700: {
    label: "问题跟踪",
    iconName: "s_yingyongtubiao16",
    color: colors.amber,
    press: (navigation) => navigation.navigate("Issue"),
  },
  P_1800: {
    label: "工程日历",
    iconName: "workGongChengRiLi",
    color: colors.amber,
    press: (navigation) => navigation.navigate("ProjectCalendar"),
  },
  P_1900: {
    label: "项目收发文管理",
    iconName: "s_yingyongtubiao_shoufawen",
    color: colors.amber,
    press: (navigation) => navigation.navigate("ProjectDocs"),
  },
  P_2000: {
    label: "安全管理",
    iconName: "s_anquanguanli",
    color: colors.red,
    // P_1000 has the same label, glyph and colour but no handler, so of the two only this code
    // leads anywhere.
    press: (navigation) => navigation.navigate("Security"),
  },
  P_2100: {
    label: "质量管理",
    iconName: "zhiliangguanli",
    color: colors.deepOrange,
    // As with 安全管理, the other code of this label, P_0900, has no handler; here the glyph and
    // colour differ too.
    press: (navigation) => navigation.navigate("Quality"),
  },
  P_2200: {
    label: "工程图库",
    iconName: "s_gongchengtuku",
    color: colors.amber,
    press: (navigation) => navigation.navigate("Gallery"),
  },
  P_2300: {
    label: "施工人员",
    iconName: "enyguanli",
    color: colors.amber,
    press: (navigation) => navigation.navigate("Builders"),
  },
  P_2400: {
    label: "工程验收",
    iconName: "gongchengyanshou",
    color: colors.green,
    press: (navigation) => navigation.navigate("LotAcceptance"),
  },
  P_2500: {
    label: "阶段工作",
    iconName: "jieduangongzuo",
    color: colors.amber,
    press: (navigation) => navigation.navigate("SectionWork"),
  },
  P_2600: {
    label: "积分管理",
    iconName: "jifenguanli",
    color: colors.amber,
    press: (navigation) => navigation.navigate("SectionWork"),
  },
  P_2800: {
    label: "规范库",
    iconName: "guifanku",
    color: colors.accent,
    press: (navigation) => navigation.navigate("StandardLib"),
  },
  P_2900: {
    label: "危大工程",
    iconName: "weidagongcheng",
    color: colors.red,
    press: (navigation) => navigation.navigate("Dangerous"),
  },
  P_3000: {
    label: "专项检查",
    iconName: "xiangmuzhuanxiangjiancha",
    color: colors.amber,
    press: (navigation) => navigation.navigate("ProjectSpecialInspection"),
  },
  P_9999: {
    label: "双代改造",
    iconName: "shuanggai",
    color: colors.green,
    press: (navigation) => navigation.navigate("Remodel"),
  },
  app_setting: { label: "微应用设置", iconName: "workYingyongshezhi", color: "#DAE1E5" },
};
