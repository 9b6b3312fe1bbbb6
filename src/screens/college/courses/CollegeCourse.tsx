/*
 * Shows one of three course lists above a bar that switches between them, beginning with the
 * courses being studied.
 */
import { useState } from "react";
import { BottomTab } from "@/components/chrome";
import { CourseHistoryTab } from "./CourseHistoryTab";
import { CourseLibraryTab } from "./CourseLibraryTab";
import { StudyingCourseTab } from "./StudyingCourseTab";

/**
 * The keys double as the values of the tabs, so Tab follows from this table.
 */
const contents = {
  study: StudyingCourseTab,
  library: CourseLibraryTab,
  record: CourseHistoryTab,
};
type Tab = keyof typeof contents;

/** Learning from courses: one's own, all there are, and those put aside. */
export default function CollegeCourse() {
  const [tab, setTab] = useState<Tab>("study");
  // Each entry is a different component, so a switch unmounts the old tab with its state and
  // mounts the new one afresh.
  const Content = contents[tab];
  const press = (_: number, value: Tab) => setTab(value);
  return (
    <>
      <Content />
      <BottomTab<Tab>
        tabs={[
          { label: "正在学习", icon: "zhengzaixuexi", value: "study", press },
          { label: "课程库", icon: "kehcengku", value: "library", press },
          { label: "历史记录", icon: "lishijilu", value: "record", press },
        ]}
      />
    </>
  );
}
