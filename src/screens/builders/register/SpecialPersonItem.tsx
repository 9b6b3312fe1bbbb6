/*
 * Draws one row of the register: name, note, duty mark and, if there is one, a red certificate
 * warning beneath it. The list and the detail page both use it.
 */
import { StyleSheet, View } from "react-native";
import { StateText } from "@/components/basic";
import { PersonRow } from "@/components/contacts";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { presence } from "../people/PersonDetail";

interface Props {
  name?: string | null;
  isDuty?: boolean | null;
  /**
   * Put together by the caller: the list passes type and validity, the detail page the identity
   * number.
   */
  bottomText: string;
  /** What is wrong with the certificate. */
  cerStatus?: string | null;
  /**
   * Left out on the detail page, where the row leads nowhere.
   */
  press?: () => void;
}

/** An entry of the register of people who do dangerous work. */
export const SpecialPersonItem = ({ name, isDuty, bottomText, cerStatus, press }: Props) => (
  <PersonRow
    isActive
    name={name}
    note={bottomText}
    afterEle={
      <View style={styles.states}>
        <StateText color={isDuty ? colors.green : colors.textHint}>{presence(isDuty)}</StateText>
        {cerStatus ? <StateText color={colors.red}>{cerStatus}</StateText> : null}
      </View>
    }
    onPress={press}
  />
);

const styles = StyleSheet.create({
  states: { alignItems: "flex-end", gap: getPixel(4) },
});
