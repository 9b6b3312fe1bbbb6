/*
 * Counts the drafts of one kind for the current member and puts a badge button into the screen's
 * header through navigation params; DraftIcon itself draws nothing. The count runs on mount and
 * again on each "refreshList" event. Runs may overlap, so each takes a round number from a shared
 * ref and writes to the header only while it is still the newest.
 */
import { useCallback, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import graphClient from "@/core/data/GraphqlClient";
import { graphql } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { readMemberId } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";

export type DraftType =
  "Patrol" | "DangerPatrol" | "Inspect" | "SiteAccept" | "LotAccept" | "DangerAccept";

const CountGql = graphql(`
  query getDraftDocumentCount($projectId: String!, $personId: String!, $draftType: String) {
    getDraftDocumentCount(projectId: $projectId, personId: $personId, draftType: $draftType)
  }
`);

const DraftButton = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <SmallPressable
    accessibilityLabel={`草稿箱，${count}份草稿`}
    style={styles.button}
    onPress={onPress}
  >
    <FontIcon name="caogaoxiang" size={getPixel(18)} color={colors.accent} />
    <View style={styles.badge}>
      <CustomText numberOfLines={1} selectable={false} style={styles.count}>
        {count}
      </CustomText>
    </View>
  </SmallPressable>
);

/** Puts the way to the drafts into the header of a list, while the user has any of its kind. */
export function DraftIcon({ draftType }: { draftType: DraftType }) {
  const navigation = useNavigation();
  // Kept once found, so later counts skip `readMemberId`; empty means not yet known.
  const member = useRef("");
  const newest = useRef(0);

  const countDrafts = useCallback(async () => {
    // If a refresh starts round 2 while round 1 still waits, round 1 finds 1 !== 2 after its await
    // and stops, so an older count can't overwrite a newer one.
    newest.current += 1;
    const round = newest.current;
    const { projectId } = appStore;
    try {
      const personId = member.current || (await readMemberId(projectId));
      if (!personId || round !== newest.current) return;
      member.current = personId;
      // A null answer counts as 0, and 0 sets `headerRight` to undefined, which takes an earlier
      // button away.
      const count = (await graphClient.ask(CountGql, { projectId, personId, draftType })) ?? 0;
      if (round !== newest.current) return;
      const open = () => navigation.navigate("Draft", { draftType });
      navigation.setParams({
        headerRight: count > 0 ? <DraftButton count={count} onPress={open} /> : undefined,
      });
    } catch {
      // The header stays as it is; the list itself tells of a lost network.
    }
  }, [navigation, draftType]);
  useEffect(() => {
    countDrafts();
    // Outdates a run that is still waiting, so it can't set params for a screen that has gone or
    // for the former `draftType`.
    return () => {
      newest.current += 1;
    };
  }, [countDrafts]);
  useEvent("refreshList", countDrafts);
  return null;
}

const styles = StyleSheet.create({
  button: { paddingTop: getPixel(6), paddingRight: getPixel(8) },
  badge: {
    position: "absolute",
    top: 0,
    right: 0,
    minWidth: getPixel(14),
    height: getPixel(14),
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: getPixel(2),
    borderRadius: getPixel(7),
    backgroundColor: colors.red,
  },
  count: { fontSize: getPixel(10), lineHeight: getPixel(13), color: colors.white },
});
