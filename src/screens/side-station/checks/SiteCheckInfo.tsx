/*
 * Lets the user answer the contents of one check point, either with a verdict and a remark or by
 * filling the blanks of a text. The answers live in the form's state; a row never changes its
 * content but hands a whole new one up, which replaces the old at the same position. Only the
 * button at the end passes the result to the caller and leaves the page.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { conformsOrNot, PanelRadio, PanelTitle, PanelTitleBtn } from "@/components/form";
import { GrowingInput } from "@/components/form/GrowingInput";
import { rowStyles } from "@/components/form/rowStyles";
import { EditorPage } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { type CheckContent, contentsOf, partsOf, valuesOf, withValue } from "./checkContent";

/** Answers what a side-station type asks of one point. */
export default function SiteCheckInfo({ navigation, params }: ScreenProps<"SiteCheckInfo">) {
  const { check, cb } = params;
  const [contents, change] = useForm(navigation, contentsOf(check));
  const submit = () => {
    // Hands over a copy of the point with the new contents, leaving `check` as it was. Nothing is
    // required here, so a point may go back with questions or blanks still open.
    cb({ ...check, content: contents });
    navigation.goBack();
  };
  const openStandard = () => navigation.push("CheckStand", { stand: check.desc });
  return (
    <EditorPage text="确定" onSubmit={submit}>
      {check.desc ? (
        <PanelTitleBtn
          text="检查内容"
          selectOptions={[{ label: "检查标准", press: openStandard }]}
        />
      ) : (
        <PanelTitle text="检查内容" />
      )}
      {contents.map((content, index) => {
        // Whatever isn't "Check", a missing type included, is treated as a text with blanks.
        const Row = content.contentType === "Check" ? CheckContentRow : RecordContentRow;
        // `with` copies the list and swaps one entry, so positions stay valid as keys. It works on
        // `now`, not on the `contents` of this render, so that two quick changes don't undo each
        // other.
        return (
          <Row
            key={String(index)}
            content={content}
            onChange={(changed) => change((now) => now.with(index, changed))}
          />
        );
      })}
    </EditorPage>
  );
}

interface RowProps {
  content: CheckContent;
  onChange: (content: CheckContent) => void;
}

/** A question, its answer and a remark. */
const CheckContentRow = ({ content, onChange }: RowProps) => (
  <PanelRadio
    radioLayout="col"
    title={content.name ?? ""}
    radioOptions={conformsOrNot}
    value={content.isPass}
    change={(isPass) => onChange({ ...content, isPass })}
    placeholder="请输入备注信息"
    inputValue={content.desc}
    inputChange={(desc) => onChange({ ...content, desc })}
  />
);

/**
 * Stands on both sides of a blank's number to give the underline some width without a line break
 * inside it.
 */
const BLANK = "\u00a0".repeat(3);

/** A text with numbered blanks, and a field for each. */
const RecordContentRow = ({ content, onChange }: RowProps) => {
  // There is one part more than there are values, so the last part gets no number.
  // "坍落度[[]]mm，实测[[]]mm" has three parts and two values: blank 1 follows the first part, blank 2
  // the second, and two fields appear below.
  const values = valuesOf(content);
  return (
    <View style={[rowStyles.frame, styles.row]}>
      <CustomText selectable style={styles.text}>
        {partsOf(content).map((part, at) => (
          <CustomText key={String(at)} selectable style={styles.text}>
            {part}
            {at < values.length && (
              <CustomText selectable style={styles.blank}>
                {`${BLANK}${at + 1}.${BLANK}`}
              </CustomText>
            )}
          </CustomText>
        ))}
      </CustomText>
      {values.map((value, at) => (
        <View key={String(at)} style={styles.value}>
          <CustomText style={styles.number}>{at + 1}.</CustomText>
          <View style={styles.field}>
            <GrowingInput
              value={value}
              placeholder="请输入"
              onChangeText={(text) => onChange(withValue(content, at, text))}
            />
          </View>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { gap: getPixel(8), paddingVertical: getPixel(12) },
  text: { fontSize: getPixel(15), lineHeight: getPixel(24), color: colors.title },
  blank: { fontWeight: "500", textDecorationLine: "underline", color: colors.accent },
  value: { flexDirection: "row", gap: getPixel(8) },
  // As far down as the field's first line.
  number: {
    paddingTop: getPixel(9),
    fontSize: getPixel(15),
    lineHeight: getPixel(21),
    color: colors.textSecond,
  },
  field: { flex: 1 },
});
