import { type ReactNode, useContext, useId, useRef, useState } from "react";
import { Keyboard, View } from "react-native";
import { PanelRelationItem } from "@/components/form";
import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import { dealSysError } from "@/core/screen/session";
import { getPixel } from "@/core/utils/metrics";
import { SuggestionContext } from "./FormScroll";

interface InputEvents {
  onChangeText: (text?: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  onSubmitEditing: () => void;
}

interface Props {
  text: string;
  onChange: (text: string) => void;
  /** What to offer for a text; the newest answer counts. */
  search: (text: string) => Promise<readonly string[]>;
  /** What is there to choose anyway; entries that hold the text follow what was found. */
  known?: readonly string[];
  /** The input row, given what it has to report. */
  children: (events: InputEvents) => ReactNode;
}

const ROW = getPixel(34);
const HEIGHT = getPixel(200);
/** Whoever finds nothing among these types on. */
const MOST = 50;
/** A press on a suggestion takes the focus away before it counts. */
const PRESS = 250;

/** A text row that offers what was entered before, in a list under it. */
export function Suggested({ text, onChange, search, known = [], children }: Props) {
  const id = useId();
  const host = useContext(SuggestionContext);
  const latest = useRef(host);
  latest.current = host;
  const row = useRef<View>(null);
  const [found, setFound] = useState<readonly string[]>([]);
  const asked = useRef(0);
  const isOpen = host.active === id;

  const offer = async (typed: string) => {
    host.open(id, row.current);
    asked.current += 1;
    const mine = asked.current;
    const names = typed ? known.filter((name) => name.includes(typed)) : [];
    try {
      names.unshift(...(await search(typed)));
    } catch (failure) {
      // Without a network one types on, untold at every letter.
      if (toSystemError(failure).code !== ErrorCode.ConnectWrong) dealSysError(failure);
    }
    if (mine === asked.current) setFound([...new Set(names)].slice(0, MOST));
  };
  const close = () => {
    if (latest.current.active === id) latest.current.close();
  };
  const choose = (name: string) => {
    onChange(name);
    close();
    Keyboard.dismiss();
  };

  return (
    <View ref={row}>
      {children({
        onChangeText: (typed = "") => {
          onChange(typed);
          offer(typed);
        },
        onFocus: () => {
          setFound([]);
          offer(text);
        },
        onBlur: () => setTimeout(close, PRESS),
        onSubmitEditing: close,
      })}
      {isOpen && found.length > 0 && (
        <View style={{ height: Math.min(found.length * ROW, HEIGHT) }}>
          <PanelRelationItem
            list={found.map((name) => ({ name }))}
            top={0}
            maxHeight={HEIGHT}
            onPress={({ name }) => choose(name)}
          />
        </View>
      )}
    </View>
  );
}
