/*
 * Renders a titled block for each danger source with a green or red row per check item. Everything
 * comes from the dangers passed in, and rows are keyed by position because the entries carry no
 * id.
 */
import { Fragment } from "react";
import { ScrollView } from "react-native";
import { PanelFormRow } from "@/components/detail";
import { PanelTitle } from "@/components/form";
import { colors } from "@/core/utils/colors";

export interface CheckedDanger {
  dangerSource: { name: string };
  /**
   * Only true reads as passed: a null or absent isPass gets the red 未通过, just as false does.
   */
  items: readonly { checkItem: { name: string }; isPass?: boolean | null }[];
}

/** Danger sources with the verdict on each of their check items. */
export const CheckResults = ({ dangers }: { dangers: readonly CheckedDanger[] }) => (
  <ScrollView>
    {dangers.map(({ dangerSource, items }, at) => (
      <Fragment key={String(at)}>
        <PanelTitle text={`${dangerSource.name} 隐患检查项`} />
        {items.map(({ checkItem, isPass }, index) => (
          <PanelFormRow
            key={String(index)}
            label={checkItem.name}
            value={isPass ? "通过" : "未通过"}
            color={isPass ? colors.green : colors.red}
          />
        ))}
      </Fragment>
    ))}
  </ScrollView>
);
