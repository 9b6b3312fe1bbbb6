// Tests that suggested problems follow the work faces they came from, that a resumed draft
// rebuilds them, and that a draft with its times in the wrong order is refused. The video module
// is replaced by an empty object, so importing the form doesn't load it.
jest.mock("expo-video", () => ({}));

import { PatrolForm } from "./PatrolForm";
import { newWorkFace } from "./workFace";

test("a work face takes the problems that it suggested with it", () => {
  const patrol = new PatrolForm({ isSingle: false });
  const failed = [{ name: "保护层厚度", type: "Model", isPass: false }];
  patrol.putFace(
    newWorkFace({ location: "一层", isQualityCheck: true, qualityCheckPoint: failed }),
  );
  patrol.putFace(
    newWorkFace({ location: "二层", isQualityCheck: true, qualityCheckPoint: failed }),
  );
  // Both faces failed the same check, so only the location tells whose suggestion is left.
  patrol.removeFace(0);
  expect(patrol.suggested.map(({ location }) => location)).toEqual(["二层"]);
});

test("what was looked at before the app ended is what problems are made of", () => {
  const patrol = new PatrolForm({ sheetId: "7" });
  const failed = [{ name: "保护层厚度", type: "Model", isPass: false }];
  const face = newWorkFace({ location: "一层", isQualityCheck: true, qualityCheckPoint: failed });
  patrol.resume({ changes: [["workFace", [face]]] });
  expect(patrol.suggested.map(({ location }) => location)).toEqual(["一层"]);
});

class Sheet extends PatrolForm {
  /**
   * checks is protected, so a subclass opens it to the test. Passing false asks for the rules of a
   * draft, and undefined means that none is broken.
   */
  complaint = () => this.checks(false).find(([isMissing]) => isMissing)?.[1];
}

test("no draft ends before it begins, whichever time was set last", () => {
  const patrol = new Sheet({ isDangerous: true });
  patrol.set({ endDate: "2026-05-02 09:00" });
  expect(patrol.complaint()).toBe("开始时间不能大于结束时间");
  patrol.set({ startDate: "2026-05-02 08:00" });
  expect(patrol.complaint()).toBeUndefined();
});
