/*
 * Shows stored files as rows, singly with an optional menu or as a list under a heading. The list
 * draws one row per file and passes navigation and the arrow flag down, but no menu. Pressing a
 * row opens the preview with that file alone. A row with menu entries also mounts an action sheet,
 * which the "更多" button opens through a ref.
 */
import { useRef } from "react";
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText, FontIcon, IconButton, rowActions } from "@/components/basic";
import { ActionSheet, type ActionSheetRef } from "@/components/chrome";
import { rowStyles } from "@/components/form/rowStyles";
import { EmptyView } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getFileImage } from "@/core/utils/fileIcons";
import { getFileParams } from "@/core/utils/files";
import { getPixel } from "@/core/utils/metrics";
import { openPreview } from "./openPreview";
import { thumbnailOf, type UploadItem } from "./uploadItem";

/** Pixels; enough for the sharpest screens. */
const ICON = 100;

/**
 * Both extra fields are optional; whichever is present goes into the small line under the name.
 */
export interface FileRecord extends UploadItem {
  creator?: string | null;
  date?: string | null;
}

interface RowProps {
  file: FileRecord;
  /** Actions behind "更多". */
  menu?: readonly { menu: string; press?: () => void }[];
  /**
   * Draws an arrow at the end of the row; the press works the same without it.
   */
  jumpIcon?: boolean;
  infoStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  navigation?: Navigation;
}

/** One stored file; a press shows it. */
export function PanelFileRow({ file, menu = [], jumpIcon = false, ...props }: RowProps) {
  // Read on every render, as a hook must be, even when the navigation prop takes precedence.
  const around = useNavigation();
  const sheet = useRef<ActionSheetRef>(null);
  const isPicture = file.fileType === "Pic";
  const open = () => openPreview(props.navigation ?? around, [file]);
  // Sixteen characters keep the date up to the minute: "2024-05-01 08:30:00" becomes "2024-05-01
  // 08:30". Missing parts are filtered out before joining, so there is no stray space, and with
  // neither part the line isn't drawn.
  const note = [file.creator, file.date?.slice(0, 16)].filter(Boolean).join(" ");
  // The sheet is mounted just for a non-empty menu, so the ref can be null.
  const showMenu = () => sheet.current?.show();
  // Used in the row and again in the sheet's title. A picture shows its own thumbnail; other
  // files, videos included, get an icon worked out from their address.
  const icon = (
    <Image
      source={isPicture ? { uri: thumbnailOf(file, ICON) } : getFileImage(getFileParams(file.uri))}
      style={[styles.icon, isPicture && styles.picture]}
    />
  );
  const name = (
    <CustomText numberOfLines={1} selectable={false} style={styles.name}>
      {file.fileName}
    </CustomText>
  );
  // The sheet's options are the menu's texts followed by "取消", so cancelIndex equals menu.length.
  // With two entries "取消" has index 2, where menu[2] is undefined and the optional call does
  // nothing; an entry without a press is passed over the same way.
  return (
    <View style={[styles.row, props.containerStyle]}>
      {icon}
      <Pressable
        accessibilityRole="button"
        style={[styles.info, props.infoStyle]}
        onPress={open}
        {...rowActions({ 更多: menu.length > 0 && showMenu })}
      >
        <View style={styles.texts}>
          {name}
          {note ? <CustomText style={styles.note}>{note}</CustomText> : null}
        </View>
        {menu.length > 0 && (
          <IconButton
            name="more"
            label="更多"
            size={16}
            color={colors.note}
            style={styles.more}
            onPress={showMenu}
          />
        )}
        {jumpIcon && <FontIcon name="jinru" size={16} color={colors.note} />}
      </Pressable>
      {menu.length > 0 && (
        <ActionSheet
          ref={sheet}
          title={
            <View style={styles.title}>
              {icon}
              {name}
            </View>
          }
          options={[...menu.map((entry) => entry.menu), "取消"]}
          cancelIndex={menu.length}
          onPress={(index) => menu[index]?.press?.()}
        />
      )}
    </View>
  );
}

interface ListProps {
  /**
   * Also ends the text for an empty list: "附件" gives "暂无附件", even when hideLabel hides the
   * heading.
   */
  label?: string;
  hideLabel?: boolean;
  files?: readonly FileRecord[] | null;
  jumpIcon?: boolean;
  fileStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  navigation?: Navigation;
}

/** The files of a record under a heading. */
export function PanelFileList({ label = "", hideLabel = false, files, ...props }: ListProps) {
  // Null, missing and empty lists all lead to the empty view. The address serves as the React key,
  // so no two files of one list may share it.
  return (
    <View style={[styles.list, props.style]}>
      {!hideLabel && <CustomText style={styles.label}>{label}</CustomText>}
      {files?.length ? (
        files.map((file) => (
          <View key={file.uri} style={props.fileStyle}>
            <PanelFileRow
              file={file}
              navigation={props.navigation}
              jumpIcon={props.jumpIcon}
              infoStyle={styles.plain}
            />
          </View>
        ))
      ) : (
        <EmptyView text={`暂无${label}`} />
      )}
    </View>
  );
}

/**
 * In label, fontSize must follow the spread title style to override it. The plain style removes
 * the bottom border that info draws, and works because infoStyle comes after info in the row's
 * style array.
 */
const styles = StyleSheet.create({
  row: {
    height: getPixel(60),
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: getPixel(20),
    backgroundColor: colors.white,
  },
  icon: { width: getPixel(30), height: getPixel(30), resizeMode: "contain" },
  picture: { resizeMode: "cover", borderRadius: getPixel(3) },
  info: {
    flex: 1,
    height: "100%",
    flexDirection: "row",
    alignItems: "center",
    marginLeft: getPixel(12),
    paddingRight: getPixel(20),
    borderBottomWidth: 1,
    borderColor: colors.page,
  },
  plain: { borderBottomWidth: 0 },
  texts: { flex: 1, minWidth: 0 },
  name: { flexShrink: 1, fontSize: getPixel(15), color: "#232323" },
  note: { marginTop: getPixel(3), fontSize: getPixel(12), color: colors.note },
  more: { padding: 10 },
  title: { maxWidth: "90%", flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  list: {
    paddingTop: getPixel(15),
    borderBottomWidth: 0.8,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  label: {
    ...StyleSheet.flatten(rowStyles.title),
    fontSize: getPixel(15),
    marginHorizontal: getPixel(20),
    marginBottom: getPixel(5),
  },
});
