/*
 * Shows a fixed "no data" text and loads nothing.
 */
import { EmptyView } from "@/components/loading";

export default function HomePage() {
  return <EmptyView text="暂无数据" />;
}
