/*
 * Gathers the loading views and hooks for import from one place.
 */
import { LoadingAnimated } from "./LoadingAnimated";
import { LoadingForModal, LoadingForPage } from "./pages";
import { TimeLoadingForPage } from "./TimeLoadingForPage";

export { EmptyView } from "./EmptyView";
export { GlobalLoading } from "./GlobalLoading";
export { LocalLoading } from "./LocalLoading";
export { RetryView } from "./RetryView";
export { useFreshLoad, useLoad } from "./useLoad";
export { useSearch } from "./useSearch";
/**
 * Imported above instead of passed straight on, because `Loading` needs them as local names.
 */
export { LoadingAnimated, LoadingForModal, LoadingForPage, TimeLoadingForPage };

/**
 * The same components again, as members of one object.
 */
export const Loading = { LoadingAnimated, LoadingForPage, TimeLoadingForPage, LoadingForModal };
