/*
 * Joins three ways of naming a danger source in one field. `Suggested` gets the earlier entries
 * from `search` and the library's names from the shared store, and hands its events to the input;
 * the button leads to the library page instead. As an observer, the field renders again when the
 * library arrives in the store after the form has opened.
 */
import { observer } from "mobx-react";
import { StyleSheet } from "react-native";
import { IconButton } from "@/components/basic";
import { PanelInput } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import pStore from "./PStore";
import { Suggested } from "./Suggested";

interface Props {
  value: string;
  /**
   * The parent must store the name and pass it back as `value`, since the text isn't kept here.
   */
  onChange: (name: string) => void;
  /** What was entered before. */
  search: (text: string) => Promise<readonly string[]>;
  /** Opens the library of dangers. */
  choose: () => void;
}

/** The source of a danger: typed, taken from earlier records, or chosen from the library. */
export const DangerInput = observer(({ value, onChange, search, choose }: Props) => (
  <Suggested
    text={value}
    onChange={onChange}
    search={search}
    known={pStore.hiddenDangers.map((danger) => danger.name ?? "")}
  >
    {(events) => (
      <PanelInput
        {...events}
        title="危险源类型"
        required
        placeholder="请输入"
        value={value}
        afterEle={
          <IconButton
            name="search"
            label="选择危险源"
            size={getPixel(18)}
            color={colors.accent}
            style={styles.search}
            onPress={choose}
          />
        }
      />
    )}
  </Suggested>
));

const styles = StyleSheet.create({ search: { marginLeft: getPixel(10) } });
