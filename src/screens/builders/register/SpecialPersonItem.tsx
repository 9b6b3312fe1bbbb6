import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PersonRow } from "@/components/contacts";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { presence } from "../people/PersonDetail";

interface Props {
  name?: string | null;
  isDuty?: boolean | null;
  bottomText: string;
  /** What is wrong with the certificate. */
  cerStatus?: string | null;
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
        <CustomText selectable={false} style={[styles.state, isDuty && styles.present]}>
          {presence(isDuty)}
        </CustomText>
        {cerStatus ? (
          <CustomText selectable={false} style={[styles.state, styles.invalid]}>
            {cerStatus}
          </CustomText>
        ) : null}
      </View>
    }
    onPress={press}
  />
);

const styles = StyleSheet.create({
  states: { alignItems: "flex-end", gap: getPixel(4) },
  state: { fontSize: getPixel(13), color: "#999999" },
  present: { color: colors.green },
  invalid: { color: colors.red },
});
