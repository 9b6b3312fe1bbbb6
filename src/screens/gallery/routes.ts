import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { MultiChoice } from "@/screens/pickers/commonPageParams";
import type { GalleryOption } from "./photos/FilterStore";
import type { ReportParams } from "./reports/ReportForm";

interface GalleryRoutes {
  Gallery: undefined;
  GalleryRecycle: undefined;
  /** `id`: the entry to change; none for new ones. */
  AddPhotos: { id?: string } | undefined;
  SelectWorkType: { value?: string | null; onPress: (workType: GalleryOption) => void };
  SelectGalleryLabels: Omit<MultiChoice, "type">;
  Report: undefined;
  ReportDetail: { id: string };
  CreateReport: ReportParams | undefined;
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends GalleryRoutes {}
}

export const routes: RouteEntries<keyof GalleryRoutes> = {
  Gallery: { screen: () => import("./photos/GalleryGrid"), title: "工程图库" },
  GalleryRecycle: { screen: () => import("./photos/GalleryRecycle"), title: "回收站" },
  AddPhotos: { screen: () => import("./photos/AddPhotos"), title: "添加图片" },
  SelectWorkType: { screen: () => import("./photos/SelectWorkType"), title: "工作类型" },
  SelectGalleryLabels: { screen: () => import("./photos/SelectGalleryLabels"), title: "标签" },
  Report: { screen: () => import("./reports/Report") },
  ReportDetail: { screen: () => import("./reports/ReportDetail"), title: "工作汇报" },
  CreateReport: { screen: () => import("./reports/CreateReport") },
};
