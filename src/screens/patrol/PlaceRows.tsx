/*
 * Draws the rows for the unit project, the location, the work and the building company of one
 * place. The values come from `place`, and edits go out through `change` as functions that return
 * just the fields to replace. The two typed rows suggest earlier entries, the others open pickers,
 * and the copy button fills all four from a recent patrol. Those recent patrols live in the shared
 * `patrolStore` and must be loaded before the list opens.
 */
import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { PanelInput, PanelSelect, PanelTitleBtn } from "@/components/form";
import { Suggested } from "@/components/record";
import { loadChoices } from "@/components/record/loadChoices";
import pStore from "@/components/record/PStore";
import type { Place } from "@/components/record/place";
import { type ChangePlace, usePlacePickers } from "@/components/record/usePlacePickers";
import { useNavigation } from "@/core/navigation/context";
import type { ProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import patrolStore from "./PatrolStore";
import type { RecentFace } from "./recentFace";

interface Props {
  place: Place;
  change: ChangePlace;
  scope: ProjectScope;
  /** A dangerous work is checked, which belongs to the unit project. */
  isUnitFixed?: boolean;
  /** The page of a progress check alone says "作业", and who works there before what and where. */
  isProgressItem?: boolean;
}

/**
 * Stands in for the plain name of a recent patrol in the picker: location and work on the first
 * line, unit project and company on the second.
 */
const RecentEntry = ({ face }: { face: RecentFace }) => (
  <View style={styles.recent}>
    <CustomText selectable={false} style={styles.recentPlace}>
      {face.location}
      {face.operation}
    </CustomText>
    <CustomText selectable={false} style={styles.recentUnit}>
      {face.unitEngineerName} {face.buildOrgName}
    </CustomText>
  </View>
);

/** The rows that say where and what; they can start from an earlier patrol's. */
export const PlaceRows = observer(({ place, change, scope, ...props }: Props) => {
  const { isUnitFixed = false, isProgressItem = false } = props;
  const navigation = useNavigation();
  const { projectId } = scope;
  const pickers = usePlacePickers(place, change, projectId);
  // Called with a type it returns the search for one row, so `recent("Job")` is a function of the
  // text alone. The scope goes along with each search.
  const recent = (type: string) => (text: string) =>
    pStore.searchRecentPatrolByKey(text, type, scope);

  const copyRecent = async () => {
    // The list is read from the store further down, so it has to wait for this load.
    // `needPatrolSelect` asks the server just when the store doesn't hold this project yet. When
    // `loadChoices` answers false, no page opens and the place stays as it is.
    if (!(await loadChoices(() => patrolStore.needPatrolSelect(projectId)))) return;
    // The picker labels its rows by `name`, so each entry gets an element under that key. With a
    // fixed unit project, patrols of other units are left out; copying would otherwise change the
    // unit behind the block in `chooseUnit`.
    navigation.navigate("CommonPage", {
      title: "近期巡视记录",
      type: "selectSingleTypeCustom",
      value: "",
      label: "name",
      idField: "id",
      style: styles.recentRow,
      datasource: patrolStore.patrolSelect
        .filter((entry) => !isUnitFixed || entry.unitEngineerId === place.unitEngineerId)
        .map((entry) => ({ ...entry, name: <RecentEntry face={entry} /> })),
      // Fields are copied by name, so the entry's `id` and the element in `name` don't end up in
      // the place. Ids and names must change together: the ids stand on the place itself, while
      // the rows show the names out of `backupName`.
      onPress: ({ unitEngineerName, buildOrgName, ...entry }: RecentFace) =>
        change(() => ({
          operation: entry.operation,
          unitEngineerId: entry.unitEngineerId,
          buildOrgId: entry.buildOrgId,
          location: entry.location,
          backupName: { unitEngineerName, buildOrgName },
        })),
    });
  };

  // The row stays tappable when the unit is fixed, and answers with the reason instead of a
  // picker.
  const chooseUnit = () => {
    if (isUnitFixed) showToast("已添加安全检查,单位工程不可切换");
    else pickers.chooseUnit();
  };

  const where = (
    <Suggested
      text={place.location}
      onChange={(location) => change(() => ({ location }))}
      search={recent("Location")}
    >
      {(events) => (
        <PanelInput {...events} title="具体位置" placeholder="请输入" value={place.location} />
      )}
    </Suggested>
  );
  // The work can be typed, taken from the suggestions or chosen through the search icon, which
  // opens a picker of its own. The props after the spread win over any of the same name in
  // `events`, so the row shows what the place holds.
  const what = (
    <Suggested
      text={place.operation}
      onChange={(operation) => change(() => ({ operation }))}
      search={recent("Job")}
    >
      {(events) => (
        <PanelInput
          {...events}
          title={isProgressItem ? "作业" : "施工作业"}
          required
          placeholder="请输入"
          value={place.operation}
          afterEle={
            <IconButton
              name="search"
              label="选择作业内容"
              size={getPixel(18)}
              color={colors.accent}
              style={styles.search}
              onPress={() => pickers.chooseNode("作业内容")}
            />
          }
        />
      )}
    </Suggested>
  );
  const builder = (
    <PanelSelect
      title="施工单位"
      required
      value={place.backupName.buildOrgName}
      onPress={pickers.chooseBuilder}
    />
  );

  // The unit project comes first in both layouts. After it follow location, work, company by
  // default, and company, work, location for a progress item; the work stays in the middle, so
  // just the outer two trade places.
  return (
    <>
      <PanelTitleBtn text="基本信息" selectOptions={[{ label: "复制", press: copyRecent }]} />
      <PanelSelect
        title="单位工程"
        required
        value={place.backupName.unitEngineerName}
        onPress={chooseUnit}
      />
      {isProgressItem ? builder : where}
      {what}
      {isProgressItem ? where : builder}
    </>
  );
});

const styles = StyleSheet.create({
  search: { marginLeft: getPixel(10) },
  recentRow: { height: "auto", minHeight: getPixel(58) },
  recent: { paddingVertical: getPixel(8), gap: getPixel(4) },
  recentPlace: { fontSize: getPixel(15), color: colors.title },
  recentUnit: { fontSize: getPixel(13), color: colors.textSecond },
});
