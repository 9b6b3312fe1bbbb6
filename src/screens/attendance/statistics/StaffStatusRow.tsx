/*
 * Draws a pressable row with the avatar, the name, the department beneath it and up to two texts
 * from the caller on the right. The real-time lists fill only second, with the punch status; the
 * list behind a company figure fills first and, for some categories, second. memo skips a render
 * while the props are the same, which helps only if the caller keeps onPress stable, as both lists
 * do with useCallback.
 */
import { memo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { Avatar } from "@/components/list";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/**
 * Just the fields that this row uses, so items from different queries fit by their structure.
 */
interface Staff {
  id: string | null;
  name: string | null;
  user: { avatar: string | null } | null;
  department: { name: string | null } | null;
}

interface Props {
  /**
   * Null still draws a row, with the name and the department left blank.
   */
  staff: Staff | null;
  /** Beside the name. */
  first?: string;
  /** Beside the department. */
  second?: string | null;
  /**
   * Gets the id as an argument, so one function can serve all the rows of a list.
   */
  onPress: (staffId: string) => void;
}

/** A staff member with what the statistics say about them. */
export const StaffStatusRow = memo(({ staff, first, second, onPress }: Props) => (
  <Pressable accessibilityRole="button" style={styles.row} onPress={() => onPress(staff?.id ?? "")}>
    <Avatar uri={staff?.user?.avatar} name={staff?.name} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <CustomText selectable={false} numberOfLines={1} style={styles.name}>
          {staff?.name}
        </CustomText>
        <CustomText selectable={false} style={styles.first}>
          {first}
        </CustomText>
      </View>
      <View style={styles.line}>
        <CustomText selectable={false} numberOfLines={1} style={styles.department}>
          {staff?.department?.name}
        </CustomText>
        <CustomText selectable={false} numberOfLines={1} style={styles.second}>
          {second}
        </CustomText>
      </View>
    </View>
    <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
  </Pressable>
));

/**
 * second takes at most 65% of its line, so a long punch status can't crowd out the department,
 * which fills the rest and is cut to one line.
 */
const styles = StyleSheet.create({
  row: {
    height: getPixel(60),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingLeft: getPixel(16),
    paddingRight: getPixel(12),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: getPixel(4) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  name: { flex: 1, fontSize: getPixel(15), color: colors.title },
  department: { flex: 1, fontSize: getPixel(13), color: colors.textSecond },
  first: { fontSize: getPixel(15), color: colors.title },
  second: { maxWidth: "65%", fontSize: getPixel(13), color: colors.textSecond },
});
