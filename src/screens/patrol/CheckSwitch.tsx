import { PanelCaption } from "@/components/form";
import { askFirst } from "@/components/record";

interface Props {
  title: string;
  isOn: boolean;
  /** Something would be lost with the check. */
  isFilled: boolean;
  onStart: () => void;
  /** Empties the check and turns it off. */
  onClear: () => void;
}

/** Begins one of a work face's checks, and ends it with a question when there is something in it. */
export function CheckSwitch({ title, isOn, isFilled, onStart, onClear }: Props) {
  const toggle = (on: boolean) => {
    if (on) onStart();
    else if (isFilled) askFirst(`是否清除${title}内容？`, onClear);
    else onClear();
  };
  return <PanelCaption title={title} switch value={isOn} onValueChange={toggle} />;
}
