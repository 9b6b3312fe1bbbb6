import { useEffect } from "react";
import { useNavigation } from "@/core/navigation/context";

/** Heads the screen with a title that its route doesn't know; until there is one, the route's stays. */
export function useTitle(title?: string | null) {
  const navigation = useNavigation();
  useEffect(() => {
    if (title) navigation.setParams({ title });
  }, [navigation, title]);
}
