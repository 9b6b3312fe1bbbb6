import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { PersonRow } from "@/components/contacts";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { ChiefSummary } from "./BuildChiefStore";
import type { SpecialWorkerSummary } from "./SpecialWorkerStore";

interface Props {
  name?: string | null;
  note: string;
  isDuty?: boolean | null;
  onPress?: () => void;
}

const PersonEntry = ({ name, note, isDuty, onPress }: Props) => (
  <PersonRow
    isActive
    name={name}
    note={note}
    afterEle={
      <CustomText selectable={false} style={[styles.state, isDuty && styles.present]}>
        {isDuty ? "在岗" : "离岗"}
      </CustomText>
    }
    onPress={onPress}
  />
);

/** Somebody who runs the site, with position and builder. */
export const BuildPerson = ({ item, press }: { item: ChiefSummary; press?: () => void }) => {
  const builder = item.buildOrg?.companyName;
  const note = `${item.positionStr || " "} ${builder ? `· ${builder}` : ""}`;
  return <PersonEntry name={item.name} note={note} isDuty={item.isDuty} onPress={press} />;
};

/** Somebody who does dangerous work, with what they are certified for. */
export const Special = ({ item, press }: { item: SpecialWorkerSummary; press?: () => void }) => {
  const note = item.certificates?.map((certificate) => certificate?.taskType).join(",") ?? "";
  return <PersonEntry name={item.name} note={note} isDuty={item.isDuty} onPress={press} />;
};

const styles = StyleSheet.create({
  state: { fontSize: getPixel(13), color: "#999999" },
  present: { color: colors.green },
});
