/*
 * Turns staff and member records into the rows of the search screen, so that both kinds show the
 * same fields under the same rules.
 */
import type { Member, Staff } from "@/components/contacts/contactGql";
import type { FoundPerson } from "./pickerParams";

/** People may keep their numbers to themselves. */
const mobileOf = ({ isShowMobile, mobile, user }: Staff | Member) =>
  isShowMobile ? (user?.mobile ?? mobile) : null;

/**
 * A person without an id gets an empty key.
 */
const foundOf = (person: Staff | Member): FoundPerson => ({
  key: person.id ?? "",
  name: person.name,
  avatar: person.user?.avatar,
  isActive: person.isActive,
  mobile: mobileOf(person),
});

/**
 * What depends on the calling screen and can't be read from the record.
 */
type Rest = Pick<FoundPerson, "markOf" | "onPress">;

export const foundStaff = (staff: Staff, rest: Rest): FoundPerson => ({
  ...foundOf(staff),
  note: staff.department?.name,
  ...rest,
});

export const foundMember = (member: Member, rest: Rest): FoundPerson => ({
  ...foundOf(member),
  ...rest,
});
