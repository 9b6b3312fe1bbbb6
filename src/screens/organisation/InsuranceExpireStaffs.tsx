import type { ScreenProps } from "@/core/navigation/navigation";
import createStaff from "./CreateStaffStore";
import { ExpiringStaffs } from "./ExpiringStaffs";

export default function InsuranceExpireStaffs({ params }: ScreenProps<"InsuranceExpireStaffs">) {
  return <ExpiringStaffs read={() => createStaff.getInsuranceExpireStaffs(params.companyId)} />;
}
