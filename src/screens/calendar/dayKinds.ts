/** The kinds of record that a day is summed up by, in the calendar's order. */
export const dayGroups = [
  {
    title: "施工动态(人、材料、机械)",
    kinds: [
      { pageType: "builder", label: "施工人员动态", title: "施工动态", count: "builderNum" },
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
