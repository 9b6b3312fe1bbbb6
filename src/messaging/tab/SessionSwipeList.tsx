import { observer } from "mobx-react";
import { useState } from "react";
import { FlatList, RefreshControl } from "react-native";
import SessionStore from "@/messaging/core/SessionStore";
import type { Session } from "@/platform/messaging/types";
import { SessionRow } from "./SessionRow";
import { SwipeRow } from "./SwipeRow";

const REFRESH_TIME = 500;

interface Props {
  deleteSession: (session: Session) => void;
}

/** The sessions, newest first; pulling down reads names and settings again. */
export const SessionSwipeList = observer(({ deleteSession }: Props) => {
  const [openId, setOpenId] = useState<string | null>(null);
  const [round, setRound] = useState(0);
  const [refreshing, setRefreshing] = useState(false);

  const close = () => setOpenId(null);
  const refresh = () => {
    setRefreshing(true);
    setRound((last) => last + 1);
    void SessionStore.getTeams([]);
    setTimeout(() => setRefreshing(false), REFRESH_TIME);
  };

  return (
    <FlatList
      data={SessionStore.sessionList}
      keyExtractor={({ id }) => id}
      extraData={`${openId} ${round}`}
      onScrollBeginDrag={close}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      renderItem={({ item }) => (
        <SwipeRow
          isOpen={openId === item.id}
          onOpen={() => setOpenId(item.id)}
          onClose={close}
          onDelete={() => {
            close();
            deleteSession(item);
          }}
        >
          <SessionRow session={item} round={round} />
        </SwipeRow>
      )}
    />
  );
});
