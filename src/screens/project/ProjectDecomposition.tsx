import { useCallback, useRef } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName, IconButton } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { PanelButton } from "@/components/form";
import { FormRow, RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { useRequest } from "@/components/record";
import { AppError } from "@/core/config/ErrorCode";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { showToast } from "@/platform/toast";
import breakdownTree from "./BreakdownTreeStore";
import { nextCode } from "./nextCode";

interface QuickProps {
  icon: GlyphName;
  title: string;
  brief: string;
  onPress: () => void;
}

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
  const { projectId, id, isManager } = engineer;
  const isDeleted = useRef(false);
  const request = useRequest();
  const { data, reload, frame } = useLoad(async () => ({
    node: await breakdownTree.getProjectBreakdownEngineer(id),
    children: await breakdownTree.getBreakdownEngineersList(id, projectId),
  }));

  useEvent("refreshProjectDecomposition", () => {
    if (!isDeleted.current) reload();
  });

  const edit = useCallback(
    () =>
      navigation.navigate("MutateEngineer", {
        title: "编辑",
        engineer: { ...engineer, isEdit: true },
        afterEdit: (name) => {
          const renamed = { title: name, engineer: { ...engineer, name } };
          navigation.setParams(renamed);
        },
        afterDelete: () => {
          isDeleted.current = true;
          navigation.goBack();
          emit("refreshProjectDecomposition");
        },
      }),
    [navigation, engineer],
  );
  useHeaderAction(navigation, isManager && data ? "编辑" : null, edit);

  const childType = data?.node.childType ?? "";

  const nameChildren = () =>
    navigation.navigate("CommonPage", {
      type: "inputSingleType",
      title: childType ? "编辑下级类型" : "添加下级类型",
      value: childType,
      placeholder: "请输入",
      onPress: async (text: string) => {
        try {
          await breakdownTree.modifyChildType({ id, childType: text });
          showToast(childType ? "修改成功" : "添加成功");
          reload();
        } catch {
          showToast("添加失败");
        }
      },
    });
  const add = () => {
    const taken = (data?.children ?? []).map(({ code }) => code);
    navigation.navigate("MutateEngineer", {
      title: "添加",
      engineer,
      code: nextCode(data?.node.code ?? "", taken.length, taken),
    });
  };

  /** Fills the node at once; `name` is what the user did, for the message. */
  const fill = async (name: string, send: () => Promise<unknown>) => {
    const isDone = await request(() =>
      send().catch(() => {
        throw new AppError(`${name}失败`);
      }),
    );
    if (!isDone) return;
    showToast(`${name}成功`);
    reload();
  };
  const quickImport = () => {
    const citeTo = {
      funType: data?.node.funType ?? "",
      id,
      parentId: "0",
      cb: (from: string) =>
        void fill("引用", () => breakdownTree.citeEngineer(projectId, from, id)),
    };
    navigation.navigate("QuickImport", { citeTo, title: "引用标准工程分解" });
  };
  const quickCopy = () => {
    const copyTo = {
      parentId: "0",
      filterId: id,
      projectId,
      cb: (from: string) =>
        void fill("复制", () => breakdownTree.copyEngineer(projectId, from, id)),
    };
    navigation.navigate("QuickCopy", { copyTo, title: "复制工程分解" });
  };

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
                    engineer: {
                      projectId,
                      id: child.id ?? "",
                      name: child.name ?? "",
                      isManager,
                    },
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
