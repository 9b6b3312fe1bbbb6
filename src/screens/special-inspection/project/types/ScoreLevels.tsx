/*
 * Shows an inspection's score levels as rows and changes them through the `change` callback,
 * holding no list of its own. Adding and editing open ProjectSIMutationLevel, whose answer comes
 * back later through `onPress`.
 */
import { PartRow } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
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
    // nextMin returns a number, so a last bound kept as the text "100" matches too.
    if (minNum === 100) return showToast("总分已为100分，不可再添加");
    navigation.navigate("ProjectSIMutationLevel", {
      isEdit: false,
      minNum,
      // Appends to the list of the moment of confirming, not to the one seen when the page was
      // opened.
      onPress: (level) => change((now) => [...now, level]),
    });
  };
  const edit = (current: ScoreLevel, at: number) =>
    navigation.navigate("ProjectSIMutationLevel", {
      isEdit: true,
      current,
      minNum,
      // `with` copies the list and throws a RangeError if `at` is no longer a valid index.
      onPress: (level) => change((now) => now.with(at, level)),
    });
  return (
    <>
      <SectionTitle label="评分等级" text="添加" hideArrow onPress={add} />
      {levels.map((level, at) => (
        <PartRow
          // biome-ignore lint/suspicious/noArrayIndexKey: two levels may read the same
          key={at}
          removeLabel={`删除${level.name}`}
          text={`${level.name}（${level.min}分 < 分数 < ${level.max}分)`}
          onPress={() => edit(level, at)}
          onDelete={() => change((now) => now.filter((_, other) => other !== at))}
        />
      ))}
    </>
  );
}
