import { reaction } from "mobx";
import { AppError, ErrorCode } from "@/core/config/ErrorCode";
import appStore from "@/core/session/AppStore";

/** Uploads at once. Lists leave one place to the single file that somebody waits for. */
const PLACES = 3;
/** Seconds without a sign of life: a dead connection may never report its end. */
const PATIENCE = 60;

/** What an upload under way is watched with. */
export interface Watch {
  /** Nobody waits for it any more. */
  signal: AbortSignal;
  /** It has come further. */
  onProgress: () => void;
}

interface Turn {
  isSingle: boolean;
  begin: () => void;
}

const waiting: Turn[] = [];
let running = 0;

function callNext() {
  const single = waiting.findIndex(({ isSingle }) => isSingle);
  if (running >= (single < 0 ? PLACES - 1 : PLACES)) return;
  const [next] = waiting.splice(Math.max(single, 0), 1);
  if (!next) return;
  running += 1;
  next.begin();
}

async function inTurn<T>(isSingle: boolean, run: () => Promise<T>): Promise<T> {
  await new Promise<void>((begin) => {
    waiting.push({ isSingle, begin });
    callNext();
  });
  try {
    return await run();
  } finally {
    running -= 1;
    callNext();
  }
}

const signedIn = () => appStore.logined && appStore.userId;

/**
 * Runs an upload when its turn comes; only then does its clock start. It belongs to the user who
 * began it, and ends with their session.
 */
export async function uploadInTurn<T>(isSingle: boolean, run: (watch: Watch) => Promise<T>) {
  const abort = new AbortController();
  let giveUp: (failure: AppError) => void = () => {};
  const end = new Promise<never>((_, reject) => {
    giveUp = (failure) => {
      reject(failure);
      abort.abort();
    };
  });
  const forget = reaction(signedIn, () =>
    giveUp(new AppError("登录已失效", ErrorCode.UnAuthenticate)),
  );
  let clock: ReturnType<typeof setInterval> | undefined;
  const begin = () => {
    if (abort.signal.aborted) return end;
    let silence = 0;
    // Counted, since a phone that sleeps meanwhile may still send.
    clock = setInterval(() => {
      silence += 1;
      if (silence >= PATIENCE) giveUp(new AppError("请求超时", ErrorCode.ConnectWrong));
    }, 1000);
    const onProgress = () => {
      silence = 0;
    };
    return Promise.race([run({ signal: abort.signal, onProgress }), end]);
  };
  try {
    return await Promise.race([inTurn(isSingle, begin), end]);
  } finally {
    forget();
    clearInterval(clock);
  }
}
