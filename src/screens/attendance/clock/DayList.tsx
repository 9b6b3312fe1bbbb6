/*
 * Lists a day's cards and puts the punch button among them. On a working day the button takes the
 * place of the card whose turn it is; on other days it follows the punches already made, and only
 * today. The cards come from the shared store, while `flow` and `place` supply the actions and
 * what is known of the position.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { EmptyView } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { CardButton } from "./CardButton";
import { CardRecord } from "./CardRecord";
import clockInStore from "./ClockInStore";
import { updateCardLog } from "./cardLog";
import type { PunchTarget } from "./clockInGql";
import type { PunchFlow } from "./PunchFlow";
import type { PunchPlace } from "./PunchPlace";

interface Props {
  flow: PunchFlow;
  place: PunchPlace;
}

/** The day's punches, and the button for the next one where its turn comes. */
export const DayList = observer(({ flow, place }: Props) => {
  const { attendanceCardsByDate, isWorkDay, isToday, nextCard, scope } = clockInStore;
  const cards = itemsOf(attendanceCardsByDate.cards);

  // The fixed key lets React keep the same button when another card's turn comes and it moves down
  // the list.
  const button = (startFlag: boolean, lastCard: boolean, card?: PunchTarget) => (
    <CardButton
      key="button"
      card={card}
      startFlag={startFlag}
      lastCard={lastCard}
      group={attendanceCardsByDate.group}
      tips={place.tips}
      reqPermissionsType={place.reqPermissionsType}
      fetchDisable={flow.fetchDisable}
      onPress={flow.pressCardButton}
      pressButtonLog={() => updateCardLog("start:")}
      refreshLocation={place.getUserLocation}
      getLocationPermissions={place.openSettings}
    />
  );

  if (!isWorkDay) {
    // Without a working day there is no turn to wait for, so only cards that were really punched
    // are listed.
    const punched = cards.filter(({ isCarded }) => isCarded);
    if (punched.length === 0 && !isToday) return <EmptyView text="暂无打卡记录" />;
    // The new punch alternates with the last one: after none or an end it is a start, after a
    // start it is an end. Today the button closes the list, so no record is marked as last.
    return (
      <>
        {punched.map((card, at) => (
          <CardRecord
            key={card.id}
            type="card"
            card={card}
            lastCard={!isToday && at === punched.length - 1}
            companyId={scope.companyId}
            updateCard={flow.pressUpdateCard}
          />
        ))}
        {isToday && button(!punched.at(-1)?.startFlag, true)}
      </>
    );
  }

  const lastPunched = cards.findLast(({ isCarded }) => isCarded);
  return cards.map((card, at): ReactNode => {
    const isLast = at === cards.length - 1;
    // Compared by identity, so `nextCard` has to be the very object from this list. When it is
    // undefined, each card becomes a record and no button appears.
    if (card === nextCard) return button(card.startFlag === true, isLast, card);
    return (
      <CardRecord
        key={card.id}
        type="card"
        card={card}
        lastCard={isLast}
        lastRecord={card === lastPunched}
        companyId={scope.companyId}
        updateCard={flow.pressUpdateCard}
      />
    );
  });
});
