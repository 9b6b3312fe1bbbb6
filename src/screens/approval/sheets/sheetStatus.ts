import { FlowStatusMap } from "@/components/maps";
import { getListLabel } from "@/core/utils/lists";

const statusColors: Record<string, string> = {
  Approving: "#FF8E34",
  Approved: "#1DC68C",
  Reject: "#F96452",
  Cancel: "#666666",
};

/** How a sheet stands, in words and colour. */
export const statusOf = (status: string | null) => ({
  label: getListLabel(status, FlowStatusMap) ?? "",
  color: statusColors[status ?? ""] ?? "#666666",
});
