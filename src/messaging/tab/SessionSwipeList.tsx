/*
 * Shows the stored sessions as swipeable rows and holds the state they share: which row is open,
 * and the current round. A pull or a "refreshSession" event runs the same refresh, whose new round
 * reaches the rows as a prop and makes them look up their people again, while the teams are asked
 * for here.
 */
import { observer } from "mobx-react";
import { useCallback, useEffect, useState } from "react";
import { FlatList } from "react-native";
import { addListener } from "@/core/utils/events";
import SessionStore from "@/messaging/core/SessionStore";
import type { Session } from "@/platform/messaging/types";
import { RefreshControl } from "@/platform/RefreshControl";
import { ROW_HEIGHT } from "./SessionRow";
import { SwipeRow } from "./SwipeRow";

const REFRESH_TIME = 500;

/**
 * Spares the list from measuring: row 3 starts at 3 * ROW_HEIGHT. This holds only while rows are
 * equally high, with no header or separator.
 */
const placeOf = (_: unknown, index: number) => ({
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
  index,
});

interface Props {
  deleteSession: (session: Session) => void;
}

/** The sessions, newest first; pulling down reads names and settings again. */
export const SessionSwipeList = observer(({ deleteSession }: Props) => {
  // One id for the whole list means that opening a row closes the one before.
  const [openId, setOpenId] = useState<string | null>(null);
  const [round, setRound] = useState(0);
  const [refreshing, setRefreshing] = useState(false);

  const refresh = useCallback(() => {
    setRefreshing(true);
    // Counting from the last value keeps refresh free of dependencies, so the listener below is
    // added just once.
    setRound((last) => last + 1);
    void SessionStore.getTeams([]);
    setTimeout(() => setRefreshing(false), REFRESH_TIME);
  }, []);
  useEffect(() => addListener("refreshSession", refresh).remove, [refresh]);

  return (
    <FlatList
      data={SessionStore.sessionList}
      keyExtractor={({ id }) => id}
      getItemLayout={placeOf}
      initialNumToRender={12}
      windowSize={7}
      extraData={`${openId} ${round}`}
      onScrollBeginDrag={() => setOpenId(null)}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      renderItem={({ item }) => (
        <SwipeRow
          session={item}
          round={round}
          isOpen={openId === item.id}
          isAnyOpen={openId !== null}
          setOpenId={setOpenId}
          deleteSession={deleteSession}
        />
      )}
    />
  );
});
