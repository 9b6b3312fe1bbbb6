import { action, observable } from "mobx";
import { useEffect } from "react";
import { useNavigation } from "@/core/navigation/context";

/** The screens, by key, on which an open panel veils the rest: nothing may float above it. */
export const veiledScreens = observable.set<string>();

const mark = action((key: string, isVeiled: boolean) =>
  isVeiled ? veiledScreens.add(key) : veiledScreens.delete(key),
);

export function useVeil(isOpen: boolean) {
  const { key } = useNavigation();
  useEffect(() => {
    if (!isOpen) return;
    mark(key, true);
    return () => {
      mark(key, false);
    };
  }, [key, isOpen]);
}
