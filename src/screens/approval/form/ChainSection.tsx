/*
 * Draws the part of an approval form that says who decides and who is copied in. A free form lets
 * the user pick both lists through the staff picker; other forms show the steps held by
 * form.approvers, or a hint in their place while there are none to show. The chosen lists are not
 * changed in place: adding or deleting builds a new array and hands it to form.setPersons. The
 * same row of people, People, serves approvers and copies alike, and its optional props decide
 * what can be added or taken out.
 */
import { observer } from "mobx-react";
import { Fragment } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName, PressableText } from "@/components/basic";
import { PanelCaption, PanelDivider } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Person } from "../Person";
import type { AuditForm } from "./AuditForm";
import type { FlowPerson, NodeDef } from "./auditFormGql";
import { type Approver, approversOf, describe, joinGlyph, ruleOf } from "./chain";

interface Props {
  form: AuditForm;
}

/** Why there are no approvers to show yet; "" when there are. */
function hintOf({ approvers: { state, hasRoute, hasBegun }, hasChanged }: AuditForm) {
  // The two states are tested before the route flags, so a match that is running or has found
  // nobody hides the steps whatever the flags say.
  if (state === "running") return "正在匹配审批节点...";
  if (state === "nobody") return "当前没有设置审批人，请报告错误信息给管理员";
  // Without a route, or once hasBegun is set, the steps are shown. With hasRoute true and hasBegun
  // false, hasChanged picks between the two texts below.
  if (!hasRoute || hasBegun) return "";
  return hasChanged ? "必填信息填写完整后，将显示审批流程" : "已设置审批分支条件";
}

/** Who will decide on the sheet, and who gets a copy. */
export const ChainSection = observer(({ form }: Props) => {
  // Worked out for a free form too: its text isn't drawn there, but a hint that isn't empty still
  // hides the copies at the end.
  const hint = hintOf(form);
  // Nodes of these two types are not drawn, so the index in the keys below counts visible steps
  // only.
  const steps = form.approvers.nodes.filter(
    ({ nodeType }) => nodeType !== "Route" && nodeType !== "Condition",
  );
  return (
    <>
      <PanelDivider />
      {form.isFree ? (
        <Approvers form={form} />
      ) : (
        <>
          <PanelCaption title="审批流程" />
          {hint !== "" ? (
            <CustomText style={styles.hint}>{hint}</CustomText>
          ) : (
            steps.map((node, index) => <Step key={`${node.name}${String(index)}`} node={node} />)
          )}
        </>
      )}
      {hint === "" && <Copies form={form} />}
    </>
  );
});

interface PeopleProps {
  /**
   * These can be taken out, and are drawn after the fixed ones.
   */
  people: readonly FlowPerson[];
  /** Those whom the application names can't be taken out. */
  fixed?: readonly FlowPerson[];
  /**
   * Stands between neighbours, and also after the last person when an add button follows.
   */
  glyph: GlyphName;
  /**
   * Receives the very object from people, which the callers compare by identity.
   */
  onDelete: (person: FlowPerson) => void;
  /**
   * Without it there is neither an add button nor a glyph after the last person.
   */
  onAdd?: () => void;
}

/**
 * Both lists are merged with the fixed people first, so the index alone tells them apart. With one
 * fixed and two others, index 0 gets no onDelete while 1 and 2 do; without onAdd, glyphs follow 0
 * and 1 but not 2. The index is part of the key because one staffId may stand in both lists.
 */
const People = ({ people, fixed = [], glyph, onDelete, onAdd }: PeopleProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.band}>
    <View style={styles.people}>
      {[...fixed, ...people].map((person, index, all) => (
        <Fragment key={`${person.staffId}${String(index)}`}>
          <Person
            name={person.staffName}
            avatar={person.staffAvatar}
            onDelete={index < fixed.length ? undefined : () => onDelete(person)}
          />
          {(onAdd || index < all.length - 1) && (
            <FontIcon name={glyph} size={getPixel(14)} color={colors.placeholder} />
          )}
        </Fragment>
      ))}
      {onAdd && (
        <Pressable accessibilityRole="button" style={styles.add} onPress={onAdd}>
          <View style={styles.plus}>
            <FontIcon name="jia" size={getPixel(16)} color={colors.accent} />
          </View>
          <CustomText selectable={false} style={styles.note}>
            添加
          </CustomText>
        </Pressable>
      )}
    </View>
  </ScrollView>
);

/** Opens the company's people; who stays chosen keeps their place, others come after them. */
function useStaffPicker({ submitter }: AuditForm) {
  // A hook has to run during render, while the picker opens on a press; that is why a function is
  // returned here instead of opening it at once.
  const navigation = useNavigation();
  return (held: readonly FlowPerson[], take: (people: FlowPerson[]) => void) =>
    navigation.push("MulCompanyContact", {
      type: "staff",
      companyId: submitter.companyId,
      staffValue: held.map(({ staffId: id, staffName: name }) => ({ id, name })),
      // With A, B, C held and D, C, A confirmed, added is D and kept is A, C, so take receives A,
      // C, D.
      confirm: (staffs) => {
        const added = staffs
          .filter(({ id }) => !held.some(({ staffId }) => staffId === id))
          .map(({ id, name, user }) => ({
            staffId: id ?? "",
            staffName: name ?? "",
            staffAvatar: user?.avatar ?? null,
          }));
        // Filters held rather than staffs, which keeps the former order and the original objects
        // with their avatars.
        const kept = held.filter(({ staffId }) => staffs.some(({ id }) => id === staffId));
        take([...kept, ...added]);
      },
    });
}

/**
 * Deleting compares objects, not ids, so of two separate entries with the same staffId only the
 * pressed one goes.
 */
const Approvers = observer(({ form }: Props) => {
  const { auditPersons } = form;
  const choose = useStaffPicker(form);
  const change = (people: readonly FlowPerson[]) => form.setPersons({ auditPersons: people });
  return (
    <>
      <PanelCaption required title="审批人" />
      <People
        people={auditPersons}
        glyph="jinru"
        onDelete={(person) => change(auditPersons.filter((other) => other !== person))}
        onAdd={() => choose(auditPersons, change)}
      />
    </>
  );
});

const Copies = observer(({ form }: Props) => {
  const { copyPersons, nodeCopies, isFree } = form;
  const choose = useStaffPicker(form);
  const change = (people: readonly FlowPerson[]) => form.setPersons({ copyPersons: people });
  // Nothing can be added unless the form is free, so with both lists empty only a bare title would
  // be left. A free form keeps the section for its add button.
  if (!isFree && copyPersons.length + nodeCopies.length === 0) return null;
  return (
    <>
      <PanelDivider />
      <PanelCaption title="抄送" />
      <People
        people={copyPersons}
        fixed={nodeCopies}
        glyph="chaosong"
        onDelete={(person) => change(copyPersons.filter((other) => other !== person))}
        onAdd={isFree ? () => choose(copyPersons, change) : undefined}
      />
    </>
  );
});

/** Steps that find their approver by a post. */
const posts: Record<string, { text: string; disc: string } | undefined> = {
  DeptManager: { text: "部门负责人", disc: "部门" },
  ProjectPosition: { text: "项目总监", disc: "项目" },
};

/**
 * How many people a step draws in its own row; the link to the full list appears only beyond that.
 */
const SHOWN = 2;

function Step({ node }: { node: NodeDef }) {
  const navigation = useNavigation();
  // Any other type, or none, gives undefined, and the approvers are then read from the node
  // itself.
  const post = posts[node.auditPersonType ?? ""];
  // A post becomes one entry marked as a role, so it never reaches the limit that brings up the
  // link.
  const people: Approver[] = post
    ? [{ id: post.disc, name: post.text, isRole: true }]
    : approversOf(node);
  // Two approvers are both drawn without a link; with three, the first two are drawn and the link
  // passes the whole node on as JSON text.
  const hasMore = people.length > SHOWN;
  return (
    <View style={styles.step}>
      <View style={styles.dot} />
      <View style={styles.texts}>
        <CustomText style={styles.name}>{node.name}</CustomText>
        <CustomText style={styles.note}>
          {post ? `${post.text}${ruleOf(node)}` : describe(node)}
        </CustomText>
      </View>
      {hasMore && (
        <PressableText
          textStyle={styles.all}
          onPress={() => navigation.navigate("AllPersonOrRole", { data: JSON.stringify(node) })}
        >
          查看全部
        </PressableText>
      )}
      {people.slice(0, SHOWN).map((person, index) => (
        <Fragment key={person.id}>
          {index > 0 && (
            <FontIcon name={joinGlyph(node)} size={getPixel(14)} color={colors.placeholder} />
          )}
          <Person {...person} />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The plus and the dot are circles because their radius is half their side: 18 of 36, and 4 of 8.
 */
const styles = StyleSheet.create({
  hint: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(16),
    fontSize: getPixel(14),
    color: colors.textSecond,
    backgroundColor: colors.white,
  },
  band: { backgroundColor: colors.white },
  people: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(12),
  },
  add: { width: getPixel(64), alignItems: "center" },
  plus: {
    width: getPixel(36),
    height: getPixel(36),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: colors.accent,
    borderRadius: getPixel(18),
  },
  note: { marginTop: getPixel(4), fontSize: getPixel(12), color: colors.textSecond },
  step: {
    minHeight: getPixel(72),
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: getPixel(20),
    paddingRight: getPixel(12),
    paddingVertical: getPixel(8),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  dot: {
    width: getPixel(8),
    height: getPixel(8),
    marginRight: getPixel(12),
    borderRadius: getPixel(4),
    backgroundColor: colors.accent,
  },
  texts: { flex: 1, minWidth: 0 },
  name: { fontSize: getPixel(15), color: colors.title },
  all: { marginRight: getPixel(4), fontSize: getPixel(13), color: colors.accent },
});
