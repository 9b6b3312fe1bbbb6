import { useEffect, useState } from "react";

const SECONDS = 60;

/** The seconds until another code may be asked for; null while none counts. */
export function useCountdown() {
  const [left, setLeft] = useState<number | null>(null);
  useEffect(() => {
    if (!left) return;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);
  return { left, start: () => setLeft(SECONDS - 1), stop: () => setLeft(null) };
}

export type Countdown = ReturnType<typeof useCountdown>;
