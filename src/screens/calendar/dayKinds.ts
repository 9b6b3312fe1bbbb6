/** The kinds of record that a day is summed up by, in the calendar's order. */
export const dayGroups = [
  {
    title: "施工动态(人、材料、机械)",
    kinds: [
      { pageType: "builder", label: "施工人员动态", title: "施工动态", count: "builderNum" },
      { pageType: "siteAccept", label: "材料进场", title: "材料进场", count: "siteAcceptNum" },
      {
        pageType: "equipment",
        label: "安装设备进场",
        title: "安装设备进场",
        count: "equipmentNum",
      },
      { pageType: "component", label: "构配件进场", title: "构配件进场", count: "componentNum" },
      {
        pageType: "buildMachine",
        label: "施工机械进退场",
        title: "施工机械进退场",
        count: "buildMachineNum",
      },
      {
        pageType: "buildDeviceUse",
        label: "施工机械使用",
        title: "施工机械使用",
        count: "buildDeviceUseNum",
      },
    ],
  },
  {
    title: "质量与安全",
    kinds: [
      { pageType: "witness", label: "见证检验", title: "见证检验", count: "witnessNum" },
      { pageType: "parallel", label: "平行检验", title: "平行检验", count: "parallelNum" },
      { pageType: "lotAccept", label: "工程验收", title: "工程验收", count: "lotAcceptNum" },
      {
        pageType: "dangerSource",
        label: "危险源检查",
        title: "危险源检查",
        count: "dangerSourceNum",
      },
      { pageType: "problemSheet", label: "问题处理", title: "问题处理", count: "problemSheetNum" },
    ],
  },
  {
    title: "组织及沟通",
    kinds: [
      { pageType: "meetingLog", label: "会议纪要", title: "会议纪要", count: "meetingLogNum" },
      { pageType: "receiveDoc", label: "收文", title: "收文记录", count: "receiveDocNum" },
      { pageType: "postDoc", label: "发文", title: "发文记录", count: "postDocNum" },
      {
        pageType: "importantMatters",
        label: "重要记事",
        title: "重要记事",
        count: "importantMattersNum",
      },
    ],
  },
] as const;

export type DayKind = (typeof dayGroups)[number]["kinds"][number]["pageType"];
