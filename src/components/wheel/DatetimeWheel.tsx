import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { type DatetimeMode, type Moment, momentText, readMoment, wheels, within } from "./datetime";
import { WheelSheet } from "./WheelSheet";

export interface DatetimeWheelRef {
  show(): void;
}

interface Props {
  mode?: DatetimeMode;
  /** The current value as text; without one the wheel opens at what was last confirmed, and until then on now. */
  value?: string | null;
  title?: string;
  lowerLimit?: string;
  upperLimit?: string;
  onSelect: (text: string) => void;
  ref?: Ref<DatetimeWheelRef>;
}

const pad = (value: number) => String(value).padStart(2, "0");

/** The date and time wheel, opened by reference. What it hands back lies within the limits. */
export function DatetimeWheel({ mode = "datetime", value, title = "选择时间", ...props }: Props) {
  const { lowerLimit, upperLimit, onSelect, ref } = props;
  const [visible, setVisible] = useState(false);
  const [moment, setMoment] = useState<Moment>(() => readMoment(""));
  const confirmed = useRef("");
  const { columns, parts } = wheels[mode];

  /** Columns may come to rest together, so each turns the newest moment. */
  const turn = (change: (moment: Moment) => Moment) =>
    setMoment((latest) => within(change(latest), lowerLimit, upperLimit));
  useImperativeHandle(ref, () => ({
    show: () => {
      turn(() => readMoment(value || confirmed.current));
      setVisible(true);
    },
  }));

  const close = () => setVisible(false);
  const confirm = () => {
    confirmed.current = momentText(moment, mode);
    onSelect(confirmed.current);
    close();
  };
  return (
    <WheelSheet
      visible={visible}
      title={title}
      columns={columns}
      values={parts.map((part) => pad(moment[part as 0]))}
      onTurn={(column, turned) =>
        turn((latest) => latest.with(parts[column] as number, Number(turned)) as Moment)
      }
      onConfirm={confirm}
      onCancel={close}
      onClose={close}
    />
  );
}
