/*
 * Loads one project by the `projectId` from the route and lays its fields out as read-only rows
 * inside a loading frame. The load goes through the store's `getProjectInformation`; `useLoad`
 * yields `data` for the rows and `frame` for the wrapper. Codes for type and status are turned
 * into labels by lookup maps, and the aerial picture opens a preview page when pressed.
 */
import { Image, Pressable, ScrollView, StyleSheet } from "react-native";
import { PanelDetailRow } from "@/components/detail";
import { PanelTitle } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { ProjectStatusMap, ProjectTypesMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { cropImage } from "@/core/utils/files";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import projectDetail from "./ProjectDetailStore";

/** A project's basic information, for those who may not change it. */
export default function ProjectDetail({ navigation, params }: ScreenProps<"ProjectDetail">) {
  const { projectId } = params;
  // `data` can be undefined, which is why each read below uses optional chaining; the rows are
  // then built with undefined values instead of throwing.
  const { data, frame } = useLoad(() => projectDetail.getProjectInformation(projectId));
  const aerialView = data?.aerialView;
  // The preview page takes a list of addresses with a starting index, so the single picture is
  // wrapped in an array and `picIdx` is 0. The button that calls this is only rendered when
  // `aerialView` is truthy, so the empty list merely satisfies the types.
  const openPicture = () =>
    navigation.navigate("CommonPage", {
      title: "文件预览",
      type: "preview",
      uri: aerialView ? [aerialView] : [],
      picIdx: 0,
      fileType: "Pic",
    });
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <PanelDetailRow label="项目名称" value={data?.name} />
        <PanelDetailRow label="项目编号" value={data?.code} />
        <PanelDetailRow label="项目类型" value={getListLabel(data?.funType, ProjectTypesMap)} />
        <PanelDetailRow label="所在地" value={data?.location?.address} />
        <PanelDetailRow label="所属部门" value={data?.department?.name} />
        <PanelDetailRow label="管理员" value={data?.managerMember?.name} />
        <PanelDetailRow
          label="项目状态"
          value={getListLabel(data?.status, ProjectStatusMap)}
          stateColor={getListColor(data?.status, ProjectStatusMap)}
        />
        <PanelTitle text="详细介绍" />
        <PanelDetailRow label="项目规模" value={data?.scale} />
        <PanelDetailRow label="项目造价" value={data?.totalCost} />
        <PanelDetailRow label="标签" value={data?.tabs?.join("；")} />
        <PanelDetailRow label="计划开始" value={data?.planStart} />
        <PanelDetailRow label="计划结束" value={data?.planEnd} />
        <PanelDetailRow label="实际开始" value={data?.actualStart} />
        <PanelDetailRow label="实际结束" value={data?.actualEnd} />
        <PanelDetailRow label="项目简介" value={data?.desc} />
        <PanelDetailRow
          label="鸟瞰图"
          after={
            aerialView ? (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="鸟瞰图"
                onPress={openPicture}
              >
                <Image source={{ uri: cropImage({ u: aerialView }) }} style={styles.picture} />
              </Pressable>
            ) : null
          }
        />
      </ScrollView>
    </TimeLoadingForPage>
  );
}

/**
 * The thumbnail gets a fixed size because a React Native image loaded from a `uri` takes no size
 * from the picture itself.
 */
const styles = StyleSheet.create({
  picture: { width: getPixel(50), height: getPixel(50), marginLeft: getPixel(10) },
});
