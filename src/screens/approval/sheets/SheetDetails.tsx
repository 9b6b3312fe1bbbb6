import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelCaption, PanelDivider } from "@/components/form";
import { Avatar } from "@/components/list";
import { PanelFileRow } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { uniqueArray } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { Explanation } from "../Explanation";
import { Person } from "../Person";
import { AuditHistory } from "./AuditHistory";
import type { FlowSheet } from "./flowSheetGql";
import { addressesOf } from "./pictures";
import { statusOf } from "./sheetStatus";
import { durationUnit, entriesOf, listOf, type SheetEntry, valueText } from "./sheetText";

type Departments = readonly { id: string | null; name: string | null }[];

interface Props {
  sheet: FlowSheet;
  depts: Departments;
}

/** How the sheet stands; one that is open says for whom it waits. */
function stateText({ status, currentNode }: FlowSheet) {
  const due = itemsOf(currentNode?.todoPersons).map(({ name }) => name);
  if (status !== "Approving" || due.length === 0) return statusOf(status).label;
  return `等待${due.join("、")}审批中`;
}

/** A submitted sheet to be read. */
export function SheetDetails({ sheet, depts }: Props) {
  const navigation = useNavigation();
  const { id, staffName, staffAvatar, status, sheetNumber } = sheet;
  const unit = durationUnit(sheet);
  const copies = uniqueArray(itemsOf(sheet.copyPersons), "staffId");
  const isOpen = status === "Approving";
  return (
    <>
      <View style={styles.head}>
        <Avatar uri={staffAvatar} name={staffName} size={46} />
        <View style={styles.texts}>
          <CustomText style={styles.name}>{staffName}</CustomText>
          <StateText color={statusOf(status).color}>{stateText(sheet)}</StateText>
        </View>
      </View>
      <PanelDivider />
      <View style={styles.values}>
        <PanelDetailRow layout="col" label="审批编号" value={sheetNumber} />
        {entriesOf(sheet).map((entry) => (
          <Entry key={entry.title} entry={entry} unit={unit} depts={depts} />
        ))}
      </View>
      <PanelDivider />
      <PanelCaption
        title="审批流程"
        add={isOpen}
        addText="查看流程"
        onPress={() => navigation.navigate("ScanAllFlow", { sheetId: id ?? "" })}
      />
      <AuditHistory sheet={sheet} />
      {copies.length > 0 && (
        <>
          <PanelDivider />
          <PanelCaption title="抄送人" />
          <ScrollView horizontal style={styles.copies} showsHorizontalScrollIndicator={false}>
            {copies.map((person) => (
              <Person key={person.staffId} avatar={person.staffAvatar} name={person.staffName} />
            ))}
          </ScrollView>
        </>
      )}
      <PanelDivider />
    </>
  );
}

function Entry({ entry, unit, depts }: { entry: SheetEntry; unit: string; depts: Departments }) {
  const { inputType, title, value } = entry;
  if (inputType === "ExplainText") {
    return entry.explainSheetShow ? (
      <Explanation title={title} address={entry.explainAddress} />
    ) : null;
  }
  if (inputType === "Picture") {
    const files = addressesOf(value).map((uri) => ({ uri, fileType: "Pic" }));
    return (
      <>
        <PanelDetailRow layout="col" label={title ?? ""} />
        {files.length > 0 && <PanelImageList files={files} />}
      </>
    );
  }
  if (inputType === "File") {
    const files = listOf(value) as { name?: string; uri?: string; fileType?: string }[];
    return (
      <>
        <PanelDetailRow layout="col" label={title ?? ""} />
        {files.map(({ name, uri, fileType }) => (
          <PanelFileRow key={uri} file={{ fileName: name, uri, fileType }} />
        ))}
      </>
    );
  }
  const label = title === "时长" && unit ? `时长 (${unit})` : (title ?? "");
  return <PanelDetailRow layout="col" label={label} value={valueText(entry, depts, ",")} />;
}

const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(16),
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  name: { fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  values: { paddingVertical: getPixel(8), backgroundColor: colors.white },
  copies: {
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
});
