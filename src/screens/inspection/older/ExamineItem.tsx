import { ScrollView, StyleSheet } from "react-native";
import { CustomButton, CustomText, FootButtons } from "@/components/basic";
import { conformsOrNot, PanelDivider, PanelInput, PanelRadio } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  title: string;
  note?: string;
}

/** The mark is given: there is nothing behind it that could be judged. */
const Check = ({ title, note }: Props) => (
  <>
    <PanelRadio
      title={`${title}(是否符合要求)`}
      radioLayout="col"
      radioOptions={conformsOrNot}
      value={true}
      change={() => {}}
    />
    {note && <CustomText style={[styles.text, styles.note]}>{note}</CustomText>}
  </>
);

/** How the spot check of fresh concrete is written down: a pattern to read, which stores nothing. */
export default function ExamineItem() {
  return (
    <>
      <ScrollView>
        <Check title="塌落度抽检" note="塌落度±5mm为正常" />
        <CustomText style={styles.text}>砼塌落度抽检2组，符合设计及规范要求</CustomText>
        <PanelDivider />
        <Check title="混凝土强度等级" />
        <PanelInput disable placeholder="请输入数据信息" onChangeText={() => {}} />
      </ScrollView>
      <FootButtons>
        <CustomButton disabled text="保存" disableButtonStyle={styles.off} />
      </FootButtons>
    </>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(10),
    fontSize: getPixel(15),
    color: colors.title,
    backgroundColor: colors.white,
  },
  note: { color: colors.accent },
  off: { opacity: 0.4 },
});
