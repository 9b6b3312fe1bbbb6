import { useEffect } from "react";
import { useNavigation } from "@/core/navigation/context";

/** Heads the screen with a title that its route doesn't know. */
export function useTitle(title?: string) {
  const navigation = useNavigation();
  useEffect(() => navigation.setParams({ title }), [navigation, title]);
}
