/** Who sees a task besides those who manage them. */
export const visibilities = [
  { value: true, label: "参与人可见" },
  { value: false, label: "全部可见" },
];
