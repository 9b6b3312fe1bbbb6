/*
 * Checks that selectable text on iOS keeps its wording both ways: plain parts joined in a field,
 * and parts with a nested element left as a text.
 */
import { render, screen } from "@testing-library/react-native";
import { Platform } from "react-native";
import { CustomText } from "./CustomText";

test("a text that an iPhone's user may copy reads as it is written", () => {
  expect(Platform.OS).toBe("ios");
  render(
    <>
      <CustomText selectable>客服电话 {400}。</CustomText>
      <CustomText selectable>
        【主控项】{"振捣密实"}
        <CustomText>(通过)</CustomText>
      </CustomText>
    </>,
  );
  screen.getByDisplayValue("客服电话 400。");
  screen.getByText("【主控项】振捣密实(通过)");
});
