/*
 * Checks how the faces of earlier patrols become a list of choices, and how the latest of them
 * fills a new work face without overwriting what the user has chosen.
 */
import { faceDefaults, recentFaces, withDefaults } from "./recentFace";
import { newWorkFace } from "./workFace";

const face = (unit: string, location: string | null, builder: string) => ({
  operation: "砌体施工",
  location,
  remark: null,
  completion: null,
  unitEngineer: { id: unit, name: `${unit}#楼` },
  buildOrg: { id: builder, companyName: `${builder}公司` },
});

test("each place and work is offered once, as it was last", () => {
  // The first two faces of unit 1 in this list share place and work and differ in builder. The
  // sheet that comes first wins, hence builder 9 and not 8.
  const sheets = [
    { workFace: [face("1", "一层", "9"), face("2", null, "9")] },
    { workFace: [face("1", "一层", "8")] },
  ];
  expect(recentFaces(sheets)).toMatchObject([
    { id: "1", unitEngineerId: "1", buildOrgId: "9" },
    { id: "2", unitEngineerId: "2", location: "" },
  ]);
});

test("a new work face starts where the last one was, as far as work goes on there", () => {
  const [last] = recentFaces([{ workFace: [face("1", "一层", "8")] }]);
  const builders = [
    { value: "7", label: "7公司" },
    { value: "8", label: "8公司" },
  ];
  // Builder 8 is still on offer, so it is taken although 7 comes first.
  expect(faceDefaults(last, [{ id: "1" }], builders)).toMatchObject({
    unitEngineerId: "1",
    buildOrgId: "8",
  });
  // Unit 1 is gone and stays empty, while the missing builder 8 gives way to the first on offer.
  expect(faceDefaults(last, [{ id: "2" }], builders.slice(0, 1))).toEqual({
    unitEngineerId: "",
    buildOrgId: "7",
    backupName: { unitEngineerName: "", buildOrgName: "7公司" },
  });
  expect(faceDefaults(undefined, [], []).buildOrgId).toBe("");
});

test("defaults leave what has been chosen meanwhile", () => {
  const backupName = { unitEngineerName: "3#楼", buildOrgName: "" };
  const begun = newWorkFace({ unitEngineerId: "3", backupName });
  const defaults = {
    unitEngineerId: "1",
    buildOrgId: "8",
    backupName: { unitEngineerName: "1#楼", buildOrgName: "8公司" },
  };
  // The chosen unit keeps its name along with its id; the empty builder takes both from the
  // defaults.
  expect(withDefaults(begun, defaults)).toMatchObject({
    unitEngineerId: "3",
    buildOrgId: "8",
    backupName: { unitEngineerName: "3#楼", buildOrgName: "8公司" },
  });
});
