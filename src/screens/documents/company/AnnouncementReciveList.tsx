/*
 * Loads one document and splits its receivers into those who have read it and those who haven't.
 * The two tabs only switch a flag: the people shown and both counts are worked out again from the
 * same loaded list on each render, so switching asks for nothing new here.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { Avatar } from "@/components/list";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import officailStore from "./OfficailStore";

/** Who has read a company document, and who hasn't. */
export default function AnnouncementReciveList({ params }: ScreenProps<"AnnouncementReciveList">) {
  const { documentId } = params;
  // Starts with the unread, matching the first tab at index 0.
  const [isRead, setRead] = useState(false);
  const { data, frame } = useLoad(() => officailStore.getDocumentDetail(documentId), documentId);
  const readers = itemsOf(data?.targets);
  // `Boolean` makes a null or missing flag equal to false. Compared directly, null would match
  // neither tab, and the person would be counted as unread yet never shown. For five receivers
  // flagged true, true, false, null and null, the tabs read 3 unread and 2 read, and list just as
  // many.
  const shown = readers.filter(({ readFlag }) => Boolean(readFlag) === isRead);
  const read = readers.filter(({ readFlag }) => readFlag).length;
  return (
    <TimeLoadingForPage {...frame}>
      <Tabs
        tab={[`未读(${readers.length - read}人)`, `已读(${read}人)`]}
        onPress={(index) => setRead(index === 1)}
      />
      <FlatList
        contentContainerStyle={shown.length === 0 && styles.whole}
        data={shown}
        keyExtractor={({ staff }, index) => staff?.id ?? String(index)}
        ListEmptyComponent={<EmptyView text={isRead ? "还没有人阅读" : "所有人都已阅读"} />}
        renderItem={({ item: { staff, readTime } }) => (
          <View style={styles.row}>
            <Avatar uri={staff?.user?.avatar} name={staff?.name} />
            <CustomText numberOfLines={1} style={styles.name}>
              {staff?.name}
            </CustomText>
            <CustomText style={styles.time}>{readTime}</CustomText>
          </View>
        )}
      />
    </TimeLoadingForPage>
  );
}

/**
 * `whole` is applied only when nobody is shown: it stretches the content to the height of the
 * list, giving the empty notice the full space.
 */
const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  row: {
    height: getPixel(60),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { flex: 1, fontSize: getPixel(16), color: colors.text },
  time: { fontSize: getPixel(12), color: colors.textSecond },
});
