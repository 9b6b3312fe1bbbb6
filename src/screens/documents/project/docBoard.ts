import type { Navigation } from "@/core/navigation/navigation";
import type { SheetBoard } from "@/screens/inspection/sheetBoard";

/** What a dashboard has narrowed the lists to. */
export interface DocBoard extends SheetBoard {
  /** The list shown first. */
  type?: string;
  postTypeId?: string;
  receiveType?: string;
}

export interface DocListProps {
  navigation: Navigation;
  projectId: string;
  board?: DocBoard;
}
