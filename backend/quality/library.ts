/** Check points by the piece of work they belong to, and by kind. A star marks a main-control item. */
export const library: Record<string, Partial<Record<"Material" | "Crafts" | "Model", string[]>>> = {
  灌注桩排桩: {
    Material: ["*钢筋笼主筋规格是否符合设计要求", "混凝土坍落度是否符合要求"],
    Crafts: ["孔底沉渣厚度是否满足要求", "*混凝土灌注是否连续"],
    Model: ["桩位偏差是否在允许范围内"],
  },
  内支撑: {
    Crafts: ["*支撑轴线是否与设计一致", "预加轴力是否分级施加"],
    Model: ["支撑标高偏差是否在允许范围内"],
  },
  卷材防水层: {
    Material: ["*卷材是否有合格证及复试报告"],
    Crafts: ["*卷材搭接宽度是否符合要求", "阴阳角是否设置附加层", "基层是否干燥清洁"],
    Model: ["卷材是否有空鼓、翘边"],
  },
  施工缝: { Crafts: ["*止水钢板焊接是否严密", "接茬面是否凿毛清理"] },
  模板: {
    Material: ["模板表面是否平整清洁"],
    Crafts: ["*支架立杆间距是否符合方案", "隔离剂涂刷是否均匀"],
    Model: ["*轴线位置偏差是否在允许范围内", "截面尺寸是否符合设计要求"],
  },
  钢筋: {
    Material: ["*钢筋是否有质量证明文件及复试报告", "钢筋表面是否有锈蚀、油污"],
    Crafts: [
      "*受力钢筋连接方式是否符合设计要求",
      "绑扎搭接长度是否符合要求",
      "钢筋保护层垫块是否设置到位",
    ],
    Model: ["*钢筋规格、数量是否符合设计要求", "钢筋间距偏差是否在允许范围内"],
  },
  混凝土: {
    Material: ["*混凝土强度等级是否符合设计要求"],
    Crafts: ["*浇筑是否连续并振捣密实", "养护是否及时"],
    Model: ["混凝土表面是否有蜂窝、孔洞", "混凝土表面是否有贯通裂缝"],
  },
  砖砌体: {
    Material: ["*砖强度等级是否符合设计要求"],
    Crafts: ["*砂浆饱满度是否达到百分之八十", "转角处是否同时砌筑"],
  },
  填充墙砌体: { Crafts: ["*拉结筋设置是否符合要求", "顶砌是否间隔十四天"] },
  一般抹灰: {
    Crafts: ["*基层处理是否符合要求", "分层厚度是否符合要求"],
    Model: ["抹灰层是否有空鼓"],
  },
  金属门窗安装: { Crafts: ["*门窗框固定是否牢固"], Model: ["门窗开启是否灵活"] },
  保温层: { Material: ["*保温材料厚度是否符合设计要求"] },
  墙体节能: {
    Material: ["*保温材料导热系数是否有复验报告"],
    Crafts: ["*保温板与基层粘结是否牢固", "锚栓数量是否符合设计要求"],
  },
  门窗节能: { Material: ["门窗气密性能是否有检测报告"], Model: ["框与洞口缝隙是否填充饱满"] },
  导管敷设: { Crafts: ["*金属导管接地是否可靠", "导管弯曲半径是否符合要求"] },
  灯具安装: { Model: ["*灯具固定是否牢固", "同一室内灯具是否排列整齐"] },
};

/** What material the check points of a work are about, where the work isn't named after it. */
export const materialTypes: Record<string, string> = {
  灌注桩排桩: "钢筋笼",
  卷材防水层: "防水卷材",
  砖砌体: "烧结砖",
  保温层: "保温板",
  墙体节能: "保温板",
  门窗节能: "节能门窗",
};

/**
 * The keys also serve as the list of valid kinds: a form whose type isn't among them is refused,
 * and takeIn looks up the method by the kind used in the library. A new kind therefore has to be
 * added here as well as in the library's type, or its points would be stored without a method. The
 * 钢筋 points under "Model", for example, get "尺量检查". The text is copied into a point when it is
 * inserted, so a change made here reaches only the points taken in afterwards.
 */
export const checkMethods = { Material: "检查质量证明文件", Crafts: "观察检查", Model: "尺量检查" };
