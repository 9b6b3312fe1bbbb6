/*
 * Offers the kinds of check point as tabs at the foot of a page. The chosen kind stays with the
 * caller, which gets each press through onKind and hands the new kind back.
 */
import { BottomTab } from "@/components/chrome";

/** The kinds of check point. */
export type PointKind = "Model" | "Crafts" | "Material";
export const firstKind: PointKind = "Model";

interface Props {
  kind: PointKind;
  onKind: (kind: PointKind) => void;
}

export const KindTabs = ({ kind, onKind }: Props) => {
  const press = (_: number, value: PointKind) => onKind(value);
  return (
    <BottomTab<PointKind>
      value={kind}
      tabs={[
        { label: "实体", icon: "s_fawen", value: "Model", press },
        { label: "工艺", icon: "s_shouwen", value: "Crafts", press },
        { label: "材料", icon: "s_shouwen", value: "Material", press },
      ]}
    />
  );
};
