/*
 * Draws a heading and two rows that lead on to other screens: the first opens Sweep, the second
 * AddByPhone. It keeps no state and looks nobody up itself, so a change to how a friend is found
 * or added by number belongs in AddByPhone.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { PanelSelect } from "@/components/form";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** The two ways to a new friend. */
export default function AddFriends({ navigation }: ScreenProps<"AddFriends">) {
  return (
    <ScrollView>
      <View style={styles.head}>
        <CustomText style={styles.title}>添加好友</CustomText>
        <CustomText style={styles.note}>成为好友工作沟通更方便</CustomText>
      </View>
      <PanelSelect
        placeholder=""
        beforeTitle={
          <FontIcon name="saoma" size={getPixel(20)} color={colors.icon} style={styles.icon} />
        }
        title="扫码添加更方便"
        onPress={() => navigation.navigate("Sweep")}
      />
      <PanelSelect
        placeholder=""
        beforeTitle={
          <FontIcon
            name="shurutianjia"
            size={getPixel(20)}
            color={colors.icon}
            style={styles.icon}
          />
        }
        title="输入手机号搜索"
        onPress={() => navigation.navigate("AddByPhone")}
      />
    </ScrollView>
  );
}

/**
 * The head's bottom margin sets the heading apart from the rows, and the icon's right margin keeps
 * the glyph off the row's title.
 */
const styles = StyleSheet.create({
  head: { padding: getPixel(20), marginBottom: getPixel(8), backgroundColor: colors.white },
  title: { fontSize: getPixel(20), fontWeight: "bold", color: colors.title },
  icon: { marginRight: getPixel(8) },
  note: { marginTop: getPixel(6), fontSize: getPixel(14), color: colors.textSecond },
});
