/*
 * Tests a work face on its way out: the rules asked before submitting, the order of its quality
 * points, and the shape that is sent. The cases start from one complete work face and change a few
 * fields, so each result can be traced to those fields.
 */
import { inTypeOrder, newWorkFace, toSentFace, type WorkFace, workFaceChecks } from "./workFace";

const photo = { status: "done", fileType: "Pic", fileName: "a.jpg", uri: "a", size: 3 } as const;
/**
 * Only the progress check is on, as newWorkFace sets it, so the quality, certificate and safety
 * rules stay silent until a case switches them on.
 */
const complete = newWorkFace({
  unitEngineerId: "1",
  buildOrgId: "2",
  operation: "钢筋绑扎",
  completion: "完成八成",
  progressPhotos: [photo],
});

/** As the form of a dangerous work's check begins. */
const prefilled = {
  hiddenDangerLevel: "SeveGreatre",
  hiddenTypeId: "3",
  hiddenTypeName: "深基坑",
  point: [],
  photos: [],
};

/**
 * The text of the first failing rule, or undefined when the work face can be submitted.
 */
const firstOf = (fields: Partial<WorkFace>) =>
  workFaceChecks({ ...complete, ...fields }).find(([failed]) => failed)?.[1];

// Where two fields are missing, the earlier rule wins: the operation is asked for before the unit
// project. A count of 0 is unfinished, whereas null passes.
test.each<[string | undefined, Partial<WorkFace>]>([
  [undefined, {}],
  ["请填写施工作业内容", { operation: "", unitEngineerId: "" }],
  ["请选择单位工程", { unitEngineerId: "" }],
  ["请上传现场进展图片", { progressPhotos: [] }],
  [undefined, { isProgressCheck: false, progressPhotos: [], completion: "" }],
  ["请完善作业人员", { workPerson: [{ name: "钢筋工", count: 0 }] }],
  [undefined, { workPerson: [{ name: "钢筋工", count: null }] }],
  ["请完善施工机械", { conMaterial: [{ name: "", count: 2 }] }],
  ["请添加安全检查", { isSafetyCheck: true }],
  ["安全检查“深基坑”：请添加检查点", { isSafetyCheck: true, safetyCheckPoint: [prefilled] }],
  ["请添加质量检查检查点", { isQualityCheck: true, qualityPhotos: [photo] }],
  ["请添加证书检查检查点", { isCertificateCheck: true, certificatePhotos: [photo] }],
])("submitting says %s", (message, fields) => expect(firstOf(fields)).toBe(message));

test("points stand by kind; one of an unknown kind comes last", () => {
  const points = ["Other", "常见", "Material", "Model", "Crafts", "Model"].map((type, at) => ({
    name: String(at),
    type,
  }));
  // Names are the places in the input. Both "Model" points, 3 and 5, lead in their old order; then
  // come Crafts 4, Material 2, Other 0 and the unknown kind 1.
  expect(inTypeOrder(points).map(({ name }) => name)).toEqual(["3", "5", "4", "2", "0", "1"]);
});

test("what is sent names the managers by id, and holds nothing that only the form shows", () => {
  const sent = toSentFace({
    ...complete,
    conManager: [{ id: "7", name: "王工" }],
    cerResult: [{ id: "9", name: "李工", certificateName: "电工证", type: "SpecialPerson" }],
    safetyCheckPoint: [
      {
        hiddenDangerLevel: "General",
        hiddenTypeId: "临时用电",
        hiddenTypeName: "临时用电",
        point: [{ name: "是否上锁", isPass: "" }],
        photos: [{ ...photo, label: ["问题图片"] }],
      },
    ],
  });
  expect(sent.conManagerIds).toEqual(["7"]);
  expect(sent).not.toHaveProperty("backupName");
  expect(sent).not.toHaveProperty("conManager");
  expect(sent.cerResult?.[0]).not.toHaveProperty("name");
  // hiddenTypeName is gone, the open result "" has become null, and the photo has lost its status
  // and gained an empty remark.
  expect(sent.safetyCheckPoint).toEqual([
    {
      hiddenDangerLevel: "General",
      hiddenTypeId: "临时用电",
      point: [{ name: "是否上锁", isPass: null }],
      photos: [
        { fileType: "Pic", fileName: "a.jpg", uri: "a", size: 3, label: ["问题图片"], remark: "" },
      ],
    },
  ]);
});
