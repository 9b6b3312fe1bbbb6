import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { IconButton } from "@/components/basic";
import { Search, useHeaderAction } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { ProjectTypesMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { firstKind, KindTabs } from "../KindTabs";
import { PointList } from "../PointList";
import { isOneKind, type Marks, pickedPoints, pickModeOf } from "../pickedPoints";
import qualityStore from "../QualityStore";

/** The check points of one kind that bear a word. */
export function PointResults({ navigation, params }: ScreenProps<"SearchInspectionResult">) {
  const { projectId, name, checkSelect, goBack } = params;
  const [type, setType] = useState(params.inspectionType ?? firstKind);
  const [marks, setMarks] = useState<Marks>({});
  const { data, frame } = useLoad(
    () => qualityStore.getProjectQualityInspectionList({ projectId, name, inspectionType: type }),
    `${type} ${name}`,
  );
  const { list = [], funType } = data ?? {};
  const mode = pickModeOf(params);
  useHeaderAction(navigation, mode && "确定", () => checkSelect?.(pickedPoints(list, marks), type));

  /** The search below keeps the word, to be changed there. */
  const searchAgain = () => navigation.goBack();
  return (
    <View style={styles.page}>
      <Search
        value={name}
        onPress={searchAgain}
        onClear={searchAgain}
        afterChild={
          mode && (
            <IconButton
              name="xiaji"
              label="返回分类"
              size={getPixel(20)}
              color={colors.accent}
              style={styles.back}
              onPress={() => (goBack ? goBack() : navigation.goBack())}
            />
          )
        }
      />
      <View style={styles.page}>
        <TimeLoadingForPage {...frame}>
          {list.length > 0 ? (
            <PointList
              title={getListLabel(funType, ProjectTypesMap) ?? ""}
              points={list}
              mode={mode}
              marks={marks}
              onMarks={setMarks}
            />
          ) : (
            <EmptyView text="暂无匹配搜索项" />
          )}
        </TimeLoadingForPage>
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
