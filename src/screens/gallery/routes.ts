/*
 * Declares the gallery's screens with the parameters they take, and pairs the same names with
 * their components and titles. The parameters are merged into the app-wide RouteParams, so
 * navigation accepts these names.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { MultiChoice } from "@/screens/pickers/commonPageParams";
import type { GalleryOption } from "./FilterStore";

interface GalleryRoutes {
  Gallery: undefined;
  GalleryRecycle: undefined;
  /** `id`: the entry to change; none for new ones. */
  AddPhotos: { id?: string } | undefined;
  /**
   * The choice is handed back through this callback.
   */
  SelectWorkType: { value?: string | null; onPress: (workType: GalleryOption) => void };
  SelectGalleryLabels: Omit<MultiChoice, "type">;
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends GalleryRoutes {}
}

/**
 * The imports sit inside functions, so a screen's module is requested when its function is called.
 */
export const routes: RouteEntries<keyof GalleryRoutes> = {
  Gallery: { screen: () => import("./GalleryGrid"), title: "工程图库" },
  GalleryRecycle: { screen: () => import("./GalleryRecycle"), title: "回收站" },
  AddPhotos: { screen: () => import("./AddPhotos"), title: "添加图片" },
  SelectWorkType: { screen: () => import("./SelectWorkType"), title: "工作类型" },
  SelectGalleryLabels: { screen: () => import("./SelectGalleryLabels"), title: "标签" },
};
