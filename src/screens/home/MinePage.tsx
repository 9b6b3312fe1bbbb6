/*
 * Renders a fixed empty-state message; it loads nothing and takes no props.
 */
import { EmptyView } from "@/components/loading";

export default function MinePage() {
  return <EmptyView text="暂无数据" />;
}
