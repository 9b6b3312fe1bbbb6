/*
 * Lists the company's covers with actions to add, edit, move and delete them. Loading goes through
 * homeStore.getCoversList, whose result useLoad hands back as the data to draw. Moving and
 * deleting run through one useWrite function, while adding and editing lead to another screen. The
 * button at the top counts the covers and stops taking presses at the limit.
 */
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, PressableText } from "@/components/basic";
import { LocalLoading, useLoad } from "@/components/loading";
import { askToDelete } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CornerButton, CoverPicture } from "./CoverPicture";
import homeStore from "./HomeStore";

/**
 * The add button is disabled from this number on, and the counter shows it, as in 3/5.
 */
const MOST = 5;

interface Props {
  navigation: Navigation;
  /** "company" inside the company's documents, which have a route of their own for the editor. */
  fromType?: string;
}

/** At its sides each has a neighbour. */
const aboveAndBelow = { top: getPixel(12), bottom: getPixel(12) };

const Action = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressableText textStyle={styles.action} room={aboveAndBelow} onPress={onPress}>
    {text}
  </PressableText>
);

/** The company's covers: their order, and the way to change each. */
export default function CoverList({ navigation, fromType }: Props) {
  // The store's method fills coverList, so the list is read after the await. This component is no
  // observer: it draws what useLoad returns, not later changes of the store.
  const { data: covers, frame } = useLoad(async () => {
    await homeStore.getCoversList();
    return homeStore.coverList;
  });

  // The add button calls this without an id, the corner button of a cover with its own. Both use
  // the same route; fromType decides which of the two it is.
  const edit = (id?: string | null) =>
    navigation.navigate(fromType === "company" ? "AddCoverItem" : "AddCover", { id: id ?? "" });

  const write = useWrite({ isShown: true });
  // Sends just the direction; the new order is worked out by the back end, not here.
  const move = (id: string | null, sortType: "Up" | "Down") =>
    write(() => homeStore.sortCover(id ?? "", sortType));
  // The write sits inside the callback of askToDelete, so the question comes before the request.
  const remove = (id: string | null) =>
    askToDelete(() => write(() => homeStore.deleteCover(id ?? "")));

  // Zero also while nothing is loaded yet. That is why the add button checks covers as well:
  // without it, the button could be pressed before the real count is known.
  const count = covers?.length ?? 0;
  // A move is offered only where there is a neighbour to pass. Of three covers the first gets 下移,
  // the second both and the third 上移; a single cover gets neither.
  return (
    <View style={styles.page}>
      <Pressable
        accessibilityRole="button"
        disabled={!covers || count >= MOST}
        style={styles.add}
        onPress={() => edit()}
      >
        <FontIcon
          name="s_kapian_jia"
          size={getPixel(20)}
          color={count < MOST ? colors.accent : colors.placeholder}
        />
        <CustomText style={styles.addText}>
          封面轮播图({count}/{MOST})
        </CustomText>
      </Pressable>
      <LocalLoading {...frame} empty={count === 0} text="暂未设置封面">
        <ScrollView>
          {covers?.map((cover, at) => (
            <View key={cover.id} style={styles.cover}>
              <View style={styles.line}>
                <CustomText style={styles.title} numberOfLines={1}>
                  {cover.coverTitle}
                </CustomText>
                {at > 0 && <Action text="上移" onPress={() => move(cover.id, "Up")} />}
                {at < count - 1 && <Action text="下移" onPress={() => move(cover.id, "Down")} />}
                <Action text="删除" onPress={() => remove(cover.id)} />
              </View>
              <CoverPicture uri={cover.file?.uri} title={cover.coverTitle}>
                <CornerButton icon="xiugai" text="编辑" onPress={() => edit(cover.id)} />
              </CoverPicture>
            </View>
          ))}
        </ScrollView>
      </LocalLoading>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  add: {
    height: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(16),
    marginBottom: getPixel(8),
    backgroundColor: colors.white,
  },
  addText: { fontSize: getPixel(15), color: colors.text },
  cover: { marginBottom: getPixel(8), padding: getPixel(16), backgroundColor: colors.white },
  line: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(16),
    marginBottom: getPixel(12),
  },
  title: { flex: 1, fontSize: getPixel(15), color: colors.title },
  action: { fontSize: getPixel(14), color: colors.accent },
});
