import { useEffect } from "react";
import { useNavigation } from "@/core/navigation/context";

/** The parts of a group share one route: each sets its own title. */
export function useTitle(title: string) {
  const navigation = useNavigation();
  useEffect(() => navigation.setParams({ title }), [navigation, title]);
}
