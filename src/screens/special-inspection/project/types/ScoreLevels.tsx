import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { SectionTitle } from "../../shared/SectionTitle";
import { nextMin, type ScoreLevel } from "./levels";

interface Props {
  levels: readonly ScoreLevel[];
  /** Works on the levels that are there by then. */
  change: (next: (now: readonly ScoreLevel[]) => readonly ScoreLevel[]) => void;
}

/** The bands that an inspection's scores fall in. */
export function ScoreLevels({ levels, change }: Props) {
  const navigation = useNavigation();
  const minNum = nextMin(levels);
  const add = () => {
    if (minNum === 100) return showToast("总分已为100分，不可再添加");
    navigation.navigate("ProjectSIMutationLevel", {
      isEdit: false,
      minNum,
      onPress: (level) => change((now) => [...now, level]),
    });
  };
  const edit = (current: ScoreLevel, at: number) =>
    navigation.navigate("ProjectSIMutationLevel", {
      isEdit: true,
      current,
      minNum,
      onPress: (level) => change((now) => now.with(at, level)),
    });
  return (
    <>
      <SectionTitle label="评分等级" text="添加" hideArrow onPress={add} />
      {levels.map((level, at) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: two levels may read the same
          key={at}
          accessibilityRole="button"
          style={[rowStyles.frame, rowStyles.line, styles.row]}
          onPress={() => edit(level, at)}
        >
          <IconButton
            name="s_renwuguangchang_yichuguanlian"
            label={`删除${level.name}`}
            size={getPixel(19)}
            color={colors.red}
            onPress={() => change((now) => now.filter((_, other) => other !== at))}
          />
          <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.text]}>
            {`${level.name}（${level.min}分 < 分数 < ${level.max}分)`}
          </CustomText>
          <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
        </Pressable>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
  text: { flex: 1, minWidth: 0 },
});
