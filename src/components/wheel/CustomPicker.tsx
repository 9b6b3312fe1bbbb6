/*
 * Shows a wheel over the caller's columns and reports one value for each of them. Opening copies
 * the selected values into state, turning changes that state, and columnsOf fits it to the data on
 * every render, so the wheel shows the same values that confirming or cancelling reports.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from "react";
import { columnsOf, type PickerData } from "./pickerData";
import { WheelSheet } from "./WheelSheet";

export interface CustomPickerRef {
  pickerShow(): void;
  hidePicker(): void;
}

interface Props {
  pickerData: PickerData;
  /** One value for each column. */
  selectedValue?: readonly string[];
  onPickerConfirm?: (values: string[]) => void;
  onPickerCancel?: (values: string[]) => void;
  pickerTitleText?: string;
  pickerConfirmBtnText?: string;
  pickerCancelBtnText?: string;
  children?: ReactNode;
  ref?: Ref<CustomPickerRef>;
}

/** A wheel over columns that the caller supplies, opened by reference. */
export function CustomPicker({ pickerData, selectedValue = [], ref, ...props }: Props) {
  // May hold values that the columns lack, or too few; what counts is what columnsOf makes of it.
  const [turned, setTurned] = useState<readonly string[]>([]);
  const [visible, setVisible] = useState(false);
  useImperativeHandle(
    ref,
    () => ({
      pickerShow: () => {
        // Every opening starts from the caller's values, so turns that were cancelled don't come
        // back.
        setTurned(selectedValue);
        setVisible(true);
      },
      hidePicker: () => setVisible(false),
    }),
    [selectedValue],
  );
  const { columns, values } = columnsOf(pickerData, turned);
  // Reports first, then hides. Closing by a touch beside the sheet passes no report, so the caller
  // hears nothing.
  const finish = (report?: (values: string[]) => void) => () => {
    report?.(values);
    setVisible(false);
  };
  return (
    <>
      {props.children}
      <WheelSheet
        visible={visible}
        title={props.pickerTitleText ?? "请选择"}
        confirmText={props.pickerConfirmBtnText}
        cancelText={props.pickerCancelBtnText}
        columns={columns}
        values={values}
        onTurn={(column, value) =>
          setTurned((latest) => columnsOf(pickerData, latest).values.with(column, value))
        }
        onConfirm={finish(props.onPickerConfirm)}
        onCancel={finish(props.onPickerCancel)}
        onClose={finish()}
      />
    </>
  );
}
