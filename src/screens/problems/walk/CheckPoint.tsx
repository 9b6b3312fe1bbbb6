/*
 * Edits the outcome of checking one danger: the points that passed, the points that failed and,
 * while any failed, the problem to be put right. The record lives in the form state and starts
 * from the opener's checkPoint. Added checks and removals go through withChecks and withoutPoint,
 * which keep the problem fields in line with the failed points. The header action tests the record
 * against walkRules, gives it to the opener's cb and goes back.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, FontIcon, RemoveButton } from "@/components/basic";
import { KeyboardScrollView, useHeaderAction } from "@/components/chrome";
import {
  PanelButton,
  PanelDatetime,
  PanelOption,
  PanelTextArea,
  PanelTitle,
} from "@/components/form";
import { DealTypeNewMap, ProblemSeverityMap } from "@/components/maps";
import { PanelMultiImage, photoList } from "@/components/media";
import { askFirst, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { emptyWalk, type WalkRecord, walkRules, withChecks, withoutPoint } from "./walkRecord";

interface PointsProps {
  title: string;
  isPassed: boolean;
  /**
   * Each text is also the key of its row, so the texts within one list have to differ.
   */
  points: readonly string[];
  /**
   * Gets the position in `points`, after the user has confirmed; without it the rows have no
   * remove button.
   */
  onDelete?: (index: number) => void;
}

/**
 * An empty list draws nothing at all, not even its title.
 */
const Points = ({ title, isPassed, points, onDelete }: PointsProps) =>
  points.length === 0 ? null : (
    <View style={styles.points}>
      <View style={styles.line}>
        <FontIcon
          name={isPassed ? "select" : "warnCircle"}
          size={getPixel(18)}
          color={isPassed ? colors.green : colors.red}
        />
        <CustomText style={styles.title}>{title}</CustomText>
      </View>
      {points.map((point, index) => (
        <View key={point} style={styles.line}>
          <CustomText style={styles.point}>{point}</CustomText>
          {onDelete && (
            <RemoveButton
              label={`删除${point}`}
              onPress={() => askFirst("确定删除 ？", () => onDelete(index))}
            />
          )}
        </View>
      ))}
    </View>
  );

/** What a look at a danger's check points has shown, and the problem that comes of it. */
export default function CheckPoint({ navigation, params }: ScreenProps<"CheckPoint">) {
  const { hiddenDangers, disabled = false, cb } = params;
  // Fields absent from params.checkPoint keep the values of emptyWalk, so a fresh walk starts with
  // severity "General" and dealType "Correction".
  const [walk, change] = useForm<WalkRecord>(navigation, {
    ...emptyWalk,
    ...params.checkPoint,
  });
  // The change is worked out from the record as it is when the removal is confirmed, not as it was
  // when the row was drawn. Taking out the last failed point also resets description, pictures and
  // the other problem fields, because withoutPoint settles the record.
  const remove = (list: "qualifiedItems" | "hiddenPoints") =>
    disabled ? undefined : (index: number) => change((now) => withoutPoint(now, list, index));

  // A broken rule stops here, before the opener hears of anything. With no failed points every
  // rule holds, so a walk with passed points only, or with none, can be confirmed.
  useHeaderAction(navigation, disabled ? null : "确定", () => {
    if (!passes(walkRules(walk))) return;
    cb?.(walk, hiddenDangers);
    navigation.goBack();
  });
  const add = () =>
    navigation.navigate("CheckPointAddMore", {
      hiddenDangers,
      // A point checked a second time is not doubled: withChecks drops its old entry from both
      // lists and adds it to the one that fits the new result.
      cb: (choice) => change((now) => withChecks(now, choice)),
    });
  // The problem fields are drawn only while hiddenPoints has entries, the same condition on which
  // walkRules asks for them. The deadline is picked to the minute and stored with seconds, so
  // "2030-01-02 08:30" becomes "2030-01-02 08:30:00", and a cleared one becomes "".
  return (
    <KeyboardScrollView>
      <PanelTitle text="检查点列表" />
      <Points
        title="合格项"
        isPassed
        points={walk.qualifiedItems}
        onDelete={remove("qualifiedItems")}
      />
      <Points
        title="问题项"
        isPassed={false}
        points={walk.hiddenPoints}
        onDelete={remove("hiddenPoints")}
      />
      {!disabled && <PanelButton btnText="添加检查点" isEmpty onSubmit={add} />}
      {walk.hiddenPoints.length > 0 && (
        <>
          <PanelTitle text="问题整改" />
          <PanelTextArea
            title="问题描述"
            required={!disabled}
            disabled={disabled}
            placeholder="请输入问题描述"
            value={walk.desc}
            onChangeText={(desc) => change({ desc })}
          />
          <PanelMultiImage
            title="图片"
            required={!disabled}
            disabled={disabled}
            hideInput
            {...photoList(walk.pics, (next) => change((now) => ({ pics: next(now.pics) })))}
          />
          <PanelOption
            title="严重程度"
            pageTitle="问题严重程度"
            required={!disabled}
            disabled={disabled}
            options={ProblemSeverityMap}
            value={walk.severity}
            onChoose={(severity) => change({ severity })}
          />
          <PanelOption
            title="措施类型"
            required={!disabled}
            disabled={disabled}
            options={DealTypeNewMap}
            value={walk.dealType}
            onChoose={(dealType) => change({ dealType })}
          />
          <PanelTextArea
            title="措施描述"
            disabled={disabled}
            value={walk.dealDesc}
            onChangeText={(dealDesc) => change({ dealDesc })}
          />
          <PanelDatetime
            title="限期整改时间"
            mode="datetime"
            disabled={disabled}
            lowerLimit={formatDate(new Date(), "yyyy-MM-dd hh:mm")}
            value={walk.limitTime}
            onSelect={(time) => change({ limitTime: time ? `${time}:00` : "" })}
          />
        </>
      )}
    </KeyboardScrollView>
  );
}

/**
 * `line` serves both the heading and the point rows; `flex: 1` on `point` lets a long text wrap
 * and keeps the remove button at the end of the row.
 */
const styles = StyleSheet.create({
  points: {
    marginBottom: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(6),
    backgroundColor: colors.white,
  },
  line: { minHeight: getPixel(40), flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  title: { fontSize: getPixel(15), fontWeight: "bold", color: colors.title },
  point: { flex: 1, fontSize: getPixel(14), lineHeight: getPixel(20), color: colors.textSecond },
});
