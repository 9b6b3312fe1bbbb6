/*
 * Turns a sheet's status into a label and a colour. A null or unlisted status gets the secondary
 * text colour, and an empty label when the list has none for it.
 */
import { FlowStatusMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";

const statusColors: Record<string, string> = {
  Approving: colors.deepOrange,
  Approved: colors.green,
  Reject: colors.red,
  Cancel: colors.textSecond,
};

/** How a sheet stands, in words and colour. */
export const statusOf = (status: string | null) => ({
  label: getListLabel(status, FlowStatusMap) ?? "",
  color: statusColors[status ?? ""] ?? colors.textSecond,
});
