import { observer } from "mobx-react";
import { ReviewButton as Button } from "@/components/chrome/ReviewButton";
import companyOrg from "./CompanyOrgStore";

/** Shown to whoever decides on those who want to join the company. */
export const ReviewButton = observer(({ onPress }: { onPress: () => void }) =>
  companyOrg.mayReview ? <Button count={companyOrg.companyUPNum} onPress={onPress} /> : null,
);
