/*
 * Shows a fixed empty state, reading no store.
 */
import { EmptyView } from "@/components/loading";

export default function MessageHome() {
  return <EmptyView text="暂无消息" />;
}
