import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { IconButton } from "@/components/basic";
import { Search, useHeaderAction } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { KindTabs } from "../KindTabs";
import { PointList } from "../PointList";
import { isOneKind, type Marks, mastersFirst, pickedPoints, pickModeOf } from "../pickedPoints";
import qualityPointStore from "./QualityPointStore";

/** The check points of one category. */
export default function InspectionList({ navigation, params }: ScreenProps<"InspectionList">) {
  const { category, projectId, selectType, checkSelect, heading } = params;
  const categoryId = category.id ?? "";
  const [type, setType] = useState(params.type);
  const [marks, setMarks] = useState<Marks>({});
  const { data, frame } = useLoad(async () => {
    const points = await qualityPointStore.getProjectQualityInspectionList(
      projectId,
      type,
      categoryId,
    );
    return mastersFirst(points);
  }, type);
  const points = data ?? [];
  const mode = pickModeOf(params);

  const mayConfigure = projectId === appStore.projectId && appStore.getAuth("P_2100");
  useHeaderAction(navigation, mode ? "确定" : mayConfigure ? "配置" : null, () => {
    if (mode) checkSelect?.(pickedPoints(points, marks), type);
    else navigation.push("InspectDeploy", { categoryId, type });
  });
  const search = () =>
    navigation.push("SearchInspection", {
      goBack: () => navigation.goBack(),
      qualityType: "Inspection",
      inspectionType: type,
      projectId,
      selectType,
      checkSelect,
    });
  return (
    <View style={styles.page}>
      <Search
        onPress={search}
        afterChild={
          mode && (
            <IconButton
              name="xiaji"
              label="返回分类"
              size={getPixel(20)}
              color={colors.accent}
              style={styles.back}
              onPress={() => navigation.goBack()}
            />
          )
        }
      />
      <View style={styles.page}>
        <LocalLoading {...frame} empty={points.length === 0} text="暂无质量检查标准">
          <PointList title={heading} points={points} mode={mode} marks={marks} onMarks={setMarks} />
        </LocalLoading>
      </View>
      {!isOneKind(params) && (
        <KindTabs
          kind={type}
          onKind={(kind) => {
            setType(kind);
            setMarks({});
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  back: { marginLeft: getPixel(14) },
});
