import { useState } from "react";
import { useLoad } from "@/components/loading";
import { useWrite } from "@/components/record/useWrite";
import { useNavigation } from "@/core/navigation/context";
import { showToast } from "@/platform/toast";
import { type Named, named } from "../named";
import paymentStore from "./PaymentStore";

/** Who of the staff sees to it that a contract is paid. */
export function useCollector(contractId: string, staffId: string) {
  const navigation = useNavigation();
  const { data } = useLoad(
    async () => (staffId ? paymentStore.getRecoveryStaff(staffId) : null),
    staffId,
  );
  const [chosen, setChosen] = useState<Named>();
  const collector = chosen ?? named(data);

  const write = useWrite({ isShown: true });
  const save = async (staff: Named) => {
    const send = () => paymentStore.contractPlanUpdateRecoveryPerson(staff.id, contractId);
    if (!(await write(send))) return;
    setChosen(staff);
    showToast("设置成功");
  };
  const choose = () =>
    navigation.navigate("RadioCompanyContact", {
      type: "staff",
      staffValue: collector.id ? [collector] : [],
      // Tapping whoever it is already changes nothing: a contract can't be left without one.
      confirm: ([staff]) => {
        if (staff) save(named(staff));
      },
    });
  return { collector, choose };
}

export type Collecting = ReturnType<typeof useCollector>;
