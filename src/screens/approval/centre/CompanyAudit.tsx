/*
 * Shows three fixed entries to the user's approval lists, then the groups of forms that can be
 * filled in. Groups and the number of waiting approvals come from flowGroupStore in two separate
 * loads, so neither holds up the other, and the entries stay usable while the groups load. Groups
 * leaves out what is disabled and passes each remaining form to AppTile. When the screen is opened
 * for attendance, it goes straight on to that form.
 */
import { Fragment, useEffect } from "react";
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { CountBadge, CustomText, FontIcon, isGlyph } from "@/components/basic";
import { PanelDivider } from "@/components/form";
import { LocalLoading, useFreshLoad, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { auditApplicationLogo } from "@/core/utils/iconColors";
import { getPixel } from "@/core/utils/metrics";
import flowGroupStore, { type FlowApp, type FlowGroup } from "./FlowGroupStore";

/**
 * One entry of the top row. It is handed the navigation when pressed, so the list can be a
 * constant outside the component.
 */
interface ListEntry {
  caption: string;
  picture: ImageSourcePropType;
  open: (navigation: Navigation) => void;
}

/**
 * The order matters: the badge with the waiting count is drawn on the first entry.
 */
const lists: ListEntry[] = [
  {
    caption: "我审批的",
    picture: require("@/assets/brl/images/approval/mine_audit.png"),
    open: (navigation) => navigation.navigate("MineAudit", { title: "我的审批" }),
  },
  {
    caption: "我发起的",
    picture: require("@/assets/brl/images/approval/mine_apply.png"),
    // Goes to the same screen as the entry above; only the title tells the two apart.
    open: (navigation) => navigation.navigate("MineAudit", { title: "我发起的" }),
  },
  {
    caption: "抄送我的",
    picture: require("@/assets/brl/images/approval/mine_copy.png"),
    // The one entry that also passes from.
    open: (navigation) => navigation.navigate("MineAudit", { title: "抄送我的", from: "copy" }),
  },
];

/** The home of approvals: what waits for the user, and what can be asked for. */
export default function CompanyAudit({ navigation, params }: ScreenProps<"CompanyAudit">) {
  const { type, workFlowItem, recordId } = params;
  const { data: groups, frame } = useLoad(() => flowGroupStore.getFlowGroups());
  // Counts as 0 until the number has arrived.
  const { data: pending = 0 } = useFreshLoad(() => flowGroupStore.getPendingCount());

  // biome-ignore lint/correctness/useExhaustiveDependencies: it leads on once, when it opens
  useEffect(() => {
    // Both are needed; with only one of them the screen stays where it is.
    if (type !== "attendance" || !workFlowItem) return;
    const { title, workFlowAppId: id } = workFlowItem;
    // Goes on top of this screen, so going back ends here, and the empty dependency list keeps it
    // from leading on again.
    navigation.navigate("CompanyAuditForm", { title, id, recordId });
  }, []);

  return (
    <>
      <View style={styles.lists}>
        {lists.map(({ caption, picture, open }, index) => (
          <Pressable
            key={caption}
            accessibilityRole="button"
            style={({ pressed }) => [styles.list, pressed && styles.pressed]}
            onPress={() => open(navigation)}
          >
            <Image source={picture} style={styles.picture} />
            <CustomText selectable={false} style={styles.caption}>
              {caption}
            </CustomText>
            {index === 0 && <CountBadge count={pending} style={styles.badge} />}
          </Pressable>
        ))}
      </View>
      <PanelDivider />
      <LocalLoading {...frame} empty={groups?.length === 0}>
        <ScrollView style={styles.groups}>
          <Groups groups={groups ?? []} navigation={navigation} />
        </ScrollView>
      </LocalLoading>
    </>
  );
}

/**
 * Turns the groups into headed blocks of tiles. It filters on every render and keeps nothing, so
 * it follows the loaded data directly.
 */
function Groups({ groups, navigation }: { groups: FlowGroup[]; navigation: Navigation }) {
  const open = ({ id, name }: FlowApp) =>
    navigation.navigate("CompanyAuditForm", { title: name ?? "", id: id ?? "" });
  return groups.map((group, index) => {
    // Filtered before anything is drawn, because the next check depends on what is left: a group
    // with three disabled forms counts as empty.
    const apps = itemsOf(group.flowApps).filter(({ isEnabled }) => isEnabled);
    // Keeps a heading from standing over nothing.
    if (apps.length === 0) return null;
    return (
      <Fragment key={group.id}>
        <CustomText style={styles.title}>{group.name}</CustomText>
        <View style={styles.apps}>
          {apps.map((app) => (
            <AppTile key={app.id} app={app} onPress={() => open(app)} />
          ))}
        </View>
        {index < groups.length - 1 && <PanelDivider />}
      </Fragment>
    );
  });
}

/**
 * One form as a tile, four to a row at 25% width. Glyph and colour fall back separately: an icon
 * that isn't a known glyph is drawn as the default one, but its colour is still looked up under
 * its own name, and colors.badge is used if there is none.
 */
function AppTile({ app, onPress }: { app: FlowApp; onPress: () => void }) {
  // The || also replaces an empty name, which ?? would let through.
  const icon = app.icon || "icon-s_shenpi6";
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.app, pressed && styles.pressed]}
      onPress={onPress}
    >
      <FontIcon
        name={isGlyph(icon) ? icon : "icon-s_shenpi6"}
        size={getPixel(34)}
        color={auditApplicationLogo[icon]?.color ?? colors.badge}
      />
      <CustomText selectable={false} numberOfLines={2} style={styles.name}>
        {app.name}
      </CustomText>
    </Pressable>
  );
}

/**
 * The badge's left edge is set in percent, so it stays just right of the picture's middle whatever
 * the entry's width.
 */
const styles = StyleSheet.create({
  lists: { flexDirection: "row", backgroundColor: colors.white },
  list: { flex: 1, alignItems: "center", paddingVertical: getPixel(18) },
  pressed: { opacity: 0.7 },
  picture: { width: getPixel(40), height: getPixel(40), resizeMode: "contain" },
  caption: { marginTop: getPixel(8), fontSize: getPixel(14), color: colors.title },
  badge: { position: "absolute", top: getPixel(12), left: "58%" },
  groups: { backgroundColor: colors.white },
  title: {
    paddingTop: getPixel(16),
    paddingHorizontal: getPixel(20),
    fontSize: getPixel(16),
    fontWeight: "bold",
    color: colors.title,
  },
  apps: {
    flexDirection: "row",
    flexWrap: "wrap",
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(8),
  },
  // Leaves a name of six characters its one line.
  app: {
    width: "25%",
    alignItems: "center",
    paddingHorizontal: getPixel(2),
    paddingVertical: getPixel(8),
  },
  name: {
    marginTop: getPixel(6),
    fontSize: getPixel(13),
    lineHeight: getPixel(18),
    textAlign: "center",
    color: colors.title,
  },
});
