import { useState } from "react";
import { FlatList, Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { EmptyView } from "@/components/loading";
import type { HeaderParams, Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { ChoiceItem, MultiChoice } from "./commonPageParams";

interface Props {
  navigation: Navigation;
  params: MultiChoice & HeaderParams;
}

/** Any number of entries; what was chosen before stays, whether or not it is listed. */
export function MultiChoicePage({ navigation, params }: Props) {
  const { datasource = [], value, onPress } = params;
  const [chosen, setChosen] = useState<readonly ChoiceItem[]>(value ?? []);
  useHeaderAction(navigation, "确定", () => {
    onPress([...chosen]);
    navigation.goBack();
  });
  if (datasource.length === 0) return <EmptyView />;

  const isChosen = (item: ChoiceItem) => chosen.some((other) => other.value === item.value);
  const toggle = (item: ChoiceItem) =>
    setChosen(
      isChosen(item) ? chosen.filter((other) => other.value !== item.value) : [...chosen, item],
    );
  return (
    <FlatList
      style={styles.list}
      data={datasource}
      extraData={chosen}
      keyExtractor={(_, at) => String(at)}
      renderItem={({ item }) => (
        <Pressable
          accessibilityRole="checkbox"
          aria-checked={isChosen(item)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          onPress={() => toggle(item)}
        >
          <CustomText
            selectable={false}
            style={[styles.label, isChosen(item) && { color: colors.accent }]}
          >
            {item.label}
          </CustomText>
          {isChosen(item) && <FontIcon name="duigou" size={getPixel(22)} color={colors.accent} />}
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.page },
  row: {
    minHeight: getPixel(54),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(10),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.8 },
  label: { flex: 1, fontSize: getPixel(16), color: colors.text },
});
