/*
 * Supplies the heading and the labelled input for account forms. `AccountHeader` is plain output
 * from its props, while `AccountInput` keeps two local flags: whether the field was ever focused,
 * and whether its text is hidden. The typed text isn't held here; value and change handlers pass
 * through to `CustomInput`.
 */
import { type ComponentProps, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomInput, CustomText, IconButton, roomAfter } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** What a form about the account is for. */
export const AccountHeader = ({ title, parts }: { title: string; parts: readonly string[] }) => (
  <View style={styles.header}>
    <CustomText style={styles.title}>{title}</CustomText>
    {parts.map((part) => (
      <CustomText key={part} style={styles.part}>
        {part}
      </CustomText>
    ))}
  </View>
);

type InputProps = ComponentProps<typeof CustomInput> & {
  title: string;
  /** "pwd" starts hidden, and can be shown. */
  type?: "normal" | "pwd";
};

/** A labelled line to type in; its label shows from the first touch on. */
export function AccountInput({ title, type = "normal", ...input }: InputProps) {
  const [isTouched, setTouched] = useState(false);
  // `type` is read for the initial value alone; changing the prop later adds or removes the eye
  // button but leaves the text as hidden as it was.
  const [isHidden, setHidden] = useState(type === "pwd");
  // The spread comes first, so the props after it win: a caller's own `style`, `onFocus` or
  // `secureTextEntry` has no effect. Assistive technology gets `title` from the start through
  // `accessibilityLabel`, even while the visible label is blank.
  return (
    <View style={styles.field}>
      <CustomText style={styles.label}>{isTouched ? title : ""}</CustomText>
      <View style={styles.line}>
        <CustomInput
          {...input}
          accessibilityLabel={title}
          autoCapitalize="none"
          secureTextEntry={isHidden}
          placeholderTextColor={colors.placeholder}
          style={styles.input}
          onFocus={() => setTouched(true)}
        />
        {type === "pwd" && (
          <IconButton
            name={isHidden ? "s_wode_bukejian" : "s_wode_kejian"}
            label={isHidden ? `显示${title}` : `隐藏${title}`}
            room={roomAfter}
            size={getPixel(20)}
            color={colors.textHint}
            onPress={() => setHidden(!isHidden)}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `label` has a fixed height so that the field doesn't jump when its text appears. `minWidth: 0`
 * with `flex: 1` lets the input shrink, leaving room for the button beside it.
 */
const styles = StyleSheet.create({
  header: { gap: getPixel(8), marginBottom: getPixel(24) },
  title: { fontSize: getPixel(24), fontWeight: "bold", color: colors.title },
  part: { fontSize: getPixel(13), color: colors.textSecond },
  field: { marginBottom: getPixel(12), borderBottomWidth: 1, borderColor: colors.line },
  label: { height: getPixel(18), fontSize: getPixel(12), color: colors.textSecond },
  line: { minHeight: getPixel(46), flexDirection: "row", alignItems: "center" },
  input: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
});
