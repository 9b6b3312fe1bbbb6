import { type ReactNode, useCallback, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { addListener } from "@/core/utils/events";
import { onNetworkChange } from "@/platform/network";
import { EmptyView, type EmptyViewProps } from "./EmptyView";
import { LoadingAnimated } from "./LoadingAnimated";
import { ReloadMark } from "./ReloadMark";
import { RetryView } from "./RetryView";

export const LOAD_TIME = 8000;

interface Props extends Pick<EmptyViewProps, "text" | "emptyBtnText" | "emptyBtnPress"> {
  loading?: boolean;
  /** The newest load failed and there is nothing to show. */
  failed?: boolean;
  /** Why, if it wasn't the network. */
  reason?: string;
  reload?: () => void;
  empty?: boolean;
  /** What is there is being read again. */
  reloading?: boolean;
  children?: ReactNode;
}

/** Frames a list that may be loading, empty or out of reach; "refreshList" loads it again. */
export function LocalLoading({ loading, failed = false, reason, reload, ...props }: Props) {
  const { empty, reloading, children, ...rest } = props;
  const [timeout, setTimedOut] = useState(false);
  const [disconnect, setDisconnect] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ loading, timeout, reload });
  latest.current = { loading, timeout, reload };

  const startTimer = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      // A list that is there already stays while it loads again.
      if (latest.current.loading !== false) setTimedOut(true);
    }, LOAD_TIME);
  }, []);

  // The time runs for the first load; a later one starts it only after "重新加载".
  const loadingBefore = useRef<boolean>(undefined);
  useEffect(() => {
    if (loadingBefore.current === undefined && loading) startTimer();
    else clearTimeout(timer.current);
    loadingBefore.current = loading ?? false;
  }, [loading, startTimer]);

  useEffect(() => {
    const stopNetwork = onNetworkChange((type) => {
      const { loading: busy, timeout: late } = latest.current;
      setDisconnect(type === "none" && busy === true && !late);
    });
    const refresh = addListener("refreshList", () => latest.current.reload?.());
    return () => {
      clearTimeout(timer.current);
      stopNetwork();
      refresh.remove();
    };
  }, []);

  const retry = () => {
    if (disconnect) return;
    setTimedOut(false);
    startTimer();
    reload?.();
  };

  if (disconnect) return <RetryView text="网络不可用" onPress={retry} />;
  if (failed) return <RetryView text={reason} onPress={retry} />;
  if (timeout) return <RetryView onPress={retry} />;
  if (loading !== false) {
    return (
      <View style={styles.center}>
        <LoadingAnimated />
      </View>
    );
  }
  return (
    <>
      <ReloadMark reloading={reloading} />
      {empty ? <EmptyView {...rest} /> : children}
    </>
  );
}

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: "center", justifyContent: "center" },
});
