import type { ScreenProps } from "@/core/navigation/navigation";
import createStaff from "./CreateStaffStore";
import { ExpiringStaffs } from "./ExpiringStaffs";

export default function ExamExpireStaffs({ params }: ScreenProps<"ExamExpireStaffs">) {
  return <ExpiringStaffs read={() => createStaff.getExamExpireStaffs(params.companyId)} />;
}
