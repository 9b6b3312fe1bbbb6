/*
 * Shows the cards in two groups, added and not added, and lets the user move them between the
 * groups or drag the added ones into order. Both groups are filtered from one state list.
 * Removing, adding and dragging all end in save, which gets the complete new list of added cards,
 * shows it at once and then sends it. If the write doesn't succeed, the earlier list returns and
 * the cards are loaded again.
 */
import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { TitleRow } from "@/components/chrome";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useWrite } from "@/components/record/useWrite";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { DragList } from "./DragList";
import homeStore from "./HomeStore";
import type { CardSetting } from "./homeGql";

/**
 * Used for the row's style and for DragList's rowHeight. The two have to be equal, or a dropped
 * row lands in the wrong place.
 */
const ROW = getPixel(50);
/**
 * Codes of the cards that carry a hint about the contract right while they are not added.
 */
const contractCards = ["ContractAnalysis", "PaymentAnalysis"];

/** Chooses the cards of the home page and their order. Each change is saved at once. */
export default function EditCard() {
  const [cards, setCards] = useState<CardSetting[]>();
  // The loader puts the cards into this component's own state rather than returning them, so that
  // save can change them before the back end has answered.
  const { reload, frame } = useLoad(async () => setCards(await homeStore.getMineCard()));

  const added = cards?.filter(({ isMyCard }) => isMyCard) ?? [];
  const rest = cards?.filter(({ isMyCard }) => !isMyCard) ?? [];

  const write = useWrite();
  // Takes the added cards in their new order. They must be the very objects from cards, because
  // includes compares by identity; a copy would turn up in both groups. With A and B added and C
  // not, save([A]) leaves C, B as the others, so a removed card goes to the end of its group.
  const save = async (next: CardSetting[]) => {
    const before = cards;
    const others = [...rest, ...added].filter((card) => !next.includes(card));
    setCards([
      ...next.map((card) => ({ ...card, isMyCard: true })),
      ...others.map((card) => ({ ...card, isMyCard: false })),
    ]);
    // The index becomes the order, counted from 0, and the whole list is sent, not just the card
    // that changed.
    const sent = next.map(({ code, name }, orderSeq) => ({ code, name, orderSeq }));
    // A truthy result means that the shown list stands. Otherwise before, taken ahead of setCards,
    // is put back, and reload fetches what the back end really holds.
    if (await write(() => homeStore.modifyCard(sent))) return;
    setCards(before);
    reload();
  };

  // The pan handlers sit on the drag icon alone, so a touch elsewhere on a row can still scroll
  // the page.
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <TitleRow label="已添加的卡片" />
        <DragList
          items={added}
          rowHeight={ROW}
          keyOf={({ code }) => code ?? ""}
          onMove={save}
          renderRow={(card, handle) => (
            <View style={styles.row}>
              <IconButton
                name="s_kapian_yichu"
                label={`移除${card.name}`}
                size={getPixel(20)}
                color={colors.red}
                onPress={() => save(added.filter((other) => other !== card))}
              />
              <CustomText style={styles.name}>{card.name}</CustomText>
              <View {...handle} accessibilityLabel={`拖动${card.name}`} style={styles.handle}>
                <FontIcon name="s_kapian_tuodong" size={getPixel(20)} color={colors.textHint} />
              </View>
            </View>
          )}
        />
        <View style={styles.divider} />
        <TitleRow label="未添加的卡片" />
        {rest.map((card) => (
          <Pressable
            key={card.code}
            accessibilityRole="button"
            accessibilityLabel={`添加${card.name}`}
            style={styles.row}
            onPress={() => save([...added, card])}
          >
            <FontIcon name="s_kapian_jia" size={getPixel(20)} color={colors.accent} />
            <CustomText style={styles.name}>{card.name}</CustomText>
            {contractCards.includes(card.code ?? "") && (
              <CustomText style={styles.brief}>拥有合同管理权限才显示数据</CustomText>
            )}
          </Pressable>
        ))}
      </ScrollView>
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  divider: { height: getPixel(8) },
  row: {
    height: ROW,
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { flex: 1, fontSize: getPixel(15), color: colors.text },
  handle: { padding: getPixel(10), marginRight: getPixel(-10) },
  brief: { fontSize: getPixel(11), color: colors.textSecond },
});
