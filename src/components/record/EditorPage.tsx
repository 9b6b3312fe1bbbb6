import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { FormScroll } from "./FormScroll";

interface Props {
  /** The header's button: "确定" or "完成". */
  text: string;
  /** Checks what was entered, then sends it or hands it back. */
  onSubmit: () => void;
  children: ReactNode;
}

/** The page of a small form, or of one part of a record. */
export function EditorPage({ text, onSubmit, children }: Props) {
  const navigation = useNavigation();
  useHeaderAction(navigation, text, onSubmit);
  return (
    <View style={styles.page}>
      <FormScroll>{children}</FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
