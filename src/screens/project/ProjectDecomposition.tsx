/*
 * Shows one node of the breakdown and the nodes right below it; a press on a child pushes this
 * same screen for that child, so going back climbs the tree again. What appears depends on
 * childType, the name for the kind of node below. While it is empty, managers may name it, cite a
 * standard entry or copy another node; once it is set, the children are listed and can be added
 * to. After naming the type, citing or copying, the node is read afresh, because that may have
 * changed childType.
 */
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName, IconButton } from "@/components/basic";
import { useHeaderAction, useTitle } from "@/components/chrome";
import { PanelButton } from "@/components/form";
import { FormRow, RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { EmptyView, TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { useRequest } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { AppError } from "@/core/config/ErrorCode";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import breakdownTree from "./BreakdownTreeStore";
import { nextCode } from "./nextCode";

interface QuickProps {
  icon: GlyphName;
  title: string;
  brief: string;
  onPress: () => void;
}

/**
 * The text column takes the free width, which keeps the arrow at the right edge.
 */
const QuickRow = ({ icon, title, brief, onPress }: QuickProps) => (
  <Pressable accessibilityRole="button" style={[rowStyles.frame, styles.quick]} onPress={onPress}>
    <FontIcon name={icon} size={getPixel(28)} color={colors.accent} />
    <View style={styles.quickTexts}>
      <CustomText selectable={false} style={rowStyles.caption}>
        {title}
      </CustomText>
      <CustomText selectable={false} style={styles.brief}>
        {brief}
      </CustomText>
    </View>
    <RowArrow />
  </Pressable>
);

/** One node of a project's breakdown with what stands below it; managers change it here. */
export default function ProjectDecomposition({
  navigation,
  params,
}: ScreenProps<"ProjectDecomposition">) {
  const { engineer } = params;
  // The same engineer object is handed on to the children with its id replaced, so projectId and
  // isManager hold for the whole descent.
  const { projectId, id, isManager } = engineer;
  // The two reads run one after the other, and data appears once both have succeeded. Node and
  // children are therefore replaced together.
  const { data, reload, frame } = useFreshLoad(async () => ({
    node: await breakdownTree.getProjectBreakdownEngineer(id),
    children: await breakdownTree.getBreakdownEngineersList(id, projectId),
  }));
  useTitle(data?.node?.name);

  const edit = () =>
    navigation.navigate("MutateEngineer", {
      title: "编辑",
      engineer: { ...engineer, isEdit: true },
    });
  // The action has no title, and so is not offered, until the node has been read, and at no time
  // to those who are not managers.
  useHeaderAction(navigation, isManager && data?.node ? "编辑" : null, edit);

  // An empty string covers three cases: not read yet, node absent, and no type named. The texts
  // and the choice between list and menu below test it for being empty.
  const childType = data?.node?.childType ?? "";

  // Used both for the first name and for a later change; childType tells which, and fills the
  // input with the present name.
  const nameChildren = () =>
    navigation.navigate("CommonPage", {
      type: "inputSingleType",
      title: childType ? "编辑下级类型" : "添加下级类型",
      value: childType,
      placeholder: "请输入",
      // The failure is caught here, so the input page gets a promise that does not reject because
      // of the mutation.
      onPress: async (text: string) => {
        try {
          await breakdownTree.modifyChildType({ id, childType: text });
          showToast(childType ? "修改成功" : "添加成功");
        } catch {
          showToast("添加失败");
        }
        // Runs after success and failure alike, so the screen shows what the server now holds.
        reload();
      },
    });
  const add = () => {
    // All codes in use among the children, which nextCode gets along with the parent's code and
    // their count. The count alone would not do: after a deletion it can point to a code that a
    // later child still has.
    const taken = (data?.children ?? []).map(({ code }) => code);
    navigation.navigate("MutateEngineer", {
      title: "添加",
      engineer,
      code: nextCode(data?.node?.code ?? "", taken.length, taken),
    });
  };

  const request = useRequest();
  /** Grows below the node, at once, what stands below another one. */
  const fill = async (toast: string, send: () => Promise<unknown>) => {
    // The node is read anew because data may be old by the time the user has chosen a source on
    // another screen. The check has to come before send, which would otherwise add a second set of
    // children.
    const isFilled = await request(async () => {
      // A colleague may have done so already, or the user, whose answer was lost.
      const node = await breakdownTree.getProjectBreakdownEngineer(id);
      // The throw ends the request before anything is sent, so no success message follows, and the
      // reload below brings in the breakdown that is already there.
      if (node?.childType) throw new AppError("该工程已有分解");
      await send();
    });
    if (isFilled) showToast(toast);
    // Needed after a failure too, since the node may have been filled by somebody else or by a
    // request whose answer did not arrive.
    reload();
  };
  // The funType narrows the standard entries to the kind of this node. The parentId given here is
  // where the choice begins; deeper levels replace it with the entry that was opened.
  const quickImport = () => {
    const citeTo = {
      funType: data?.node?.funType ?? "",
      id,
      parentId: "0",
      // Called by the choosing screen with the id of the source. It is not awaited there, hence
      // void; fill reports the outcome on this screen.
      cb: (from: string) =>
        void fill("引用成功", () => breakdownTree.citeEngineer(projectId, from, id)),
    };
    navigation.navigate("QuickImport", { citeTo, title: "引用标准工程分解" });
  };
  // filterId keeps this node out of the choice, so that it cannot be copied into itself.
  const quickCopy = () => {
    const copyTo = {
      parentId: "0",
      filterId: id,
      projectId,
      cb: (from: string) =>
        void fill("复制成功", () => breakdownTree.copyEngineer(projectId, from, id)),
    };
    navigation.navigate("QuickCopy", { copyTo, title: "复制工程分解" });
  };

  // Shown in place of the children while no type is named. Those who are not managers get a plain
  // notice, as both entries change the project.
  const menu = isManager ? (
    <>
      <QuickRow
        icon="celerityQuote"
        title="快速引用"
        brief="根据标准规范中快速添加"
        onPress={quickImport}
      />
      <QuickRow
        icon="celerityCopy"
        title="快速复制"
        brief="从项目中已有单位工程中复制"
        onPress={quickCopy}
      />
    </>
  ) : (
    <EmptyView text="暂无分解" />
  );

  // An answer without a node means that it is gone, whereas missing data only means that loading
  // goes on or has failed, which the frame below deals with. This return must stay after the
  // hooks, whose number and order may not differ between drawings.
  if (data && !data.node) return <DeletedView text="该工程已删除" />;
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView contentContainerStyle={styles.content}>
        {childType ? (
          <>
            <View style={[rowStyles.frame, rowStyles.line, styles.head]}>
              <CustomText numberOfLines={1} style={[rowStyles.caption, styles.childType]}>
                {childType}
              </CustomText>
              {isManager && (
                <IconButton
                  name="xiugai"
                  label="编辑下级类型"
                  size={getPixel(16)}
                  color={colors.accent}
                  onPress={nameChildren}
                />
              )}
            </View>
            {data?.children.map((child) => (
              <FormRow
                key={child.id}
                onPress={() =>
                  navigation.push("ProjectDecomposition", {
                    title: child.name ?? "",
                    engineer: { ...engineer, id: child.id ?? "" },
                  })
                }
              >
                <CustomText numberOfLines={1} selectable={false} style={styles.name}>
                  {child.name}
                </CustomText>
                <RowArrow />
              </FormRow>
            ))}
          </>
        ) : (
          menu
        )}
      </ScrollView>
      {isManager && (
        <PanelButton
          btnText={childType ? `添加${childType}` : "添加下级类型"}
          onSubmit={childType ? add : nameChildren}
        />
      )}
    </TimeLoadingForPage>
  );
}

/**
 * flexGrow lets the content fill the page when it is short, which gives the notice for an empty
 * breakdown the full height.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  head: { gap: getPixel(10) },
  childType: { flexShrink: 1 },
  name: { ...StyleSheet.flatten(rowStyles.text), flex: 1, minWidth: 0 },
  quick: {
    minHeight: getPixel(76),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(14),
  },
  quickTexts: { flex: 1, gap: getPixel(6) },
  brief: { fontSize: getPixel(13), color: colors.textSecond },
});
