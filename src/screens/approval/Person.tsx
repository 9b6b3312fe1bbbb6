/*
 * Draws a small column with a picture and a name below it, for a person or for a post. A person
 * gets an avatar, a post a grey disc with the first two characters of its name: "部门主管" gives "部门".
 * Giving onDelete is what makes the remove button appear.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { Avatar, DefaultAvatar } from "@/components/list";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /**
   * Also read out as part of the remove button's label, which does without it when null.
   */
  name: string | null | undefined;
  avatar?: string | null;
  /** Stands for whoever holds a post: its disc is grey and begins with the post's name. */
  isRole?: boolean;
  onDelete?: () => void;
}

/** Somebody who takes part in an approval. */
export const Person = ({ name, avatar, isRole = false, onDelete }: Props) => (
  <View style={styles.person}>
    {isRole ? (
      <DefaultAvatar label={name?.slice(0, 2)} size={36} containerStyle={styles.role} />
    ) : (
      <Avatar uri={avatar} name={name} size={36} />
    )}
    <CustomText numberOfLines={1} style={styles.name}>
      {name}
    </CustomText>
    {onDelete && (
      <IconButton
        name="clear"
        label={`移除${name ?? ""}`}
        size={getPixel(16)}
        color={colors.textHint}
        style={styles.delete}
        onPress={onDelete}
      />
    )}
  </View>
);

/**
 * The remove button is placed absolutely, so it hangs over the top right corner and the column
 * measures the same with or without it.
 */
const styles = StyleSheet.create({
  person: { width: getPixel(64), alignItems: "center" },
  role: { backgroundColor: "#B5BCC4" },
  name: { marginTop: getPixel(4), fontSize: getPixel(12), color: colors.textSecond },
  delete: {
    position: "absolute",
    top: getPixel(-4),
    right: getPixel(7),
    borderRadius: getPixel(8),
    backgroundColor: colors.white,
  },
});
