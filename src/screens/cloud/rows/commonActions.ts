/*
 * Builds the move and delete entries that file and folder rows share.
 */
import { askFirst } from "@/components/record";
import type { Navigation } from "@/core/navigation/navigation";
import { type Box, change } from "../boxes";
import type { BoxFile } from "../CloudStore";
import type { RowAction } from "./ItemRow";

export interface RowProps {
  item: BoxFile;
  box: Box;
  navigation: Navigation;
}

/**
 * The whole place goes along, so the page knows which box the item lies in.
 */
export const moveAction = ({ item, box, navigation }: RowProps, label: string): RowAction => ({
  label,
  run: () => navigation.navigate("MoveToFolder", { ...box.place, moveId: item.id ?? "" }),
});

/**
 * Nothing is removed until the question has been confirmed.
 */
export const deleteAction = ({ item: { id, name }, box }: RowProps): RowAction => ({
  label: "删除",
  run: () => askFirst(`确认删除 '${name}' 吗？`, () => change(() => box.remove(id ?? "")), "确定"),
});
