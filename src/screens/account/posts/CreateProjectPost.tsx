/*
 * Shows a project post with its rights, and lets a manager create, change or delete it. Loading
 * fills the form, either with the stored post or with the applications a new post can have rights
 * to. Each right is chosen on a separate page that reports back into the form, and `save` sends
 * the name along with the rights that have a role. Without `isManager` the same screen is for
 * reading only.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { useHeaderMenu, useTitle } from "@/components/chrome";
import { PanelInput, PanelSelect } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { useLoad } from "@/components/loading";
import { RoleTypeMap } from "@/components/maps";
import { FormPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useDeletion } from "@/components/record/useDeletion";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import type { ScreenProps } from "@/core/navigation/navigation";
import { applicationLogo } from "@/core/screen/applicationLogo";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import projectPosts, { type PostRight } from "./ProjectPostStore";

/** How a right that nobody has chosen works out. */
const UNCHOSEN = "Visible";

/**
 * What the form holds until the load has filled it.
 */
const emptyPost: { name: string; rights: PostRight[] } = { name: "", rights: [] };

/**
 * Shows one application with the role chosen for it. Without `onPress` the row is disabled and
 * loses both its arrow and its role as a button.
 */
const RightRow = ({ right, onPress }: { right: PostRight; onPress?: () => void }) => {
  const { code, name, desc } = right.application;
  // An application whose code has no entry still gets an icon, the fallback named below.
  const logo = applicationLogo[code ?? ""];
  return (
    <Pressable
      accessibilityRole={onPress && "button"}
      disabled={!onPress}
      style={[rowStyles.frame, styles.row]}
      onPress={onPress}
    >
      <FontIcon name={logo?.iconName ?? "workKaoqin"} size={getPixel(40)} color={logo?.color} />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} selectable={false} style={rowStyles.text}>
          {name}
        </CustomText>
        <CustomText numberOfLines={1} selectable={false} style={styles.desc}>
          {desc}
        </CustomText>
      </View>
      <CustomText selectable={false} style={rowStyles.title}>
        {getListLabel(right.roleType || UNCHOSEN, RoleTypeMap)}
      </CustomText>
      {onPress && <RowArrow />}
    </Pressable>
  );
};

/** One post of a project, and what it may do with each application. */
export default function CreateProjectPost({
  navigation,
  params,
}: ScreenProps<"CreateProjectPost">) {
  // The optional params default to the narrowest case: a post that isn't marked as the system's,
  // seen by someone who may not change it.
  const { type, projectId, id = "", isSystem = false, isManager = false } = params;
  const isNew = type === "add";
  const [form, change, open] = useForm(navigation, emptyPost);
  const { name, rights } = form;
  // Looks among the project's posts for ones like the post sent, going by the name alone, because
  // `getPositions` doesn't fetch the rights.
  const store = useSendOnce<{ name: string }>(async ({ sent }) =>
    alike(await projectPosts.getPositions(projectId), sent, ["name"]),
  );
  // What was loaded goes into the form, so `true` only says that it is there. The header menu
  // relies on this and offers deletion once `data` is set.
  const { data, frame } = useLoad(async () => {
    if (isNew) {
      open({ name: "", rights: await projectPosts.getNewRights() });
      return true;
    }
    open(await projectPosts.getPosition(projectId, id));
    return true;
  });

  // A new post has nothing to delete yet, and a system post can't be deleted even by a manager.
  const mayDelete = !isNew && !isSystem && isManager;
  useTitle(isNew ? "新增项目岗位" : "项目岗位信息");
  const remove = useDeletion(() => projectPosts.deletePost(projectId, id));
  useHeaderMenu(navigation, mayDelete && data ? { 删除: remove } : null);

  // A right without a role opens the page with "Visible" marked, the same value its row shows.
  const choose = (right: PostRight) =>
    navigation.navigate("CommonPage", {
      title: "请选择",
      type: "selectSingleType",
      value: right.roleType || UNCHOSEN,
      datasource: RoleTypeMap,
      // Works from the form as it is when the choice comes back, not from the `rights` of the
      // render that opened the page. Only the entry with the same application code is replaced, so
      // the other rights and their order stay.
      onPress: ({ value }: { value: string }) =>
        change((now) => ({
          rights: now.rights.map((other) =>
            other.application.code === right.application.code
              ? { ...other, roleType: value }
              : other,
          ),
        })),
    });
  const save = async () => {
    if (!passes([[!name.trim(), "请先输入岗位名称"]])) return;
    // Rights that nobody has set are left out and not sent as "Visible", even though the screen
    // shows them so. Of three rights with the roles "", "Visible" and "", just the second is sent.
    const appCodes = rights
      .filter(({ roleType }) => roleType !== "")
      .map(({ application, roleType }) => ({ code: application.code, roleType }));
    const post = { projectId, name, appCodes };
    // With an id the post is edited in place, and without one it is created, so a post that is
    // already stored isn't made twice.
    const send = (stored?: string): Promise<object> =>
      stored ? projectPosts.editPost({ ...post, id: stored }) : projectPosts.createPost(post);
    // For a new post `id` is an empty string, so nothing counts as stored at the outset. A falsy
    // result keeps the screen open.
    if (!(await store(post, send, id))) return;
    if (!isNew) showToast("编辑成功");
    navigation.goBack();
  };

  // On a system post a manager finds the name locked, yet can still choose rights and save them.
  // Anyone else gets no button text and rows that can't be pressed.
  return (
    <FormPage frame={frame} btnText={isManager && (isNew ? "新建" : "保存")} onSubmit={save}>
      {isManager && !isSystem ? (
        <PanelInput
          title="岗位名称"
          required
          placeholder="请填写岗位名称"
          value={name}
          onChangeText={(text) => change({ name: text })}
        />
      ) : (
        <PanelSelect title="岗位名称" value={name} placeholder="" disabled />
      )}
      <CustomText style={styles.hint}>应用权限设置：对应用可见及相关管理设置</CustomText>
      {rights.map((right) => (
        <RightRow
          key={right.application.code}
          right={right}
          onPress={isManager ? () => choose(right) : undefined}
        />
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  hint: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(10),
    fontSize: getPixel(12),
    color: colors.textSecond,
  },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingVertical: getPixel(10),
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  desc: { fontSize: getPixel(12), color: colors.textSecond },
});
