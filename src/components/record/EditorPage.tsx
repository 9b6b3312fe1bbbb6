import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { HeaderRightMore } from "@/components/chrome";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { FormScroll } from "./FormScroll";

interface Props {
  /** The header's button: "确定" or "完成". */
  text: string;
  /** Checks the part and hands it back. */
  onSubmit: () => void;
  children: ReactNode;
}

/** The page on which one part of a record is edited; it sends nothing itself. */
export function EditorPage({ text, onSubmit, children }: Props) {
  const navigation = useNavigation();
  const latest = useRef(onSubmit);
  latest.current = onSubmit;
  useEffect(() => {
    const headerRight = (
      <HeaderRightMore text={text} isSingle singleEvent={() => latest.current()} />
    );
    navigation.setParams({ headerRight });
  }, [navigation, text]);
  return (
    <View style={styles.page}>
      <FormScroll>{children}</FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
