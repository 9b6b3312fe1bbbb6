import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getFileImage } from "@/core/utils/fileIcons";
import { getPixel } from "@/core/utils/metrics";
import { openPreview } from "./openPreview";
import type { UploadItem } from "./uploadItem";

interface Props {
  title: string;
  files: readonly UploadItem[];
  navigation?: Navigation;
  onAdd: () => void;
  onDelete: (index: number) => void;
}

/** Attached files as lines under the title that adds one. */
export function AttachmentLines({ title, files, navigation, onAdd, onDelete }: Props) {
  const around = useNavigation();
  return (
    <View style={[rowStyles.frame, styles.row]}>
      <Pressable accessibilityRole="button" style={styles.head} onPress={onAdd}>
        <FontIcon name="annex" size={getPixel(16)} color={colors.accent} />
        <CustomText selectable={false} style={rowStyles.link}>
          {title}
        </CustomText>
      </Pressable>
      {files.map((file, index) => (
        <View key={file.uri} style={styles.line}>
          <Pressable
            accessibilityRole="button"
            style={styles.file}
            onPress={() => openPreview(navigation ?? around, files, file)}
          >
            <Image source={getFileImage(file)} style={styles.icon} />
            <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.name]}>
              {file.fileName}
            </CustomText>
          </Pressable>
          <IconButton
            name="close"
            label={`删除${file.fileName ?? "附件"}`}
            size={getPixel(16)}
            color="#a5a5a5"
            onPress={() => onDelete(index)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: getPixel(4) },
  head: { height: getPixel(42), flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  line: { height: getPixel(44), flexDirection: "row", alignItems: "center" },
  file: { flex: 1, minWidth: 0, flexDirection: "row", alignItems: "center" },
  icon: { width: getPixel(26), height: getPixel(28), resizeMode: "contain" },
  name: { flex: 1, marginHorizontal: getPixel(10) },
});
