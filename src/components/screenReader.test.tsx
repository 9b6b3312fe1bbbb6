/*
 * Checks what a screen reader can do and hear: the actions that rows offer beside their own press,
 * the text a field holds, and the messages that are announced.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";
import { DepartmentRow } from "@/components/contacts/rows";
import { DatePanel } from "@/components/filter/DatePanel";
import { PanelInput } from "@/components/form";
import { showToast } from "@/platform/toast";

/** Does what VoiceOver offers on a row. */
const act = (role: "checkbox" | "radio", name: string | RegExp, actionName: string) =>
  fireEvent(screen.getByRole(role, { name }), "accessibilityAction", {
    nativeEvent: { actionName },
  });

// `next` is the way to the level below; its action is named after the department, "财务部" giving
// "财务部下级".
test("VoiceOver opens the level below a department, but not below one that is ticked", () => {
  const press = jest.fn();
  const row = (disabled: boolean) => (
    <DepartmentRow
      department={{ name: "财务部", staffNum: 3, isSubsidiary: false }}
      mark={disabled ? "selected" : "unselected"}
      next={{ disabled, press }}
      onPress={() => {}}
    />
  );
  render(row(false));
  act("checkbox", "财务部", "财务部下级");
  expect(press).toHaveBeenCalledTimes(1);
  screen.rerender(row(true));
  // The disabled way down was the row's only action, so the whole list has to be gone.
  expect(screen.getByRole("checkbox").props.accessibilityActions).toBeUndefined();
});

test("VoiceOver chooses either day of a range", () => {
  const onEdit = jest.fn();
  render(
    <DatePanel edit={{ mark: "all", start: "", end: "" }} onEdit={onEdit} onConfirm={() => {}} />,
  );
  act("radio", /时间段/, "结束日期");
  // Asking for the end day alone already turns "all" into "range", with both days still empty.
  expect(onEdit).toHaveBeenCalledWith({ mark: "range", start: "", end: "" });
  // Its placeholder, and the title of its wheel.
  expect(screen.getAllByText("结束日期")).toHaveLength(2);
});

test("a phone says what stands in a field, and what a message says", () => {
  // The spy sits on the platform's own call, so the message is followed all the way through
  // `showToast`.
  const announce = jest.spyOn(AccessibilityInfo, "announceForAccessibility");
  render(<PanelInput title="施工作业" value="绑扎钢筋" onChangeText={() => {}} />);
  expect(screen.getByLabelText("施工作业")).toHaveAccessibilityValue({ text: "绑扎钢筋" });
  showToast("请填写施工作业内容");
  expect(announce).toHaveBeenCalledWith("请填写施工作业内容");
});
