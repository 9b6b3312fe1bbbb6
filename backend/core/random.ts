let run = 0;

/** Begins all numbers again: the back end's next start in this process is like its first. */
export const restartRandom = () => {
  run += 1;
};

/** The same numbers at every start, so that the demonstration is always the same. */
export function makeRandom(seed: number) {
  let state = seed;
  let mine = run;
  const next = () => {
    if (mine !== run) state = seed;
    mine = run;
    state = (state * 1664525 + 1013904223) % 2 ** 32;
    return state / 2 ** 32;
  };
  const upTo = (most: number) => Math.floor(next() * most);
  return {
    upTo,
    pick: <T>(list: readonly T[]): T => list[upTo(list.length)] as T,
  };
}

const surnames = "王李张刘陈杨黄赵吴周徐孙马朱胡郭何高林罗郑梁谢宋唐许韩冯邓曹";
const names =
  "伟 芳 娜 敏 静 丽 强 磊 军 洋 勇 艳 杰 娟 涛 明 超 秀兰 霞 平 刚 桂英 建国 志强 海燕 文博 子轩 雨桐 思远 俊杰 晓东 春梅 国庆 立新 永强 佳琪 浩然 建华 玉兰 振宇".split(
    " ",
  );

export const makeName = ({ pick }: ReturnType<typeof makeRandom>) =>
  pick([...surnames]) + pick(names);
