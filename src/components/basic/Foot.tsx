import { action, observable } from "mobx";
import { observer } from "mobx-react";
import { useEffect } from "react";
import { View } from "react-native";
import { useNavigation } from "@/core/navigation/context";

/** How far up from its lower edge a screen, by key, is covered by a button that floats there. */
const covered = observable.map<string, number>();

const cover = action((key: string, height: number) => covered.set(key, height));
const uncover = action((key: string) => covered.delete(key));

export function useFloating(height: number) {
  const { key } = useNavigation();
  useEffect(() => {
    cover(key, height);
    return () => {
      uncover(key);
    };
  }, [key, height]);
}

/** The end of a list: room to scroll its last rows out from under a floating button. */
export const Foot = observer(() => (
  <View style={{ height: covered.get(useNavigation().key) ?? 0 }} />
));
