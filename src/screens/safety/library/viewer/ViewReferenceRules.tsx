/*
 * Loads one regulation by the three ids in the route's params and lists its sections in a scroll
 * view. No answer yet and an answer without sections both count as empty.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import libraryStore from "../DangerSourceLibraryStore";
import { Sections } from "./Sections";

/** The text of a regulation that a check point refers to. */
export default function ViewReferenceRules({ params }: ScreenProps<"ViewReferenceRules">) {
  const { itemId, checkId, childId } = params;
  // All three ids are needed: the check item, its point, and the regulation that the point refers
  // to.
  const { data, frame } = useLoad(() => libraryStore.getRegulation(itemId, checkId, childId));
  // The fallback to an empty list matters because Sections is created as an element before the
  // data is there.
  return (
    <View style={styles.page}>
      <LocalLoading {...frame} empty={!data?.length}>
        <ScrollView contentContainerStyle={styles.content}>
          <Sections contents={data ?? []} />
        </ScrollView>
      </LocalLoading>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: getPixel(30) },
});
