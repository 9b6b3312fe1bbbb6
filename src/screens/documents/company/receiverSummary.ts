/** How many people and departments are chosen; the department "0" is the whole company. */
export function receiverSummary(staffs: number, departments: readonly { id: string }[]) {
  const isWhole = departments.some(({ id }) => id === "0");
  const others = departments.filter(({ id }) => id !== "0").length;
  return [staffs > 0 && `${staffs}人`, isWhole && "1企业", others > 0 && `${others}部门`]
    .filter(Boolean)
    .join(", ");
}
