/*
 * Draws one contract of the list, with its type and code as title, project and signing date below,
 * and its status at the end. Pressing is left to the parent.
 */
import { FontIcon, StateOf } from "@/components/basic";
import { PictureRow } from "@/components/list";
import { ContractMap, ContractStatusMap } from "@/components/maps";
import { applicationLogo } from "@/core/screen/applicationLogo";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import type { ListedContract } from "./ContractListStore";

/**
 * May be undefined, which is why the icon has a fallback name and the colour is read optionally.
 */
const logo = applicationLogo.C_0900;

interface Props {
  contract: ListedContract;
  onPress: () => void;
}

export const ContractRow = ({ contract, onPress }: Props) => {
  const { type, code, status, projectName, signDate } = contract;
  // Without a code the title is the type's label alone; with HT-1 it ends in " 编号: HT-1".
  return (
    <PictureRow
      picture={
        <FontIcon
          name={logo?.iconName ?? "s_yingyongtubiao2"}
          size={getPixel(36)}
          color={logo?.color}
        />
      }
      title={`${getListLabel(type, ContractMap) ?? ""}${code ? ` 编号: ${code}` : ""}`}
      notes={[`项目名称: ${projectName ?? ""}`, `签订日期: ${signDate ?? ""}`]}
      end={<StateOf value={status} map={ContractStatusMap} />}
      onPress={onPress}
    />
  );
};
