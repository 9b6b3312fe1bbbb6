import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { RichText } from "@/components/richText/RichText";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  contents: readonly {
    title: string | null;
    /** Markup; some sections are only a heading. */
    content: string | null;
  }[];
}

/** The numbered sections of a rule. */
export const Sections = ({ contents }: Props) =>
  contents.map(({ title, content }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a section is known by its number
    <View key={index} style={styles.section}>
      <CustomText style={styles.title}>
        {index + 1}、{title}
      </CustomText>
      {content ? <RichText html={content} /> : null}
    </View>
  ));

const styles = StyleSheet.create({
  section: { paddingHorizontal: getPixel(20), paddingTop: getPixel(16) },
  title: {
    marginBottom: getPixel(6),
    fontSize: getPixel(15),
    fontWeight: "bold",
    lineHeight: getPixel(22),
    color: colors.title,
  },
});
