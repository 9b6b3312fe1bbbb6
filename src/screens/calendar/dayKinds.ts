/** The page of a kind has a title of its own where it is called otherwise there. */
const kind = <T extends string>(pageType: T, label: string, title = label) => ({
  pageType,
  label,
  title,
  count: `${pageType}Num` as const,
});

/** The kinds of record that a day is summed up by, in the calendar's order. */
export const dayGroups = [
  {
    title: "施工动态(人、材料、机械)",
    kinds: [
      kind("builder", "施工人员动态", "施工动态"),
      kind("siteAccept", "材料进场"),
      kind("equipment", "安装设备进场"),
      kind("component", "构配件进场"),
      kind("buildMachine", "施工机械进退场"),
      kind("buildDeviceUse", "施工机械使用"),
    ],
  },
  {
    title: "质量与安全",
    kinds: [
      kind("witness", "见证检验"),
      kind("parallel", "平行检验"),
      kind("lotAccept", "工程验收"),
      kind("dangerSource", "危险源检查"),
      kind("problemSheet", "问题处理"),
    ],
  },
  {
    title: "组织及沟通",
    kinds: [
      kind("meetingLog", "会议纪要"),
      kind("receiveDoc", "收文", "收文记录"),
      kind("postDoc", "发文", "发文记录"),
      kind("importantMatters", "重要记事"),
    ],
  },
];

export type DayKind = (typeof dayGroups)[number]["kinds"][number]["pageType"];
