/*
 * Shows the missed clock-in that is being made up for, the time in the form and the month's quota.
 * Choice and time are tied both ways: choosing a card writes its time into the form, and picking a
 * time makes `cardReply` read the cards around it. As an observer the component renders again when
 * either changes.
 */
import { observer } from "mobx-react";
import { rowOf } from "@/components/customForm/input";
import { PanelDatetime, PanelTitle, PanelTitleBtn } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import type { AuditForm } from "./AuditForm";
import type { FlowInput } from "./auditFormGql";
import { type CardReply, cardLabel } from "./CardReply";

interface Props {
  form: AuditForm;
  input: FlowInput;
  cardReply: CardReply;
}

/** Which missed clock-in is made up for, and how often that may still be done. */
export const CardRows = observer(({ form, input, cardReply }: Props) => {
  const navigation = useNavigation();
  const { cards, card, quota } = cardReply;
  const row = rowOf(input);
  const another = "更换补卡班次";
  const choose = () =>
    navigation.navigate("CommonPage", {
      title: another,
      type: "selectSingleType",
      value: card?.cardId ?? "",
      datasource: cards.map((entry) => ({
        value: entry.cardId,
        label: cardLabel(entry),
        card: entry,
      })),
      // The option hands back the whole card, so it needn't be looked up by its id.
      onPress: (option: { card: (typeof cards)[number] }) => cardReply.choose(option.card),
    });
  return (
    <>
      <PanelTitleBtn
        text={card ? cardLabel(card) : "暂无缺卡记录"}
        selectOptions={cards.length > 0 ? [{ label: another, press: choose }] : []}
      />
      <PanelDatetime
        {...row}
        mode={input.isDateTime ? "datetime" : "date"}
        value={form.textOf(row.title)}
        onSelect={(text) => {
          // The form must have the new time first, as `timeChanged` reads it from there. A cleared
          // time becomes empty text, for which no cards are read.
          form.set(row.title, { text: text ?? "" });
          cardReply.timeChanged();
        }}
      />
      <PanelTitle text={`本月已申请${quota.usedNum}次补卡，剩余${quota.surplusNum}次`} />
    </>
  );
});
