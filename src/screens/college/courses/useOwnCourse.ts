import { useNavigation } from "@/core/navigation/context";

/** Opens a course of the user's own list; moved to the other half, it leads back to the college. */
export function useOwnCourse() {
  const navigation = useNavigation();
  return (id?: string | null) =>
    navigation.navigate("CourseDetail", {
      id: id ?? "",
      cb: () => navigation.navigate("CompanyCollege"),
    });
}
