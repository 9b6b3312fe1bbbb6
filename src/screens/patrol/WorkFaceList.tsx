import { observer } from "mobx-react";
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { ProblemArea } from "@/components/detail";
import { PanelCaption } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { askToDelete } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { PatrolForm } from "./PatrolForm";
import { newWorkFace, type WorkFace } from "./workFace";

const BLANK = "\u00a0";
const nameOf = ({ backupName, location, operation }: WorkFace) =>
  [`【${backupName.unitEngineerName}】`, location, operation].join(BLANK);

/** The work faces of a patrol that has several; each is filled in on a page of its own. */
export const WorkFaceList = observer(({ patrol }: { patrol: PatrolForm }) => {
  const navigation = useNavigation();
  const { workFace: faces } = patrol.form;
  const edit = (itemForm: WorkFace, itemIndex?: number) =>
    navigation.navigate("MultiScope", {
      itemForm,
      itemIndex,
      scope: patrol.scope,
      quickPic: patrol.form.photos,
      cb: patrol.putFace,
    });
  return (
    <>
      <PanelCaption title="作业面" add onPress={() => edit(newWorkFace(patrol.faceDefaults))} />
      {faces.length === 0 && <ProblemArea isEmpty>{null}</ProblemArea>}
      {faces.map((face, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: work faces have no id
          key={index}
          accessibilityRole="button"
          style={[rowStyles.frame, rowStyles.line, styles.row]}
          onPress={() => edit(face, index)}
        >
          <IconButton
            name="s_renwuguangchang_yichuguanlian"
            label="删除作业面"
            size={getPixel(19)}
            color={colors.red}
            onPress={() => askToDelete(() => patrol.removeFace(index))}
          />
          <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.name]}>
            {nameOf(face)}
          </CustomText>
          <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
        </Pressable>
      ))}
    </>
  );
});

const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
  name: { flex: 1, minWidth: 0 },
});
