/*
 * Draws a locked entry with the same icon as a chosen one, but in grey, so that colour alone tells
 * them apart.
 */
import { FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { ChoiceMark } from "./Choice";

const GREY = "#D5D5D5";

/** The round mark before a row. */
export const ChoiceMarkIcon = ({ mark }: { mark: ChoiceMark }) => (
  <FontIcon
    name={mark === "unselected" ? "unselect" : "select"}
    size={getPixel(20)}
    color={mark === "selected" ? colors.accent : GREY}
  />
);
