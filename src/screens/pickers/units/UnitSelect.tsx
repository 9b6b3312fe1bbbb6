/*
 * Lets the user tap a unit among grouped tags or type one, and hands the text to the opener before
 * going back. The page starts with the built-in groups, so there is something to choose while the
 * standard units load. An answer with at least one unit replaces those groups as a whole; an empty
 * answer or a failed load leaves them in place. Tags and typed text share one way out, `choose`.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomInput, CustomText, PressableText } from "@/components/basic";
import { GoBack, SafeAreaHeader } from "@/components/chrome";
import contactBaseStore from "@/components/contacts/ContactBaseStore";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { Tags } from "../Tags";
import { builtInGroups, groupUnits } from "./unitGroups";

/** A unit of measure: one of the standard ones, or whatever is typed. */
export default function UnitSelect({ navigation, params: { confirm } }: ScreenProps<"UnitSelect">) {
  const [groups, setGroups] = useState(builtInGroups);
  const [text, setText] = useState("");
  useEffect(() => {
    contactBaseStore
      .getStandardUnit()
      .then((answer) => {
        const units = itemsOf(answer.getStandardUnit);
        // Grouping gathers the units by group name, so no name occurs twice and each can serve as
        // the key of its block below.
        if (units.length > 0) setGroups(groupUnits(units));
      })
      .catch(() => showToast("数据加载失败"));
  }, []);

  // `confirm` is optional and runs before the page closes. Typed text is passed on as it stands,
  // neither trimmed nor compared with the listed units.
  const choose = (unit: string) => {
    confirm?.(unit);
    navigation.goBack();
  };
  return (
    <View style={styles.page}>
      <SafeAreaHeader>
        <View style={styles.top}>
          <GoBack />
          <CustomInput
            accessibilityLabel="计量单位"
            style={styles.input}
            value={text}
            onChangeText={setText}
          />
          <PressableText textStyle={styles.confirm} onPress={() => choose(text)}>
            确定
          </PressableText>
        </View>
      </SafeAreaHeader>
      <ScrollView keyboardShouldPersistTaps="handled">
        {groups.map(({ name, units }) => (
          <View key={name}>
            <CustomText style={styles.title}>{name}</CustomText>
            <Tags texts={units} onPress={choose} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  top: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(12),
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: getPixel(34),
    paddingHorizontal: getPixel(10),
    borderRadius: getPixel(4),
    fontSize: getPixel(15),
    color: colors.text,
    backgroundColor: colors.field,
  },
  confirm: { fontSize: getPixel(15), color: colors.accent },
  title: {
    paddingTop: getPixel(14),
    paddingHorizontal: getPixel(20),
    fontSize: getPixel(15),
    fontWeight: "600",
    color: colors.title,
  },
});
