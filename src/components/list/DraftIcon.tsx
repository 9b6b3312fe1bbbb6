import { type Ref, useCallback, useEffect, useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import graphClient from "@/core/data/GraphqlClient";
import { graphql } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";

export type DraftType =
  "Patrol" | "DangerPatrol" | "Inspect" | "SiteAccept" | "LotAccept" | "DangerAccept";

export interface DraftIconRef {
  getDraftCount(): void;
}

interface Props {
  navigation?: Navigation;
  projectId: string;
  draftType: DraftType;
  onPress: () => void;
  ref?: Ref<DraftIconRef>;
}

const MemberGql = graphql(`
  query getProject($projectId: String!) {
    getProject(id: $projectId) {
      id
      myMember {
        id
      }
    }
  }
`);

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
export function DraftIcon({ projectId, draftType, onPress, ref, ...props }: Props) {
  const around = useNavigation();
  const navigation = props.navigation ?? around;
  const latest = useRef({ navigation, onPress });
  latest.current = { navigation, onPress };
  const member = useRef("");
  const newest = useRef(0);

  const getDraftCount = useCallback(async () => {
    newest.current += 1;
    const round = newest.current;
    try {
      if (!member.current) {
        const variables = { projectId };
        const getProject = await graphClient.ask(MemberGql, variables);
        if (round !== newest.current) return;
        member.current = getProject?.myMember?.id ?? "";
      }
      const personId = member.current;
      if (!personId) return;
      const variables = { projectId, personId, draftType };
      const answer = await graphClient.ask(CountGql, variables);
      if (round !== newest.current) return;
      const count = answer ?? 0;
      latest.current.navigation.setParams({
        headerRight:
          count > 0 ? (
            <DraftButton count={count} onPress={() => latest.current.onPress()} />
          ) : undefined,
      });
    } catch {
      // The header stays as it is; the list itself tells of a lost network.
    }
  }, [projectId, draftType]);
  useImperativeHandle(ref, () => ({ getDraftCount }), [getDraftCount]);

  useEffect(() => {
    member.current = "";
    getDraftCount();
    return () => {
      newest.current += 1;
    };
  }, [getDraftCount]);
  useEvent("refreshDraftsNum", getDraftCount);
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
