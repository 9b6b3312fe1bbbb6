import type { Friend, Member, Staff } from "@/components/contacts/contactGql";
import { personCard } from "./personCard";

const account = { id: "u1", avatar: "a.png", imAccount: "im1", mobile: "13800000002" };
const person = { id: "p1", name: "李工", mobile: "13800000002", isActive: true, user: account };
const staff = (fields: object) =>
  ({ ...person, department: { name: "工程部" }, ...fields }) as unknown as Staff;
const member = (fields: object) => ({ ...person, ...fields }) as unknown as Member;
const friend = { ...account, name: "李工", isActive: true, companies: ["甲公司", "乙公司"] };

it("shows a friend with the companies and the number, to remove but not to add", () => {
  const card = personCard({ pageType: "friend", user: friend as unknown as Friend });
  expect(card.rows).toEqual([
    ["企业/组织", "甲公司、乙公司"],
    ["姓名", "李工"],
    ["电话", "13800000002"],
  ]);
  expect(card).toMatchObject({ avatar: "a.png", imAccount: "im1", friend: "u1" });
  expect(card.newFriend).toBeUndefined();
});

it("keeps the number of whoever hides it, and offers neither a call nor a friendship", () => {
  const card = personCard({ pageType: "company", user: staff({ isShowMobile: false }) });
  expect(card.rows).toEqual([
    ["姓名", "李工"],
    ["部门", "工程部"],
  ]);
  expect(card.mobile).toBeUndefined();
  expect(card.newFriend).toBeUndefined();
});

it("adds the account of a project's member, not the membership", () => {
  const user = member({ isShowMobile: true });
  const card = personCard({ pageType: "project", user, projectName: "一号楼" });
  expect(card.rows).toEqual([
    ["姓名", "李工"],
    ["电话", "13800000002"],
    ["项目", "一号楼"],
  ]);
  expect(card.newFriend).toBe("u1");
});
