/*
 * Loads the houses of one village in a single read and narrows them on the device as the user
 * types, so typing sends no requests. A pressed row goes to the opener's callback and the page
 * closes. The page keeps no choice itself; value from the opener only marks the row chosen before.
 */
import { useState } from "react";
import { FlatList, Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { Search } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import remodelStore, { type Resident } from "./RemodelStore";

/** Chooses a house of a village, by its resident or its number. */
export default function RemodelSearch({ navigation, params }: ScreenProps<"RemodelSearch">) {
  const { projectId, villageId, value, emptyText, onPress } = params;
  const [text, setText] = useState("");
  const { data, frame } = useLoad(() => remodelStore.getResidents(projectId, villageId));
  // Before the data arrives the list is empty. An empty text is contained in every string, so at
  // first each house with a name or a number is shown; one with neither never matches. The
  // comparison is case-sensitive and takes any part: "12" finds number "3125".
  const found = (data ?? []).filter(
    ({ name, number }) => name?.includes(text) || number?.includes(text),
  );
  // The opener takes the whole resident first, then the page goes back, so the form already has
  // the house when it reappears.
  const choose = (resident: Resident) => {
    onPress(resident);
    navigation.goBack();
  };
  return (
    <>
      <Search placeholder="输入关键词搜索" value={text} onChangeText={setText} />
      <TimeLoadingForPage {...frame}>
        <FlatList
          data={found}
          keyExtractor={({ id }) => id ?? ""}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={<EmptyView text={emptyText} />}
          renderItem={({ item }) => (
            <House resident={item} isChosen={item.id === value} onPress={() => choose(item)} />
          )}
        />
      </TimeLoadingForPage>
    </>
  );
}

interface HouseProps {
  resident: Resident;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The tick and the accent colour both follow isChosen, and aria-checked tells screen readers the
 * same.
 */
const House = ({ resident, isChosen, onPress }: HouseProps) => (
  <Pressable accessibilityRole="radio" aria-checked={isChosen} style={styles.row} onPress={onPress}>
    <CustomText selectable={false} style={[styles.name, isChosen && styles.chosen]}>
      {resident.name}
      <CustomText selectable={false} style={[styles.number, isChosen && styles.chosen]}>
        {" "}
        ({resident.number})
      </CustomText>
    </CustomText>
    {isChosen && <FontIcon name="duigou" size={getPixel(22)} color={colors.accent} />}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(54),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { flex: 1, fontSize: getPixel(16), color: colors.title },
  number: { fontSize: getPixel(14), color: colors.textSecond },
  chosen: { color: colors.accent },
});
