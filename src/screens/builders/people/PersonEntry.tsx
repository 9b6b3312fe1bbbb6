/*
 * Renders the one-line rows in which a builder's staff and certified workers appear in lists and
 * at the head of a detail page. BuildPerson and Special each turn their own summary type into a
 * name and a note, and both hand these to PersonEntry, so the look and the duty mark are decided
 * in one place.
 */
import { StateText } from "@/components/basic";
import { PersonRow } from "@/components/contacts";
import { colors } from "@/core/utils/colors";
import type { ChiefSummary } from "./BuildChiefStore";
import type { SpecialWorkerSummary } from "./SpecialWorkerStore";

interface Props {
  name?: string | null;
  note: string;
  /**
   * Null and undefined show as 离岗, the same as false.
   */
  isDuty?: boolean | null;
  onPress?: () => void;
}

const PersonEntry = ({ name, note, isDuty, onPress }: Props) => (
  <PersonRow
    isActive
    name={name}
    note={note}
    afterEle={
      <StateText color={isDuty ? colors.green : colors.textHint}>
        {isDuty ? "在岗" : "离岗"}
      </StateText>
    }
    onPress={onPress}
  />
);

/** Somebody who runs the site, with position and builder. */
export const BuildPerson = ({ item, press }: { item: ChiefSummary; press?: () => void }) => {
  const builder = item.buildOrg?.companyName;
  // The dot comes only with a builder: position "A" and company "B" give "A · B", while a missing
  // company leaves just "A" and trailing blanks.
  const note = `${item.positionStr || " "} ${builder ? `· ${builder}` : ""}`;
  return <PersonEntry name={item.name} note={note} isDuty={item.isDuty} onPress={press} />;
};

/** Somebody who does dangerous work, with what they are certified for. */
export const Special = ({ item, press }: { item: SpecialWorkerSummary; press?: () => void }) => {
  // A null certificate adds an empty part rather than failing, so types "A", null and "B" read
  // "A,,B".
  const note = item.certificates?.map((certificate) => certificate?.taskType).join(",") ?? "";
  return <PersonEntry name={item.name} note={note} isDuty={item.isDuty} onPress={press} />;
};
