import { View } from "react-native";
import type { Navigation } from "@/core/navigation/navigation";

interface Props {
  navigation: Navigation;
  /** Those of the `Clock` route. */
  params: { hideTab?: boolean; staffId?: string };
}

/** The second tab of the attendance application. */
export default function StatisticsTab(_: Props) {
  return <View />;
}
