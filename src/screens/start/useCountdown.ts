import { useEffect, useState } from "react";

const SECONDS = 60;

/** The seconds until another code may be asked for, down to 0; null while none count. */
export function useCountdown() {
  const [left, setLeft] = useState<number | null>(null);
  useEffect(() => {
    if (left === null) return;
    const timer = setTimeout(() => setLeft(left > 0 ? left - 1 : null), 1000);
    return () => clearTimeout(timer);
  }, [left]);
  return { left, start: () => setLeft(SECONDS - 1), stop: () => setLeft(null) };
}
