import type { Database } from "../core/database";

export interface CheckItem {
  id: string;
  name: string;
  isEnsureProject: boolean;
  checkPoints: { id: string; name: string; isOnSite: boolean }[];
}

export interface HiddenDangerRow {
  id: string;
  projectId: string;
  name: string;
  checkItems: CheckItem[];
}

export interface DangerSourceRow {
  id: string;
  projectId: string;
  name: string;
  isGreat: boolean;
  dangerItems: { id: string; name: string; possibleAccident: string; dangerLevel: string }[];
  remark: string;
}

declare module "../core/database" {
  interface Records {
    hiddenDangers: HiddenDangerRow;
    dangerSources: DangerSourceRow;
  }
}

/** What is looked at, by danger source and check item. Points are asked as yes/no questions. */
const library: Record<string, Record<string, string[]>> = {
  高处作业: {
    临边防护: ["临边防护栏杆是否牢固", "防护栏杆高度是否符合要求", "是否挂设密目安全网"],
    洞口防护: ["楼板洞口是否封闭", "电梯井口是否设置防护门"],
    安全带: ["作业人员是否正确佩戴安全带"],
  },
  临时用电: {
    配电箱: ["配电箱是否上锁", "漏电保护器是否灵敏可靠", "是否做到一机一闸一漏一箱"],
    电缆敷设: ["电缆是否架空或埋地敷设", "电缆外皮是否破损"],
  },
  消防安全: {
    动火作业: ["动火作业是否办理审批", "动火点是否配备灭火器"],
    消防设施: ["消防通道是否畅通", "灭火器是否在有效期内"],
  },
  文明施工: {
    场容场貌: ["材料堆放是否整齐", "裸土是否覆盖"],
  },
};

export const checkItemsOf = (items: Record<string, string[]>, prefix: string): CheckItem[] =>
  Object.entries(items).map(([name, points], at) => ({
    id: `${prefix}-${at + 1}`,
    isEnsureProject: false,
    checkPoints: points.map((point, index) => ({
      id: `${prefix}-${at + 1}-${index + 1}`,
      name: point,
      isOnSite: true,
    })),
    name,
  }));

export function seedLibrary(db: Database) {
  for (const { id: projectId } of db.of("projects").all()) {
    Object.entries(library).forEach(([name, items], at) => {
      const checkItems = checkItemsOf(items, `${projectId}-${at + 1}`);
      db.of("hiddenDangers").insert({ projectId, name, checkItems });
      db.of("dangerSources").insert({
        projectId,
        isGreat: at < 2,
        dangerItems: checkItems.map((item) => ({
          id: item.id,
          name: item.name,
          possibleAccident: "高处坠落、物体打击",
          dangerLevel: "Normal",
        })),
        remark: "",
        name,
      });
    });
  }
}
