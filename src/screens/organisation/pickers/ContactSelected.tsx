/*
 * Lists what a picker has chosen, one section for each choice that isn't empty, and lets entries
 * be removed. It works on the picker's own choices rather than on copies, so a removal here also
 * counts on the screens below. The header button runs the confirm it was given, and the entries
 * themselves are never passed to it.
 */
import { observer } from "mobx-react";
import { SectionList, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { SectionTitle } from "@/components/contacts";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** Everything that is chosen in a picker, to be trimmed before it is handed over. */
export default observer(({ navigation, params }: ScreenProps<"ContactSelected">) => {
  const { choices, confirm } = params;
  // Stands before the early return below, since a hook has to run on every render, including the
  // one after the last entry is removed.
  useHeaderAction(navigation, "确定", confirm);
  // Each section carries its choice along, so that a row can ask the right one whether it is
  // locked and remove itself from it.
  const sections = choices
    .filter(({ items }) => items.length > 0)
    .map((choice) => ({ choice, data: choice.items }));
  if (sections.length === 0) return <EmptyView />;
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }, at) => id ?? String(at)}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section }) => <SectionTitle text={section.choice.title} />}
      renderItem={({ item, section: { choice } }) => (
        <View style={styles.row}>
          <CustomText style={styles.name} numberOfLines={1}>
            {item.name}
          </CustomText>
          {!choice.isLocked?.(item) && (
            <PressableText
              accessibilityLabel={`移除${item.name}`}
              room={0}
              textStyle={styles.remove}
              onPress={() => choice.toggle(item)}
            >
              移除
            </PressableText>
          )}
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  row: {
    height: getPixel(52),
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: getPixel(16),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { flex: 1, fontSize: getPixel(16), color: colors.title },
  remove: { padding: getPixel(16), fontSize: getPixel(14), color: colors.red },
});
