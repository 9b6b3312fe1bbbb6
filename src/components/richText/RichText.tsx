import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { WebView } from "react-native-webview";
import { ownPage } from "@/components/web/ownPage";
import { useRichText } from "./useRichText";

export interface RichTextProps {
  /** Markup as somebody wrote it. */
  html?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** Text that others wrote, as high as it is. A link opens outside the app. */
export function RichText({ html, style }: RichTextProps) {
  const { page, height, receive } = useRichText(html);
  return (
    <View style={[{ height }, style]}>
      <WebView
        source={{ html: page }}
        {...ownPage()}
        scrollEnabled={false}
        style={styles.page}
        onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: "transparent" } });
