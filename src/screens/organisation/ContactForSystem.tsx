/*
 * Lists the phone's contacts under letter headings and hands a chosen number and name back to the
 * screen that asked. The load reads the device's book once, and phoneBookRows turns it and the
 * search word into a flat list of letter and person rows on each render. The strip of letters at
 * the edge scrolls that list by adding up row heights, so the heights used for the sum and for the
 * styles have to agree.
 */
import { useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { CustomText, PressableText, SmallPressable } from "@/components/basic";
import { Search } from "@/components/chrome";
import { DefaultAvatar } from "@/components/list";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { AppError } from "@/core/config/ErrorCode";
import { ExpoApi } from "@/core/device/ExpoApi";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { letters, type PhoneBookRow, phoneBookRows } from "./phoneBook";

/**
 * Used by both the style and heightOf. Giving letter rows another height in the style alone would
 * make each jump miss by the difference times the headings passed.
 */
const LETTER = getPixel(20);
const ROW = getPixel(64);
/**
 * The rows come in two fixed heights, so an offset can be worked out without measuring anything on
 * screen.
 */
const heightOf = (row: PhoneBookRow) => (row.kind === "letter" ? LETTER : ROW);

/** The phone's own address book, to take a name and number from. */
export default function ContactForSystem({ navigation, params }: ScreenProps<"ContactForSystem">) {
  // Wraps the call that passes the contact back, so that handing over and leaving this screen are
  // dealt with in one place.
  const handOver = useHandOver(navigation);
  const [word, setWord] = useState("");
  // The letter pressed last, used just to colour it; scrolling by hand doesn't change it.
  const [chosen, setChosen] = useState("");
  const list = useRef<FlatList<PhoneBookRow>>(null);
  const { data, reload, frame } = useLoad(async () => {
    try {
      // One request covers the whole list, so at most 1000 contacts can show up.
      const book = await ExpoApi.getContactsAsync({ pageSize: 1000, pageOffset: 0 });
      // Null is kept apart from an empty list: null leads to the hint about permission with a
      // reload button, an empty list to the plain text that there are no contacts.
      return book ? book.data : null;
    } catch {
      // Whatever was thrown is replaced by an error with a readable message, and the original
      // cause isn't passed on.
      throw new AppError("权限获取错误");
    }
  });
  // Computed from the full book each time, so clearing the word brings back all rows without
  // another read of the device.
  const rows = phoneBookRows(data ?? [], word);

  // The letter is marked even when no contact starts with it; the list then stays where it is.
  const jump = (letter: string) => {
    setChosen(letter);
    const at = rows.findIndex((row) => row.kind === "letter" && row.letter === letter);
    if (at < 0) return;
    // Sums the heights of the rows above the heading. With heading A, two people and then heading
    // B, B sits at index 3 and the offset is one LETTER plus two ROWs, or 20 + 64 + 64 = 148
    // before scaling by getPixel.
    const offset = rows.slice(0, at).reduce((sum, row) => sum + heightOf(row), 0);
    list.current?.scrollToOffset({ offset });
  };

  // The strip of letters shows only without a search word, and only when there are rows. The index
  // serves as row key because the same name and number may occur twice in a phone book.
  return (
    <>
      <Search value={word} onChangeText={setWord} />
      <TimeLoadingForPage {...frame}>
        <FlatList
          ref={list}
          data={rows}
          contentContainerStyle={rows.length === 0 && styles.whole}
          ListEmptyComponent={
            data ? (
              <EmptyView text="暂无联系人" />
            ) : (
              <EmptyView
                text="请在系统中设置通讯录访问权限"
                emptyBtnText="重新加载"
                emptyBtnPress={reload}
              />
            )
          }
          keyExtractor={(_, at) => String(at)}
          renderItem={({ item }) =>
            item.kind === "letter" ? (
              <CustomText style={styles.letter}>{item.letter}</CustomText>
            ) : (
              <View style={styles.row}>
                <DefaultAvatar label={item.name} size={40} />
                <View style={styles.texts}>
                  <CustomText numberOfLines={1} style={styles.name}>
                    {item.name}
                  </CustomText>
                  <CustomText style={styles.number}>{item.number}</CustomText>
                </View>
                <PressableText
                  accessibilityLabel={`添加${item.name}`}
                  textStyle={styles.add}
                  onPress={() => handOver(() => params.selected(item.number, item.name))}
                >
                  添加
                </PressableText>
              </View>
            )
          }
        />
        {word === "" && rows.length > 0 && (
          <View style={styles.index}>
            {letters.map((letter) => (
              <SmallPressable key={letter} room={getPixel(6)} onPress={() => jump(letter)}>
                <CustomText
                  selectable={false}
                  style={[styles.mark, letter === chosen && styles.chosen]}
                >
                  {letter}
                </CustomText>
              </SmallPressable>
            ))}
          </View>
        )}
      </TimeLoadingForPage>
    </>
  );
}

/**
 * Person rows keep extra padding on the right so that the add button doesn't lie under the strip
 * of letters, which is placed absolutely over the list. The empty view needs flexGrow to fill the
 * list's height.
 */
const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  letter: {
    height: LETTER,
    lineHeight: LETTER,
    paddingHorizontal: getPixel(20),
    fontSize: getPixel(12),
    color: colors.textSecond,
  },
  row: {
    height: ROW,
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingLeft: getPixel(20),
    paddingRight: getPixel(36),
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  name: { fontSize: getPixel(15), color: colors.title },
  number: { fontSize: getPixel(13), color: colors.textSecond },
  add: { fontSize: getPixel(14), color: colors.accent },
  index: {
    position: "absolute",
    right: getPixel(6),
    top: 0,
    bottom: 0,
    alignItems: "center",
    justifyContent: "center",
  },
  mark: { fontSize: getPixel(11), lineHeight: getPixel(17), color: colors.textSecond },
  chosen: { color: colors.accent },
});
