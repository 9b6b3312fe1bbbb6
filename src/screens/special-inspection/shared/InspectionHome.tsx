import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { BottomTab } from "@/components/chrome";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";

const names = { manage: "任务管理", mine: "我的任务" } as const;
type HomeTab = keyof typeof names;

interface Props {
  first: HomeTab;
  /** Opened to deal with what waits: the user's own records alone. */
  isTodo: boolean;
  manage: ReactNode;
  mine: ReactNode;
}

/** Where inspections begin: with what is inspected, or with what the user has to check. */
export function InspectionHome({ first, isTodo, ...views }: Props) {
  const navigation = useNavigation();
  const [shown, setShown] = useState<HomeTab>(isTodo ? "mine" : first);
  useEffect(() => {
    if (!isTodo) navigation.setParams({ title: names[shown] });
  }, [navigation, isTodo, shown]);

  const tab = (value: HomeTab, icon: "s_fawen" | "s_shouwen") => ({
    label: names[value],
    press: () => setShown(value),
    icon,
    value,
  });
  return (
    <View style={styles.page}>
      {views[shown]}
      {!isTodo && (
        <BottomTab value={shown} tabs={[tab("manage", "s_fawen"), tab("mine", "s_shouwen")]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
