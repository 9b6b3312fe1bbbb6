/*
 * Shows the name and description of one approval step and all its approvers, with a glyph between
 * neighbours. The step arrives whole in the navigation parameters, so nothing is loaded here.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Person } from "../Person";
import type { NodeDef } from "./auditFormGql";
import { approversOf, describe, joinGlyph } from "./chain";

/** Everybody who approves in one step. */
export default function AllPersonOrRole({ params }: ScreenProps<"AllPersonOrRole">) {
  // The step travels as JSON text; text that doesn't parse throws while the screen renders.
  const node = JSON.parse(params.data) as NodeDef;
  const people = approversOf(node);
  return (
    <ScrollView style={styles.page}>
      <CustomText style={styles.heading}>
        {node.name}:{describe(node)}
      </CustomText>
      <View style={styles.people}>
        {people.map((person, index) => (
          <View key={person.id} style={styles.entry}>
            <Person {...person} />
            {index < people.length - 1 && (
              <FontIcon name={joinGlyph(node)} size={getPixel(14)} color={colors.placeholder} />
            )}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * At a quarter of the width each, four entries fill a row and a fifth wraps. The glyph lies inside
 * its entry, so it wraps along with the person before it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  heading: { padding: getPixel(20), fontSize: getPixel(15), color: colors.title },
  people: {
    flexDirection: "row",
    flexWrap: "wrap",
    rowGap: getPixel(16),
    paddingHorizontal: getPixel(12),
  },
  entry: { width: "25%", flexDirection: "row", alignItems: "center" },
});
