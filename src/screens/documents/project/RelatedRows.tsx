/*
 * Draws the references as rows that can be removed and adds new ones through two document pickers.
 * The caller owns the list: rows are read from `related`, and a change hands a whole new array to
 * `change` without touching the old one. The caption's add button opens the menu, the menu entry
 * passes its kind to `choose`, and the picker opened there answers through a callback that turns
 * documents into references.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { ActionMenu, type ActionSheetRef } from "@/components/chrome";
import { PanelCaption } from "@/components/form";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { docTitle } from "./docStatus";
import type { PostDocSummary } from "./PostDocStore";
import type { Related } from "./postDocFields";
import type { RcvDocSummary } from "./RcvDocStore";

interface Props {
  navigation: Navigation;
  projectId: string;
  related: readonly Related[];
  change: (related: readonly Related[]) => void;
}

/** The documents that one refers to. */
export function RelatedRows({ navigation, projectId, related, change }: Props) {
  // The menu is shown through this ref rather than by state; before it is mounted, `?.` makes a
  // press do nothing.
  const sheet = useRef<ActionSheetRef>(null);
  const choose = (isPost: boolean) => {
    const cb = (documents: readonly (PostDocSummary | RcvDocSummary)[]) => {
      // The title is copied here, so a row can be drawn without reading its document again. A
      // missing id becomes an empty string, as `relateId` can't be null.
      const chosen = documents.map((document) => ({
        relateId: document.id ?? "",
        relateTitle: docTitle(document),
        isPost,
      }));
      // Id and kind count together: an outgoing and a received document that share the id 7 are
      // two references. The row key joins the same two values for that reason.
      const isNew = (one: Related) =>
        !related.some((known) => known.relateId === one.relateId && known.isPost === isPost);
      // Earlier references keep their places: with A and B there, choosing B and C gives A, B, C.
      change([...related, ...chosen.filter(isNew)]);
    };
    navigation.navigate(isPost ? "SelectPostList" : "SelectReceiveList", { projectId, cb });
  };
  return (
    <>
      <PanelCaption title="相关收发文" add onPress={() => sheet.current?.show()} />
      {related.map((one) => (
        <View key={`${one.isPost} ${one.relateId}`} style={styles.related}>
          <CustomText numberOfLines={1} style={styles.relatedTitle}>
            {one.relateTitle}
          </CustomText>
          <IconButton
            name="delete"
            label={`移除：${one.relateTitle}`}
            size={getPixel(18)}
            color={colors.red}
            onPress={() => change(related.filter((other) => other !== one))}
          />
        </View>
      ))}
      <ActionMenu
        ref={sheet}
        actions={[
          { text: "发文", press: () => choose(true) },
          { text: "收文", press: () => choose(false) },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  related: {
    height: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(20),
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  relatedTitle: { flex: 1, fontSize: getPixel(15), color: colors.text },
});
