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
  patrol.removeFace(0);
  expect(patrol.suggested.map(({ location }) => location)).toEqual(["二层"]);
});
