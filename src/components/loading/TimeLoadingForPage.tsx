import { runInAction } from "mobx";
import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { StyleSheet, View } from "react-native";
import { useNavigation } from "@/core/navigation/context";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { getNetwork, onNetworkChange } from "@/platform/network";
import { LOAD_TIME } from "./LocalLoading";
import { LoadingForPage } from "./pages";
import { ReloadMark } from "./ReloadMark";
import { RetryView } from "./RetryView";
import { unread } from "./unread";

interface Props {
  loading?: boolean;
  /** The newest load failed and there is nothing to show. */
  failed?: boolean;
  /** Why, if it wasn't the network. */
  reason?: string;
  reload?: () => void;
  /** What is there is being read again. */
  reloading?: boolean;
  /** Counts the time of the load under way when the screen opens, too. */
  timeFirstLoad?: boolean;
  children?: ReactNode;
  ref?: Ref<{ reload: () => void }>;
}

/** Frames a screen that loads: a spinner, then the content or a way to try again. */
export function TimeLoadingForPage({ loading = false, failed = false, reload, ...props }: Props) {
  const { reason, timeFirstLoad = false, reloading, children, ref } = props;
  const [timeout, setTimedOut] = useState(false);
  const [disconnect, setDisconnect] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isRefused = failed && reason !== undefined;
  const latest = useRef({ loading, failed, isRefused, reload });
  latest.current = { loading, failed, isRefused, reload };

  const stopTimer = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = undefined;
  }, []);
  const startTimer = useCallback(() => {
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      // A screen that holds something already goes on showing it while it loads again.
      if (latest.current.loading) setTimedOut(true);
    }, LOAD_TIME);
  }, []);

  /** The load under way is one that this wrapper asked for. */
  const startedHere = useRef(false);

  /** Loads again once there is a network; `still` may call it off meanwhile. */
  const loadAgain = useCallback(
    async (still: () => boolean = () => true) => {
      const offline = (await getNetwork()) === "none";
      if (!still()) return;
      setDisconnect(offline);
      if (offline) return;
      setTimedOut(false);
      startTimer();
      startedHere.current = true;
      latest.current.reload?.();
    },
    [startTimer],
  );
  useImperativeHandle(ref, () => ({ reload: () => void loadAgain() }), [loadAgain]);

  /** What came too late is shown as it is: the user may begin on it, and a new answer would undo that. */
  const retry = () => {
    if (latest.current.loading || latest.current.failed) return void loadAgain();
    setTimedOut(false);
    setDisconnect(false);
  };

  const loadingBefore = useRef<boolean>(undefined);
  useEffect(() => {
    const isFirst = loadingBefore.current === undefined;
    loadingBefore.current = loading;
    if (!loading) {
      stopTimer();
      startedHere.current = false;
    } else if (isFirst) {
      if (timeFirstLoad) startTimer();
    } else if (!startedHere.current) {
      // The screen began a load of its own: one that may have begun without a network runs again.
      loadAgain(() => latest.current.loading);
    }
  }, [loading, timeFirstLoad, startTimer, stopTimer, loadAgain]);

  useEffect(() => {
    const stopNetwork = onNetworkChange((type) => {
      if (!latest.current.loading) return;
      setDisconnect(type === "none");
      if (type !== "none") loadAgain(() => latest.current.loading);
    });
    return () => {
      stopTimer();
      stopNetwork();
      // A colleague may have deleted it: the list that it was opened from still shows it.
      if (latest.current.isRefused) emit("refreshList");
    };
  }, [loadAgain, stopTimer]);

  const isLost = timeout || disconnect || failed;
  const isShown = !isLost && !loading;
  const { key } = useNavigation();
  useLayoutEffect(() => {
    if (isShown) return;
    runInAction(() => unread.add(key));
    return () => runInAction(() => void unread.delete(key));
  }, [isShown, key]);

  if (isLost) {
    return (
      <View style={styles.retry}>
        <RetryView text={failed ? reason : undefined} onPress={retry} />
      </View>
    );
  }
  if (loading) return <LoadingForPage />;
  return (
    <>
      <ReloadMark reloading={reloading} />
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  retry: { flex: 1, paddingTop: getPixel(30) },
});
