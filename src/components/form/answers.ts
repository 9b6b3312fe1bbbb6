/** How forms answer what they ask of something: true stands first. */
const answers = (yes: string, no: string) => [
  { value: true, label: yes },
  { value: false, label: no },
];

export const yesOrNo = answers("是", "否");
export const passedOrNot = answers("通过", "不通过");
export const qualifiedOrNot = answers("合格", "不合格");
export const conformsOrNot = answers("符合", "不符合");
